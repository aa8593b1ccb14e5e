/*
 * Shows a fixed notice under the title 404, without props or state.
 */
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';

export const UnknownPage = () => (
  <Page bar={<DefaultAppBar title="404" />}>
    <p style={{ marginTop: 10, textAlign: 'center' }}>进入了未知的次元~</p>
  </Page>
);
