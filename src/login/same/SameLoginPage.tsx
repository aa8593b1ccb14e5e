/*
 * Lists the accounts that the first sign-in attempt matched and signs in again with the one that
 * is tapped. The accounts and the password hash come in through the route's `args`, so the student
 * needn't type the password again. The second request differs by account: `identityOf` adds the
 * fields that its login type calls for.
 */
import type { Params } from '@/base/http/api';
import type { Account } from '@/base/stores';
import { isNotEmpty } from '@/base/text';
import { useRoute } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Hills } from '@/ui/Hills';
import { ImageNormal } from '@/ui/ImageNormal';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { signIn } from '../signIn';
import css from './SameLoginPage.module.css';

interface Arguments {
  list: Account[];
  /** The hash that the first attempt sent. */
  psd: string;
}

/** The accounts behind one password: the student picks the one to sign in with. */
export default function SameLoginPage() {
  const route = useRoute();
  const { list, psd } = route.args as Arguments;

  // The hash goes out as it came; hashing it again would give another password.
  const choose = (account: Account) =>
    signIn(route, { login_type: account.loginType, pwd: psd, ...identityOf(account) });

  return (
    <Page bar={<DefaultAppBar title="选择你的班级" />}>
      <ul>
        {list.map((account, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <li key={at}>
            <button type="button" className={css.row} onClick={() => void choose(account)}>
              <span className={css.avatar}>
                <Picture name="mine/mine_home_user_info" />
                <ImageNormal name={account.avatar} fit="cover" width={55} height={55} />
              </span>
              <span className={css.name}>{account.className}</span>
              <span className={css.number}>{numberOf(account)}</span>
            </button>
          </li>
        ))}
      </ul>
      <Hills />
    </Page>
  );
}

/**
 * Shows the first number that isn't empty: phone, then `qvNumber`, then the student number with
 * its label. With only the student number 12, the row reads 学号 12; with none, it stays blank.
 */
const numberOf = ({ phone, qvNumber, studentNumber }: Account) =>
  [phone, qvNumber].find(isNotEmpty) ??
  (isNotEmpty(studentNumber) ? `学号 ${studentNumber}` : undefined);

/** The fields that name an account, by the way it signs in. */
function identityOf(account: Account): Params {
  switch (account.loginType) {
    case 'phone_pwd':
      return { phone: account.phone };
    case 'qv_number':
      return { qv_number: account.qvNumber };
    // The student number is sent together with the id of its school.
    case 'student_number':
      return { student_number: account.studentNumber, school_id: account.schoolId };
    case 'account_pwd':
      return { account: account.account };
    // For another login type the request carries just the type and the hash.
    default:
      return {};
  }
}
