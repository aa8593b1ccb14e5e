/** Where a school lies, and the class that a class number leads to, as the server tells them. */
import { field, int, list, listOf, maybe, type RecordOf, record, text } from './codec';

const place = {
  id: int('id'),
  name: text('name'),
  parentId: int('parent_id'),
  status: int('status'),
};

const area = record(place);
const city = record({ ...place, son: maybe(list('son', area)) });
const province = record({ ...place, son: list('son', city) });
export type Area = RecordOf<typeof area>;
export type City = RecordOf<typeof city>;
export type Province = RecordOf<typeof province>;

/** The reply of "/uc/area": all provinces with their cities and districts. */
export const areaTree = listOf(province);

const school = record({
  id: int('id'),
  schoolName: text('school_name'),
  area: text('area'),
});

/** The reply of "/stu/classes/getInfo". */
export const searchClass = record({
  id: int('id'),
  className: text('class_name'),
  gradeName: text('grade_name'),
  session: int('session'),
  schoolId: int('school_id'),
  classNo: text('class_no'),
  headTeacherId: text('head_teacher_id'),
  headTeacherName: text('head_teacher_name'),
  studySection: int('study_section'),
  grade: int('grade'),
  school: field('school', school),
});
export type SearchClass = RecordOf<typeof searchClass>;
