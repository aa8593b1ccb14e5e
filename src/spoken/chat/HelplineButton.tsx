import { Button } from '@/ui/Button';
import { call } from '@/ui/callService';
import css from './HelplineButton.module.css';

/** Calls somebody who helps children in danger. */
export const HelplineButton = ({ number }: { number: string }) => (
  <Button className={css.call} onClick={() => void call(number)}>
    拨打 {number}
  </Button>
);
