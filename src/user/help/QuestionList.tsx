import type { ReactNode } from 'react';
import { nav } from '@/platform/nav';
import { MascotSays } from '@/ui/MascotSays';
import { InfoItemGroup, InfoItemWidget } from '../InfoItemWidget';
import css from './QuestionList.module.css';
import { questionGroups } from './questions';

/** The groups of the help, and what a page adds to them. */
export const QuestionList = ({ children }: { children?: ReactNode }) => (
  <>
    <header className={css.head}>
      <MascotSays title="遇到问题了？">先看看这里有没有答案</MascotSays>
    </header>
    <InfoItemGroup>
      {questionGroups.map(({ title, questions }, index) => (
        <InfoItemWidget
          key={title}
          title={title}
          note={questions.map((question) => question.title).join('\n')}
          onTap={() => nav.push('/user/questionDetails', index)}
        />
      ))}
      {children}
    </InfoItemGroup>
  </>
);
