import type { ComponentType } from 'react';
import { type LazyView, lazyView } from '@/platform/nav';
import type { AnyBody, BodyProps } from '../../questionType';

/** The page of a type that has steps. What it shows is the type's own; the frame is shared. */
export const stepPage = <Item, Show extends string>(
  loadBody: () => Promise<{ default: ComponentType<BodyProps<Item, Show>> }>,
): LazyView =>
  lazyView(async () => {
    const [{ StepPage }, { default: Body }] = await Promise.all([
      import('../../../pages/question/StepPage'),
      loadBody(),
    ]);
    return {
      default: () => <StepPage Body={Body as unknown as AnyBody} />,
    };
  });
