/** What tasks ask for in Chinese, and the English words without which hardly anybody writes about it. */
const themes: [asked: RegExp, words: string][] = [
  [
    // The school that asks for an essay isn't what it asks about.
    /(?:学校|校园)(?!英文|英语|网站|广播|将|正在|要|计划|准备|打算|举|组织|开展)|课间|课堂|班级/,
    'school class classroom lesson teacher student classmate break playground bell subject',
  ],
  [/(?<!笔|给)朋友|友谊/, 'friend friendship classmate'],
  [
    /家人|家庭|父母|妈妈|爸爸|母亲|父亲/,
    'family mother father mum mom dad parent brother sister home',
  ],
  [
    /长辈|老人|爷爷|奶奶|祖父|祖母/,
    'older elderly grandmother grandfather grandma grandpa grandparent granny uncle aunt neighbour parent mother father mum mom dad brother sister cousin teacher coach man woman lady mr mrs',
  ],
  [
    /环保|环境|污染|低碳|垃圾/,
    'environment pollution rubbish trash waste plastic recycle protect green water air earth tree bag',
  ],
  [
    /运动|体育|锻炼|球|跑步/,
    'sport exercise run play ball basketball football match game team swim skip jump race',
  ],
  [/健康|饮食|睡眠/, 'healthy health food vegetable fruit sleep exercise sport doctor body'],
  [
    /春节|中秋|端午|节日|传统/,
    'festival holiday spring new year moon mooncake dumpling dragon boat family celebrate traditional',
  ],
  [
    /旅行|旅游|游览|假期|暑假|寒假/,
    'trip travel visit holiday vacation beach mountain museum train plane',
  ],
  [/周末/, 'weekend saturday sunday'],
  [/爱好|兴趣/, 'hobby interested interest favourite favorite'],
  [/宠物|动物|狗|猫/, 'pet animal dog cat bird fish panda feed rabbit'],
  [/读书|阅读|书籍/, 'read reading book story library novel writer'],
  [/手机|网络|电脑|上网/, 'phone mobile internet online computer game app screen'],
  [/英语学习|学习英语|学英语|学好英语/, 'english word speak listen practise practice grammar'],
  [/梦想|理想|将来|未来/, 'dream future become job grow'],
  [/志愿|帮助他人|公益/, 'volunteer community clean help'],
  [/家乡|城市|乡村|变化/, 'hometown city town village change street building park river'],
  [/天气|季节/, 'weather season spring summer autumn winter rain sun snow hot cold'],
  [/生日|聚会/, 'birthday party cake present gift friend'],
  [/音乐|歌曲|乐器/, 'music song sing piano guitar listen band'],
  [/电影/, 'film movie cinema watch actor story'],
  [/做饭|烹饪|美食|食物/, 'cook cooking food dish eat rice noodle dumpling kitchen meal delicious'],
  [/家务/, 'housework chore clean wash cook sweep dish room help'],
  [/安全|交通/, 'safe safety road traffic light car careful street cross'],
];

/** For each thing that the task asks about, its words. */
export const askedIn = (task: string): string[][] =>
  themes.flatMap(([asked, words]) => (asked.test(task) ? [words.split(' ')] : []));
