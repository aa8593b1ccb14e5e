import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LoadingMark, NetworkError } from './defaultPages';
import type { Load } from './Load';

interface Props<T> {
  load: Load<T>;
  children: (data: T) => ReactNode;
}

/** Draws a `Load`: the ring while it loads, the error page with its retry, or the data. */
export const LoadView = observer(<T,>({ load, children }: Props<T>) => {
  const { state } = load;
  if (state.kind === 'loading') return <LoadingMark />;
  if (state.kind === 'failed') {
    return <NetworkError text={state.msg} onTap={() => void load.start()} />;
  }
  return children(state.data);
}) as <T>(props: Props<T>) => ReactNode;
