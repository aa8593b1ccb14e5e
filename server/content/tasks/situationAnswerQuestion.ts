import { sound } from '../media.ts';
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

interface Message {
  /** For each answer. */
  marks: number;
  plays: number;
  /** In Chinese: who asks the student, and why. */
  situation: string;
  /** What the student hears. The answers stand in it. */
  script: string;
  questions: Question[];
  /** Seconds to read the questions, and for each answer. */
  times: { read: number; speak: number };
}

/** The student hears a message, and answers somebody who wants to know about it. */
export const message = (task: Message): Task => {
  const { marks, plays, situation, script, questions, times } = task;
  return {
    biz: '2038',
    name: '情景答问',
    file: {
      ...instruction(
        `请听一段录音，录音播放${plays}遍。然后你有${times.read}秒钟的时间阅读问题，并根据所听内容逐题回答。`,
        'Listen to the recording. Then read the questions and answer them one by one.',
      ),
      desc: situation,
      real_text: script,
      real_audio: sound(script),
      art_play_num: plays,
      prepare_time: times.read,
      answer_time: times.speak * questions.length,
      // The questions can be read beforehand.
      display_question_type: 2,
    },
    answers: questions.map((question) => ({ marks, file: asked(question) })),
  };
};

export const samples = [
  message({
    marks: 2,
    plays: 1,
    times: { read: 3, speak: 4 },
    situation: '情景：Emma 旅行途中给你留了一段语音。她的弟弟 Leo 向你打听消息，请回答他的问题。',
    script:
      "Girl: Hi, it's Emma. We've just landed, but guess what? My suitcase hasn't! It's on its way to Brazil. I'm wearing Dad's pullover, and it reaches my knees. But the hotel is great. It's next to a river, and there's a swimming pool on the roof. Listen, could you do me a favour? I forgot to tell Leo about my fish. Please ask him to feed them every second day. Just a little! Last time, he gave them half a pizza.",
    questions: [
      {
        question: "Boy: Where is Emma's suitcase?",
        ways: [
          "It's on its way to Brazil.",
          'On its way to Brazil.',
          'Her suitcase is flying to Brazil.',
        ],
        keywords: ['to Brazil'],
      },
      {
        question: 'Boy: What is on the roof of the hotel?',
        ways: [
          'A swimming pool.',
          'There is a swimming pool.',
          'It has a swimming pool on the roof.',
        ],
        keywords: ['pool'],
      },
      {
        question: 'Boy: How often should I feed her fish?',
        ways: ['Every second day.', 'You should feed them every second day.', 'Every two days.'],
        keywords: ['every second day'],
      },
    ],
  }),
];
