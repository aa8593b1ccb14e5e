/*
 * Turns the user data into pairs of label and value. The rows on the page and the copied text are
 * both made from these pairs, so they agree in content and order.
 */
import { observer } from 'mobx-react-lite';
import { type UserInfo, userDataManager } from '@/base/stores';
import { isNotEmpty } from '@/base/text';
import { Button } from '@/ui/Button';
import { copyText } from '@/ui/copyText';
import { InfoItemGroup, InfoItemWidget } from '../InfoItemWidget';
import { UserPage } from '../UserPage';
import css from './UserInfoPreviewExportPage.module.css';

/** What the app holds about the student, to look at and to copy as text. */
export default observer(function UserInfoPreviewExportPage() {
  const info = userDataManager.value;
  // Without user data there are no rows, and the copied text is just its heading line.
  const facts = info ? factsOf(info) : [];
  return (
    <UserPage
      title="个人信息"
      foot={
        <Button look="outline" className={css.copy} onClick={() => copyText(textOf(facts))}>
          复制个人信息
        </Button>
      }
    >
      <InfoItemGroup>
        {facts.map(([label, value]) => (
          <InfoItemWidget key={label} title={label} value={value} />
        ))}
      </InfoItemGroup>
    </UserPage>
  );
});

/**
 * The label is also the React key of its row, so no two facts may share one.
 */
type Fact = [label: string, value: string];

/**
 * This and the functions below are constants, declared after the component. That works because the
 * component reads them when it renders, after the whole module has run.
 */
const shown = (value: string) => (isNotEmpty(value) ? value : '暂无');

const factsOf = (info: UserInfo): Fact[] => [
  ['姓名', shown(info.realName)],
  ['绑定手机号', shown(info.phone)],
  ['所在地区', `${info.provinceName}-${info.cityName}-${info.boroughName}`],
  ['所属学段', shown(info.gradeName)],
  ['学校', shown(info.schoolName)],
  ['班级', shown(info.className)],
  ['老师', shown(info.teacherName)],
];

/** The form in which the student takes the facts along. */
const textOf = (facts: Fact[]) =>
  ['基本信息', ...facts.map(([label, value]) => `${label}: ${value}`)]
    .map((line) => `${line}\n`)
    .join('');
