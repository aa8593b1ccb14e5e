import { useController } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { WelcomeController } from './WelcomeController';
import css from './welcome.module.css';

/** The first page: the edition's welcome while it is decided where the student goes. */
export function WelcomePage() {
  useController(WelcomeController);
  return (
    <div className={css.welcome}>
      <Picture name="common/welcome_header" />
      <Picture name="common/welcome_center" className={css.center} />
      <Picture name="common/welcome_bottom" className={css.bottom} />
    </div>
  );
}
