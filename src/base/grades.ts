/** The sections of the school, each with its grades: books and papers are found by them. */
import { flag, int, list, type RecordOf, record, rows, text } from './codec';
import { api } from './http/api';
import { userDataManager } from './stores';

const grade = record({
  id: int('class_id'),
  name: text('name'),
  /** The one that the server proposes. */
  selected: flag('selected', false),
});
export type Grade = RecordOf<typeof grade>;

const sectionGrade = record({
  id: int('id'),
  name: text('name'),
  gradeList: list('grade_list', grade, []),
});
export type SectionGrade = RecordOf<typeof sectionGrade>;

/** Each catalogue of books has its own grades. */
export const catalogues = { practice: 1, teachingAid: 2, tutor: 3, exams: 4 };
export type Catalogue = keyof typeof catalogues;

/** Some catalogues are looked into `from` more than one part of the app. */
export const getSectionGradeList = (catalogue: Catalogue, from?: 'stu_special' | 'teach_book') =>
  api.get(
    '/stu/category/grades',
    {
      section: userDataManager.value?.studySection ?? -1,
      book_type: catalogues[catalogue],
      from,
    },
    rows(sectionGrade),
  );
