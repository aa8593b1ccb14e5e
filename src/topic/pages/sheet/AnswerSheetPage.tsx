/*
 * Shows the answer sheet of a paper with the points of each part, and closes the parts that are
 * not written, which matches the rule in the controller's jump.
 */
import { AnswerSheetView } from '@/answering/results/AnswerSheetView';
import { useController } from '@/platform/nav';
import { typeOf } from '../../types';
import { PaperSheetController } from './PaperSheetController';

export default function AnswerSheetPage() {
  const controller = useController(PaperSheetController);
  return (
    <AnswerSheetView
      controller={controller}
      title={controller.session.title}
      scoreOf={(part) => <b>{part.allScore}分</b>}
      isClosed={(part) => typeOf(part.biz).category !== 'write'}
    />
  );
}
