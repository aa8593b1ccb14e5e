/** The school stages with their grades, as the filters offer them. */

/** The id is that of a student's `studySection`. */
export const stages = [
  { id: 1, name: '小学', grades: ['一年级', '二年级', '三年级', '四年级', '五年级', '六年级'] },
  { id: 2, name: '初中', grades: ['七年级', '八年级', '九年级'] },
  { id: 4, name: '高中', grades: ['高一', '高二', '高三'] },
];

const gradeNames = stages.flatMap((stage) => stage.grades);

/** Grades count from 1 through all stages. */
export const gradeName = (grade: number) => gradeNames[grade - 1] ?? '';
export const gradeOf = (name: string) => gradeNames.indexOf(name) + 1;
/** The id of the stage that a grade belongs to. */
export const stageOf = (grade: number) =>
  stages.find((stage) => stage.grades.includes(gradeName(grade)))?.id ?? 0;
