/** Classes: a student finds one by the number that its teacher gives out, and joins it. */
import { field, optional, type RecordOf, record, text } from './codec';
import { api } from './http/api';

const school = record({ schoolName: text('school_name'), area: text('area') });

const foundClass = record({
  className: text('class_name'),
  gradeName: text('grade_name'),
  classNo: text('class_no'),
  headTeacherName: text('head_teacher_name'),
  school: field('school', school),
});
export type SearchClass = RecordOf<typeof foundClass>;

/** Gives no data for a number that no class has. */
export const searchClass = (classNo: string) =>
  api.get('/stu/classes/getInfo', { class_no: classNo }, optional(foundClass));

export const bindClass = (classNo: string, signal?: AbortSignal) =>
  api.post('/stu/student/bindclassno', { class_no: classNo }, undefined, { signal });
