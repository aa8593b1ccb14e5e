/*
 * Shows fixed advice on caring for the eyes as a list, one item per entry of a constant table. The
 * pictures behind the title are passed in the page's bar together with the app bar itself.
 */
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import css from './EyeProtectHelp.module.css';

/**
 * The order here is the order on the page. Badge and picture are the ends of picture names: 'a'
 * gives user/eyes_protect_a and 'time' gives user/control_eye_time. The badge is also the React
 * key, so it must be unique.
 */
const tips = [
  {
    badge: 'a',
    title: '合理控制用眼时间',
    text: '每天使用电子设备时间不要超过一个小时，学习15~20分钟要让眼睛休息一下，可以远眺看看外面的风景哦~',
    picture: 'time',
  },
  {
    badge: 'b',
    title: '合理使用电子设备',
    text: '使用电子产品时，眼睛和屏幕的距离尽量保持在40cm左右，注意开启屏幕亮度自适应功能不要在暗光环境下学习，使用APP的小伙伴还可以启"护眼模式"保护眼睛哦~',
    picture: 'phone',
  },
  {
    badge: 'c',
    title: '日常需注意学习坐姿',
    text: '每天学习要掌握正确的执笔姿势，学习时坐姿要端正，不可趴着、躺着，要养成良好的坐姿习惯。',
    picture: 'sit',
  },
  {
    badge: 'd',
    title: '加强日常锻炼保护',
    text: '养成每天坚持做眼保健操的习惯，日常多参加体育活动和户外锻炼，动静结合远近交替可以有效缓解视觉疲劳~',
    picture: 'exercise',
  },
];

/** Everyday advice for the eyes. */
export const EyeProtectHelp = () => (
  <Page
    background="var(--panel)"
    bar={
      <>
        <Picture name="user/eyes_protect_tips_background" className={css.background} />
        <Picture name="user/eyes_protect_tips_background_eye" className={css.eye} />
        <DefaultAppBar title="日常护眼小贴士" color="#fff" />
      </>
    }
  >
    <ul className={css.tips}>
      {tips.map(({ badge, title, text, picture }) => (
        <li key={badge}>
          <h2 className={css.title}>
            <Picture name={`user/eyes_protect_${badge}`} />
            {title}
          </h2>
          <p className={css.text}>{text}</p>
          <Picture name={`user/control_eye_${picture}`} className={css.picture} />
        </li>
      ))}
    </ul>
  </Page>
);
