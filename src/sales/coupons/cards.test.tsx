import {fireEvent, render, screen} from '@testing-library/react-native';
import type {CouponItem} from '@/core/records/coupon';
import {CardCoupon} from './CardCoupon';

const coupon: CouponItem = {
  status: 'active',
  code_show: 'KUV100',
  name_campaign: 'ส่งท้ายปี',
  detail_campaign: '',
  title_box2: '100',
  value_code: 10,
  get_code: 3,
  date_start: '2023-01-02T08:05:00',
  date_exp: '2023-05-31T23:59:00',
  start_use_date: '2023-01-02',
  end_use_date: '2023-05-31',
  quo_num: 'KV1',
};
const texts = () => screen.getAllByText(/./).map(({props}) => [props.children].flat().join(''));
const LIVE = ['100', 'ส่งท้ายปี', 'ใช้ก่อน 31st May 66', 'ดูเงื่อนไข'];

test.each([
  ['active', {}, ['รับสิทธิ์', 'รับแล้ว 3/10 สิทธิ์']],
  ['receive', {}, ['รับแล้ว', 'KUV100']],
  ['receive', {code_show: null}, ['รับแล้ว']],
  ['match', {}, ['ใช้คูปอง', 'KUV100']],
  ['use', {}, ['ใช้แล้ว', 'KV1']],
  ['use', {quo_num: undefined}, ['ใช้แล้ว']],
  ['active', {value_code: undefined}, ['รับสิทธิ์']],
  ['active', {value_code: '0' as unknown as number}, ['รับสิทธิ์']],
  ['full', {}, [' สิทธิ์เต็ม']],
  ['exp', {}, ['หมดอายุ']],
  ['cancel', {}, ['ยกเลิก']],
  ['notMatch', {}, []],
  ['toString', {}, []],
])('a coupon with the status "%s" and the values %j shows the texts %j', (status, more, said) => {
  render(<CardCoupon item={{...coupon, ...more, status}} />);
  expect(texts()).toEqual([...LIVE, ...said]);
});

test.each([
  ['2024-02-29', '28th Feb 67'],
  ['2023-12-01', '1st Dec 66'],
  ['2023-06-11', '11th Jun 66'],
  ['2023-06-22', '22nd Jun 66'],
  ['2023-06-03', '3rd Jun 66'],
])('shows the last day on which a coupon can be used (%s) as "%s"', (end_use_date, day) => {
  render(<CardCoupon item={{...coupon, end_use_date}} />);
  expect(screen.getByText(`ใช้ก่อน ${day}`)).toBeTruthy();
});

const head = ['ส่งท้ายปี', 'รหัสคูปอง', 'KUV100', 'รายละเอียด', '-'];
const periods = [
  'ระยะเวลาแจกคูปอง',
  '02 Jan 66 08:05 - 31 May 66 23:59',
  'ระยะเวลาใช้คูปอง',
  '02 Jan 66 00:00 - 31 May 66 00:00',
];
test.each([
  [null, []],
  [undefined, ['เงื่อนไข']],
  [[{detail: 'ใช้ครั้งเดียว'}], ['เงื่อนไข', '- ใช้ครั้งเดียว']],
])('the details of a coupon with the conditions %j end with the texts %j', (condition, end) => {
  render(<CardCoupon item={{...coupon, status: 'notMatch', condition}} />);
  fireEvent.press(screen.getByRole('button', {name: 'ดูเงื่อนไข'}));
  expect(texts().slice(LIVE.length)).toEqual([...head, ...periods, ...end]);
});
