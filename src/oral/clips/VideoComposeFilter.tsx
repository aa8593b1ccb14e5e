/*
 * Draws a row of chips for the stages, the grades and the types, all through one row component
 * that reads its choices and its selected place from the controller by the same name. A tap
 * reports the place in the row, not the id. Choosing a stage gives the other two rows new keys, so
 * they are built afresh.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { ChipTab } from '@/ui/ChipTab';
import { VideoComposeController } from './VideoComposeController';
import css from './VideoComposeFilter.module.css';

/** Narrows clips down by stage, grade and type. The stages are left out when there is hardly a choice. */
export const VideoComposeFilter = observer(() => {
  const { filter, rows, selection } = useController(VideoComposeController);
  // Before the filter has loaded, the grade and type rows would hold nothing but the "everything"
  // choice.
  if (!filter) return null;
  // With one stage, or with four and more, the row is missing and the selection stays at place 0,
  // where it starts.
  const hasStages = rows.section.length === 2 || rows.section.length === 3;
  return (
    <div className={css.filter}>
      {hasStages && <FilterRow name="section" label="学段" />}
      {/* Other stages have other grades: their row begins anew. */}
      <FilterRow key={selection.section} name="grade" label="年级" />
      <FilterRow key={`type ${selection.section}`} name="type" label="类型" />
    </div>
  );
});

interface RowProps {
  name: 'section' | 'grade' | 'type';
  label: string;
}

const FilterRow = observer(({ name, label }: RowProps) => {
  const controller = useController(VideoComposeController);
  return (
    <div className={css.row} role="tablist" aria-label={label}>
      {controller.rows[name].map((choice, at) => (
        <ChipTab
          key={choice.id}
          isSelected={controller.selection[name] === at}
          onClick={({ currentTarget }) => {
            // Moves a chip at the edge towards the middle of its row; `nearest` avoids vertical
            // scrolling when the row is in view.
            currentTarget.scrollIntoView({
              behavior: 'smooth',
              block: 'nearest',
              inline: 'center',
            });
            controller.select(name, at);
          }}
        >
          {choice.name}
        </ChipTab>
      ))}
    </div>
  );
});
