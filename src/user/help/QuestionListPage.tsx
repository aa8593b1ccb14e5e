/*
 * Shows the help groups above a footer for reaching a person. Whether the app has customer service
 * decides the footer: either the chat, with a telephone button where the edition has a number, or
 * the hotline.
 */
import { hasCustomerService, openCustomerService } from '@/base/customerService';
import { edition } from '@/base/edition';
import { callService } from '@/ui/callService';
import { Picture } from '@/ui/Picture';
import { UserPage } from '../UserPage';
import { QuestionList } from './QuestionList';
import css from './QuestionListPage.module.css';

export default function QuestionListPage() {
  return (
    <UserPage title="在线客服" foot={hasCustomerService ? <OnlineService /> : <Hotline />}>
      <QuestionList />
    </UserPage>
  );
}

/**
 * The telephone button holds nothing but a picture, so its aria-label gives it a name; the chat
 * button is named by its text.
 */
const OnlineService = () => (
  <footer className={css.service}>
    {edition.servicePhone && (
      <button type="button" aria-label="客服热线" onClick={() => void callService()}>
        <Picture name="user/mine_service_phone" className={css.phone} />
      </button>
    )}
    <button type="button" className={css.chat} onClick={() => void openCustomerService()}>
      <Picture name="user/mine_service_message" />
      <span>
        <b>在线客服</b>
        <small>(服务时间：9:00～22:00)</small>
      </span>
    </button>
  </footer>
);

/**
 * Picture and text form one button here, so a tap on either calls.
 */
const Hotline = () => (
  <footer className={css.service}>
    <button type="button" onClick={() => void callService()}>
      <Picture name="user/mine_service_phone" className={css.phone} />
      <span>
        <b>点击拨打客服热线</b>
        <small>(客服时间：9:00～21:00)</small>
      </span>
    </button>
  </footer>
);
