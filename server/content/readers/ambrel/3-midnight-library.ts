/*
 * Offers a grade 8 story, told in the past tense, with its word list and two chapters. The data
 * runs from rows of strings through `words` and `text` into exercises, listed under the name of
 * their chapter. Chapter 1 explains a noise by an open window, and chapter 2 starts by asking who
 * opened it, so neither works well without the other.
 */
import { text, words } from '../../books/exercises.ts';
import { picture } from '../../media.ts';
import type { ReaderFile } from '../index.ts';

/**
 * Chapter names are in Chinese, while the title inside each `text` is in English. The example for
 * 'lamp' says 'there' where the story says 'under it', because the window isn't mentioned in the
 * example.
 */
export default {
  name: '午夜图书馆',
  title: 'Midnight in the Library',
  picture: picture('library'),
  grade: 8,
  chapters: {
    词汇表: [
      words(
        '午夜图书馆 单词',
        [
          'library',
          '/ˈlaɪbrəri/',
          'n.',
          '图书馆',
          'Sam fell asleep in the library.',
          'Sam 在图书馆里睡着了。',
        ],
        ['window', '/ˈwɪndəʊ/', 'n.', '窗户', 'Who had opened the window?', '是谁打开了窗户？'],
        [
          'lamp',
          '/læmp/',
          'n.',
          '灯',
          'An old woman with a lamp was sitting there.',
          '一位老奶奶坐在那里，身边有一盏灯。',
        ],
      ),
    ],
    '第1章 门锁上了': [
      text(
        'Locked In',
        ['Sam fell asleep behind a shelf in the library.', 'Sam 在图书馆的书架后面睡着了。'],
        [
          'When he woke up, it was dark, and the doors were locked.',
          '他醒来时天已经黑了，门也锁上了。',
        ],
        ['Then he heard a small sound between the books.', '这时，他听到书堆里有轻轻的响声。'],
        ['Something was turning the pages of a dictionary.', '有什么东西在翻一本词典。'],
        ['It was only the wind from an open window.', '原来只是从开着的窗户吹进来的风。'],
      ),
    ],
    '第2章 夜里的读者': [
      text(
        'The Night Reader',
        ['But who had opened the window?', '可是，窗户是谁打开的呢？'],
        ['An old woman with a lamp was sitting under it.', '一位老奶奶正坐在窗下，身边有一盏灯。'],
        [
          'She cleaned the library at night and always read one story before she went home.',
          '她夜里打扫图书馆，回家前总要读一个故事。',
        ],
        [
          "She read that night's story to Sam, and then she called his parents.",
          '她把那天晚上的故事读给 Sam 听，然后给他的父母打了电话。',
        ],
        ['Sam has never fallen asleep over a book again.', '从那以后，Sam 再也没有看着书睡着过。'],
      ),
    ],
  },
} satisfies ReaderFile;
