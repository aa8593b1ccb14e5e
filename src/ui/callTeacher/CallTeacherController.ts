/*
 * Collects a teacher's name, an area, a school and a class, and sends them as one application.
 * `refusal` checks the fields in the order of the form, and the first fault stops the sending. An
 * accepted call leaves its time in the preferences, under a key of the user's own, and closes the
 * route; `isCalledToday` reads that time back.
 */
import { observable } from 'mobx';
import { callTeacher } from '@/base/classes';
import { isSuccess } from '@/base/http/api';
import { userDataManager } from '@/base/stores';
import { isChineseText, isLettersAndDigits } from '@/base/text';
import { getPreference, savePreference } from '@/platform/files';
import type { Route } from '@/platform/nav';
import { AreaEntry } from '../AreaEntry';
import { busy } from '../busy';
import { toast } from '../toast';

/** The form with which a student asks a teacher for the id of the class. */
export class CallTeacherController {
  @observable accessor teacherName = '';
  readonly area: AreaEntry;
  @observable accessor schoolName = '';
  @observable accessor className = '';

  constructor(private readonly route: Route) {
    this.area = new AreaEntry(route);
  }

  async callTeacher(): Promise<void> {
    const { refusal } = this;
    const { chosen } = this.area;
    // `refusal` also covers a missing area, so there is a text whenever `chosen` is missing; the
    // second test is for the type.
    if (refusal || !chosen) {
      toast(refusal);
      return;
    }
    const application = {
      provinceId: chosen.province,
      cityId: chosen.city,
      countyId: Math.max(0, chosen.borough),
      teacherName: this.teacherName.trim(),
      schoolName: this.schoolName.trim(),
      className: this.className.trim(),
    };
    const reply = await busy(() => callTeacher(application));
    // A refused call returns before the time is saved, so the student can try again at once.
    if (!isSuccess(reply)) {
      toast(reply.msg);
      return;
    }
    toast('已呼唤老师~');
    void savePreference(timeKey(), Date.now());
    this.route.close();
  }

  /** What the student has to mend first. */
  private get refusal(): string {
    if (!this.teacherName.trim()) return '请输入老师姓名';
    if (!isChineseText(this.teacherName)) return '姓名最多可支持10个汉字';
    if (!this.area.chosen) return '请选择老师所在地区';
    if (!this.schoolName.trim()) return '请输入老师所在学校';
    if (!isChineseText(this.schoolName)) return '学校最多可支持25个汉字';
    if (!this.className.trim()) return '请输入你所在班级';
    return isLettersAndDigits(this.className) ? '' : '班级最多可支持10个字符';
  }
}

/** A teacher is called once a day. */
export function isCalledToday(): boolean {
  // With no call saved, -1 gives a moment just before 1970, which is never today.
  const lastCall = new Date(getPreference(timeKey(), -1));
  return lastCall.toDateString() === new Date().toDateString();
}

/**
 * Built at each use, because the user may change while the app runs.
 */
const timeKey = () => `key_time_call_teacher_${userDataManager.value?.uid ?? -1}`;
