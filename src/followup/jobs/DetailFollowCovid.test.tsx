import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import DetailFollowCovid from './DetailFollowCovid';
import FollowCovidScene from './FollowCovidScene';

const DETAIL = '/covid/getDetailFollowIns';
const detail = (other: object) => ({
  customer: {nameplan: 'สมหญิง รักดี', telplan: '0812345678', idcard: '1100200300405'},
  coverage: {detail3: 100_000, age: '1-65'},
  other,
});
const open = (answer: unknown) =>
  openScreen(DetailFollowCovid, {params: {item: {quo_num: 'KV1'}}, answers: {[DETAIL]: answer}});

test.each([
  ['SMS', 'รอบริษัทประกันส่งให้ทาง SMS'],
  ['', 'รอดำเนินการ'],
  ['https://kuv.test/policy.png', '>>กดดูกรมธรรม์<<'],
])('if `file_ins` is "%s", the details of a COVID policy show "%s"', async (file_ins, text) => {
  const {press} = await open(detail({file_ins, comtax: 0}));
  for (const shown of ['สมหญิง รักดี', '081-234-5678', '1-1002-00300-40-5']) expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByText('1-65 ปี')).toBeNull();
  await press('ข้อมูลความคุ้มครอง');
  await press('ข้อมูลการขาย');
  expect(screen.getByText('1-65 ปี')).toBeTruthy();
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByRole('link')).toHaveLength(file_ins.startsWith('http') ? 1 : 0);
  if (!file_ins.startsWith('http')) return;
  await press(text);
  expect(screen.getByLabelText('กรมธรรม์')).toHaveProp('source', {uri: file_ins});
});

test('offers a retry if the details of a COVID policy fail to load', async () => {
  const {answers, press} = await open({success: false, result: null, message: ''});
  answers[DETAIL] = detail({});
  await press('ลองอีกครั้ง');
  expect(screen.getByText('สมหญิง รักดี')).toBeTruthy();
});

test('reloads the list of COVID policies when the user returns to it', async () => {
  const LIST = '/covid/getFollowInsurance';
  const row = {quo_num: 'KV1', nameplan: 'สมหญิง', status_com: 'รอจ่าย'};
  const {answers, comeBack, settle} = await openScreen(FollowCovidScene, {answers: {[LIST]: [row]}});
  answers[LIST] = [{...row, status_com: 'จ่ายแล้ว'}];
  comeBack();
  await settle();
  expect(screen.getByText('จ่ายแล้ว')).toBeTruthy();
});
