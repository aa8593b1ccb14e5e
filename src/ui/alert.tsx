/** One alert above all routes: it outlives page changes. */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import css from './layers.module.css';

class CommonAlert {
  @observableRef accessor current: ReactNode;
}

export const commonAlert = new CommonAlert();

export const AlertLayer = observer(
  () => commonAlert.current && <div className={css.alert}>{commonAlert.current}</div>,
);
