import { exerciseFlow } from '../../flow';
import { typeOf } from '../../types';

/** The current question; its type brings the page. */
export default function QuestionPage() {
  const { Page } = typeOf(exerciseFlow.delver?.curItem?.biz ?? '');
  return <Page />;
}
