/** One alert above all routes: it outlives page changes and goes when every show was dismissed. */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import css from './layers.module.css';

class CommonAlert {
  @observableRef accessor current: ReactNode;
  private count = 0;

  show(view: ReactNode): void {
    if (++this.count === 1) this.current = view;
  }

  dismiss(): void {
    this.count = Math.max(0, this.count - 1);
    if (this.count === 0) this.current = undefined;
  }
}

export const commonAlert = new CommonAlert();

export const AlertLayer = observer(
  () => commonAlert.current && <div className={css.alert}>{commonAlert.current}</div>,
);
