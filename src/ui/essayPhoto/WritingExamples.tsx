import { useEffect } from 'react';
import { savePreference } from '@/platform/files';
import { nav, useRoute } from '@/platform/nav';
import { Button } from '../Button';
import { DefaultAppBar } from '../DefaultAppBar';
import { Picture } from '../Picture';
import css from './WritingExamples.module.css';

const rules = [
  ['请在一张之内，写完一篇文章', 'answer/example_01'],
  ['单词书写紧凑', 'answer/example_02'],
  ['如果单词写错，请完全涂黑，不要在两行之间添加单词，一个单词不要分成两行写', 'answer/example_03'],
] as const;

/** How to write an essay so that it can be read. Arrow and button close the page with `true`. */
export function WritingExamples() {
  const route = useRoute<true>();
  useEffect(() => void savePreference('isFirstShowWrittingExample', true), []);
  return (
    <div className={css.page}>
      <Picture name="common/writting_example_logo" className={css.logo} />
      <DefaultAppBar color="#000" onBack={() => route.close(true)} />
      <main className={css.card}>
        <h2>请用纯色白纸或者带横线格的白纸书写</h2>
        <p>按要求上传，批改结果更准确哦~</p>
        {rules.map(([text, picture]) => (
          <section key={picture} className={css.rule}>
            <h3>{text}</h3>
            <Picture name={picture} />
          </section>
        ))}
      </main>
      {/* Who photographs for the first time sees no other way on. */}
      <Button className={css.seen} onClick={() => route.close(true)}>
        我知道了
      </Button>
    </div>
  );
}

export const openExamples = () => void nav.open(<WritingExamples />);
