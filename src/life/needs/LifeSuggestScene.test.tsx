/*
 * Checks the suggestion screen with two packages: one with a set sum insured and one sold within a
 * range of sums. One test covers the two tabs, which load and fail independently; the other
 * follows the sum dialog to the package screen or to the staff dialog.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {LifePackageSet} from '@/core/records/life';
import LifeSuggestScene from './LifeSuggestScene';

const BEST = '/life/get-best-seller-packages-set';
const RECOMMENDED = '/life/get-packages-set';
const STAFF = 'เพื่อเช็คเบี้ยและแจ้งงาน';
const suggestion = (company: string, main: LifePackageSet['main'], count?: number): LifePackageSet => ({
  set_package_name: `แพ็กเกจ${company}`,
  set_type: 'สุขภาพ',
  main: {company, logo_path: 'https://a.png', ...main},
  additional: [{name_package: 'ชดเชยรายวัน'}],
  min_age: 15,
  max_age: 65,
  total_premium: 9000,
  count,
});
const fixed = suggestion('รุ่งอรุณ', {sum_insured: '500,000'}, 31);
/**
 * The sum of 0 comes with a minimum and a maximum, so the user has to choose one, here from
 * 200,000 to 900,000.
 */
const open = suggestion('ร่มโพธิ์', {sum_insured: 0, minimum_sum_insured: 200_000, maximum_sum_insured: 900_000});
const params = {item: {}, header: 'เลือกแบบประกัน'};

test('loads best sellers and recommended packages separately', async () => {
  // Just the best sellers have an answer here, so the recommended tab opens in its failed state
  // and offers a retry.
  const {answers, press, requests, moves} = await openScreen(LifeSuggestScene, {params, answers: {[BEST]: [fixed]}});
  expect(screen.getByText('แพ็กเกจรุ่งอรุณ')).toBeTruthy();
  expect(screen.getByText('จำนวนที่ขายได้ 31 ครั้ง')).toBeTruthy();
  await press('แนะนำ');
  answers[RECOMMENDED] = [open];
  await press('ลองอีกครั้ง');
  expect(requests.at(-1)).toMatchObject({path: RECOMMENDED, body: {set_type: 'สุขภาพ'}});
  expect(screen.getByText('แพ็กเกจร่มโพธิ์')).toBeTruthy();
  expect(screen.queryByText(/จำนวนที่ขายได้/)).toBeNull();
  await press('เลือกเอง');
  const free = {flow: 'LIFE', header: 'เลือกแบบประกัน', typedCustomer: {current: {}}};
  expect(moves).toEqual([['route', 'LifeCompanyListScene', free]]);
});

test('opens a package with the sum insured that the user has entered', async () => {
  const {press, type, moves} = await openScreen(LifeSuggestScene, {params, answers: {[BEST]: [fixed, open]}});
  await press(/รุ่งอรุณ/);
  expect(screen.getByRole('heading', {name: 'รุ่งอรุณ'})).toBeTruthy();
  expect(screen.getByRole('button', {name: 'ยืนยัน'})).toBeDisabled();
  await type('ทุนประกัน', '500000');
  // The text with a letter is refused, so 500000 remains in the field and is still there when the
  // dialog opens for the next package.
  await type('ทุนประกัน', '500000ก');
  await press('ปิด');
  expect(moves).toEqual([]);

  const opened = (item: LifePackageSet) => ['route', 'LifePackageDetailScene', expect.objectContaining({item})];
  for (const company of [/รุ่งอรุณ/, /ร่มโพธิ์/]) {
    await press(company);
    await press('ยืนยัน');
  }
  // The fixed package is passed on as it was, while the open one gets the typed 500000 as its sum,
  // which lies within its range.
  expect(moves).toEqual([opened(fixed), opened({...open, main: {...open.main, sum_insured: '500000'}})]);
  expect(screen.queryByText(STAFF)).toBeNull();

  await press(/ร่มโพธิ์/);
  // One above the maximum of 900,000, so the staff dialog opens and no third move is recorded.
  await type('ทุนประกัน', '900001');
  await press('ยืนยัน');
  expect(screen.getByText(STAFF)).toBeTruthy();
  expect(moves).toHaveLength(2);
});
