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

interface ClassApplication {
  provinceId: number;
  cityId: number;
  /** 0 in a city without districts. */
  countyId: number;
  teacherName: string;
  schoolName: string;
  className: string;
}

/** Asks a teacher for the number of a class. */
export const callTeacher = (application: ClassApplication) =>
  api.post('/stu/student/applyclass', {
    province_id: application.provinceId,
    city_id: application.cityId,
    county_id: application.countyId,
    teacher_name: application.teacherName,
    school_name: application.schoolName,
    class_name: application.className,
  });
