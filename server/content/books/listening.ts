/**
 * Exercises about something that is heard: a recording with questions to choose, to write or to speak
 * the answers, and words that are dictated.
 */
import { type Choice, optionsOf } from '../choice.ts';
import { type Picture, type Sound, sound } from '../media.ts';
import { type Exercise, lineIn, spoken, timeToSpeak } from './exercises.ts';

interface Recording {
  title: string;
  /** Lines may begin with who speaks them. */
  script: string;
  /** What the student is to do. */
  task: string;
}

/** Questions with options about a recording. */
export const choices = ({ title, script, task }: Recording, ...questions: Choice[]): Exercise => ({
  biz: '1023',
  name: title,
  answers: questions.map(({ right }) => ({ right })),
  file: (idOf) => ({
    name_conf: { name: title },
    chap_info: [{ intro_text: task }],
    text: material(script),
    ques_list: questions.map((question, at) => ({
      ques_id: idOf(at),
      title_text: question.text,
      analy: question.why,
      choice: optionsOf(question),
      answer: [[question.right]],
    })),
  }),
});

interface Gap {
  /** A line with "###" for the gap; without one, the gap stands in the text above. */
  line?: string;
  accepted: string[];
  why: string;
}

interface Notes extends Recording {
  /** A text with "###" for each gap. */
  article?: string;
  picture?: Picture;
  /** What the student can choose from. */
  options?: string;
}

/** Gaps to fill while listening. */
export const gaps = (
  { title, script, task, article, picture, options }: Notes,
  ...list: Gap[]
): Exercise => ({
  biz: '1036',
  name: title,
  answers: list.map(({ accepted }) => ({ blanks: [accepted] })),
  file: (idOf) => ({
    name_conf: { name: title },
    chap_info: [{ intro_text: task }],
    text: {
      ...material(script),
      article_text: article,
      listen_pic: picture,
      pic_reply_show: picture !== undefined,
      pic_analyze_show: picture !== undefined,
    },
    option_text: options,
    ques_list: list.map(({ line, accepted, why }, at) => ({
      ques_id: idOf(at),
      title_text: line,
      analy: why,
      answer: [accepted],
    })),
  }),
});

/** Words that are dictated. A word may be written in several ways. */
export const dictation = (title: string, ...words: (string | string[])[]): Exercise => {
  const list = words.map((word) => [word].flat());
  return {
    biz: '3000',
    name: title,
    answers: list.map((accepted) => ({ blanks: [accepted] })),
    file: (idOf) => ({
      name: title,
      word: list.map((accepted, at) => {
        const audio = sound(accepted[0] ?? '');
        return { id: idOf(at), audio, duration: lengthOf(audio), answer: [accepted] };
      }),
    }),
  };
};

interface SpokenQuestion {
  text: string;
  /** Good ways to answer it. */
  ways: string[];
  keywords: string[];
}

interface QuestionGroup extends Omit<Recording, 'title'> {
  questions: SpokenQuestion[];
}

/** Questions about recordings, to be answered aloud. */
export const spokenQuestions = (title: string, ...groups: QuestionGroup[]): Exercise => {
  const questions = groups.flatMap((group) => group.questions);
  return {
    biz: '2042',
    name: title,
    answers: spoken(questions),
    file: (idOf) => ({
      name: title,
      name_conf: { name: title },
      chap_info: groups.map(({ task }) => ({ intro_text: task })),
      title: groups.map(({ script }) => {
        const { listen_audio, listen_text, duration } = material(script);
        return { audio: listen_audio, text: listen_text, duration };
      }),
      title_ques_map: groups.map((group) =>
        group.questions.map((question) => questions.indexOf(question)),
      ),
      ques_list: questions.map(({ text, ways, keywords }, at) => ({
        id: idOf(at),
        title_text: text,
        record_duration: timeToSpeak(4000),
        keywords,
        ext: { unkey: [] },
        answer: ways.map((way) => [way]),
      })),
    }),
  };
};

function material(script: string) {
  const audio = sound(script);
  return { listen_audio: audio, listen_text: script, duration: lengthOf(audio) };
}

/** After its last line, a sound is still for a moment. */
const ending = 350;

export function lengthOf(audio: Sound): number {
  const lines = audio.script.split('\n').length;
  const { start, length } = lineIn(audio, lines - 1);
  return start + length + ending;
}
