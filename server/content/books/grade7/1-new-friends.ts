/*
 * Holds a textbook unit as data: words, texts and listening exercises, grouped under the section
 * names a student sees. The builders run as soon as the module loads and turn plain tuples and
 * scripts into exercises; the `file` function of an exercise waits until someone hands it the ids
 * of the answers. The same six words run through the word list and the dictation, and several come
 * back in the dialogue and the text. The exercise book for this grade takes over the list
 * `texts.课文`, so renaming that key breaks it, and new entries there turn up in its first class
 * hour.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, gaps, spokenQuestions } from '../listening.ts';

/**
 * Order carries meaning here. Sentences and turns find their times by position, so a line break
 * inside one would shift those after it; a line without measured times gets length 0 and 1500 ms
 * to record. `right` is the letter of an option by its place: "Blue." is second, so B. The four
 * `###` of the article match the four `accepted` lists in turn: Friday, 12 or twelve, shoes, cake.
 * The tongue twister sits one array deeper, which groups it with an unfinished text. `satisfies`
 * checks the shape yet keeps the exact keys, so other modules can name `texts.课文`.
 */
export default {
  name: 'Unit 1 New Friends',
  picture: picture('new-friends'),
  words: {
    单元单词: [
      words(
        'New Friends 单词',
        [
          'library',
          '/ˈlaɪbrəri/',
          'n.',
          '图书馆',
          'Our classroom is next to the library.',
          '我们的教室在图书馆旁边。',
        ],
        [
          'notebook',
          '/ˈnəʊtbʊk/',
          'n.',
          '笔记本',
          'She draws a small picture in my notebook.',
          '她在我的笔记本上画一幅小画。',
        ],
        [
          'glasses',
          '/ˈɡlɑːsɪz/',
          'n.',
          '眼镜',
          'Who is the man with glasses?',
          '戴眼镜的男士是谁？',
        ],
        [
          'basketball',
          '/ˈbɑːskɪtbɔːl/',
          'n.',
          '篮球',
          'We play basketball every Friday.',
          '我们每周五打篮球。',
        ],
        [
          'upstairs',
          '/ˌʌpˈsteəz/',
          'adv.',
          '在楼上',
          'The music room is upstairs.',
          '音乐教室在楼上。',
        ],
        [
          'laugh',
          '/lɑːf/',
          'v.',
          '笑',
          'His stories always make me laugh.',
          '他讲的故事总是让我发笑。',
        ],
      ),
    ],
    单词听写: [
      dictation(
        'New Friends 听写',
        'library',
        'notebook',
        'glasses',
        'basketball',
        'upstairs',
        'laugh',
      ),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'The New Boy',
        ['Nora', 'Hi! Are you new here?', '你好！你是新来的吗？'],
        [
          'Felix',
          "Yes. I'm Felix, and this is my first day.",
          '是的。我叫 Felix，今天是我第一天上学。',
        ],
        [
          'Nora',
          "I'm Nora. Don't worry, I got lost on my first day, too.",
          '我叫 Nora。别担心，我第一天也迷路了。',
        ],
        ['Felix', 'Thanks! Where is Room 203?', '谢谢！203 教室在哪儿？'],
        [
          'Nora',
          "It's upstairs, next to the library. Come with me!",
          '在楼上，图书馆旁边。跟我来！',
        ],
        ['Felix', 'Great. Do you like basketball?', '太好了。你喜欢打篮球吗？'],
        [
          'Nora',
          'I love it. We play every Friday after school.',
          '非常喜欢。我们每周五放学后都打。',
        ],
      ),
      text(
        'My Desk Mate',
        ['My desk mate Mia is quiet, but she is very funny.', '我的同桌 Mia 话不多，但是很风趣。'],
        [
          'Every morning, she draws a small picture in my notebook.',
          '每天早上，她都在我的笔记本上画一幅小画。',
        ],
        ['Today, it is a cat with big glasses.', '今天画的是一只戴着大眼镜的猫。'],
        ['It looks just like our maths teacher!', '它看起来和我们的数学老师一模一样！'],
        ['Now we are laughing, and our teacher is laughing, too.', '现在我们在笑，老师也在笑。'],
      ),
    ],
    绕口令: [
      [
        text(
          'Six Silly Sisters',
          ['Six silly sisters sing on a ship.', '六个傻姐妹在船上唱歌。'],
          ['Which sister sings the silliest song?', '哪个姐妹唱的歌最傻？'],
          ['The sixth sister sings it, and the ship shakes!', '第六个唱的最傻，船都晃起来了！'],
        ),
        unfinished,
      ],
    ],
  },
  listening: {
    听录音选择: [
      choices(
        {
          title: 'The Lost Glasses',
          task: '听对话，选出最佳答案。',
          script:
            "Felix: Nora, have you seen my glasses? I can't read the board.\nNora: What do they look like?\nFelix: They're round and blue. I had them in the library this morning.\nNora: Did you look in the music room?\nFelix: Yes. I found a violin, half a sandwich and your red notebook, but no glasses.\nNora: Felix, touch your head.\nFelix: My head? Oh! How long have they been up there?\nNora: Since maths. We thought it was a new fashion.",
        },
        {
          text: "What colour are Felix's glasses?",
          options: ['Red.', 'Blue.', 'Black.'],
          right: 'B',
          why: 'Felix 说眼镜是圆的、蓝色的；红色的是 Nora 的笔记本。',
        },
        {
          text: 'What did Felix find in the music room?',
          options: ["Nora's notebook.", 'His glasses.', 'A whole sandwich.'],
          right: 'A',
          why: '他找到了小提琴、半个三明治和 Nora 的红色笔记本。',
        },
        {
          text: 'Where were the glasses?',
          options: ['In the library.', 'In his bag.', 'On his head.'],
          right: 'C',
          why: 'Nora 让他摸摸自己的头，眼镜就在头上。',
        },
      ),
    ],
    听录音填空: [
      gaps(
        {
          title: 'Club Day',
          task: '听校长的通知，每空填一个单词或数字。',
          script:
            'Mr Hale: Good morning, everybody! Club Day is this Friday.\nMr Hale: The chess club meets in Room 12. It is a small room, so come early.\nMr Hale: If you would like to play football, please bring your own shoes.\nMr Hale: And everybody who joins the cooking club gets a free cake. I made it myself, so be careful!',
          article:
            'CLUB DAY is on ###!\nChess: Room ###\nFootball: bring your own ###\nCooking: come and get a free ###',
        },
        { accepted: ['Friday'], why: 'Club Day is this Friday.' },
        { accepted: ['12', 'twelve'], why: 'The chess club meets in Room 12.' },
        { accepted: ['shoes'], why: 'Please bring your own shoes.' },
        { accepted: ['cake'], why: 'Everybody who joins the cooking club gets a free cake.' },
      ),
    ],
    听后回答: [
      spokenQuestions(
        'Small but Fast',
        {
          task: '听 Nora 介绍弟弟，然后口头回答问题。',
          script:
            'Nora: My brother Ben is five years old.\nNora: He wants to be a bus driver, and every chair in our home is a bus.\nNora: This morning, I had to pay two biscuits before I could sit down for breakfast.',
          questions: [
            {
              text: 'What does Ben want to be?',
              ways: ['He wants to be a bus driver.', 'A bus driver.'],
              keywords: ['bus driver'],
            },
            {
              text: 'What did Nora pay for her chair?',
              ways: ['She paid two biscuits.', 'Two biscuits.'],
              keywords: ['two biscuits'],
            },
          ],
        },
        {
          task: '听 Felix 介绍表妹，然后口头回答问题。',
          script:
            'Felix: My cousin Ida plays basketball for our school.\nFelix: She is the shortest girl in the team, but nobody can catch her.\nFelix: Last Saturday, she ran between the legs of a very tall player and won the game.',
          questions: [
            {
              text: 'What does Ida play?',
              ways: ['She plays basketball.', 'Basketball.'],
              keywords: ['basketball'],
            },
          ],
        },
      ),
    ],
  },
} satisfies UnitFile;
