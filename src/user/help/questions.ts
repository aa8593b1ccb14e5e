/** The help: fixed questions with their answers, in groups that pages name by their place. */

interface Question {
  /**
   * Also the React key on the details page, so it must be unique within its group. The leading
   * number is part of the text and doesn't follow the order by itself.
   */
  title: string;
  answer: string;
  /**
   * May be left out; the details page then shows the answer alone. The texts serve as keys, so one
   * answer can't hold the same point twice.
   */
  points?: string[];
}

interface QuestionGroup {
  title: string;
  questions: Question[];
}

/**
 * The list and the details page index this same array: a tap on the second group passes 1, which
 * opens questionGroups[1].
 */
export const questionGroups: QuestionGroup[] = [
  {
    title: '做练习相关',
    questions: [
      {
        title: '1、做题时显示没有录音权限怎么办？',
        answer: '答：如果你遇到了“没有录音权限”的提示，你可以尝试以下方式进行解决：',
        points: [
          '苹果手机：设置——隐私——麦克风，找到当前app，选择允许；',
          '安卓手机：设置——应用/软件管理，找到当前app，在权限管理中选择允许录音权限',
        ],
      },
      {
        title: '2、提交后评分慢，评分不准确？',
        answer:
          '答：口语题型的评分需要保证当前使用的设备可以正常访问网络，你可以通过查看“设置—无线局域网/无线网络”查看设备是否正常连接到信号最稳定的无线网络；如偶尔遇到提交不成功的情况，可以多尝试几次或稍后几分钟后再提交此外，尽量在相对安静的环境下，使用带有麦克风功能的耳机进行口语答题，以保证评分的准确性。',
      },
    ],
  },
  {
    title: '登录相关',
    questions: [
      {
        title: '1、手机验证码：发送了却收不到？',
        answer: '答：',
        points: [
          '可尝试60s后重新获取验证码，同一号码每日最多可获取3次',
          '请确认你的手机可正常接收短信',
          '请确认手机上未安装及使用拦截短信软件',
        ],
      },
    ],
  },
  {
    title: '班级相关',
    questions: [
      {
        title: '1、如何加入班级？',
        answer: '答：学生加入加入教师班级有两种方式：',
        points: ['进入“我的班级”输入班群号可加入。'],
      },
      {
        title: '2、如何修改班级？',
        answer: '答：目前自己是无法修改所在班级的，可联系业务人员让其帮助修改。',
      },
    ],
  },
];
