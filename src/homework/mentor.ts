import { field, int, oneOf, type RecordOf, record, text } from '@/base/codec';

/** What every list says of a homework. */
export const homeworkFields = {
  name: text('name'),
  type: text('type', 'exam'),
  hwType: text('hw_type', 'daily'),
  homeId: int('home_id'),
  hwState: field('hw_state', oneOf({ normal: 1, lateDo: 2, sendBack: 3 }), 'normal'),
};

/** A homework that is open, as the server lists it on the study tab and on its own. */
export const mentor = record({
  ...homeworkFields,
  /** Seconds until the deadline. */
  leftTime: int('left_time'),
});
export type Mentor = RecordOf<typeof mentor>;

/** The server's code for a student who has joined no class yet. */
export const noClassCode = 3000000;
