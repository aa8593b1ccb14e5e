/*
 * Builds a complete listening and speaking paper as plain data, with no logic of its own. While
 * the module loads, each builder from `../../tasks` is called with its texts, marks and any times,
 * and what it returns becomes an entry in a group's `tasks`. The groups lead from short dialogues
 * through longer listening, reading aloud and retelling to a role play. `picture` and `sound`
 * supply media where text is not enough: the answers that are shown as pictures, and the rest
 * after the sentences. An importer receives the finished object, because the builder calls have
 * already run by then.
 */
import { picture, sound } from '../../media.ts';
import { thenRest } from '../../tasks/common/task.ts';
import { judgement } from '../../tasks/hearingJudgment.ts';
import { choices } from '../../tasks/informationObtain.ts';
import { longChoices } from '../../tasks/listenSelect.ts';
import { paragraph } from '../../tasks/readAloud.ts';
import { retelling } from '../../tasks/retelling.ts';
import { rolePlay } from '../../tasks/rolePlay.ts';
import { partSentences } from '../../tasks/sentenceFollowReading.ts';
import type { PaperFile } from '../index.ts';

/**
 * `right` names a position in `options`, so reordering the options means changing the letter. The
 * library closes at six on weekdays and an hour earlier on Sunday, which gives 5:00, the first
 * option, hence 'A'. In `judgement`, position carries the meaning of each row: statement, 'T' or
 * 'F', explanation. `part` repeats the title of the third group, so the two change together.
 * `thenRest` takes just the sentences, which ties the 60 seconds to them and not to the paragraph.
 * In the role play, `answers` ask for facts from the dialogue, while `asks` are about things that
 * only each `reply` tells.
 */
export default {
  id: 3301,
  name: '中考听说全真模拟（一）',
  difficulty: '0.68',
  groups: [
    {
      title: '第一部分 听短对话',
      tasks: [
        choices({
          marks: 1,
          script:
            'M: Excuse me, is this seat taken?\nW: No, but that one by the window is. My brother is getting some tea.',
          questions: [
            {
              text: 'Where is the woman’s brother?',
              options: ['By the window.', 'Getting some tea.', 'In the next room.'],
              right: 'B',
              why: '靠窗的座位是她弟弟的，他去拿茶了。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            'W: These trousers are ninety yuan, but if you buy two pairs, you pay only a hundred and fifty.\nM: One pair is enough for me, thanks.',
          questions: [
            {
              text: 'How much will the man pay?',
              options: ['75 yuan.', '90 yuan.', '150 yuan.'],
              right: 'B',
              why: '他只买一条，要付 90 元。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "M: Did you enjoy the film last night?\nW: I didn't see it in the end. I had to look after my little cousin.",
          questions: [
            {
              text: 'What did the woman do last night?',
              options: ['She saw a film.', 'She visited a friend.', 'She looked after a child.'],
              right: 'C',
              why: '她没有看成电影，而是照看小表弟（表妹）。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "W: Should I take the number five bus to the stadium?\nM: You can, but it's only ten minutes on foot. With all this traffic, I'd walk.",
          questions: [
            {
              text: 'How does the man think the woman should go?',
              options: [picture('bus'), picture('bike'), picture('walking')],
              right: 'C',
              why: "他说堵车，走路只要十分钟：I'd walk。",
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "M: Your speech was wonderful, Anna. You didn't look nervous at all.\nW: Thank you! But my hands were shaking under the desk.",
          questions: [
            {
              text: 'How did Anna feel during her speech?',
              options: ['Nervous.', 'Angry.', 'Tired.'],
              right: 'A',
              why: '她的手在桌子下发抖，其实很紧张。',
            },
          ],
        }),
        choices({
          marks: 1,
          script:
            "W: The library closes at six today, doesn't it?\nM: That's on weekdays. It's Sunday, so we have to leave an hour earlier.",
          questions: [
            {
              text: 'What time does the library close today?',
              options: ['At 5:00.', 'At 6:00.', 'At 7:00.'],
              right: 'A',
              why: '平时六点关门，周日提前一小时，即五点。',
            },
          ],
        }),
      ],
    },
    {
      title: '第二部分 听长对话和独白',
      tasks: [
        longChoices({
          marks: 1,
          script:
            "W: Good afternoon, Green Kitchen. How can I help you?\nM: Hello. I'd like to join your cooking class for teenagers. Is there still a place?\nW: The Tuesday class is full, I'm afraid, but there are two places left on Thursday, from half past four to six.\nM: Thursday is fine. What will we learn?\nW: You'll start with soup, then learn to make dumplings, and in the last lesson you'll cook a whole dinner for your parents.\nM: That sounds fun. Do I need to bring anything?\nW: Just a box, so you can take home what you've made. We have everything else.\nM: Great. My name is Daniel Marsh.",
          read: 15,
          answer: 8,
          questions: [
            {
              text: 'When will the man have his class?',
              options: ['On Tuesday.', 'On Thursday.', 'On Saturday.'],
              right: 'B',
              why: '周二的班满了，他选了周四的班。',
            },
            {
              text: 'What will he do in the last lesson?',
              options: ['Make soup.', 'Make dumplings.', 'Cook dinner for his parents.'],
              right: 'C',
              why: '最后一节课要为父母做一顿完整的晚餐。',
            },
            {
              text: 'What should he bring?',
              options: ['A box.', 'Some vegetables.', 'A knife.'],
              right: 'A',
              why: '只要带一个盒子，把做好的食物带回家。',
            },
          ],
        }),
        longChoices({
          marks: 1,
          script:
            "M: You look tired, Grace. Did you sleep badly?\nW: I slept well, but only for five hours. Our robot stopped working yesterday, and the competition is tomorrow.\nM: Oh no! What was wrong with it?\nW: At first we thought it was the battery, so we bought a new one. It didn't help. Then Peter found a tiny screw inside one of the wheels.\nM: So it was a screw all the time!\nW: Yes. We laughed for ten minutes. Now it runs better than before.\nM: Is there anything I can do for you?\nW: Actually, yes. Could you film us tomorrow? My parents can't come, and I'd like to show them.\nM: Of course. I'll bring my camera.",
          read: 15,
          answer: 8,
          questions: [
            {
              text: 'Why did Grace sleep for only five hours?',
              options: [
                'She was ill.',
                'She was repairing a robot.',
                'She was watching a competition.',
              ],
              right: 'B',
              why: '机器人坏了，而比赛就在明天，他们修了很久。',
            },
            {
              text: 'What was wrong with the robot?',
              options: [
                'The battery was old.',
                'A wheel was lost.',
                'There was a screw in a wheel.',
              ],
              right: 'C',
              why: 'Peter 在轮子里发现了一颗小螺丝。',
            },
            {
              text: 'What will the man do tomorrow?',
              options: ['Make a video.', 'Call her parents.', 'Buy a camera.'],
              right: 'A',
              why: 'Grace 请他拍视频（film us），好给父母看。',
            },
          ],
        }),
        longChoices({
          marks: 1,
          script:
            "Welcome to Whitesand Island. I'm your guide, and I'd like to tell you three things before we land. First, about four hundred sea birds are looking after their young at the moment, so please stay on the wooden path and speak quietly. Second, there are no shops or bins on the island. Whatever you bring with you, take it home again. Third, the boat back to town leaves at a quarter past three. It cannot wait, because the water gets too low after half past three. If you miss it, you will have a long night with the birds! Now, please look to your left. The red building is the oldest lighthouse on this coast.",
          read: 15,
          answer: 8,
          questions: [
            {
              text: 'Why should the visitors speak quietly?',
              options: [
                'Because of the birds.',
                'Because people are sleeping.',
                'Because the guide is speaking.',
              ],
              right: 'A',
              why: '海鸟正在哺育幼鸟，所以要小声说话。',
            },
            {
              text: 'What can visitors find on the island?',
              options: ['A shop.', 'A wooden path.', 'Some bins.'],
              right: 'B',
              why: '岛上没有商店和垃圾桶，但有木头小路。',
            },
            {
              text: 'When does the boat leave?',
              options: ['At 3:00.', 'At 3:15.', 'At 3:30.'],
              right: 'B',
              why: 'a quarter past three 是三点十五分。',
            },
          ],
        }),
        judgement({
          marks: 1,
          script:
            'When I was twelve, I was afraid of speaking in class. One day, my teacher, Mr Cole, gave me a small notebook. He said, "Write down one question every day, and ask it." The first question took me a week. I asked why the sky was blue, and nobody laughed. By the end of the year, the notebook was full, and I had asked more than a hundred questions. I am a reporter now. I still write down a question every morning, but these days I ask mayors, farmers and film stars.',
          statements: [
            ['Mr Cole gave the writer a notebook.', 'T', 'Cole 老师送给作者一个小笔记本。'],
            [
              'The writer asked the first question on the first day.',
              'F',
              '第一个问题花了一个星期才问出口。',
            ],
            ['The writer’s classmates laughed at the question.', 'F', 'nobody laughed：没有人笑。'],
            ['The writer asks questions for a living now.', 'T', '作者现在是记者，工作就是提问。'],
          ],
        }),
      ],
    },
    {
      title: '第三部分 朗读',
      tasks: [
        thenRest(
          partSentences({
            part: ['第三部分 朗读', 'Part Three. Reading aloud.'],
            marks: 1,
            texts: [
              'If I were you, I would tell her the truth.',
              'The bridge that was built last year has already become famous.',
              'Not only the players but also their coach was crying with joy.',
              'Would you mind opening the window a little?',
            ],
            prepare: 6,
            speak: 12,
          }),
          {
            seconds: 60,
            picture: picture('rest'),
            sound: sound(
              'Well done. You have one minute to rest. Drink some water and relax your shoulders.',
            ),
          },
        ),
        paragraph({
          marks: 8,
          text: 'Most people throw away old glasses when they get new ones. Mia Brook has a better idea. Every Saturday, the sixteen-year-old collects old glasses from her neighbours, washes them and checks how strong they are. Then she sends them to villages where eye doctors are hard to find. So far, she has sent more than two thousand pairs. One old lady wrote back to her. "I can read again," the letter said, "and the first thing I read was your name."',
          prepare: 60,
          speak: 60,
        }),
      ],
    },
    {
      title: '第四部分 复述',
      tasks: [
        retelling({
          marks: 10,
          tip: 'The Quiet Drummer\n1. Leo, loud drums, angry neighbours\n2. old music teacher, pillows, practised quietly\n3. street party, everyone danced',
          story:
            'Leo loved playing the drums, but his neighbours hated the noise. They complained every evening. One day, an old music teacher from downstairs knocked on his door. Leo thought she was angry, too. But she gave him four thick pillows and said, "Play on these. A good drummer can also play quietly." Leo practised on the pillows for six months. In summer, there was a party in their street, but the band did not arrive. The old teacher asked Leo to bring his drums. He played for two hours, and all the neighbours danced. At the end, they asked him to play louder.',
          answers: [
            'Leo loved playing the drums, but his neighbours hated the noise. One day, an old music teacher gave him four pillows and told him to play on them. Leo practised on the pillows for six months. In summer, there was a party in the street, but the band did not come. Leo played his drums, and all the neighbours danced. In the end, they asked him to play louder.',
            'Leo liked to play the drums, and his neighbours complained about the noise. An old music teacher came to his door and gave him some thick pillows. She said that a good drummer could also play quietly. So Leo practised quietly for six months. When the band did not arrive at the street party, Leo played the drums for two hours. Everyone danced and wanted him to play louder.',
            'There was a boy called Leo. He played the drums every day, so the neighbours were angry. An old teacher helped him. She gave him pillows to practise on. Half a year later, there was a street party without a band. The teacher asked Leo to play. The neighbours danced to his music, and they even asked him to play louder.',
          ],
          read: 15,
          prepare: 45,
          speak: 75,
        }),
      ],
    },
    {
      title: '第五部分 角色扮演',
      tasks: [
        rolePlay({
          marks: 1.5,
          title: 'A Night at the Museum',
          scene:
            '情景：学校组织同学们去博物馆过夜。你因病错过了说明会，Felix 正在向 Mr Hale 了解情况。先听他们的对话，再向 Felix 提问，然后回答老师的问题。',
          dialogue:
            "Felix: Mr Hale, are we really going to sleep in the museum?\nMr Hale: We are, Felix. On the twelfth of May. You'll sleep in the dinosaur hall.\nFelix: Wow! Under the big skeleton?\nMr Hale: Right under it. But first you'll do some work. Each group gets a torch and has to find ten things in the dark.\nFelix: What happens to the group that finds them first?\nMr Hale: They can choose the film we watch before bedtime.\nFelix: And what should we bring?\nMr Hale: A sleeping bag and warm socks. Please leave your phones at home. I want you to use your eyes.\nFelix: No phones? My mother will be happy about that.",
          asks: [
            {
              prompt: '你想知道活动什么时候开始，你问：',
              ways: [
                'What time does it start?',
                'When will the activity begin?',
                'What time will we start?',
              ],
              keywords: ['start'],
              reply: 'Felix: At seven in the evening. We should have dinner at home first.',
            },
            {
              prompt: '你想知道每组有多少名学生，你问：',
              ways: [
                'How many students are there in each group?',
                'How many students are in a group?',
              ],
              keywords: ['how many students', 'group'],
              reply: 'Felix: Five. Nora and I still need one more. Would you like to join us?',
            },
            {
              prompt: '你想知道早餐是否由博物馆提供，你问：',
              ways: [
                'Will the museum give us breakfast?',
                'Does the museum provide breakfast?',
                'Can we have breakfast in the museum?',
              ],
              keywords: ['museum', 'breakfast'],
              reply: "Felix: Yes, there'll be milk and bread in the restaurant.",
            },
          ],
          answers: [
            {
              question: 'Mr Hale: Where will the students sleep?',
              ways: [
                'In the dinosaur hall.',
                'They will sleep in the dinosaur hall.',
                'Under the big skeleton in the dinosaur hall.',
              ],
              keywords: ['dinosaur'],
            },
            {
              question: 'Mr Hale: What can the fastest group do?',
              ways: [
                'They can choose the film.',
                'They can choose the film before bedtime.',
                'The fastest group can choose a film to watch.',
              ],
              keywords: ['choose', 'film'],
            },
            {
              question: 'Mr Hale: What should the students leave at home?',
              ways: [
                'Their phones.',
                'They should leave their phones at home.',
                'They should leave their mobile phones at home.',
              ],
              keywords: ['phones'],
            },
          ],
          prepare: 15,
          speak: 12,
        }),
      ],
    },
  ],
} satisfies PaperFile;
