/*
 * Lists the answers of the listening sections once the sheet has loaded. A tap doesn't jump as on
 * the full sheet: it closes the page and hands the tapped item to whoever opened it.
 */
import { AnswerSheet } from '@/answering/results/AnswerSheetView';
import { useController, useRoute } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { typeOf } from '../../types';
import { PaperSheetController } from './PaperSheetController';

/** The answers of the listening sections, for a last look. It closes with the one that is tapped. */
export function CheckSheetPage() {
  const route = useRoute();
  const controller = useController(PaperSheetController);
  return (
    <Page background="var(--header)" bar={<DefaultAppBar title={controller.session.title} />}>
      <LoadView load={controller.sheet}>
        {({ answers }) => (
          <AnswerSheet
            controller={controller}
            answers={answers.filter(isSection)}
            onTap={(_, item) => route.close(item)}
          />
        )}
      </LoadView>
    </Page>
  );
}

/**
 * The type is looked up by biz and matched by its beginning, so every type name that starts with
 * listenSection is let through.
 */
const isSection = ({ biz }: { biz: string }) => /^listenSection/.test(typeOf(biz).type);
