/*
 * Supplies a unit about eating and cooking: vocabulary with a dictation, two reading passages, a
 * tongue twister, and recordings to answer by choosing or by speaking. The listening helpers
 * return exercises whose ids are still open; toQuestion in index.ts settles the id and then calls
 * the exercise's `file` with a function that gives each answer its id. A recording is present only
 * as its script, which listening.ts hands to `sound` and also measures for the duration. Rewording
 * a script therefore changes what is heard, while the options, right letters and explanations stay
 * as they are and have to be brought into line by hand.
 */
import { picture } from '../../media.ts';
import { dialogue, text, unfinished, words } from '../exercises.ts';
import type { UnitFile } from '../index.ts';
import { choices, dictation, spokenQuestions } from '../listening.ts';

/**
 * `right` names an option by its place: in 'Six Peaches' the noodles picture stands second, so the
 * answer is 'B', and reordering the pictures without changing the letter would mark another food
 * as correct. Options may be pictures or text, and both occur in that one exercise. In 'The Secret
 * of the Soup', `ways` are whole model answers and each is wrapped in its own list, while
 * `keywords` are passed on as written. Both ways of the first question contain 'apple';
 * spokenQuestions does not compare the two lists, so a new way or keyword needs that check by eye.
 */
export default {
  name: 'Unit 3 Food We Like',
  picture: picture('food-we-like'),
  words: {
    单元单词: [
      words(
        'Food We Like 单词',
        ['noodles', '/ˈnuːdlz/', 'n.', '面条', 'I like noodles with beef.', '我喜欢吃牛肉面。'],
        [
          'dumpling',
          '/ˈdʌmplɪŋ/',
          'n.',
          '饺子',
          'Grandma can make a dumpling in five seconds.',
          '奶奶五秒钟就能包一个饺子。',
        ],
        [
          'vegetable',
          '/ˈvedʒtəbl/',
          'n.',
          '蔬菜',
          'Which vegetable do you like best?',
          '你最喜欢哪种蔬菜？',
        ],
        [
          'spicy',
          '/ˈspaɪsi/',
          'adj.',
          '辣的',
          'This soup is too spicy for me.',
          '这汤对我来说太辣了。',
        ],
        [
          'peanut',
          '/ˈpiːnʌt/',
          'n.',
          '花生',
          'There is a peanut in my dumpling!',
          '我的饺子里有一颗花生！',
        ],
        ['window', '/ˈwɪndəʊ/', 'n.', '窗户', "Let's sit by the window.", '我们坐在窗边吧。'],
      ),
    ],
    单词听写: [
      dictation(
        'Food We Like 听写',
        'noodles',
        'dumpling',
        'vegetable',
        'spicy',
        'peanut',
        'window',
      ),
    ],
  },
  texts: {
    课文: [
      dialogue(
        'At the Noodle Shop',
        ['Cook', 'Good evening! What would you like?', '晚上好！您想吃点什么？'],
        ['Felix', 'Beef noodles, please, but not too spicy.', '请来一碗牛肉面，别太辣。'],
        ['Cook', 'Large or small?', '大碗还是小碗？'],
        ['Felix', 'Large, please. I played football today.', '大碗的。我今天踢足球了。'],
        ['Cook', 'Would you like anything to drink?', '要喝点什么吗？'],
        ['Felix', 'Just some water, thank you.', '来点水就行，谢谢。'],
        ['Cook', 'Sit by the window. It is the best seat.', '坐窗边吧，那是最好的位置。'],
      ),
      text(
        'Lucky Dumplings',
        ['Every Sunday, we make dumplings with Grandma.', '每个星期天，我们都和奶奶一起包饺子。'],
        ['Dad cuts the vegetables, and Mum rolls the dough.', '爸爸切菜，妈妈擀皮。'],
        ['My dumplings always look like little fish.', '我包的饺子总是像小鱼。'],
        [
          'Grandma hides one peanut in a dumpling for good luck.',
          '奶奶会在一个饺子里藏一颗花生，代表好运。',
        ],
        ['Last week, I found it with my front tooth!', '上星期，我的门牙找到了它！'],
      ),
    ],
    绕口令: [
      [
        text(
          'A Good Cook',
          ['A good cook took a look at a cookbook.', '一位好厨师看了看一本食谱。'],
          ['The cookbook that the good cook took was a good book.', '好厨师拿的那本食谱是本好书。'],
          ['Look, cook, your cake is burning!', '快看，厨师，你的蛋糕烧焦了！'],
        ),
        unfinished,
      ],
    ],
  },
  listening: {
    听录音选择: [
      choices(
        {
          title: 'Six Peaches',
          task: '听对话，选出最佳答案。',
          script:
            "Mum: Felix, did you buy everything?\nFelix: Nearly. They had no dumplings, so I got noodles.\nMum: That's fine. And the vegetables?\nFelix: Here they are. And look, the man gave me a peanut for free!\nMum: One peanut? How kind. Where are the six peaches for Grandma?\nFelix: Well, the first one was so good that I wasn't sure about the others.\nMum: And now you are sure?\nFelix: Yes. All six were wonderful.",
        },
        {
          text: 'What did Felix buy because there were no dumplings?',
          options: [picture('vegetable'), picture('noodles'), picture('sandwich')],
          right: 'B',
          why: '饺子没有了，他买了面条。',
        },
        {
          text: 'What did he get for free?',
          options: [picture('peanut'), picture('peach'), picture('dumpling')],
          right: 'A',
          why: '老板送了他一颗花生。',
        },
        {
          text: 'How many peaches can Grandma have?',
          options: ['Six.', 'Five.', 'None.'],
          right: 'C',
          why: '六个桃子都被 Felix “检查”掉了。',
        },
      ),
    ],
    听后回答: [
      spokenQuestions('The Secret of the Soup', {
        task: '听厨师讲故事，然后口头回答问题。',
        script:
          'Cook: Our tomato soup is famous, and people often ask me for the secret.\nCook: I put in one green apple. That is all.\nCook: My grandmother dropped it into the pot by accident, forty years ago.\nCook: She was too shy to say so, and everybody asked for more.',
        questions: [
          {
            text: 'What is the secret of the soup?',
            ways: ['It is a green apple.', 'The cook puts in one green apple.'],
            keywords: ['apple'],
          },
          {
            text: 'Who dropped it into the pot?',
            ways: ["The cook's grandmother did.", 'His grandmother.'],
            keywords: ['grandmother'],
          },
        ],
      }),
    ],
  },
} satisfies UnitFile;
