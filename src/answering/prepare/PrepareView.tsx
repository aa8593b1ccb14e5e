import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { FootBar } from '@/ui/FootBar';
import { Hills } from '@/ui/Hills';
import type { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import type { QuestionGroup } from './outline';
import css from './PrepareView.module.css';

interface Parts {
  name: string;
  /** Lines under the name. */
  about?: ReactNode;
  groups: readonly QuestionGroup[];
  /** The ways to begin. */
  foot: ReactNode;
}

interface Props<T> {
  load: Load<T>;
  /** Buttons on the right of the bar. */
  actions?: ReactNode;
  children: (data: T) => Parts;
}

/** The page of a paper or a homework before it is begun: what it holds, and the ways to begin. */
export const PrepareView = observer(<T,>({ load, actions, children }: Props<T>) => {
  const parts = load.data && children(load.data);
  return (
    <Page
      background="var(--panel)"
      bar={
        <DefaultAppBar
          color={parts && '#fff'}
          background={parts && 'var(--filled)'}
          actions={actions}
        />
      }
      foot={parts && <FootBar>{parts.foot}</FootBar>}
    >
      <LoadView load={load}>
        {() =>
          parts && (
            <>
              <header className={css.head}>
                <h1>{parts.name}</h1>
                {parts.about}
                <Picture name="learn/home_logo_jixiang" className={css.mascot} />
              </header>
              <div className={`columns ${css.groups}`}>
                <Outline groups={parts.groups} />
              </div>
            </>
          )
        }
      </LoadView>
      <Hills />
    </Page>
  );
}) as <T>(props: Props<T>) => ReactNode;

const Outline = ({ groups }: Pick<Parts, 'groups'>) =>
  groups.map(({ title, topicTitle, ques }, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no names of their own and never move
    <section key={at} className={css.group}>
      {title && <h2>{title}</h2>}
      {topicTitle && <h3>{topicTitle}</h3>}
      <ul>
        {ques.map(
          (line, lineAt) =>
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            line.topicTitle && <li key={lineAt}>{line.topicTitle}</li>,
        )}
      </ul>
    </section>
  ));
