/*
 * Builds one complete listening and speaking paper as plain data: three groups, for listening,
 * reading aloud and speaking freely, whose tasks come from the builder functions of the `tasks`
 * folder. Each builder gets its marks, its timing in its own shape, and the content with the
 * expected answers. The builders run when the module is imported, and the finished object is its
 * default export. Pictures are wrapped by `picture` here, whereas films are handed over as bare
 * names. In a script, `\n` parts the lines of the speakers, and each line starts with "W: " or "M:
 * ", the form that `spokenLine` takes apart.
 */
import { picture } from '../../media.ts';
import { factsAndOpinion } from '../../tasks/answerQuestionsNew.ts';
import { shortConversations } from '../../tasks/listenSectionA.ts';
import { longRecordings } from '../../tasks/listenSectionB.ts';
import { pictureStory } from '../../tasks/pictureDescription.ts';
import { reactions } from '../../tasks/quickResponse.ts';
import { paragraph } from '../../tasks/readAloud.ts';
import { situations } from '../../tasks/sceneAsk.ts';
import { partSentences } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * The id must be unique among papers and drills together. Drills number a paper's questions by
 * place, id * 100 + place, so the first one here becomes 340101, and moving a task changes the
 * numbers after it. `right` names an option by its position, so reordering options means changing
 * the letter: for the reunion, 40 - 10 = 30 people plus 15 partners make 45, the third option,
 * hence 'C'. Each of the `ways` to tell the picture story repeats `opening` word for word, so a
 * change to it has to be made in all five. `satisfies` checks the shape against PaperFile while
 * keeping the narrower type.
 */
export default {
  id: 3401,
  name: '高中英语听说全真模拟',
  difficulty: '0.62',
  groups: [
    {
      title: '第一部分 听力理解',
      tasks: [
        shortConversations({
          marks: 1,
          times: { read: 20, answer: 8 },
          conversations: [
            {
              script:
                "W: So, did you get the flat on Mill Lane?\nM: I had the pen in my hand. Then the owner's daughter decided to move back from abroad.",
              text: 'What do we learn about the man?',
              options: [
                "He didn't get the flat.",
                'He has signed the papers.',
                'He is moving abroad.',
                'He has found his pen.',
              ],
              right: 'A',
              why: '正要签字时，房东的女儿决定回国住，房子没租成。',
            },
            {
              script:
                "M: It'll probably rain tonight. Should we call off the street concert?\nW: If I'd listened to forecasts, we would never have played a single one.",
              text: 'What does the woman want to do?',
              options: [
                'Wait for a better forecast.',
                'Choose another day.',
                'Move the concert indoors.',
                'Play as planned.',
              ],
              right: 'D',
              why: '她说要是听天气预报，一场也演不成，意思是照常演出。',
            },
            {
              script:
                "W: Simon, your article is twice as long as we agreed.\nM: I know. I just couldn't decide what to leave out.\nW: Then let me. I've got a red pen and no feelings.",
              text: 'What is the woman going to do?',
              options: [
                'Write a new article.',
                'Make the article shorter.',
                'Give Simon more time.',
                'Leave the office.',
              ],
              right: 'B',
              why: '她要拿红笔替他删减文章。',
            },
            {
              script:
                "M: I've been meaning to return your drill since Easter.\nW: Which drill? Oh, that one! I thought I'd lost it, so I bought another.",
              text: 'What can we learn from the conversation?',
              options: [
                'The man broke the drill.',
                'The man bought a new drill.',
                'The woman forgot that she had lent out her drill.',
                'The woman has lost two drills.',
              ],
              right: 'C',
              why: '她以为电钻丢了，其实是借给了这位男士。',
            },
            {
              script:
                'W: How many people are coming to the reunion?\nM: Forty said yes, then ten changed their minds. And half of the others are bringing a partner.',
              text: 'How many people will probably come?',
              options: ['30.', '40.', '45.', '60.'],
              right: 'C',
              why: '40 人减去 10 人剩 30 人，其中一半（15 人）各带一位伴侣，共 45 人。',
            },
            {
              script:
                "M: Professor Lang's talk was hard to follow, wasn't it?\nW: For the first ten minutes. Then I put my phone away.",
              text: 'What does the woman imply?',
              options: [
                'The talk was too long.',
                'She had left the talk early.',
                'The professor spoke too fast.',
                "She hadn't been paying attention.",
              ],
              right: 'D',
              why: '收起手机后就听懂了，说明之前是她自己没有专心。',
            },
            {
              script:
                "W: Your plants look wonderful. What's your secret?\nM: I forget them. The last ones drowned in love.",
              text: "What was probably wrong with the man's last plants?",
              options: [
                'He gave them too much water.',
                'He forgot to water them.',
                'They stood in a dark corner.',
                'Somebody took them away.',
              ],
              right: 'A',
              why: 'drowned in love：照顾得太勤，水浇多了，植物被“淹死”了。',
            },
            {
              script:
                "M: Is Dr Moore free on Monday?\nW: She's away until Tuesday evening. You could see Dr Chan on Monday, or Dr Moore on Wednesday at nine.\nM: I'd rather see someone who knows me.",
              text: 'When will the man see the doctor?',
              options: ['On Monday.', 'On Tuesday.', 'On Wednesday.', 'On Thursday.'],
              right: 'C',
              why: '他想找熟悉自己的 Moore 医生，她周三才有空。',
            },
          ],
        }),
        longRecordings({
          marks: 1.5,
          plays: 1,
          times: { read: 10, answer: 8, check: 30 },
          recordings: [
            {
              script:
                'M: For thirty-eight years, Edgar Moss looked after a lighthouse, and every morning he measured how warm the sea was. Nobody had asked him to. There was simply not much else to do before breakfast. When he died, his granddaughter found his notebooks in an old potato box. She was about to throw them away. Then she remembered a friend who studied the ocean and sent her one, as a joke. The friend called back within the hour. "How many more of these do you have?" she asked. Nobody else had measured that part of the coast in those days. Thanks to the notebooks, scientists now understand why the herring, a small silver fish, left the bay in the nineteen fifties: the water had become one degree too warm for them.',
              questions: [
                {
                  text: 'Why did Edgar Moss start to measure the temperature of the sea?',
                  options: [
                    'It was part of his job.',
                    'He had time to fill.',
                    'A scientist asked him to.',
                    'He liked to swim in the morning.',
                  ],
                  right: 'B',
                  why: '没有人要求他做，只是早饭前没有别的事可做。',
                },
                {
                  text: 'How did scientists hear about the notebooks?',
                  options: [
                    'They found them in a box.',
                    'They read about them in a newspaper.',
                    'The granddaughter sent one to a friend.',
                    'The granddaughter sold them.',
                  ],
                  right: 'C',
                  why: '孙女开玩笑似的寄了一本给研究海洋的朋友。',
                },
                {
                  text: 'What do the notebooks explain?',
                  options: [
                    'Why the fish left the bay.',
                    'Why the lighthouse was closed.',
                    'How the coast was measured.',
                    'How herring find their food.',
                  ],
                  right: 'A',
                  why: '水温升高了一度，鲱鱼因此离开了海湾。',
                },
              ],
            },
            {
              script:
                'M: Today\'s guest helps people who get lost in hospitals. Helen, is that really a job?\nW: It is. In one hospital, visitors asked the nurses the way seventy times a day. We counted.\nM: So you put up more signs.\nW: No, we took most of them down. Where there are too many signs, people stop reading.\nM: And then?\nW: We gave every floor a colour and an animal. Nobody says "Go to four B" any more. They say "Follow the foxes."\nM: Did the doctors like it?\nW: The children\'s doctors loved it. The heart doctors had the duck, and they wrote me a letter. They asked for something more serious.\nM: What did they get?\nW: A bigger duck. By then, their patients had fallen in love with it.',
              questions: [
                {
                  text: 'What did the woman do with the signs in the hospital?',
                  options: [
                    'She made them larger.',
                    'She removed most of them.',
                    'She put up many new ones.',
                    'She painted them in one colour.',
                  ],
                  right: 'B',
                  why: 'we took most of them down：大部分指示牌被拆掉了。',
                },
                {
                  text: 'Why did the heart doctors write a letter?',
                  options: [
                    'They wanted another animal.',
                    'They wanted to thank the woman.',
                    'Their patients kept getting lost.',
                    'Their floor was too noisy.',
                  ],
                  right: 'A',
                  why: '他们觉得鸭子不够严肃，想换一种动物。',
                },
                {
                  text: 'Why did the duck stay?',
                  options: [
                    'It was too expensive to change.',
                    "The children's doctors asked for it.",
                    'The nurses had painted it.',
                    'The patients liked it.',
                  ],
                  right: 'D',
                  why: '那时病人已经爱上了这只鸭子。',
                },
              ],
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 朗读',
      tasks: [
        partSentences({
          part: ['第二部分 朗读', 'Part Two. Reading aloud.'],
          marks: 0.5,
          prepare: 15,
          speak: 10,
          texts: [
            'Had I known about the traffic jam, I would have taken my bicycle.',
            'What surprised me most was how quietly the huge machine worked.',
          ],
        }),
        paragraph({
          marks: 1,
          prepare: 60,
          speak: 30,
          text: 'When the old dance school was repaired, the workers found something strange under the floor: eleven pairs of ballet shoes, each with a name in it. An old lady solved the mystery. "We hid them before the final show," she said, "because none of us wanted to stop dancing."',
        }),
      ],
    },
    {
      title: '第三部分 口头表达',
      tasks: [
        situations({
          marks: 2,
          times: { speak: 20 },
          situations: [
            {
              situation:
                'A wildlife park has offered you a summer job. Ask the manager two questions before you say yes.',
              ways: [
                'Which animals would I work with? Would I have to work at weekends?',
                'How many hours a day would I work? Do I need any experience?',
                'What would I have to do on a normal day? Is there anybody who could train me at work?',
                'How much will you pay me? When can I start?',
                'What time does the job begin? How long will it last?',
              ],
              keywords: ['work'],
            },
            {
              situation:
                'Your favourite teacher is leaving the school to sail around the world. Ask him or her two questions.',
              ways: [
                'How long will you be away? Are you sailing alone?',
                'What made you decide to go sailing? Will you write to us?',
                'Which country are you sailing to first? Could we follow your trip on a map?',
                'When are you leaving? Why do you want to go?',
                'Where are you going? When will you come back?',
              ],
              keywords: ['you', 'sailing'],
            },
          ],
        }),
        pictureStory({
          marks: 10,
          times: { look: 10, lookAtEach: 5, prepare: 30, speak: 60 },
          page: picture('wall-story'),
          pictures: [picture('wall-1'), picture('wall-2'), picture('wall-3'), picture('wall-4')],
          opening: 'Every afternoon, an old man sat alone on the bench in front of a grey wall.',
          ways: [
            'Every afternoon, an old man sat alone on the bench in front of a grey wall. A girl who passed him every day thought that he looked lonely. One day, she brought a pot of paint and painted a sun on the wall. The next day, some neighbours joined her and added flowers and trees. Now the wall is the brightest place in the street, and there is always somebody on the bench to talk to.',
            'Every afternoon, an old man sat alone on the bench in front of a grey wall. Nobody stopped, because there was nothing to look at. Then a girl started to paint a big yellow sun. Her neighbours liked the idea so much that they fetched their own brushes. When the wall was finished, people began to meet there, and the old man was no longer alone.',
            'Every afternoon, an old man sat alone on the bench in front of a grey wall. A girl wanted to cheer him up, so she painted a sun behind him. He smiled for the first time. Soon other people came with paint and turned the whole wall into a garden. These days, the old man shares his bench with friends.',
            'Every afternoon, an old man sat alone on the bench in front of a grey wall. He looked very sad. A girl wanted to help him. She painted a sun on the wall. Then two boys came and painted flowers and a house. The wall became very beautiful. Now the old man has many friends.',
            'Every afternoon, an old man sat alone on the bench in front of a grey wall. He was very lonely. One day, a girl came. She drew a yellow sun on the wall. Other people helped her. They drew trees and flowers. Now the wall is beautiful. The old man is happy.',
          ],
        }),
        reactions({
          marks: 1.5,
          times: { prepare: 2, speak: 10 },
          people: [
            {
              film: 'last-copy',
              seconds: 6,
              ways: [
                'What a pity! Could you order one for me?',
                'Oh no! When will you get the next ones?',
                "That's bad luck. Is there another shop that might have it?",
                'What a pity!',
                "I'm sorry to hear that.",
                "That's all right. Thank you anyway.",
                'When will you have some more?',
              ],
              keywords: [],
            },
            {
              film: 'open-the-window',
              seconds: 7,
              ways: [
                'Not at all. Go ahead.',
                'No, please do. I was just going to ask you.',
                "I've got a bad cold, actually. Could we open the door instead?",
                'Not at all.',
                'Of course not.',
                'No, go ahead.',
                "Sorry, but I'm cold.",
              ],
              keywords: [],
            },
            {
              film: 'like-your-father',
              seconds: 7,
              ways: [
                'Really? Was he a good student?',
                "Many people say so. I'll tell him that we have met.",
                'Nice to meet you! He still talks about your lessons.',
                'Thank you.',
                'Really? What was he like?',
                'Nice to meet you!',
                'What a surprise!',
              ],
              keywords: [],
            },
            {
              film: 'never-read',
              seconds: 7,
              ways: [
                "I wouldn't agree. I read on the bus every morning.",
                'I would show them my bookshelf. It is full!',
                "That isn't true. We just read other things than our parents did.",
                "I don't agree.",
                "That's not true.",
                'I like reading.',
                'I read every day.',
                'Many of my friends love books.',
              ],
              keywords: [],
            },
          ],
        }),
        factsAndOpinion({
          marks: 5,
          plays: 2,
          times: { prepareFacts: 30, speakFacts: 30, prepareOpinion: 30, speakOpinion: 60 },
          script:
            "M: On the last Friday of every month, the workers at a toy factory choose the best mistake. Anyone can enter. You stand on a box, tell everybody what went wrong and what you have learned from it, and the loudest clapping wins a golden banana. The boss started the prize after a painful discovery. A whole week's work had been thrown away because of a wrong number. Three people had noticed it on Monday, but nobody had dared to say so. Since there has been a banana to win, mistakes are found much earlier. Some even turn out to be useful. The factory's most popular toy, an elephant that walks backwards, was meant to walk forwards.",
          questions: [
            {
              question: 'Why did the boss start the prize, and what has it changed?',
              ways: [
                "He started it because workers were afraid to talk about mistakes, and a week's work was lost. Now mistakes are found much earlier.",
                "Three workers had noticed a wrong number, but they didn't dare to say so. Since the prize began, people have found mistakes earlier.",
                "The factory lost a week's work because nobody spoke about a wrong number. With the prize, people talk openly, and mistakes are noticed earlier.",
              ],
              keywords: ['mistakes', 'earlier'],
            },
            {
              question: 'Should schools have a prize like this? Give your reasons.',
              ways: [
                'I think so, because many students keep quiet when they are not sure of an answer. If mistakes could win a prize, they would speak more. And we remember best what we once got wrong.',
                'Yes, they should, because it would make lessons more relaxed. We could laugh about our mistakes and learn from each other. But nobody should be forced to tell the class about a mistake.',
                "I don't think so, because some students might make mistakes on purpose just to be funny. It would be enough if teachers thanked us for good questions and gave us time to correct our work.",
              ],
              keywords: ['because', 'mistakes'],
            },
          ],
        }),
      ],
    },
  ],
} satisfies PaperFile;
