import { field, int, oneOf, type RecordOf, record, text } from '@/base/codec';

/** A homework as the server lists it, on the study tab as on its own. */
export const mentor = record({
  name: text('name'),
  type: text('type', 'exam'),
  hwType: text('hw_type', 'daily'),
  homeId: int('home_id'),
  /** Seconds until the deadline. */
  leftTime: int('left_time'),
  hwState: field('hw_state', oneOf({ normal: 1, lateDo: 2, sendBack: 3 }), 'normal'),
});
export type Mentor = RecordOf<typeof mentor>;

/** The server's code for a student who has joined no class yet. */
export const noClassCode = 3000000;
