/** The signed-in student: profile, settings, modules and pop-ups. */
import { Hono } from 'hono';
import { schools } from '../content/schools.ts';
import { headTeacher, type Student } from '../content/students.ts';
import { type Env, ok } from '../replies.ts';
import { avatarOf } from './avatars.ts';
import { signedIn } from './session.ts';

export const student = new Hono<Env>();

student.get('/stu/student/getuserinfo', signedIn, (c) => {
  const { student } = c.var;
  // An empty class number marks a student without a class. Such a student gets 0 for the class and
  // teacher ids and an empty teacher name.
  const inClass = student.classNo !== '';
  const school = schools.find((each) => each.id === student.schoolId);
  // The defaults cover an unknown school as well as a short area list: with two names, the borough
  // stays empty.
  const [province = '', city = '', borough = ''] = school?.show_area ?? [];
  return ok(c, {
    uid: student.uid,
    real_name: student.realName,
    nick_name: '',
    avatar: avatarOf(c, student),
    stu_no: String(student.uid),
    qv_num: '',
    school_id: student.schoolId,
    school_name: school?.school_name ?? '',
    province_name: province,
    city_name: city,
    borough_name: borough,
    class_id: inClass ? Number(student.classNo) : 0,
    class_name: student.className,
    class_no: student.classNo,
    grade: student.grade,
    grade_name: student.gradeName,
    teacher_id: inClass ? headTeacher.id : 0,
    teacher_name: inClass ? headTeacher.name : '',
    phone: student.phone,
    study_section: student.studySection,
    study_card_list: [],
  });
});

// The fallback of 1 applies when the student has no value for the deletion request; a stored 0 is
// kept.
student.get('/uc/account/getSetting', signedIn, (c) =>
  ok(c, {
    is_update_pwd: c.var.student.isUpdatePwd,
    is_request_delete: c.var.student.isRequestDelete ?? 1,
  }),
);

/** The study section of a university: its students have neither a teacher here nor a textbook. */
const university = 8;

/**
 * University students lose the study, mentor, spoken and paper tabs and get two others in their
 * place; the user centre is common to both lists.
 */
const tabsOf = ({ studySection }: Student) =>
  studySection === university
    ? ['force', 'practice', 'user_center']
    : ['study', 'mentor', 'spoken', 'paper', 'user_center'];

// Just the tabs depend on the student. The modules on the main and paper pages and the three
// switches are the same for everyone.
student.post('/stu/appConfig/module', signedIn, (c) =>
  ok(c, {
    module: {
      tab_module: tabsOf(c.var.student),
      main_module: ['mentor', 'sync_ai', 'hot_recommend', 'phonetic', 'dub', 'teach_aterials'],
      paper_module: ['paper', 'special_spoken', 'special_write'],
    },
    show_class_room: true,
    show_school_exam: true,
    change_name: true,
  }),
);

// An empty list means that no pop-up is shown, yet the request still needs a valid session.
student.post('/uc/user/getPopup', signedIn, (c) => ok(c, []));
