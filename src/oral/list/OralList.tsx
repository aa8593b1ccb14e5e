/*
 * Draws the loaded sections of a PracticeList as titled groups of cells, or a placeholder if there
 * are none. The cells' look combines the server's record with answers saved on the device, which
 * Practice looks up for each item. Taps are handed to the parent together with the section, since
 * the item alone doesn't tell its place.
 */
import { observer } from 'mobx-react-lite';
import type { QuestionModule } from '@/base/modules';
import { idList, isPracticeBegun } from '@/exercise';
import { DefaultPage } from '@/ui/defaultPages';
import { Hills } from '@/ui/Hills';
import { LoadView } from '@/ui/LoadView';
import type { PracticeItem, PracticeSection } from '../api';
import css from './OralList.module.css';
import { OralListCell } from './OralListCell';
import type { PracticeList } from './PracticeList';
import { practiceState } from './practiceState';
import { useIsDoing } from './useIsDoing';

interface Props {
  list: PracticeList;
  onTap: (section: PracticeSection, item: PracticeItem) => void;
  /** Whether the title of a section stays in view as long as its practices are. */
  hasStickyTitles?: boolean;
}

/** Practices, section by section. */
export const OralList = observer(({ list, onTap, hasStickyTitles = false }: Props) => (
  <div className={`scroller ${css.list}`} data-sticky={hasStickyTitles}>
    <LoadView load={list.load}>
      {({ list: sections }) =>
        sections.length ? (
          sections.map((section, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: sections may lack an id, and never move
            <section key={at}>
              {section.name && <h2>{section.name}</h2>}
              <div className="columns">
                {section.list.map((item, place) => (
                  <Practice
                    key={item.quesSubIds?.[0] ?? place}
                    module={list.module}
                    item={item}
                    onTap={() => onTap(section, item)}
                  />
                ))}
              </div>
            </section>
          ))
        ) : (
          <DefaultPage text="暂无内容~" />
        )
      }
    </LoadView>
    <Hills />
  </div>
));

interface PracticeProps {
  module: QuestionModule;
  item: PracticeItem;
  onTap: () => void;
}

/**
 * A component of its own because it calls a hook, which React forbids inside the loops above.
 * Cells are keyed by the first question number, or by position if there is none.
 */
function Practice({ module, item, onTap }: PracticeProps) {
  // Looked up again at each render, so practices begun meanwhile show as such once the page is
  // uncovered.
  const isDoing = useIsDoing(() => isPracticeBegun(module, idList(item.quesSubIds)));
  return <OralListCell name={item.topic} state={practiceState(item, isDoing)} onTap={onTap} />;
}
