/*
 * Fills the shared preparation view with a homework's name, description and questions, and puts
 * the start button at its foot. The button passes on the loaded name and question ids, because the
 * controller's `start` takes them as arguments.
 */
import { PrepareView } from '@/answering/prepare/PrepareView';
import { useController } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { ReadyAnswerController } from './ReadyAnswerController';
import css from './ReadyAnswerPage.module.css';

/** A homework before it is begun. */
export default function ReadyAnswerPage() {
  // The controller starts loading in its constructor, so the view only needs its `load`.
  const controller = useController(ReadyAnswerController);
  return (
    <PrepareView load={controller.load}>
      {({ info, quesList, quesSubIds }) => ({
        name: info.name,
        about: (
          <>
            <p className={css.line}>{info.title}</p>
            {controller.moduleType !== 'mentorHolidayMix' && (
              <p className={css.line}>{info.desc}</p>
            )}
          </>
        ),
        groups: quesList,
        foot: (
          <Button onClick={() => void controller.start(info.name, quesSubIds)}>开始作答</Button>
        ),
      })}
    </PrepareView>
  );
}
