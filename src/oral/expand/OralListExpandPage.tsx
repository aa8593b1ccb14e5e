/*
 * Puts two loads inside each other: the outer view waits for the books, and the list below the
 * header waits for its own practices, so the header stays while another book's practices load.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { LoadView } from '@/ui/LoadView';
import { Picture } from '@/ui/Picture';
import { OralList } from '../list/OralList';
import { OralListExpandController } from './OralListExpandController';
import css from './OralListExpandPage.module.css';

/** The practices of a quality textbook, under a card that names the book. */
export const OralListExpandPage = observer(() => {
  const expand = useController(OralListExpandController);
  // Reading currentBook in the observer's own render is what redraws the header after a change;
  // the function below is called by LoadView.
  const { books, list, currentBook } = expand;
  return (
    <LoadView load={books}>
      {() => (
        <>
          <OralHeaderTeachMaterial
            name={currentBook?.name}
            onChange={() => void expand.changeTeachMaterial()}
          />
          <OralList
            list={list}
            hasStickyTitles
            onTap={(section, item) => void expand.onClickCell(section, item)}
          />
        </>
      )}
    </LoadView>
  );
});

interface HeaderProps {
  name: string | undefined;
  onChange: () => void;
}

/**
 * Gets plain props rather than the controller, so it needs no observer. The name is undefined if
 * the server named no book, which leaves the heading empty.
 */
const OralHeaderTeachMaterial = ({ name, onChange }: HeaderProps) => (
  <header className={css.card}>
    <Picture name="oral/teach_material_bg" className={css.drawing} />
    <h2>{name}</h2>
    <button type="button" onClick={onChange}>
      切换书本
      <Picture name="home/home_test_preparation_right" />
    </button>
  </header>
);
