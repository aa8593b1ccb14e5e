/** The answering modules: what a session belongs to, and which engine runs it. */
import { oneOf } from './codec';

interface ModuleFacts {
  code: string;
  label: string;
  /** Homework that a teacher gives. */
  isMentor: boolean;
  /** Run by the exam engine; the practice engine runs the others. */
  isTopic: boolean;
}

/**
 * Traits may be left out: a row without them is practice of the student's own, run by the practice
 * engine.
 */
type Row = [code: string, label: string, ...traits: ('mentor' | 'topic')[]];

/**
 * The keys are the names used in code, the first entry of each row is the stored code, and the two
 * can differ: practiceDubbing is stored as 'practice_dub'. Labels repeat, so they can't identify a
 * module. With satisfies the keys stay literal, and QuestionModule follows from them.
 */
const rows = {
  unknown: ['unknown', '未知', 'topic'],
  paper: ['paper', '套卷', 'topic'],
  stuSpecial: ['stu_special', '听说专项', 'topic'],
  eduTeachExercise: ['stu_edu_teach_sync', '教辅配套练习'],
  practiceSyncAIWord: ['practice_sync_ai_word', '单词识记'],
  practiceSyncAIText: ['practice_sync_ai_text', '课文跟读'],
  practiceSyncAIListen: ['practice_sync_ai_listen', '听力专练'],
  practiceSyncAIChat: ['practice_sync_ai_chat', 'AI对话'],
  practiceSyncAIKnowledge: ['practice_sync_ai_knowledge', '知识点综合'],
  practiceExpand: ['practice_expand', '精品教材'],
  practicePhonetics: ['practice_phonetics', '音标'],
  practiceDubbing: ['practice_dub', '配音'],
  practiceSpoken: ['practice_spoken', '口语家教'],
  mentorExam: ['mentor_exam', '套卷', 'mentor', 'topic'],
  mentorSpecial: ['mentor_special', '专项', 'mentor', 'topic'],
  mentorSync: ['mentor_sync', '同步', 'mentor'],
  mentorExpand: ['mentor_expand', '拓展', 'mentor'],
  mentorPhonetics: ['mentor_phonetics', '音标', 'mentor'],
  mentorDubbing: ['mentor_dubbing', '配音', 'mentor'],
  mentorSummer: ['mentor_summer', 'Quillo英语', 'mentor', 'topic'],
  mentorHolidayExam: ['mentor_holiday_exam', '假期作业', 'mentor', 'topic'],
  mentorHolidayMix: ['mentor_holiday_mix', '假期作业', 'mentor'],
  mentorSchoolExam: ['mentor_school_exam', '机房考试', 'mentor', 'topic'],
  mentorClassRoom: ['mentor_class_room', '课堂练习', 'mentor', 'topic'],
} satisfies Record<string, Row>;

export type QuestionModule = keyof typeof rows;

/**
 * Spreads each row into named facts: mentorSync becomes isMentor true and isTopic false.
 * Object.fromEntries forgets the key names, hence the cast.
 */
export const questionModules = Object.fromEntries(
  Object.entries(rows as Record<string, Row>).map(([name, [code, label, ...traits]]) => [
    name,
    { code, label, isMentor: traits.includes('mentor'), isTopic: traits.includes('topic') },
  ]),
) as Record<QuestionModule, ModuleFacts>;

/** A module as it is stored. */
export const moduleCode = oneOf(
  Object.fromEntries(Object.entries(rows).map(([name, [code]]) => [name, code])) as Record<
    QuestionModule,
    string
  >,
  'unknown',
);

/**
 * From the stored code back to the name, such as 'stu_special' to stuSpecial.
 */
export const questionModuleOf = (code: string): QuestionModule => moduleCode.read(code);

/**
 * Homework has its own words for types, mostly not the module codes: 'expa' leads to mentorExpand,
 * whose code is 'mentor_expand'.
 */
const homeworkTypes: Record<string, QuestionModule> = {
  sync: 'mentorSync',
  expa: 'mentorExpand',
  phonetic: 'mentorPhonetics',
  dubb: 'mentorDubbing',
  summer: 'mentorSummer',
  special: 'mentorSpecial',
  mentor_school_exam: 'mentorSchoolExam',
  class_room: 'mentorClassRoom',
};

/** The module of a homework, from its type and its kind. */
export function homeworkModuleOf(type: string, hwType: string): QuestionModule {
  // The kind goes before the type: 'sync' with the kind 'holiday' gives mentorHolidayExam, not
  // mentorSync.
  if (hwType === 'holiday')
    return type === 'holiday_mix' ? 'mentorHolidayMix' : 'mentorHolidayExam';
  // A plain lookup would also find inherited names such as 'toString'. Types that aren't listed
  // count as mentorExam.
  return Object.hasOwn(homeworkTypes, type)
    ? (homeworkTypes[type] as QuestionModule)
    : 'mentorExam';
}
