import { numberFor } from '@/answering/numbering';
import { BlankText } from '@/answering/widgets/BlankText';
import type { TopicWrite } from '../../model/records';
import css from './BlankRows.module.css';

/** The blanks of a picture: each has its number there. */
export const BlankRows = ({ writes }: { writes: readonly TopicWrite[] }) => (
  <section className={css.blanks}>
    <p>请在以下区域作答</p>
    <ol>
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
