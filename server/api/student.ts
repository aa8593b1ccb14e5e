/** The signed-in student: profile, settings, modules and pop-ups. */
import { Hono } from 'hono';
import { school } from '../content/students.ts';
import { type Env, ok } from '../replies.ts';
import { signedIn } from './session.ts';

export const student = new Hono<Env>();

student.get('/stu/student/getuserinfo', signedIn, (c) => {
  const { student } = c.var;
  const inClass = student.classNo !== '';
  return ok(c, {
    uid: student.uid,
    real_name: student.realName,
    nick_name: '',
    avatar: '/service/avatar.svg',
    stu_no: String(student.uid),
    qv_num: '',
    school_id: school.id,
    school_name: school.name,
    province_name: school.province,
    city_name: school.city,
    borough_name: school.borough,
    class_id: inClass ? Number(student.classNo) : 0,
    class_name: student.className,
    class_no: student.classNo,
    grade: student.grade,
    grade_name: student.gradeName,
    teacher_id: inClass ? school.teacherId : 0,
    teacher_name: inClass ? school.teacher : '',
    phone: student.phone,
    study_section: student.studySection,
    study_card_list: [],
  });
});

student.get('/uc/account/getSetting', signedIn, (c) =>
  ok(c, { is_update_pwd: c.var.student.isUpdatePwd, is_request_delete: 1 }),
);

student.post('/stu/appConfig/module', signedIn, (c) =>
  ok(c, {
    module: {
      tab_module: ['study', 'mentor', 'spoken', 'paper', 'user_center'],
      main_module: ['mentor', 'sync_ai'],
      paper_module: ['paper'],
    },
    show_card: false,
    change_name: true,
  }),
);

student.post('/uc/user/getPopup', signedIn, (c) => ok(c, []));
