import { DefaultPage } from '@/ui/defaultPages';
import { reopen } from './App';

/** What a browser shows in place of an app that has ended. */
export const ClosedPage = () => (
  <DefaultPage
    text="应用已退出，您可以关闭此页面"
    buttonText="重新打开"
    onTap={() => void reopen()}
  />
);
