/*
 * Shows the class of the student, either the one just joined or the one in the profile. The two
 * sources have different fields, so `ofClass` and `ofProfile` bring them into one shape that the
 * page can draw without knowing where it came from.
 */
import { observer } from 'mobx-react-lite';
import type { SearchClass } from '@/base/classes';
import { type UserInfo, userDataManager } from '@/base/stores';
import { useRoute } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { UserPage } from '../UserPage';
import css from './CurrentClassPage.module.css';

interface Arguments {
  /** The class that the student has just joined: the profile may still be the old one. */
  joined?: SearchClass;
}

export default observer(function CurrentClassPage() {
  // The page can be opened without arguments; the empty object then leaves `joined` undefined and
  // the profile is used.
  const { joined } = (useRoute().args ?? {}) as Arguments;
  const info = userDataManager.value;
  // A class just joined wins even after the profile has loaded. With neither of them, the labels
  // stand without values.
  const current = joined ? ofClass(joined) : info && ofProfile(info);
  return (
    <UserPage title="班级">
      {current?.history && <p className={css.history}>历史班级：{current.history}</p>}
      <section className={css.card}>
        <Picture name="mine/mine_ic_class_header" className={css.picture} />
        <div className={css.facts}>
          <h2>{current?.name}</h2>
          <p>班级ID：{current?.classNo}</p>
          <hr />
          <p>地 区：{current?.area}</p>
          <p>学 校：{current?.school}</p>
          <p>老 师：{current?.teacher}</p>
        </div>
      </section>
      <p className={css.note}>*如需更改班级，请联系班级老师</p>
    </UserPage>
  );
});

/**
 * Must give the same fields as `ofProfile`. A search result has no former class, so that line is
 * left out.
 */
const ofClass = ({ gradeName, className, classNo, headTeacherName, school }: SearchClass) => ({
  history: undefined,
  name: gradeName + className,
  classNo,
  area: school.area,
  school: school.schoolName,
  teacher: headTeacherName,
});

/**
 * The area is put together from province, city and borough here, while a school found by search
 * brings it as one value.
 */
const ofProfile = (info: UserInfo) => ({
  history: info.historyClassName,
  name: info.gradeName + info.className,
  classNo: info.classNo,
  area: info.provinceName + info.cityName + info.boroughName,
  school: info.schoolName,
  teacher: info.teacherName,
});
