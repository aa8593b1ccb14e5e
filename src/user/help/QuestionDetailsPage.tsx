/*
 * Shows the questions and answers of one help group. The list of groups passes the group's index
 * along when a row is tapped.
 */
import { useRoute } from '@/platform/nav';
import { UserPage } from '../UserPage';
import css from './QuestionDetailsPage.module.css';
import { questionGroups } from './questions';

/** One group of the help; the page's argument is its place. */
export default function QuestionDetailsPage() {
  // The cast checks nothing at run time. Without a matching index the group is undefined, and the
  // page shows an empty title and an empty list.
  const group = questionGroups[useRoute().args as number];
  return (
    <UserPage title={group?.title ?? ''}>
      <ul className={css.questions}>
        {group?.questions.map(({ title, answer, points = [] }) => (
          <li key={title}>
            <h2>{title}</h2>
            <p>{answer}</p>
            {points.map((point) => (
              <p key={point} className={css.point}>
                {point}
              </p>
            ))}
          </li>
        ))}
      </ul>
    </UserPage>
  );
}
