import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useController } from '@/platform/nav';
import { dictator } from '@/speech/dictation/Dictator';
import { HeardSentence } from './ChatCellTip';
import { ChatPageController } from './ChatPageController';
import css from './ExpectedSentences.module.css';
import type { Message } from './messages';

/** What the student can answer as long as nothing else is understood. */
export const ExpectedSentences = observer(({ message }: { message: Message }) => {
  const { abilities } = useController(ChatPageController);
  // Whoever is reading them is left alone, even if everything is understood by now.
  const [isNeeded] = useState(() => dictator.state !== 'ready');
  if (!isNeeded) return null;
  return (
    <section className={css.sentences}>
      <p>选一句说出来，点句子先听发音：</p>
      {message.hints.map((hint) => (
        <button key={hint.place} type="button" onClick={() => void abilities.readAloud(hint)}>
          <HeardSentence text={hint.text} state={abilities.stateOf(hint, 'audio_url')} />
        </button>
      ))}
    </section>
  );
});
