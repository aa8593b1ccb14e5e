/** Customer service: the chat opens with what the people there need to know of the student. */
import { channel } from '@/platform/channel';
import { deviceInfo } from '@/platform/device';
import { edition } from './edition';
import { cardUseStatus, type UserInfo, userDataManager } from './stores';

/** Whether the edition has a customer service to chat with. */
export const hasCustomerService = edition.customerService.domain !== '';

/**
 * Opens the chat, and ends when the student is back; `product` tells what it is about. Nothing opens
 * without a profile.
 */
export async function openCustomerService(product = ''): Promise<void> {
  const user = userDataManager.value;
  if (!user) return;
  await channel('cs').invoke('initCS', {
    ...edition.customerService,
    uid: String(user.uid),
    phone: user.phone,
    avatar: user.avatar,
    nickName: user.nickName,
    description: summary(user, (await deviceInfo())?.client_version ?? edition.versionName),
    product,
  });
}

/** The summary keeps the exact form that the service's tools read. */
function summary(user: UserInfo, installed: string): string {
  const cards = (user.studyCardList ?? []).map(({ cardInfo, goodsInfo }) => ({
    cardId: cardInfo.cardId,
    cardName: cardInfo.cardName,
    useStatus: cardUseStatus.write(cardInfo.useStatus),
    endTime: cardInfo.endTime,
    goodsId: goodsInfo.goodsId,
    goodsName: goodsInfo.goodsName,
    unicardId: goodsInfo.cardId,
  }));
  return [
    `app版本号:${installed}`,
    `服务端版本号 ${edition.versionName}`,
    `电话:${user.phone}`,
    `省:${user.provinceName}`,
    `市:${user.cityName}`,
    `区:${user.boroughName}`,
    `学校:${user.schoolName}`,
    `年级:${user.gradeName} `,
    `班级:${user.className}`,
    `老师id:${user.teacherId}`,
    `老师姓名:${user.teacherName}`,
    `学习卡信息:${JSON.stringify(cards)}`,
  ].join(' ## \n');
}
