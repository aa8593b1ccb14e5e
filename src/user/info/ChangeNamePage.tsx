/*
 * Lets the student enter a new name and saves it on the server. The bar's action and the form's
 * submit run the same save, which on success also updates the shared user data before it closes
 * the page.
 */
import { useState } from 'react';
import { isSuccess } from '@/base/http/api';
import { userDataManager } from '@/base/stores';
import { useRoute } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { AppBarAction } from '@/ui/DefaultAppBar';
import { Form } from '@/ui/Form';
import { toast } from '@/ui/toast';
import { updateInfo } from '../api';
import { UserPage } from '../UserPage';
import css from './UserInfoPage.module.css';

export default function ChangeNamePage() {
  const route = useRoute();
  // Starts empty and not with the present name, so saving an untouched field ends in the prompt
  // for a name.
  const [name, setName] = useState('');

  const save = async () => {
    if (!name) return toast('请输入姓名');
    const reply = await busy((_, signal) => updateInfo(name, signal), { cancelable: true });
    if (!isSuccess(reply)) return toast(reply.msg);
    const info = userDataManager.value;
    // A new object with the new name shows at once in pages that observe the user data, before the
    // update below has answered. Without loaded data there is nothing to change.
    if (info) userDataManager.value = { ...info, realName: name };
    void userDataManager.update();
    toast('修改成功');
    route.close();
  };

  return (
    <UserPage title="姓名" actions={<AppBarAction text="保存" onTap={() => void save()} />}>
      <Form onSubmit={() => void save()}>
        <input
          className={css.name}
          placeholder="请输入姓名"
          aria-label="姓名"
          maxLength={10}
          autoComplete="name"
          enterKeyHint="done"
          // biome-ignore lint/a11y/noAutofocus: the page is there for this one field
          autoFocus
          value={name}
          onChange={(event) => setName(event.target.value)}
        />
      </Form>
      <p className={css.note}>*请填写真实姓名</p>
    </UserPage>
  );
}
