/*
 * Takes a message of at most 200 characters and sends it. The text lives in component state: the
 * text area hands its changes to type, and send passes on what was last accepted.
 */
import { type FormEvent, useState } from 'react';
import { isSuccess } from '@/base/http/api';
import { settings } from '@/base/settings';
import { useRoute } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { onlineReply } from '../api';
import { UserPage } from '../UserPage';
import css from './OnlineReplyDetailPage.module.css';

const maxWordNum = 200;

export default function OnlineReplyDetailPage() {
  const route = useRoute();
  const [words, setWords] = useState('');

  const type = (event: FormEvent<HTMLTextAreaElement>) => {
    const { value } = event.currentTarget;
    // Too long a value is refused whole, not cut, and the controlled field returns to the accepted
    // text. With 195 characters in place, pasting 10 makes 205, and none of the ten stays.
    if (value.length <= maxWordNum) return setWords(value);
    event.currentTarget.blur();
    toast('字数已达上限');
  };
  const send = async () => {
    if (!words) return toast('内容不能为空');
    const reply = await busy(() => onlineReply(words));
    toast(reply.msg);
    // After a failure the page stays open with the text still in it.
    if (isSuccess(reply)) route.close();
  };

  return (
    <UserPage
      title="在线留言"
      background="#fff"
      foot={<p className={css.contact}>联系邮箱：{settings.contactMailbox}</p>}
    >
      <div className={css.box}>
        <textarea
          aria-label="留言"
          placeholder="请输入你遇到的问题，方便我们为您解决。"
          value={words}
          onChange={type}
        />
        <p className={css.count}>
          <span data-full={words.length === maxWordNum}>{words.length}</span>/{maxWordNum}
        </p>
      </div>
      <Button className={css.send} onClick={() => void send()}>
        发送
      </Button>
    </UserPage>
  );
}
