import { nav } from '@/platform/nav';
import { InfoItemWidget } from '../InfoItemWidget';
import { UserPage } from '../UserPage';
import { QuestionList } from './QuestionList';

/** The help with a way to leave a message. Only the server's links lead here. */
export default function OnlineReplyPage() {
  return (
    <UserPage title="在线客服">
      <QuestionList>
        <InfoItemWidget title="在线留言" onTap={() => nav.push('/user/onlineReplyDetail')} />
      </QuestionList>
    </UserPage>
  );
}
