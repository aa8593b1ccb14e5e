/*
 * Draws the sheet on which the student sees what is answered before handing in. The controller
 * loads the parts and decides whether an entry is finished; the view flattens the parts into
 * entries, counts them and looks for the next open one. Taps on an entry and the button for going
 * on both end in the controller's `jump`, the other button in `toSubmit`. `AnswerSheet` takes its
 * answers and its tap handler as props, so it can be drawn without the page around it.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Button } from '@/ui/Button';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { FootBar } from '@/ui/FootBar';
import { Hills } from '@/ui/Hills';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { showDiagnostics } from '../diagnostics';
import { FeedbackButton } from '../frame/FrameButton';
import type { Session } from '../Session';
import { AnswerParts } from './AnswerParts';
import type { AnswerSheetController } from './AnswerSheetController';
import css from './AnswerSheetView.module.css';
import { CommentedCard } from './CommentedCard';
import { LegendItem } from './LegendItem';
import { type ItemAnswer, isGrid, type Part } from './parts';

interface Props {
  controller: AnswerSheetController<Session>;
  title: string;
  /**
   * Left out, it shows nothing beside the part names. Together with `isClosed` it travels in the
   * rest props down to `AnswerSheet`.
   */
  scoreOf?: (part: Part) => ReactNode;
  /** Whether the student can't go back to a part; without it they can go back to all. */
  isClosed?: (part: Part) => boolean;
}

/** All parts of the session with what is answered, the way on to what isn't, and to the submission. */
export const AnswerSheetView = observer(({ controller, title, ...parts }: Props) => {
  const { session, sheet, question } = controller;
  // The first entry in the order of the sheet that is neither closed nor finished. With questions
  // 1 and 2 finished it is 3, even if 5 is finished too. It is undefined while no answers are
  // loaded, and also when all that is open lies in closed parts: then the button for going on
  // disappears and handing in becomes the main one.
  const next = sheet.data?.answers
    .flatMap(entriesOf)
    .find(({ part, item }) => !parts.isClosed?.(part) && !controller.isFinished(item ?? part));
  return (
    <Page
      background="var(--header)"
      bar={
        <DefaultAppBar
          title={title}
          canPop={Boolean(question)}
          actions={<FeedbackButton onTap={() => void showDiagnostics(session.aboutQuestion())} />}
        />
      }
      foot={
        // Handing in needs no sheet.
        sheet.state.kind !== 'loading' && (
          <FootBar>
            {next && (
              <Button onClick={() => controller.jump(next.part, next.item)}>继续作答</Button>
            )}
            <Button look={next ? 'outline' : 'main'} onClick={() => controller.toSubmit()}>
              交卷并查看结果
            </Button>
          </FootBar>
        )
      }
    >
      <LoadView load={sheet}>
        {({ answers }) => (
          <AnswerSheet
            controller={controller}
            answers={answers}
            onTap={(part, item) => controller.jump(part, item)}
            {...parts}
          />
        )}
      </LoadView>
      <Hills />
    </Page>
  );
});

/** What can be tapped: the questions of a part, or the part as a whole. */
const entriesOf = (part: Part): { part: Part; item?: ItemAnswer }[] =>
  isGrid(part) ? part.itemAnswers.map((item) => ({ part, item })) : [{ part }];

interface SheetProps extends Omit<Props, 'title'> {
  answers: Part[];
  /**
   * The item is there for a circle of a grid, and missing for a bar.
   */
  onTap: (part: Part, item?: ItemAnswer) => void;
}

/** Parts of the session, and how many of their questions are answered. */
export const AnswerSheet = observer(
  ({ controller, answers, scoreOf = () => null, isClosed, onTap }: SheetProps) => {
    // Counts what can be tapped, not parts: a grid of 5 questions with 3 finished and one finished
    // bar make 6 entries, 4 finished and 2 open. Closed parts count as well, so the title can name
    // open questions while the page offers no way on to them.
    const entries = answers.flatMap(entriesOf);
    const finished = entries.filter(({ part, item }) => controller.isFinished(item ?? part)).length;
    const open = entries.length - finished;
    return (
      <CommentedCard title={open ? `还有${open}题没做` : '都做完啦，可以交卷了'}>
        <p className={css.legend}>
          <LegendItem color="var(--base-color1)">已完成({finished})</LegendItem>
          <LegendItem color="var(--divider)">未完成({open})</LegendItem>
          {isClosed && (
            <span className={css.closed}>
              <Picture name="topic/topic_no_see" />
              不可回看
            </span>
          )}
        </p>
        <AnswerParts
          parts={answers}
          lookOf={(entry) => (controller.isFinished(entry) ? 'answered' : 'open')}
          scoreOf={scoreOf}
          isClosed={isClosed}
          onTap={onTap}
        />
      </CommentedCard>
    );
  },
);
