import { int, list, listOf, type RecordOf, record, string, text } from '@/base/codec';
import { jsonFiles } from '@/base/jsonFiles';
import type { ChosenArea } from '@/ui/AreaEntry';

/** A school that students sign in with. */
export const school = record({
  id: int('id'),
  schoolName: text('school_name'),
  provinceId: int('province_id'),
  cityId: int('city_id'),
  boroughId: int('borough_id'),
  studySection: int('study_section'),
  /** The area as one text, and as province, city and district. */
  area: text('area', ''),
  showArea: list('show_area', string, []),
  /** The index letter of the name, and the letters of all its words. */
  key: text('key', ''),
  allKey: text('all_key', ''),
});
export type School = RecordOf<typeof school>;

/** Schools that the device keeps for the next sign-in; universities have files of their own. */
export const savedSchools = {
  /** The one that the student last signed in with. */
  readLast: (isCollege: boolean) => jsonFiles.read(schoolFile(isCollege), school, folder),

  saveLast: (chosen: School, isCollege: boolean) =>
    jsonFiles.write(schoolFile(isCollege), school, chosen, folder),

  /** Those that were found by searching, newest last. */
  readHistory: async (isCollege: boolean) =>
    (await jsonFiles.read(historyFile(isCollege), listOf(school), folder)) ?? [],

  saveHistory: (schools: School[], isCollege: boolean) =>
    jsonFiles.write(historyFile(isCollege), listOf(school), schools, folder),
};

const folder = 'visible';
const schoolFile = (isCollege: boolean) => (isCollege ? 'collegeSchool' : 'school');
const historyFile = (isCollege: boolean) =>
  isCollege ? 'collegeSchoolHistoryList' : 'schoolHistoryList';

/** The history with one more school: each once, the ten newest. */
export const withNewest = (history: readonly School[], newest: School): School[] =>
  [...history.filter(({ id }) => id !== newest.id), newest].slice(-10);

/** The area that a school lies in. */
export const areaOf = (school: School, isCollege: boolean): ChosenArea => ({
  province: school.provinceId,
  city: school.cityId,
  borough: school.boroughId,
  text: areaText(school, isCollege),
});

export function areaText({ area, showArea }: School, isCollege: boolean): string {
  if (!showArea.length) return area.trim().replace(/\s+/g, '-');
  return showArea.slice(0, isCollege ? 2 : 3).join('-');
}
