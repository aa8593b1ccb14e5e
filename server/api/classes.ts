/** Classes: a student finds one by its number and joins it. */
import { Hono } from 'hono';
import { classes as all } from '../content/classes.ts';
import { gradeName, stageOf } from '../content/grades.ts';
import { schools } from '../content/schools.ts';
import { headTeacher } from '../content/students.ts';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import { signedIn } from './session.ts';

export const classes = new Hono<Env>();

// An unknown number is still answered with ok, only without data, so a search that finds nothing
// isn't an error to the app. Joining by such a number is refused instead.
classes.get('/stu/classes/getInfo', signedIn, async (c) => {
  const found = await classIn(c);
  if (!found) return ok(c);
  const { classNo, name, grade, schoolId } = found;
  const school = schools.find(({ id }) => id === schoolId);
  return ok(c, {
    class_name: name,
    grade_name: gradeName(grade),
    class_no: classNo,
    head_teacher_name: headTeacher.name,
    school: { school_name: school?.school_name ?? '', area: school?.area ?? '' },
  });
});

classes.post('/stu/student/bindclassno', signedIn, async (c) => {
  const { state, student } = c.var;
  // Checked before the lookup, so a student who has a class can't replace it, whichever number is
  // sent.
  if (student.classNo) return refuse(c, '你已加入班级，更改班级请联系老师');
  const found = await classIn(c);
  if (!found) return refuse(c, '未搜索到班级');
  const { classNo, name, grade, schoolId } = found;
  // The grade's name and the study section are derived from the class's grade and stored with it,
  // so all three have to change together.
  state.change(student.uid, {
    schoolId,
    classNo,
    className: name,
    grade,
    gradeName: gradeName(grade),
    studySection: stageOf(grade),
  });
  return ok(c);
});

/** Whoever runs the server reads on its console who looks for a class. */
classes.post('/stu/student/applyclass', signedIn, async (c) => {
  const { student } = c.var;
  if (student.classNo) return refuse(c, '你已加入班级');
  const { teacher_name, school_name, class_name } = await params(c);
  console.log(`  呼唤老师：${school_name} ${teacher_name}，${student.realName}（${class_name}）`);
  return ok(c);
});

/**
 * Numbers are compared as text and in full: no part of a number matches, and a request without
 * class_no finds nothing.
 */
async function classIn(c: Request) {
  const { class_no } = await params(c);
  return all.find(({ classNo }) => classNo === class_no);
}
