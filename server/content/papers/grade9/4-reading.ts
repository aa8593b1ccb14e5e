/*
 * Defines a written paper that moves from filling gaps, through three reading texts, to a free
 * essay. `cloze`, `reading` and `essay` turn the texts and solutions into tasks while the module
 * loads, and the exported object collects them by group. No task here has a script or speaking
 * times, unlike those in the listening papers beside it, and the paper sets `answerSheet`, which
 * those leave out. The first two groups have one right letter for each item, while the essay has
 * model texts instead. `picture` is needed for just one reading text, the one about paths.
 */
import { picture } from '../../media.ts';
import { cloze, reading } from '../../tasks/comprehension.ts';
import { essay } from '../../tasks/writing.ts';
import type { PaperFile } from '../index.ts';

/**
 * The gaps in the `cloze` text have no numbers, so `blanks` follows their order: ten `____`, ten
 * entries. A gap added without its entry in the same place shifts the later ones. The options for
 * 'an ____ seat' all start with a vowel, so the article gives nothing away. Two sisters cost 900 +
 * 700 = 1,600 yuan, the third option, hence 'C'. Some explanations cite paragraphs by number, so
 * moving a `\n` in a reading text can make them wrong. The essay models have about 95 to 98 words
 * and name nobody, which keeps them within the rules in `task`.
 */
export default {
  id: 3304,
  name: '九年级英语阅读与写作',
  difficulty: '0.70',
  answerSheet: true,
  groups: [
    {
      title: '一、完形填空',
      tasks: [
        cloze({
          marks: 1,
          name: '完形填空',
          text: 'Theo plays the triangle in the school orchestra. In the longest piece of the summer concert, he has exactly one note. He has to count a hundred and twelve bars, and ____ he hits his triangle once.\n"Why do you practise at all?" his sister asked. Theo did not ____. He knew that one note at the wrong moment could ____ the whole piece.\nOn the evening of the concert, there was not an ____ seat in the hall. Theo stood in the last row, behind the tall boys with the trumpets, where his parents could ____ see him. He began to count. At bar sixty, a fly landed on his nose. He did not move. At bar ninety, the girl in front of him dropped her music. He picked it up ____ losing count. At bar a hundred and twelve, he lifted his hand, and a clear, bright note flew over all the violins.\nIt was over in a second. But the music teacher, who ____ smiled at anybody during a concert, smiled at him.\nAfterwards, an old man walked past the violins and stopped in ____ of Theo. "I played the triangle for forty years," he said. "People think that we do ____. So tell me: how did it feel?"\nTheo thought about it. "As if the whole orchestra had been ____ for me," he said.',
          blanks: [
            {
              options: ['then', 'still', 'once', 'seldom'],
              right: 'A',
              why: '先数完 112 个小节，然后（then）敲一下。',
            },
            {
              options: ['arrive', 'answer', 'win', 'sleep'],
              right: 'B',
              why: '姐姐提出了问题，Theo 没有回答。',
            },
            {
              options: ['repeat', 'improve', 'ruin', 'describe'],
              right: 'C',
              why: '在错误的时刻敲响，会毁掉整首曲子。',
            },
            {
              options: ['early', 'old', 'expensive', 'empty'],
              right: 'D',
              why: 'not an empty seat：座无虚席。',
            },
            {
              options: ['hardly', 'easily', 'clearly', 'proudly'],
              right: 'A',
              why: '他站在最后一排高个子后面，父母几乎看不到他。',
            },
            {
              options: ['after', 'by', 'without', 'for'],
              right: 'C',
              why: '他捡起乐谱却没有数错，用 without losing count。',
            },
            {
              options: ['always', 'never', 'often', 'usually'],
              right: 'B',
              why: 'anybody 用于否定句：老师在音乐会上从不对人微笑，这次却对他笑了。',
            },
            {
              options: ['place', 'spite', 'case', 'front'],
              right: 'D',
              why: 'in front of：在……面前。',
            },
            {
              options: ['nothing', 'everything', 'homework', 'anything'],
              right: 'A',
              why: '人们以为敲三角铁的人什么也不做。',
            },
            {
              options: ['paying', 'looking', 'waiting', 'asking'],
              right: 'C',
              why: '整首曲子到这一刻才有他的音，好像整个乐队都在等他。',
            },
          ],
        }),
      ],
    },
    {
      title: '二、阅读理解',
      tasks: [
        reading({
          marks: 2,
          text: 'CAMP LANTERN\nA week without electricity, 13 to 19 July, ages 11 to 15\n\nPlease bring\na sleeping bag, a candle in a glass, a musical instrument (a spoon and a pot will do)\n\nPlease leave at home\nphones, sweets (the ants find them first) and alarm clocks (our cook has a trumpet)\n\nA day at the camp\n7:00 trumpet and breakfast\n9:00 workshops: maps, fire, knots\n14:00 boats on the lake\n18:00 cooking in groups\n20:30 stories by the fire\n\nPrice\n900 yuan for the first child of a family, 700 yuan for each brother or sister\nPlease book before 20 June. Last year, we were full by May!',
          questions: [
            {
              text: 'What will wake the children in the morning?',
              options: ['An alarm clock.', 'A trumpet.', 'A phone.', 'A pot and a spoon.'],
              right: 'B',
              why: '不用带闹钟，因为厨师有小号：7:00 trumpet and breakfast。',
            },
            {
              text: 'How much will a family pay for two sisters?',
              options: ['900 yuan.', '1,400 yuan.', '1,600 yuan.', '1,800 yuan.'],
              right: 'C',
              why: '第一个孩子 900 元，妹妹 700 元，一共 1600 元。',
            },
            {
              text: 'What can the children do in the afternoon?',
              options: [
                'Learn to read maps.',
                'Go out on the lake.',
                'Tell stories.',
                'Cook lunch.',
              ],
              right: 'B',
              why: '14:00 boats on the lake：下午在湖上划船。',
            },
            {
              text: 'What can we learn from the text?',
              options: [
                'Children should bring a candle because there are no lamps.',
                'Children of any age may come.',
                'The camp is usually half empty.',
                'Everybody has to be able to play an instrument well.',
              ],
              right: 'A',
              why: '营地没有电，所以要自带蜡烛；有年龄限制，去年五月就满员，锅和勺子也能当乐器。',
            },
          ],
        }),
        reading({
          marks: 2,
          text: 'Mina bought the puzzle at a street market for two yuan. The picture on the box showed a harbour at sunset. It took her the whole winter holiday, and on the last evening she found that there were only nine hundred and ninety-nine pieces. Right in the middle of the sky, there was a hole.\n"Forget it," said her brother. But on the inside of the lid, somebody had written in blue ink: H. Lund, 6 Rope Lane. Mina wrote a short letter. She did not really expect an answer.\nTen days later, an envelope arrived. "Dear Mina," it said, "my wife and I began this puzzle in the winter before I first went to sea. I put one piece into my pocket, so that she could not finish it without me. I carried it around the world four times. When I came home for good, the box was gone. She had sold it by mistake, and we laughed about it for the rest of our lives together." The missing piece was in the envelope. You could hardly see any colour on it.\nMina pressed it into the hole. It did not shine like the others, but it fitted perfectly. She looked at the harbour for a long time. Then she took the puzzle apart, put all thousand pieces back into the box and carried it to the post office.',
          questions: [
            {
              text: "Why couldn't Mina finish the puzzle at first?",
              options: [
                'The holiday was too short.',
                'One piece was missing.',
                'The picture was too difficult.',
                'Her brother had hidden a piece.',
              ],
              right: 'B',
              why: '第一段：只有 999 块，天空中间缺了一块。',
            },
            {
              text: 'How did Mina find out where Mr Lund lived?',
              options: [
                'She asked at the market.',
                'Her brother knew him.',
                'His address was in the lid of the box.',
                'He had sent her a letter.',
              ],
              right: 'C',
              why: '第二段：盒盖里面写着姓名和地址。',
            },
            {
              text: 'Why did Mr Lund take a piece of the puzzle with him?',
              options: [
                'He wanted to finish the puzzle together with his wife.',
                'He wanted to show it to other sailors.',
                'He had put it into his pocket by mistake.',
                'He was angry with his wife.',
              ],
              right: 'A',
              why: '第三段：so that she could not finish it without me，他想回来和妻子一起拼完。',
            },
            {
              text: 'What did Mina most probably do at the end?',
              options: [
                'She sold the puzzle.',
                'She asked for a new piece.',
                'She bought another puzzle.',
                'She sent the puzzle to Mr Lund.',
              ],
              right: 'D',
              why: '她把一千块都装回盒子带到邮局，是要寄给 Lund 先生。',
            },
          ],
        }),
        reading({
          marks: 2,
          picture: picture('desire-path'),
          text: 'In almost every park, there is a path that nobody planned. It runs straight across the grass from one corner to another, and it gets wider every year. Planners call it a "desire path". It shows where people really want to walk.\nFor a long time, parks fought against such paths. They put up signs, and later fences. People walked around the fences, and soon there were two new paths instead of one.\nThen some planners had a better idea. When a new school was built in a northern town, they planted nothing but grass around it and waited. In December, it snowed. Every afternoon, somebody climbed onto the roof and took a photo of the footprints. By spring, the planners knew exactly where the paths had to go. The school has never needed a "Keep off the grass" sign.\nThe idea works indoors, too. A museum noticed that most visitors turned right after the entrance, although the information desk was on the left. For years, its workers had complained about visitors who "never asked". In the end, the museum moved the desk.\nIf a few people go the wrong way, they have made a mistake. If everybody does, perhaps it is the way that is wrong.',
          questions: [
            {
              text: 'What is a "desire path"?',
              options: [
                'A path that planners draw first.',
                'A path that people make by walking there.',
                'A path with a fence on each side.',
                'A path that leads to a park.',
              ],
              right: 'B',
              why: '第一段：没有人规划、由人们走出来的路。',
            },
            {
              text: 'What happened after the parks had put up fences?',
              options: [
                'People stopped walking on the grass.',
                'People took down the signs.',
                'There were even more paths.',
                'The old paths became wider.',
              ],
              right: 'C',
              why: '第二段：人们绕过栅栏，一条路变成了两条。',
            },
            {
              text: 'Why did somebody take photos from the roof of the school?',
              options: [
                'To find out where people walked.',
                'To show how much it had snowed.',
                'To catch students on the grass.',
                'To sell pictures of the new building.',
              ],
              right: 'A',
              why: '第三段：雪地上的脚印告诉规划者人们想走哪里。',
            },
            {
              text: 'Which of the following would the writer most probably agree with?',
              options: [
                'Visitors should follow the signs.',
                'Parks need higher fences.',
                'Planners never make mistakes.',
                'We should watch people before we build for them.',
              ],
              right: 'D',
              why: '全文主张先观察人们的习惯再设计；最后一段说如果人人都“走错”，错的可能是路。',
            },
          ],
        }),
      ],
    },
    {
      title: '三、书面表达',
      tasks: [
        essay({
          marks: 20,
          task: '学校英文报正在举办主题为 “Something I Learned from an Older Person” 的征文活动。请你用英语写一篇短文投稿，内容包括：\n1. 这位长辈是谁，教会了你什么；\n2. 你是怎样学会的；\n3. 你的感受。\n\n注意：词数 80～100；文中不得出现真实的人名和校名；题目已给出。',
          models: [
            'Last summer, my grandmother taught me how to make dumplings. In her hands, it looked easy. In mine, it looked like an accident. The first ones opened in the hot water, and we had to eat soup with pieces of everything in it. Grandma did not laugh. She put her hands on mine and showed me how to press the edge, again and again. By the end of August, my dumplings could stand up by themselves. Now I make them every Sunday. I have learned more than a recipe: if something goes wrong, you can still have soup.',
            'The old man who repairs shoes in our street taught me to be patient. I used to watch him after school. One day, he gave me a needle and a broken sandal. I wanted to finish it quickly, so I pricked my finger three times. "The shoe has time," he said. "Do you?" I started again, slowly, and an hour later, the sandal was whole. I was prouder of it than of any exam. Since then, I have taken more time for my homework, too, and it is surprising how much faster I finish it.',
            'My neighbour is eighty years old, and she taught me the names of the stars. It began when the lights went out one winter evening. We stood on the balcony in our thickest coats, and she pointed at the sky. I could not remember a single name at first, so she told me a story about each star. After a month, I was able to find my way from one to the next. When I feel nervous before a test, I look up at night. The stars are still there, and that makes my problems smaller.',
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
