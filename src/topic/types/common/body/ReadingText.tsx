import { MainText } from './MainText';

interface Props {
  recordText: string;
  /** The step that the question is in: each one begins with the beginning of the text. */
  step?: number;
}

/** A text that the student reads aloud, or prepares to. */
export const ReadingText = ({ recordText, step }: Props) => (
  <MainText key={step} ref={showBeginning} text={recordText} />
);

/** The student may have scrolled to its end while preparing. */
function showBeginning(text: HTMLElement | null) {
  text?.parentElement?.scrollTo({ top: 0 });
}
