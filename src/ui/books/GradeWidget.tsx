/*
 * Draws a button for each grade and reports a tapped one to the caller, which holds the selection.
 */
import css from './GradeWidget.module.css';

interface NamedGrade {
  id: number;
  name: string;
}

interface Props<Grade> {
  grades: readonly Grade[];
  /**
   * Undefined matches no grade: no button is pressed, and a tap on any of them is reported.
   */
  selectedId: number | undefined;
  /** A tap on the selected grade changes nothing. */
  onSelect: (grade: Grade) => void;
}

export const GradeWidget = <Grade extends NamedGrade>({
  grades,
  selectedId,
  onSelect,
}: Props<Grade>) => (
  <div className={css.grades}>
    {grades.map((grade) => (
      <button
        key={grade.id}
        type="button"
        aria-pressed={grade.id === selectedId}
        onClick={() => grade.id !== selectedId && onSelect(grade)}
      >
        <span>{grade.name}</span>
      </button>
    ))}
  </div>
);
