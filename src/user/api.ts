/** The requests of the user centre. Passwords travel as their MD5 only. */
import { int, record, text } from '@/base/codec';
import { api } from '@/base/http/api';

export const updateInfo = (name: string, signal: AbortSignal) =>
  api.post('/stu/student/update', { student_name: name }, undefined, { signal });

export const changePsd = (oldPwd: string, newPwd: string, signal: AbortSignal) =>
  api.post('/uc/account/updatePwd', { old_pwd: oldPwd, new_pwd: newPwd }, undefined, { signal });

const deleteAccountInfo = record({
  /** What the server has to say about the application. */
  alert: text('alert', ''),
  isRequestDelete: int('is_request_delete', 0),
});

export const deleteAccount = () => api.post('/uc/account/close', {}, deleteAccountInfo);

/** `contentTags` are the numbers of the chosen kinds of report. */
export const onlineFeedback = (contentTags: number[], content: string) =>
  api.postJson('/uc/feedback/create', { content_tags: contentTags, content });

export const onlineReply = (message: string) =>
  api.post('/uc/message/submitmessage', { message, client_key: 'student' });
