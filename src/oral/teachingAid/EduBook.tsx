import { ImageNormal } from '@/ui/ImageNormal';
import type { ChooseBookListItem } from './api';
import css from './EduBook.module.css';

/** A teaching aid: its cover beside its title and who made it. */
export const EduBook = ({
  book: { bookPic, categoryName, name, press },
}: {
  book: ChooseBookListItem;
}) => (
  <span className={css.book}>
    <ImageNormal name={bookPic} fit="cover" className={css.cover} />
    <span className={css.text}>
      <b>
        {categoryName}
        {name}
      </b>
      <span>{press}</span>
    </span>
  </span>
);
