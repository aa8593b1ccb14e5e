/*
 * Builds a very short starter paper with one retelling task. The helper runs when the module
 * loads, so the default export already holds the finished task object.
 */
import { retelling } from '../../tasks/retelling.ts';
import type { PaperFile } from '../index.ts';

/**
 * The first sample answer repeats the story word for word and the other two reword it, so a change
 * to the story has to reach all three. In the tip, the text before the line break is a heading and
 * the rest are cue words.
 */
export default {
  id: 3101,
  name: '第一次练习：小猫迷路了',
  difficulty: '0.90',
  groups: [
    {
      title: '短文复述',
      tasks: [
        retelling({
          marks: 10,
          tip: 'A lost cat\nwhite cat, garden, took it home',
          story: 'Ben found a white cat in the garden. He took it home.',
          answers: [
            'Ben found a white cat in the garden. He took it home.',
            'Ben saw a white cat in his garden, and he took the cat home.',
            'There was a white cat in the garden. Ben found it and brought it home.',
          ],
          plays: 1,
          read: 3,
          prepare: 3,
          speak: 8,
        }),
      ],
    },
  ],
} satisfies PaperFile;
