/*
 * Builds a drill for grade 9 from seventeen tasks, calling each imported builder once as the
 * module loads. Each call brings together what a student sees or hears (a text, a script, a
 * picture, a situation) and what the answer is held against: `accepted` spellings, a `right`
 * letter, or model answers in `ways`, often with `keywords`. The parts of a call depend on each
 * other, so a fact changed in a script has to be followed through its questions, answers and
 * reasons. The order of `tasks` is the order in the book.
 */
import { picture } from '../media.ts';
import { heardQuestions } from '../tasks/answerQuestion.ts';
import { preparedAnswers } from '../tasks/answerQuestionsNew.ts';
import { matching } from '../tasks/comprehension.ts';
import { match } from '../tasks/hearingMatch.ts';
import { notice } from '../tasks/informationCommunication.ts';
import { interview } from '../tasks/informationInquiries.ts';
import { storyWithNotes } from '../tasks/informationParaphrasing.ts';
import { selectingAndAnswering } from '../tasks/listenSelectInformation.ts';
import { keySentences, keyWords, riddles } from '../tasks/readWords.ts';
import { row } from '../tasks/readWordThree.ts';
import { notesAndRetelling } from '../tasks/recordListening.ts';
import { scene } from '../tasks/scenarioQuestionAnswer.ts';
import { sceneWithRecording } from '../tasks/sceneAskAndAnswer.ts';
import { message } from '../tasks/situationAnswerQuestion.ts';
import { talk } from '../tasks/topicBrief.ts';
import type { DrillBook } from './index.ts';

/**
 * Retellings repeat their opening sentence word for word in the script and in each of the `ways`,
 * so change them together. Questions under `selecting` have no `right` letter; instead the first
 * of their `ways` equals the right option, as "A whole day." does the third. In `matching`,
 * letters follow each person's own options: Harbour Radio is 'C' for Anton but first in Marta's
 * list. `accepted` spells out variants such as 'sixty', 'Sixty' and '60'. Some answers must be
 * worked out: nine o'clock and half an hour later give "half past nine".
 */
export default {
  id: 7901,
  name: '九年级每日一练',
  grade: 9,
  type: '单元练习',
  difficulty: '0.72',
  tasks: [
    match({
      marks: 1,
      picture: 'match-jobs',
      script:
        "Boy: I'm Peter. My mother is an animal doctor, so everybody thought I would work with her. But I'm afraid of dogs! I got up at three in the morning instead, and by six I had made two hundred rolls.\nGirl: I'm Anna. I carried a heavy bag all day and walked eleven kilometres. One letter came from Iceland! A hungry dog followed me half of the way.\nBoy: My name is Victor. I wasn't allowed to cut anything, of course. I washed people's hair, swept the floor and listened to a lot of stories.\nGirl: I'm Sarah. I wanted to drive a bus, but you have to be much older for that. So I asked people in the street about the new bridge and wrote down what they said. The next morning, it was printed!\nBoy: I'm Oscar. I held a nervous cat while the doctor looked at its ear. It thanked me with a long red line on my arm.",
      people: [
        {
          name: 'Peter',
          accepted: ['B', 'b'],
          why: '他怕狗，没有去宠物诊所，而是清晨起来做面包（rolls）。',
        },
        { name: 'Anna', accepted: ['E', 'e'], why: '她背着重重的包走街串巷送信。' },
        { name: 'Victor', accepted: ['D', 'd'], why: '他给客人洗头、扫地，是在理发店。' },
        {
          name: 'Sarah',
          accepted: ['F', 'f'],
          why: '年龄不够，不能开公共汽车；她采访路人，文章第二天见报。',
        },
        { name: 'Oscar', accepted: ['A', 'a'], why: '他抱着猫让医生检查耳朵，是在宠物诊所。' },
      ],
    }),
    notesAndRetelling({
      marksForBlank: 1,
      marks: 10,
      times: { read: 15, notes: 45, prepare: 45, speak: 60 },
      notes: 'notes-fog',
      opening: 'Tala lives in a mountain village where it hardly ever rains.',
      script:
        'W: Tala lives in a mountain village where it hardly ever rains. When she was ten, she walked two hours every morning to bring water home. But there is one thing that the village has more than enough of: fog. One day, Tala noticed that the spider webs behind her house were full of tiny drops. She told her uncle, who was a fisherman. He hung up some old fishing nets on the hill, and they put a bucket under them. The next morning, the bucket was full. Today, there are sixty nets above the village, and every family has enough water for its kitchen and garden. Tala is a student now. She still gets up early, but only because she likes the morning.',
      blanks: [
        { accepted: ['two', 'Two', '2'], why: '她每天早上要走两个小时去取水。' },
        {
          accepted: ['spider', 'Spider', "spider's", "spiders'"],
          why: '她发现蜘蛛（spider）网上挂满了小水珠。',
        },
        { accepted: ['fishing', 'Fishing'], why: '叔叔在山上挂起了旧渔网（fishing nets）。' },
        { accepted: ['sixty', 'Sixty', '60'], why: '现在村子上方有六十（sixty）张网。' },
      ],
      ways: [
        'Tala lives in a mountain village where it hardly ever rains. She had to walk two hours for water every morning. One day, she saw drops of water on the spider webs. They came from the fog. So her uncle hung up old fishing nets, and the next morning, a bucket was full. Now sixty nets give water to the whole village.',
        'Tala lives in a mountain village where it hardly ever rains. There is a lot of fog, though. When Tala noticed the wet webs behind her house, she told her uncle. He put some fishing nets on the hill, and they caught enough water to fill a bucket. Today, every family has enough water.',
        'Tala lives in a mountain village where it hardly ever rains. As a child, she spent two hours a day fetching water. Then she found out that spider webs catch water from the fog. Her uncle tried the same with his old nets, and it worked. There are sixty nets in the village now.',
      ],
      keywords: ['water', 'fog', 'uncle', 'nets'],
    }),
    scene({
      marks: 2,
      times: { read: 25, speak: 10 },
      situation:
        '你是火车站问询处的学生志愿者。下一趟去白山的列车 14:20 从 3 号站台出发，行程约两小时。白山以温泉（hot springs）闻名。请根据以上信息回答一位外国游客的问题。',
      questions: [
        {
          question: 'M: Excuse me, when does the next train to Baishan leave?',
          ways: [
            'At two twenty in the afternoon.',
            'At fourteen twenty.',
            'The next train leaves at two twenty from platform three.',
          ],
          keywords: ['two', 'twenty'],
        },
        {
          question: 'M: And how long will I be on the train?',
          ways: [
            'About two hours.',
            'It takes about two hours.',
            "You'll be on the train for about two hours.",
          ],
          keywords: ['two hours'],
        },
        {
          question: 'M: Wonderful. Is there anything I should see in Baishan?',
          ways: [
            'Yes, you should visit the hot springs.',
            'Baishan is famous for its hot springs.',
            "The hot springs are great. Don't forget your towel.",
          ],
          keywords: ['hot springs'],
        },
      ],
    }),
    talk({
      marks: 12,
      times: { prepare: 60, speak: 75 },
      picture: picture('inventor'),
      points:
        '话题：An Invention I Would Like to Make（我想做的一项发明）\n1. 你想发明什么，它是什么样子；\n2. 它能解决什么问题；\n3. 谁会最需要它。',
      ways: [
        'I would like to invent a schoolbag that weighs itself. It would look like a normal bag, but it would have a small voice. If I packed too many books, it would say, "Leave the dictionary at home!" My back hurts after school, and this bag would solve the problem. Students in Grade Nine would need it most.',
        'If I could make an invention, I would make glasses that can find lost things. You put them on, and everything you are looking for turns orange. My grandfather would need them every morning, because he is always looking for his keys. The only problem is that he might lose the glasses, too.',
        'I want to invent a quiet alarm clock. It would not ring but open the curtains, make some toast and blow the smell to my bed. Nobody else in the family would wake up. It would be perfect for people who get up early, for example for my mother. She is a nurse, and she would love it.',
        'I want to invent a robot. It looks like a dog. It can help me with my homework. Students need it most.',
        'I would like to make a car. It is small and it can fly. It can help people to save time. My parents need it most.',
        'I want to make a pen. It has a small camera. It can tell me new words. I think students need it most.',
      ],
    }),
    preparedAnswers({
      marks: 2,
      plays: 2,
      times: { read: 20, prepare: 3, speak: 10 },
      script:
        'Girl: My grandmother played chess with a man in Norway whom she had never met. She wrote one move on a postcard, and about ten days later his answer came. One of their games lasted six years! One spring, his card did not come. Grandma waited for three weeks. Then she called the number that he had once given her. A young man answered the phone. "Grandpa has broken his arm," he said. "He can\'t write. But he asked me to tell you something: he is going to take your queen."',
      questions: [
        {
          question: 'How did the grandmother and her friend play chess?',
          ways: [
            'They wrote their moves on postcards.',
            'By postcard.',
            'They played by post because they lived in different countries.',
          ],
          keywords: ['postcards'],
        },
        {
          question: 'How long did one of their games last?',
          ways: ['Six years.', 'It lasted six years.', 'One of them lasted for six years.'],
          keywords: ['six years'],
        },
        {
          question: 'Why did the man stop writing?',
          ways: [
            'Because he had broken his arm.',
            'Because he broke his arm.',
            "He couldn't write because his arm was broken.",
          ],
          keywords: ['arm'],
        },
        {
          question: 'What is the man going to do in the game?',
          ways: [
            'He is going to take her queen.',
            "He will take the grandmother's queen.",
            'Take her queen.',
          ],
          keywords: ['take', 'queen'],
        },
      ],
    }),
    notice({
      marks: 2,
      times: { read: 30, speak: 10 },
      text: 'THE STAR BUS\nEvery Friday from May to August\n\nLeave the city lights behind! The bus starts at the town hall at 9 p.m. and is back by midnight. There are only twenty seats, so please book before Thursday noon.\nWear warm clothes. Bring a red light if you need one: after a white light, your eyes need twenty minutes to see the stars again.\nCloudy? Then we stay in the town hall and watch a film about the moon.',
      questions: [
        {
          question: 'When do I have to book my seat?',
          ways: [
            'Before Thursday noon.',
            'You have to book before Thursday noon.',
            'You should do it before Thursday noon because there are only twenty seats.',
          ],
          keywords: ['Thursday', 'noon'],
        },
        {
          question: "Why shouldn't I bring a white light?",
          ways: [
            'Because your eyes will need twenty minutes to see the stars again.',
            "After a white light, your eyes can't see the stars for twenty minutes.",
            "Because it is bad for your eyes. You won't see the stars for a while.",
          ],
          keywords: ['stars'],
        },
        {
          question: 'What will happen if it is cloudy?',
          ways: [
            'They will watch a film.',
            'Then there will be a film about the moon.',
            "They'll stay in the town hall and watch a film.",
          ],
          keywords: ['film'],
        },
      ],
    }),
    interview({
      marks: 2,
      times: { read: 10, prepare: 10, speak: 10 },
      situation: [
        '情景：你将在新西兰的 Mrs Reid 家住两周。出发前，你给她打电话了解情况。',
        'You are going to stay with Mrs Reid in New Zealand for two weeks. You call her before you leave.',
      ],
      inquiries: [
        {
          prompt: '从她家到学校有多远？',
          ways: [
            'How far is it from your house to the school?',
            'How far is the school from your house?',
            'Could you tell me how far it is to the school?',
          ],
          keywords: ['how far', 'school'],
        },
        {
          prompt: '你需要自己带毛巾吗？',
          ways: [
            'Do I need to bring my own towels?',
            'Should I bring a towel?',
            'Do I have to bring any towels with me?',
          ],
          keywords: ['bring', 'towels'],
        },
        {
          prompt: '她家周末通常做什么？',
          ways: [
            'What do you usually do at the weekend?',
            'What does your family usually do at the weekend?',
            'What do you usually do on weekends?',
          ],
          keywords: ['what', 'usually do', 'weekend'],
        },
      ],
    }),
    row({
      marks: 3,
      times: { prepare: 10, speak: 15 },
      texts: ['months', 'clothes', 'sixth', 'breathe', 'width', 'asked'],
    }),
    keyWords({
      marks: 0.5,
      times: { read: 10, prepare: 1, speak: 4 },
      texts: ['necessary', 'neighbourhood', 'opportunity', 'photographer', 'ancient'],
    }),
    riddles({
      marks: 1,
      times: { read: 20, prepare: 2, speak: 5 },
      riddles: [
        {
          meaning: 'a person who looks after your teeth',
          accepted: ['dentist', 'a dentist', "It's a dentist."],
        },
        { meaning: 'the opposite of "borrow"', accepted: ['lend', 'to lend', "It's lend."] },
        { meaning: 'the shortest month of the year', accepted: ['February', "It's February."] },
        {
          meaning: 'a book that tells you what words mean',
          accepted: ['dictionary', 'a dictionary', "It's a dictionary."],
        },
      ],
    }),
    keySentences({
      marks: 1,
      times: { read: 20, prepare: 3, speak: 10 },
      texts: [
        'The boy who lives upstairs has never seen the sea.',
        'She asked me whether I had fed the goldfish.',
        'It was such a boring film that even the popcorn fell asleep.',
      ],
    }),
    sceneWithRecording({
      marks: 2,
      plays: 2,
      times: { read: 10, prepare: 8, speak: 10 },
      situation: [
        '情景：你在市中心看到一架任何人都可以弹的钢琴，于是向旁边的管理员了解情况。',
        'There is a piano in the middle of the town, and anybody may play it. You talk to the man who looks after it.',
      ],
      inquiries: [
        {
          prompt: '是谁把钢琴放在这里的？',
          ways: [
            'Who put the piano here?',
            'Do you know who put this piano here?',
            'Could you tell me who put it here?',
          ],
          keywords: ['who put', 'piano here'],
        },
        {
          prompt: '下雨时怎么办？',
          ways: [
            'What do you do when it rains?',
            'What happens to the piano when it rains?',
            'What do you do if it rains?',
          ],
          keywords: ['what', 'when it rains'],
        },
      ],
      script:
        'M: I\'ve looked after this piano for three summers. Children hit it with both hands, and students play love songs. But my favourite is a lady in a blue raincoat. She drives a rubbish truck. Every Tuesday at six in the morning, she stops, takes off her gloves and plays for exactly four minutes. Then she drives on. A baker once asked her why she never stays longer. "Because the next street is waiting," she said. Now people in that street open their windows on Tuesdays and listen.',
      questions: [
        {
          question: 'What is the job of the lady in the blue raincoat?',
          ways: [
            'She drives a rubbish truck.',
            'She is the driver of a rubbish truck.',
            'Her job is to drive a rubbish truck.',
          ],
          keywords: ['rubbish truck'],
        },
        {
          question: 'How long does she play?',
          ways: ['For four minutes.', 'She plays for exactly four minutes.', 'Only four minutes.'],
          keywords: ['four minutes'],
        },
        {
          question: 'What do people in the next street do on Tuesdays?',
          ways: [
            'They open their windows and listen.',
            'They listen to the piano at their open windows.',
            'They get up early, open the windows and listen to her.',
          ],
          keywords: ['open', 'windows', 'listen'],
        },
      ],
    }),
    message({
      marks: 2,
      plays: 2,
      times: { read: 15, speak: 10 },
      situation: '情景：你和朋友报名参加了城市长跑。他没有听清广播，请根据广播内容回答他的问题。',
      script:
        "W: Good morning, runners! The stadium is under water after last night's rain, so today we start at the old harbour. The ten-kilometre run begins at nine o'clock, and the five-kilometre run half an hour later. Please get your numbers at the red tent, not at the white one. The white tent is for lost children and, at the moment, one lost dog. After the run, there is hot soup for everybody. Even for the last runner! Last year, she arrived at sunset and got three bowls.",
      questions: [
        {
          question: "Boy: Why don't we start at the stadium?",
          ways: [
            'Because it is under water.',
            'The stadium is under water after the rain.',
            'Because of the rain last night.',
          ],
          keywords: ['under water'],
        },
        {
          question: 'Boy: When does the five-kilometre run begin?',
          ways: ['At half past nine.', 'At nine thirty.', 'Our run starts at half past nine.'],
          keywords: ['half past', 'nine'],
        },
        {
          question: 'Boy: Where can we get our numbers?',
          ways: [
            'At the red tent.',
            'We can get them at the red tent.',
            'In the red tent, not in the white one.',
          ],
          keywords: ['red tent'],
        },
      ],
    }),
    selectingAndAnswering({
      marks: 1.5,
      plays: 2,
      times: { read: 10, speak: 10 },
      selecting: {
        script:
          "W: Is it true that you were in a film, Max?\nM: For three seconds. I was the man who drops his ice cream.\nW: That sounds easy.\nM: It took the whole day! I dropped twenty-six ice creams. The first one was too early, the second one fell on the actress's shoe, and then the sun went away.\nW: Did they pay you?\nM: No, they only gave me lunch. But I was allowed to keep the hat.\nW: And what did you have for dessert?\nM: Please don't ask.",
        questions: [
          {
            question: 'What does Max do in the film?',
            options: ['He sells ice cream.', 'He drops an ice cream.', 'He cleans a shoe.'],
            why: '他演的是那个把冰淇淋掉在地上的人。',
            ways: [
              'He drops an ice cream.',
              'He drops his ice cream.',
              'Max drops an ice cream in the film.',
            ],
            keywords: ['drops', 'ice cream'],
          },
          {
            question: 'How long did the work take?',
            options: ['Three seconds.', 'Twenty-six minutes.', 'A whole day.'],
            why: '镜头只有三秒，却拍了一整天。',
            ways: ['A whole day.', 'It took the whole day.', 'Max needed a whole day for it.'],
            keywords: ['whole day'],
          },
          {
            question: 'What did he take home?',
            options: ['A hat.', 'Some money.', 'A pair of shoes.'],
            why: '没有报酬，但帽子可以留下。',
            ways: ['A hat.', 'He took home the hat.', 'He was allowed to take the hat home.'],
            keywords: ['hat'],
          },
        ],
      },
      answering: {
        script:
          'M: In our village, there is a red phone box without a phone. When the phone was taken away, a girl called Isla put in a shelf, a lamp and one egg. She had just bought eight hens. "Take an egg," she wrote on the door, "and leave something that you can share." The next morning, the egg was gone, and there was a pot of honey on the shelf. After that came apples, a knitted hat and a poem about rain. Now, people from other villages visit the box. Nobody has ever found it empty. The strangest thing in it so far was a wedding dress. It was gone by lunch.',
        questions: [
          {
            question: 'What did Isla put into the phone box first?',
            ways: ['An egg.', 'She put in an egg first.', 'A shelf, a lamp and an egg.'],
            keywords: ['egg'],
          },
          {
            question: 'What do people have to do when they take something?',
            ways: [
              'They have to leave something.',
              'They should leave something that they can share.',
              'When they take something, they must leave another thing.',
            ],
            keywords: ['leave'],
          },
        ],
      },
    }),
    heardQuestions({
      marks: 2,
      plays: 2,
      times: { read: 20, speak: 10 },
      script:
        "W: Welcome to the Museum of Smells. In the first room, you'll meet the smells of a hundred years ago: coal, wet wool and brand-new school books. In the second room, close your eyes and guess. Last month, most visitors thought that the old tennis balls were coffee! In the last room, you can leave a wish. Write on a card which smell you would like to keep for ever. Nobody asks for expensive perfume. Most people write \"my grandmother's kitchen\". One last thing: please don't bring any food. Yesterday, somebody ate a fish sandwich in here, and now we have one smell too many.",
      questions: [
        {
          question: 'What do visitors have to do in the second room?',
          ways: [
            'They have to guess the smells.',
            'Close their eyes and guess.',
            'They must guess what they smell.',
          ],
          keywords: ['guess'],
        },
        {
          question: 'What did most visitors take the old tennis balls for?',
          ways: ['Coffee.', 'They took them for coffee.', 'Most of them thought it was coffee.'],
          keywords: ['coffee'],
        },
        {
          question: 'Which smell would most people like to keep?',
          ways: [
            "The smell of their grandmother's kitchen.",
            "Their grandmother's kitchen.",
            "Most people would keep the smell of a grandmother's kitchen.",
          ],
          keywords: ["grandmother's", 'kitchen'],
        },
        {
          question: "What mustn't visitors bring to the museum?",
          ways: [
            'Food.',
            "They mustn't bring any food.",
            "Visitors mustn't take food into the museum.",
          ],
          keywords: ['food'],
        },
      ],
    }),
    storyWithNotes({
      marks: 12,
      plays: 2,
      times: { read: 15, prepare: 60, speak: 60 },
      notes:
        'The Back Door\n1. a baker, two in the morning, back door open\n2. a bus driver, a nurse, a student who could not sleep\n3. the oven broke, they...',
      opening: '开头已给出：A baker in our street starts work at two in the morning.',
      script:
        "M: A baker in our street starts work at two in the morning. It used to be a lonely job. So one winter night, she left the back door open and put a chair next to it. The first guest was a bus driver on his way home. Then came a nurse, and later a student who could not sleep. Soon there were six chairs. People ate warm bread, talked about their day and went off into the dark. One Saturday in March, the oven broke, two hours before the shop opened. The baker almost cried. But the bus driver knew how to repair engines, the nurse held the lamp, and the student ran to fetch tools. At seven o'clock, the bread was ready. Nobody in the queue noticed anything, except that the baker was singing.",
      ways: [
        'A baker in our street starts work at two in the morning. She felt lonely, so she left the back door open. A bus driver, a nurse and a student came in and ate warm bread with her. One day, the oven broke. Her guests repaired it together, and the bread was ready at seven.',
        'A baker in our street starts work at two in the morning. It was a lonely job until she put a chair by the open back door. People who were awake at night came to talk and eat bread. When the oven broke one Saturday, the bus driver repaired it with the help of the others. In the end, the baker was singing.',
        'A baker in our street starts work at two in the morning. One night, she opened the back door because she was lonely. Soon she had several guests every night, and they shared warm bread. In March, her oven broke two hours before the shop opened. Her new friends helped her, and nobody had to wait.',
      ],
    }),
    matching({
      marks: 2,
      title: 'Who Can Help This Summer?',
      text: 'Goat Farm\nWe get up at five and go out in any weather. Bring strong shoes. You will not need an alarm clock, because the goats will wake you.\n\nPuppet Workshop\nPaint small faces with even smaller brushes. We need calm hands and people who can sit still for an hour. Afternoons only.\n\nHarbour Radio\nTalk to sailors from all over the world and make short programmes about their journeys. You should speak at least two languages.\n\nSunset Home\nRead the newspaper to people whose eyes are tired, and play cards with them. Do not expect to win. Weekends only.\n\nIce Cream Bike\nRide from beach to beach and sell ice cream. You have to be quick with money and strong enough for two hills.',
      people: [
        {
          text: 'Anton grew up with two languages and is never too shy to ask a question.',
          options: ['Goat Farm', 'Puppet Workshop', 'Harbour Radio', 'Sunset Home'],
          right: 'C',
          why: '港口电台需要会两种语言、善于采访的人。',
        },
        {
          text: 'Lin draws tiny comics. She never gets up before ten.',
          options: ['Puppet Workshop', 'Goat Farm', 'Ice Cream Bike', 'Harbour Radio'],
          right: 'A',
          why: '她擅长画小画，又起得晚，适合只在下午工作的木偶作坊。',
        },
        {
          text: 'Marta has a job from Monday to Friday. She misses the long talks with her grandfather.',
          options: ['Harbour Radio', 'Ice Cream Bike', 'Puppet Workshop', 'Sunset Home'],
          right: 'D',
          why: '养老院只在周末需要帮手，而且可以陪老人聊天。',
        },
        {
          text: 'Paul trains for a bicycle race and is the best in his class at maths.',
          options: ['Goat Farm', 'Ice Cream Bike', 'Sunset Home', 'Puppet Workshop'],
          right: 'B',
          why: '卖冰淇淋要骑车上坡，还要算账快。',
        },
      ],
    }),
  ],
} satisfies DrillBook;
