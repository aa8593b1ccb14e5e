import { expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { openCustomerService } from './customerService';
import { edition } from './edition';
import { userDataManager } from './stores';
import { userInfo } from './stores/records';

it('tells customer service who asks, in the form that its tools read', async () => {
  const initCS = vi.fn();
  channel('cs').provide(() => ({ initCS }));
  await openCustomerService();
  // Without a profile openCustomerService returns before it reaches the channel.
  expect(initCS).not.toHaveBeenCalled();

  const texts = ['real_name', 'nick_name', 'avatar', 'stu_no', 'qv_num', 'school_name', 'class_no'];
  userDataManager.value = userInfo.read({
    ...Object.fromEntries(texts.map((key) => [key, ''])),
    ...{ uid: 1001, school_id: 501, class_id: 1, grade: 7, teacher_id: 9, phone: '13800000001' },
    ...{ province_name: '浙江省', city_name: '杭州市', borough_name: '西湖区' },
    ...{ grade_name: '七年级', class_name: '1班', teacher_name: '陈老师' },
    study_card_list: [{ card_info: { card_id: 3, use_status: 2 }, goods_info: { card_id: 4 } }],
  });
  await openCustomerService('诊断信息');
  expect(initCS).toHaveBeenCalledWith(
    expect.objectContaining({ uid: '1001', phone: '13800000001', product: '诊断信息' }),
  );
  // Both objects carry a card_id: the 3 of card_info becomes cardId, the 4 of goods_info becomes
  // unicardId.
  const cards =
    '[{"cardId":3,"cardName":"","useStatus":2,"endTime":"","goodsId":0,"goodsName":"","unicardId":4}]';
  // The grade ends in a space of its own, so two stand before its separator. The empty school
  // keeps its label.
  expect(initCS.mock.calls[0]?.[0].description).toBe(
    `app版本号:${edition.versionName} ## \n服务端版本号 ${edition.versionName} ## \n电话:13800000001` +
      ' ## \n省:浙江省 ## \n市:杭州市 ## \n区:西湖区 ## \n学校: ## \n年级:七年级  ## \n班级:1班' +
      ` ## \n老师id:9 ## \n老师姓名:陈老师 ## \n学习卡信息:${cards}`,
  );
});
