/*
 * Draws one button per grade, with the choice held by the caller.
 */
import css from './GradeWidget.module.css';
import type { Grade } from './textbooks';

interface Props {
  grades: readonly Grade[];
  /**
   * Compared by classId, so another object for the same grade still matches; undefined leaves no
   * button pressed.
   */
  selected: Grade | undefined;
  onSelect: (grade: Grade) => void;
}

export const GradeWidget = ({ grades, selected, onSelect }: Props) => (
  <div className={css.grades}>
    {grades.map((grade) => (
      <button
        key={grade.classId}
        type="button"
        aria-pressed={grade.classId === selected?.classId}
        onClick={() => onSelect(grade)}
      >
        <span>{grade.name}</span>
      </button>
    ))}
  </div>
);
