/*
 * Lets the student report a problem with the app: one or more kinds, and a description in words.
 * The choices live in the state of the page until `submit` has checked them and sent both in one
 * request. The page closes only after the server has accepted the report, so a refusal leaves the
 * input in place for another try.
 */
import { useState } from 'react';
import { isSuccess } from '@/base/http/api';
import { useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import css from './AppReportPage.module.css';
import { onlineFeedback } from './api';
import { UserPage } from './UserPage';

/** The server knows each kind by its place in this list. */
const tagList = [
  '政治谣言',
  '淫秽色情',
  '暴恐血腥',
  '网络赌博',
  '侵权行为',
  '科学性错误',
  '网络诈骗',
  '其他',
];

export default function AppReportPage() {
  const route = useRoute();
  // Holds places in `tagList`, counted from 0, in the order of tapping: the third kind and then
  // the first give [2, 0].
  const [contentTags, setContentTags] = useState<number[]>([]);
  const [content, setContent] = useState('');

  // Builds a new array each time, because React would take the same array, changed in place, for
  // an unchanged state.
  const toggle = (tag: number) =>
    setContentTags(
      contentTags.includes(tag)
        ? contentTags.filter((other) => other !== tag)
        : [...contentTags, tag],
    );

  const submit = async () => {
    if (!contentTags.length) return toast('请选择举报项');
    if (!content) return toast('请添加问题描述');
    const reply = await busy(() => onlineFeedback(contentTags, content));
    if (!isSuccess(reply)) return toast(reply.msg);
    // May come before the close: `toast` waits a moment before it looks up the page it belongs to,
    // so the message isn't bound to the page that is about to go.
    toast('你的举报我们已经收到了，会尽快处理');
    route.close();
  };

  return (
    <UserPage
      title="应用举报"
      background="#fff"
      foot={
        <Button className={css.submit} onClick={() => void submit()}>
          提交
        </Button>
      }
    >
      <section className={css.section}>
        <h2 className={css.title}>请选择举报项：</h2>
        <div className={css.tags}>
          {tagList.map((title, tag) => (
            <button
              key={title}
              type="button"
              aria-pressed={contentTags.includes(tag)}
              onClick={() => toggle(tag)}
            >
              {title}
            </button>
          ))}
        </div>
      </section>
      <section className={css.section}>
        <h2 className={css.title}>问题描述：</h2>
        <textarea
          className={css.content}
          rows={6}
          aria-label="问题描述"
          placeholder="请详细描述您当前的应用问题，以便管理员及时处理"
          value={content}
          onChange={(event) => setContent(event.target.value)}
        />
      </section>
    </UserPage>
  );
}
