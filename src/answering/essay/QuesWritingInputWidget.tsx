import { useEffect, useEffectEvent } from 'react';
import { countWords } from '@/base/text';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { toast } from '@/ui/toast';
import { unaided } from '../widgets/AnswerField';
import type { WritingTask } from './correction';
import { QuestionContentButton } from './QuestionContentButton';
import css from './QuesWritingInputWidget.module.css';

interface Props {
  content: string;
  /** Gets the whole text at every change. */
  onChanged: (text: string) => void;
  onSubmit: () => void;
  /** What the essay is about, if a question asks for it. */
  task?: WritingTask;
}

/** Where an essay is written, or looked over after it was photographed. */
export function QuesWritingInputWidget({ content, onChanged, onSubmit, task }: Props) {
  const greet = useEffectEvent(() => {
    if (content) toast('点击作文可再次编辑');
  });
  useEffect(() => greet(), []);
  return (
    <>
      {task && <QuestionContentButton task={task} />}
      <textarea
        {...unaided}
        className={css.essay}
        placeholder="请在此处编辑作文内容"
        aria-label="作文"
        // biome-ignore lint/a11y/noAutofocus: whoever opens an empty essay wants to write it
        autoFocus={!content}
        value={content}
        onChange={(event) => onChanged(event.target.value)}
      />
      <p className={css.count}>共{countWords(content)}词</p>
      <FootBar>
        <Button onClick={onSubmit}>已检查无误，提交批改</Button>
      </FootBar>
    </>
  );
}
