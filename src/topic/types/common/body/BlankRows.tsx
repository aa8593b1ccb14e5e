import { numberFor } from '@/answering/numbering';
import { BlankText } from '@/answering/widgets/BlankText';
import type { TopicWrite } from '../../../model/records';
import css from './BlankRows.module.css';

interface Props {
  writes: readonly TopicWrite[];
  /** Their places in the picture stand side by side, and so do they. */
  areSideBySide?: boolean;
}

/** The blanks of a picture: each has its number there. */
export const BlankRows = ({ writes, areSideBySide = false }: Props) => (
  <section className={css.blanks}>
    <p>请在以下区域作答</p>
    <ol className={areSideBySide ? css.columns : css.rows}>
      {writes.map((write) => (
        <li key={write.writeId}>
          <BlankText
            text={`${numberFor(write, 'answer')}###`}
            blankAt={() => ({ write, hint: '点击输入' })}
          />
        </li>
      ))}
    </ol>
  </section>
);
