import {form_detail_disease, form_detail_health} from '@/constants/followup/policySummaries';
import {acc_insurance} from '@/constants/jobs/insuranceCards';
import {form_follow_non_trans_member} from '@/constants/jobs/jobLists';
import {icon} from '@/core/theme/icons';
import {getFlow, getFlowInvert} from './flows';
import {
  constantDetailFollowIns,
  constantFollowIns,
  constantHistoryCom,
  constantTypeIns,
  IconTypeIns,
} from './insuranceTypes';
import {getNonForm} from './nonMotorRows';
import {returnStatus, returnStatusCom} from './status';

test('codes and names meet, and whatever has none is motor insurance', () => {
  expect([getFlow('TRAVEL'), getFlow('PRB'), getFlow('constructor')]).toEqual(['ประกันการเดินทาง', 'ประกันรถ', 'ประกันรถ']);
  expect([getFlowInvert('ประกันชีวิต'), getFlowInvert('ประกันอุบัติเหตุกลุ่ม')]).toEqual(['LIFE', 'AUTO']);
});

test('a group job is shown partly as a motor job', () => {
  const group = 'ประกันกลุ่ม';
  expect(IconTypeIns(group)).toBe('group');
  expect(constantDetailFollowIns(group)).toBe(acc_insurance);
  expect(constantTypeIns(group)).toBe(constantTypeIns('ประกันรถ'));
  expect(constantHistoryCom(group)).toBe(constantHistoryCom('ประกันบ้าน'));
});

test('a transport job has rows of its own', () => {
  expect(constantFollowIns('ประกันขนส่ง', true)).toBe(form_follow_non_trans_member);
  expect(icon[IconTypeIns('ประกันขนส่ง')]).toBe(icon.transport);
  expect(constantHistoryCom('ประกันขนส่ง')).toBe(constantHistoryCom('ไม่รู้จัก'));
});

test('health rows follow the kind of plan', () => {
  expect(getNonForm('HEALTH', 'Acc', 'ประกันสุขภาพ')).toBe(form_detail_health);
  expect(getNonForm('HEALTH', 'Acc')).toBe(form_detail_disease);
  expect(getNonForm('HEALTH')).toBeUndefined();
});

test.each([
  ['0', 'orange', 'รอประกันตอบกลับ'],
  [0, 'orange', 'กำลังดำเนินการ'],
  [2, 'green', 'สำเร็จ'],
  ['2', '#000', '-'],
])('the job status %j is %s and reads %s', (code, color, label) => expect(returnStatus(code)).toEqual({color, label}));

test('a commission that has been paid', () => {
  expect(returnStatusCom('successcon')).toEqual({color: 'green', label: 'รับแล้ว'});
});
