/*
 * Shows category covers in pairs and opens the chosen category's list of books. HomeSection calls
 * the inner function once there is at least one category, and handles waiting, failure and retry
 * itself. The covers are pictures, so each button carries the category's name as its label.
 */
import { Statistics } from '@/base/Statistics';
import { nav } from '@/platform/nav';
import { ImageNormal } from '@/ui/ImageNormal';
import type { Load } from '@/ui/Load';
import type { QualityTextBookItem } from './api';
import css from './HomeQualityTextBook.module.css';
import { HomePairs, HomeSection } from './HomeSection';

/** "精品教材": the categories of the books that follow no course. */
export const HomeQualityTextBook = ({ load }: { load: Load<QualityTextBookItem[]> }) => (
  <HomeSection title="精品教材" load={load} places={{ columns: 2, size: { aspectRatio: '8 / 3' } }}>
    {(categories) => (
      <HomePairs>
        {categories.map((category) => (
          <button
            key={category.id}
            type="button"
            className={css.category}
            aria-label={category.name}
            onClick={() => open(category)}
          >
            <ImageNormal name={category.pic} fit="cover" className={css.cover} />
          </button>
        ))}
      </HomePairs>
    )}
  </HomeSection>
);

/**
 * The statistics get the name, while the list page gets the id to choose by and the name as its
 * text.
 */
function open({ id, name }: QualityTextBookItem): void {
  Statistics.onEvent('stu_quality_text_click', { type: name });
  nav.push('/oral/practice_list', { module: 'practice_expand', categoryId: id, text: name });
}
