import { signOut } from '@/login';
import { Button } from '@/ui/Button';
import { Picture } from '@/ui/Picture';
import css from './NoContent.module.css';

interface Props {
  text: string;
  /** What the server said of it. */
  reason?: string;
  onRetry: () => void;
}

/** Stands where the tabs should be. The account itself may be the reason, so there is a way out of it. */
export const NoContent = ({ text, reason, onRetry }: Props) => (
  <div className={css.box}>
    <Picture name="app/loading_error" />
    <div role="alert">
      <p>{text}</p>
      <p className={css.reason}>{reason}</p>
    </div>
    <Button onClick={onRetry}>点击重试</Button>
    <Button look="outline" onClick={() => void signOut()}>
      退出登录
    </Button>
  </div>
);
