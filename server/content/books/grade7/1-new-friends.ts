import { picture } from '../../media.ts';
import { dialogue, shadowing, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';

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
        shadowing,
      ],
    ],
  },
} satisfies UnitFile;
