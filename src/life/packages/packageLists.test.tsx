/*
 * Tests the scenes that list packages and insurers, and the price label, through what the user
 * sees and presses. Each scene is opened with prepared server answers keyed by endpoint;
 * app.requests then holds what was asked and app.moves the navigation that followed. The scenes
 * share sessionStore, so it is reset after each test.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {GET_BEST_SELLER_LIFE, GET_COMPANIES_LIFE, GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import type {LifePackageSet} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import LifeBestSellerScene from './LifeBestSellerScene';
import LifeCompanyListScene from './LifeCompanyListScene';
import LifePackageCompanyScene from './LifePackageCompanyScene';
import LifePackageRankScene from './LifePackageRankScene';
import {PackagePriceLabel} from './PackagePriceLabel';

/**
 * Builds a package with a fixed sum insured, which opens without the dialog. The merge is shallow:
 * passing main replaces all of main, including its sum.
 */
const set = (set_package_name: string, more: Partial<LifePackageSet> = {}): LifePackageSet => ({
  set_package_name,
  set_type: 'สุขภาพ',
  main: {company: 'รุ่งอรุณ', name_package: 'ตลอดชีพ', sum_insured: 300_000},
  min_age: 15,
  max_age: 65,
  total_premium: 12_000,
  ...more,
});
/**
 * A sum of 0 counts as none, so pressing this package asks for one between 100,000 and 500,000.
 */
const open = set('เลือกทุนเอง', {
  main: {company: 'รุ่งอรุณ', sum_insured: 0, minimum_sum_insured: 100_000, maximum_sum_insured: 500_000},
});
const HEADER = 'ข้อมูลรายละเอียดชุดแพ็คเกจ';
/** No customer data has been entered yet. */
const typedCustomer = {current: {}};
const HINT = 'ปัดการ์ดไปทางซ้าย';

// A hint seen to the end clears showDetail and one test signs in a member; without this reset,
// both would carry over to the next test.
afterEach(() => sessionStore.set({showDetail: true, isMember: false}));

// The limits may be numbers or formatted text such as "100,000.00"; both must lead to the same
// dialog.
test.each([
  open,
  set('เลือกทุนเอง', {
    main: {sum_insured: '0.00', minimum_sum_insured: '100,000.00', maximum_sum_insured: '500,000.00'},
  }),
])('requires a valid sum insured before opening the package %j', async (open) => {
  const fixed = set('มีทุนแล้ว');
  const app = await openScreen(LifePackageRankScene, {
    params: {type: 'สุขภาพ'},
    answers: {[GET_PACKAGES_SET_LIFE]: [fixed, open]},
  });
  expect(app.requests[0].body).toEqual({set_type: 'สุขภาพ'});
  await app.press(/^มีทุนแล้ว/);
  // Taking the move out with pop leaves the list empty, so the later check for no moves covers
  // only the refused sum.
  expect(app.moves.pop()).toEqual(['route', 'LifePackageDetailScene', {item: fixed, header: HEADER, typedCustomer}]);

  await app.press(/^เลือกทุนเอง/);
  expect(screen.getByText('โปรดระบุช่วง 100,000-500,000 บาท')).toBeOnTheScreen();
  const typed = () => screen.getByLabelText('ทุนประกัน').props.value;
  await app.type('ทุนประกัน', '99999');
  // A text with a letter and a sum one above the maximum are refused while typing, so the field
  // keeps 99999. That is below the minimum, but is only rejected on confirmation.
  for (const refused of ['99999x', '500001']) {
    await app.type('ทุนประกัน', refused);
    expect(typed()).toBe('99999');
  }
  await app.press('ยืนยัน');
  expect(screen.getByText('กรุณาระบุทุนประกันตามเงื่อนไข')).toBeOnTheScreen();
  expect(app.moves).toEqual([]);

  // Exactly the minimum, which is allowed.
  await app.type('ทุนประกัน', '100000');
  await app.press('ยืนยัน');
  // The package is opened with the sum as it was typed, a string, and is otherwise unchanged.
  const chosen = {...open, main: {...open.main, sum_insured: '100000'}};
  expect(app.moves).toEqual([['route', 'LifePackageDetailScene', {item: chosen, header: HEADER, typedCustomer}]]);
  expect(screen.queryByText(/โปรดระบุช่วง/)).toBeNull();
});

test('an invalid sum for one package causes no error for the next package', async () => {
  // Here main has no sum_insured at all, which also makes the dialog appear.
  const small = set('ทุนน้อย', {main: {company: 'รุ่งอรุณ', minimum_sum_insured: 1_000, maximum_sum_insured: 9_000}});
  const app = await openScreen(LifePackageRankScene, {
    params: {type: 'สุขภาพ'},
    answers: {[GET_PACKAGES_SET_LIFE]: [open, small]},
  });
  await app.press(/^เลือกทุนเอง/);
  await app.type('ทุนประกัน', '99999');
  await app.press('ยืนยัน');
  expect(screen.getByText('กรุณาระบุทุนประกันตามเงื่อนไข')).toBeOnTheScreen();
  // Closing the dialog with its error still showing is the point of the test: the next package
  // must start without it.
  await app.press('ปิด');
  await app.press(/^ทุนน้อย/);
  expect(screen.queryByText('กรุณาระบุทุนประกันตามเงื่อนไข')).toBeNull();
  // 9999 is above this package's maximum of 9,000 and 999 below its minimum of 1,000, yet the
  // field must keep both as typed.
  for (const typed of ['9999', '999']) {
    await app.type('ทุนประกัน', typed);
    expect(screen.getByLabelText('ทุนประกัน').props.value).toBe(typed);
  }
});

test('the card of a package shows its riders and the accepted ages', async () => {
  const app = await openScreen(LifePackageRankScene, {
    params: {type: 'สุขภาพ'},
    answers: {
      [GET_PACKAGES_SET_LIFE]: [
        set('เด็ก', {min_age: 1, max_age: 12, additional: [{name_package: 'ชดเชยรายวัน'}], detail: ['คุ้มครอง 20 ปี']}),
        set('ผู้ใหญ่', {min_age: 2, max_age: 13}),
      ],
    },
  });
  // Looks inside one card, so a rider's name on another card can't satisfy the check.
  const card = (name: RegExp) => within(screen.getByRole('button', {name}));
  expect(card(/^เด็ก/).getByText('ชดเชยรายวัน')).toBeOnTheScreen();
  expect(card(/^ผู้ใหญ่/).getByText('ไม่มีสัญญาเพิ่มเติม')).toBeOnTheScreen();
  // The unit changes with the ages: 1-12 is shown in ขวบ, 2-13 in ปี.
  expect(screen.getByText('รับอายุ : 1-12 ขวบ')).toBeOnTheScreen();
  expect(screen.getByText('รับอายุ : 2-13 ปี')).toBeOnTheScreen();

  // Fires the swipe event directly instead of simulating the gesture, then presses the button for
  // details.
  fireEvent(screen.getByText('เด็ก'), 'swipeableWillOpen');
  await app.press('รายละเอียด เด็ก');
  expect(screen.getByText('คุ้มครอง 20 ปี')).toBeOnTheScreen();
});

test('marks the three best-selling packages with their rank', async () => {
  // Four packages for three ranks, so the last one must stay unmarked. The first has no count,
  // which is why the number sold appears on three cards.
  const answers = {[GET_BEST_SELLER_LIFE]: [open, ...['ข', 'ค', 'ง'].map((name) => set(name, {count: 7}))]};
  const app = await openScreen(LifeBestSellerScene, {answers});
  expect(screen.getAllByText(/^NO\./).map(({props}) => props.children)).toEqual(['NO.1', 'NO.2', 'NO.3']);
  expect(screen.getAllByText('ขายได้ 7')).toHaveLength(3);

  await app.press(/^เลือกทุนเอง/);
  // Above the maximum of 500,000, so confirming must show the error and open nothing.
  await app.type('ทุนประกัน', '900000');
  await app.press('ยืนยัน');
  expect(screen.getByText('กรุณาระบุทุนประกันตามเงื่อนไข')).toBeOnTheScreen();
  expect(app.moves).toEqual([]);
});

test("finds an insurer's packages by name or type", async () => {
  const app = await openScreen(LifePackageCompanyScene, {
    params: {item: {company: 'รุ่งอรุณ'}},
    answers: {
      [GET_PACKAGES_SET_LIFE]: [set('Care ก'), set('Care ข', {set_type: 'บำนาญ'}), set('ออม', {set_type: 'สะสมทรัพย์'})],
    },
  });
  expect(app.requests[0].body).toEqual({company: 'รุ่งอรุณ'});
  const shown = () => shownOf('Care ก', 'Care ข', 'ออม');
  const search = () => screen.getByLabelText('ค้นหาตามชื่อแพ็กเกจ');

  // Lower case on purpose: the search must also find "Care".
  await app.type('ค้นหาตามชื่อแพ็กเกจ', 'care');
  expect(shown()).toEqual(['Care ก', 'Care ข']);
  await app.press('เลือกประเภท');
  await app.press('ประเภทถัดไป');
  expect(shown()).toEqual(['ออม']);
  // Moving to another type must empty the search, as "care" doesn't occur in the name now shown.
  expect(search().props.value).toBe('');
  // No package has this type, so the list shows its empty label.
  await app.press('ประเภทก่อนหน้า');
  expect(screen.getByRole('radio', {name: 'ชั่วระยะเวลา'})).toBeChecked();
  expect(screen.getByText('ไม่มีข้อมูลแพ็กเกจ')).toBeOnTheScreen();

  await app.press('บำนาญ');
  expect(shown()).toEqual(['Care ข']);
  // A second press on the chosen type removes the filter, and all three packages return.
  await app.press('บำนาญ');
  expect(shown()).toHaveLength(3);
});

test('shows the swipe hint again until the user has seen it to the end', async () => {
  const answers = {[GET_BEST_SELLER_LIFE]: [open]};
  const first = await openScreen(LifeBestSellerScene, {answers});
  expect(screen.getByText(HINT)).toBeOnTheScreen();
  // Unmounting runs the effect's cleanup before the 3500 ms of the hint are over, so the hint
  // doesn't count as seen, however long the test then waits.
  first.unmount();
  await first.settle(5000);

  const second = await openScreen(LifeBestSellerScene, {answers});
  expect(screen.getByText(HINT)).toBeOnTheScreen();
  // Longer than the 3500 ms, so the hint ends and is recorded in sessionStore, which the third
  // scene then reads.
  await second.settle(4000);
  expect(screen.queryByText(HINT)).toBeNull();
  second.unmount();

  await openScreen(LifeBestSellerScene, {answers});
  expect(screen.queryByText(HINT)).toBeNull();
});

test('opens only active insurers', async () => {
  const insurer = (company: string, status: string) => ({company, status, logo_path: 'https://a.b/c.png'});
  // Opened without an answer for the insurers, so that they load only after the answer is set and
  // retry is pressed.
  const app = await openScreen(LifeCompanyListScene);
  expect(screen.queryByText('แนะนำ')).toBeNull();
  const active = insurer('รุ่งอรุณ', 'active');
  app.answers[GET_COMPANIES_LIFE] = [active, insurer('ฟ้าคราม', 'inactive')];
  await app.press('ลองอีกครั้ง');
  expect(screen.getAllByText('แนะนำ')).toHaveLength(2);

  // Four presses but three moves: the inactive insurer, pressed first, must open nothing.
  for (const name of ['ฟ้าคราม', 'รุ่งอรุณ', 'บำนาญ', /^แพ็กเกจขายดี/]) await app.press(name);
  expect(app.moves).toEqual([
    ['route', 'LifePackageCompanyScene', {item: active, header: 'เลือกแบบประกัน', typedCustomer}],
    ['route', 'LifePackageRankScene', {flow: 'LIFE', type: 'บำนาญ', header: 'รายการแพ็คเกจสำเร็จ', typedCustomer}],
    ['route', 'LifeBestSellerScene', {flow: 'LIFE', type: 'ขายดี', header: 'รายการแพ็คเกจขายดี', typedCustomer}],
  ]);
});

test('shows the price in another colour to members who get a discount', () => {
  const label = (item: Pick<LifePackageSet, 'total_premium' | 'total_premium_with_discount'>) =>
    render(<PackagePriceLabel item={item} />);
  // Finds the nested text with the amount alone, which carries the colour.
  const price = () => screen.getByText('12,500');
  label({total_premium: '12,500', total_premium_with_discount: 11_000});
  expect(screen.getByText('ราคาเบี้ยเริ่มต้น 12,500 บาท')).toBeOnTheScreen();
  expect(price()).toHaveStyle({color: color.red_main});
  // The label is an observer, so changing the store is enough to render it again.
  act(() => sessionStore.set({isMember: true}));
  expect(price()).toHaveStyle({color: color.green});
  // "0.00" parses to zero, so even a member sees the normal colour.
  label({total_premium: 12_500, total_premium_with_discount: '0.00'});
  expect(price()).toHaveStyle({color: color.red_main});
  // A price of zero means that the buyer chooses the sum insured.
  label({total_premium: '0'});
  expect(screen.getByText('ระบุทุนประกันเอง')).toBeOnTheScreen();
});
