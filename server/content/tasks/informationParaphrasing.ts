/*
 * Builds two kinds of task in which a story is heard and told again, one with a mind map and one
 * with written notes. Each builder takes its own aid out of the input, writes the instructions
 * that go with it, and passes the remaining story to `retold`, which adds everything that both
 * have in common. The two store their instructions under different keys, and the one with notes
 * announces the time to prepare in an audio of its own. `retold` is a constant further down, so
 * the builders can only be called after it has been set, as `samples` does at the end.
 */
import { type Picture, picture, sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * What both types need. The mind map or the notes are added in each builder's parameter type and
 * are taken off again before the story reaches `retold`, so they enter the file only where the
 * builder puts them.
 */
interface Story {
  /**
   * For the retelling as a whole. There is only one answer, so this is also what the task is
   * worth: 12 in the first sample and 10 in the second.
   */
  marks: number;
  /**
   * Stands in the file as `title_text` and is the source of the audio, so a change to the story
   * changes both. The retellings in `ways` are written by hand and have to be adapted separately.
   */
  script: string;
  /**
   * Printed in the Chinese `title2` and stored as `art_play_num`. The English audio names no
   * number, so it fits any value.
   */
  plays: number;
  /** How the student's own story begins. */
  opening: string;
  /** Good retellings. Students are compared with the one that theirs is nearest to. */
  ways: string[];
  /** Seconds to read the notes, to prepare, and to speak. */
  times: { read: number; prepare: number; speak: number };
}

/** The student hears a story and tells it again with the help of a mind map. */
export const storyWithMap = ({ mindMap, ...story }: Story & { mindMap: Picture }): Task =>
  retold('2026', story, {
    title_map: {
      title1: '第一节 信息转述',
      title1_audio: sound('Section One. Retelling.'),
      title2: `你将听到一段短文，播放${story.plays}遍。请根据所听内容和思维导图的提示，用自己的话转述。`,
      title2_audio: sound('You will hear a story. Retell it with the help of the mind map.'),
    },
    chap_info: [
      instruction(
        `现在你有${story.times.read}秒钟的时间阅读思维导图。`,
        `You have ${story.times.read} seconds to look at the mind map.`,
      ),
      instruction(
        `现在请听短文。听完后你有${story.times.prepare}秒钟的时间准备。`,
        `Now listen. After that, you have ${story.times.prepare} seconds to prepare.`,
      ),
    ],
    desc_pic: mindMap,
  });

/** The same with written notes. */
export const storyWithNotes = ({ notes, ...story }: Story & { notes: string }): Task =>
  retold('2041', story, {
    title_map: {
      title1: '信息转述',
      title1_audio: sound('Retelling.'),
      title2: `你将听到一段短文，播放${story.plays}遍。请根据要点提示，用自己的话转述。`,
      title2_audio: sound('You will hear a story. Retell it with the help of the notes.'),
    },
    chap_info_full: [
      instruction(
        '转述时请注意时间、人物和事情的先后顺序。',
        'Pay attention to the order of events.',
      ),
      instruction(
        `现在你有${story.times.read}秒钟的时间阅读要点。`,
        `You have ${story.times.read} seconds to read the notes.`,
      ),
      instruction('现在请听短文。', 'Now listen.'),
    ],
    xxzs_intro_audio: sound(
      `Now you have ${story.times.prepare} seconds to prepare. Begin after the tone.`,
    ),
    desc: notes,
    desc_pic: '',
  });

/**
 * `file` is spread first, so a field that is set here replaces one of the same name from a
 * builder. `prepare_time` is a pair whose order counts, reading before preparing, while
 * `answer_time` is a single number because the student speaks only once. `answer` holds the
 * retellings as plain strings, unlike the answers made by `expected`, where each one is wrapped in
 * an array. The only entry in `answers` carries just its marks, since the file itself holds what
 * would otherwise stand in a sub-question.
 */
const retold = (
  biz: string,
  { marks, script, plays, opening, ways, times }: Story,
  file: Task['file'],
): Task => ({
  biz,
  name: '信息转述',
  file: {
    ...file,
    prepare_time: [times.read, times.prepare],
    title_text: script,
    title_audio: sound(script),
    art_play_num: plays,
    cont_monologue_interval_time: 2,
    answer_tip: opening,
    scene_tip: 1,
    answer_time: times.speak,
    answer: ways,
  },
  answers: [{ marks }],
});

/**
 * In both samples, the sentence after the colon in `opening` is also the first sentence of the
 * script and of every retelling. Whoever changes it has to change it in all of these places, or
 * the nearest retelling would begin differently from what the student is given. Both have
 * `prepare_time` [3, 3] and `answer_time` 10, and both play the story twice. The map is looked up
 * by its name through `picture`, while the notes are written out here, with one line break between
 * two points.
 */
export const samples = [
  storyWithMap({
    marks: 12,
    plays: 2,
    times: { read: 3, prepare: 3, speak: 10 },
    mindMap: picture('map-library-boat'),
    opening: '开头已给出：A white ship visits the islands twice a month.',
    script:
      'M: A white ship visits the islands twice a month. It carries neither fish nor tourists, but four thousand books. Many of the islands have no bookshop and no library, so people wait for it in the harbour, even in the snow. Everyone may borrow as many books as he or she can carry. The captain, Ingrid, remembers what each of her readers likes. Last winter, the sea was so rough that the ship could not sail for five weeks. A farmer read the same detective story three times. "The third time," he told Ingrid, "I was sure that the police had caught the wrong man." She gave him the second part at once.',
    ways: [
      'A white ship visits the islands twice a month. It carries four thousand books because there are no libraries on many islands. People can borrow as many books as they can carry. The captain knows what everybody likes. Last winter, the ship could not come for five weeks, so a farmer read the same story three times. In the end, the captain gave him the second part.',
      'A white ship visits the islands twice a month. The ship brings books to people who have no library. They wait for it in the harbour, even when it snows. Once the sea was so rough that it did not come for five weeks. A farmer had to read one detective story three times. When the captain came back, she gave him the next part.',
      'A white ship visits the islands twice a month. It is full of books, and everyone may borrow some. Ingrid, the captain, remembers what her readers like. Last winter, the weather was bad for five weeks. During that time, a farmer read the same book three times. Ingrid was sorry for him and gave him the second part of the story.',
    ],
  }),
  storyWithNotes({
    marks: 10,
    plays: 2,
    times: { read: 3, prepare: 3, speak: 10 },
    notes:
      'The Taxi of Jokes\n1. Mr Bo, notebook, a joke = 10% off\n2. one night, young doctor, too tired\n3. he told her..., her bag..., a card',
    opening: '开头已给出：Mr Bo is a taxi driver who collects jokes.',
    script:
      'W: Mr Bo is a taxi driver who collects jokes. If you tell him a new one, he writes it down in his notebook, and you pay ten percent less. He has filled nine notebooks so far. One night, a young doctor got into his taxi. She had worked for fourteen hours, and she was too tired to remember a single joke. "Then it\'s my turn," said Mr Bo. He told her the best joke from every notebook, all the way to her home. She laughed so much that she forgot her bag in the car. The next morning, Mr Bo took it to the hospital. A week later, he got a card. "Thank you," it said. "I told your jokes to my patients, and now they all want your phone number."',
    ways: [
      'Mr Bo is a taxi driver who collects jokes. People who tell him a new joke pay less. One night, a doctor was too tired to tell a joke, so he told her his best ones. She laughed and forgot her bag. The next morning, he took it to the hospital. Her patients liked his jokes, too.',
      'Mr Bo is a taxi driver who collects jokes. He writes them down in notebooks. One night, a tired young doctor got into his taxi. She could not remember any joke, so Mr Bo told her some. She laughed so much that she left her bag in the taxi. He brought it back the next day, and a week later, she sent him a card.',
      'Mr Bo is a taxi driver who collects jokes. A new joke makes the ride cheaper. Once he drove a doctor home after a long day. She was very tired, and he made her laugh all the way. She forgot her bag, and he took it to the hospital in the morning. She had told his jokes to her patients.',
    ],
  }),
];
