/** Comes first in the start: nothing else of it runs in an older web view before this has ended. */
import { polyfilled } from '@/platform/polyfilled';

await polyfilled;
