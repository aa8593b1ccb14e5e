import type { ReactNode } from 'react';
import { nav } from '@/platform/nav';
import { InfoItemGroup, InfoItemWidget } from '../InfoItemWidget';
import { questionGroups } from './questions';

/** The groups of the help, and what a page adds to them. */
export const QuestionList = ({ children }: { children?: ReactNode }) => (
  <InfoItemGroup>
    {questionGroups.map(({ title }, index) => (
      <InfoItemWidget
        key={title}
        title={title}
        onTap={() => nav.push('/user/questionDetails', index)}
      />
    ))}
    {children}
  </InfoItemGroup>
);
