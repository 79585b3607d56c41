/*
 * Checks the lookups that turn a flow code or a Thai insurance name into a name, an icon, rows or
 * a status label. Rows are compared with `toBe`, so a lookup has to return the very constant that
 * is imported here, not an equal copy. The tests share no state and can run in any order.
 */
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

test('converts flow codes to Thai names and back', () => {
  // "constructor" is inherited by ordinary objects, so it yields the motor name only because
  // `getFlow` looks at own keys.
  expect([getFlow('TRAVEL'), getFlow('PRB'), getFlow('constructor')]).toEqual(['ประกันการเดินทาง', 'ประกันรถ', 'ประกันรถ']);
  // `getFlowInvert` knows only the names of lines of business. The second name is an insurance
  // type, which `lineOfBusinessName` would first have to convert.
  expect([getFlowInvert('ประกันชีวิต'), getFlowInvert('ประกันอุบัติเหตุกลุ่ม')]).toEqual(['LIFE', 'AUTO']);
});

test('a group insurance job is displayed like a motor job, except for its icon and its commission rows', () => {
  const group = 'ประกันกลุ่ม';
  expect(IconTypeIns(group)).toBe('group');
  expect(constantDetailFollowIns(group)).toBe(acc_insurance);
  expect(constantTypeIns(group)).toBe(constantTypeIns('ประกันรถ'));
  expect(constantHistoryCom(group)).toBe(constantHistoryCom('ประกันบ้าน'));
});

test('a transport insurance job has its own icon and its own rows in the job lists', () => {
  expect(constantFollowIns('ประกันขนส่ง', true)).toBe(form_follow_non_trans_member);
  expect(icon[IconTypeIns('ประกันขนส่ง')]).toBe(icon.transport);
  // An unknown name falls back to the motor display, which has the same commission rows as
  // transport.
  expect(constantHistoryCom('ประกันขนส่ง')).toBe(constantHistoryCom('ไม่รู้จัก'));
});

test('health insurance without an insurance type is displayed with the rows for disease insurance', () => {
  expect(getNonForm('HEALTH', 'Acc', 'ประกันสุขภาพ')).toBe(form_detail_health);
  expect(getNonForm('HEALTH', 'Acc')).toBe(form_detail_disease);
  expect(getNonForm('HEALTH')).toBeUndefined();
});

// The type of the code matters: "0" and 0 have different labels, and "2" isn't recognised although
// 2 is.
test.each([
  ['0', 'orange', 'รอประกันตอบกลับ'],
  [0, 'orange', 'กำลังดำเนินการ'],
  [2, 'green', 'สำเร็จ'],
  ['2', '#000', '-'],
])('the job status %j has the colour %s and the label %s', (code, color, label) =>
  expect(returnStatus(code)).toEqual({color, label}),
);

test('labels a paid commission as received', () => {
  expect(returnStatusCom('successcon')).toEqual({color: 'green', label: 'รับแล้ว'});
});
