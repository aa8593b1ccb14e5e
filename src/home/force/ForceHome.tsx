/*
 * Shows a fixed set of book categories as cards and opens the chosen one's list. Nothing is
 * fetched for the texts; they come from the constant below, and only the covers are loaded from a
 * host. A tap pushes the same list page that the quality textbooks on the study tab use, told
 * apart by the category id.
 */
import { settings } from '@/base/settings';
import { nav } from '@/platform/nav';
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import { SectionTitle } from '@/ui/SectionTitle';
import { TabTitle } from '@/ui/TabTitle';
import css from './ForceHome.module.css';

interface Category {
  /**
   * Sent as categoryId to the list page and also used as the React key, so it must be unique in
   * the list.
   */
  id: number;
  title: string;
  /** How many books there are. */
  count: number;
  /**
   * Plain text shown beside the cover.
   */
  describe: string;
  /** Where the cover lies on the resource host, which knows it by this very address. */
  img: string;
}

/**
 * The cards appear in this order. The counts are written by hand and not computed, so they need
 * changing here when a category grows. Each img begins with a slash because it is joined to the
 * host with nothing in between, and its query is part of the address.
 */
const list: Category[] = [
  {
    id: 34,
    title: 'Ambrel',
    count: 4,
    describe:
      '使用简单语言和丰富插图，提升阅读理解。每本书配有词汇表和练习题，巩固知识。通过持续默读、影子跟读等方法，培养阅读习惯，激发兴趣。',
    img: '/chat/objective/cover/235XwUSqkUP.png?imageMogr2/crop/660x368',
  },
  {
    id: 1809,
    title: '经典阅读',
    count: 7,
    describe:
      '精选的故事，为学生提供丰富的语言输入，激发学习兴趣。故事模块不仅提升学生的阅读能力，还通过角色扮演和表演，增强口语表达和团队合作能力',
    img: '/chat/objective/cover/235XApLfGwl.png?imageMogr2/crop/660x368',
  },
  {
    id: 1810,
    title: '诗歌精选',
    count: 2,
    describe:
      '诗歌以其独特的韵律和节奏，能够帮助学生更好地掌握英语的语感和发音技巧。同时，诗歌中丰富的词汇和表达方式有助于扩展词汇量和提高写作能力。',
    img: '//chat//objective//cover//235XmaPkFLj.png?imageMogr2/crop/660x368',
  },
  {
    id: 1808,
    title: '美文阅读',
    count: 4,
    describe:
      '通过精选的优美文章，帮助学生提升阅读理解能力，丰富词汇量，增强语感。美文内容涵盖文化、历史、生活等多个领域，拓宽学生视野，培养跨文化意识。',
    img: '//chat//objective//cover//235YVinCY6x.png?imageMogr2/crop/660x368',
  },
];

/** The tab "美文自学": four kinds of books to read, always the same. */
export default function ForceHome() {
  return (
    <div className={css.page}>
      <TabTitle>文化素养提升</TabTitle>
      <div className="columns">
        {list.map((category) => (
          <ForceHomeCell key={category.id} category={category} />
        ))}
      </div>
    </div>
  );
}

function ForceHomeCell({ category: { id, title, count, describe, img } }: { category: Category }) {
  // The title travels along as text, so the next page has it without a request.
  const open = () =>
    nav.push('/oral/practice_list', { module: 'practice_expand', categoryId: id, text: title });
  // An unset or empty resource host falls back to the page's own origin, so the cover still gets
  // an absolute address.
  return (
    <section className={css.category}>
      <header className={css.header}>
        <SectionTitle>{title}</SectionTitle>
        <span className={css.count}>（共{count}本）</span>
        <button type="button" className={css.way} onClick={open}>
          前往学习
          <Picture name="home/home_test_preparation_right" />
        </button>
      </header>
      <div className={css.card}>
        <ImageNormal
          name={`${settings.resourceHost || location.origin}${img}`}
          fit="cover"
          className={css.cover}
        />
        <p>{describe}</p>
      </div>
    </section>
  );
}
