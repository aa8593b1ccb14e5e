/*
 * Builds a drill for grade 8 that goes from single words to key words, then to whole sentences,
 * and ends with a text to read aloud and answer questions on. Each builder turns its texts, marks
 * and times into one task as the module loads, and the order of `tasks` is the order in the book.
 * The times grow with the length of what is spoken, from 3 or 4 for a word to 8 for a sentence and
 * 50 for the whole text.
 */
import { textWithQuestions } from '../tasks/readAnswer.ts';
import { keySentences, keyWords, words } from '../tasks/readWords.ts';
import type { DrillBook } from './index.ts';

/**
 * In the last task, reading the text has its own `marksForReading`, apart from the `marks` for the
 * questions. `ways` are model answers, and here each of them contains the question's keyword:
 * "stops", "card" or "because". Keep that when rewording one. The last question asks for an
 * opinion, so its models take both sides and share only "because", the word that brings in a
 * reason.
 */
export default {
  id: 7801,
  name: '八年级每日一练',
  grade: 8,
  type: '单元练习',
  difficulty: '0.80',
  tasks: [
    words({
      marks: 0.5,
      times: { prepare: 2, speak: 4 },
      texts: ['passport', 'journey', 'island', 'foreign', 'temperature'],
    }),
    keyWords({
      marks: 0.5,
      times: { read: 10, prepare: 1, speak: 3 },
      texts: ['adventure', 'medicine', 'bicycle', 'language'],
    }),
    keySentences({
      marks: 1,
      times: { read: 15, prepare: 2, speak: 8 },
      texts: [
        "I'm sorry I'm late. The lift was out of order.",
        'Shall we share the last piece of pizza?',
        'Take your time. The shop is open until nine.',
      ],
    }),
    textWithQuestions({
      marksForReading: 6,
      marks: 2,
      times: { read: 45, readAloud: 50, prepare: 5, speak: 15 },
      text: 'W: Bus number nine is the slowest bus in our town. Its driver, Mrs Hart, stops for ducks, for old friends and for anyone who waves. Last winter, she was ill, and a young man drove the bus. It was always on time, and people got to work ten minutes earlier. But nobody told stories any more. After two weeks, forty passengers sent Mrs Hart a card. "Get well soon," it said. "We are tired of being early."',
      questions: [
        {
          question: 'Why is bus number nine so slow?',
          ways: [
            'Because the driver stops for ducks and friends.',
            'Mrs Hart often stops for ducks, for old friends and for people who wave.',
            'It is slow because it stops for everyone who waves.',
          ],
          keywords: ['stops'],
        },
        {
          question: 'What did the passengers do after two weeks?',
          ways: [
            'They sent Mrs Hart a card.',
            'Forty of them wrote a card to the driver.',
            'They sent the driver a card because they wanted her back.',
          ],
          keywords: ['card'],
        },
        {
          question: 'Would you rather take a fast bus or a friendly one? Why?',
          ways: [
            'A friendly one, because I like listening to stories.',
            'I would rather take a fast bus because I get up late.',
            "I'd take the friendly bus because it makes people happy in the morning.",
          ],
          keywords: ['because'],
        },
      ],
    }),
  ],
} satisfies DrillBook;
