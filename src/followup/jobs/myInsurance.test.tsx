/*
 * Opens the member's policy list and policy details with canned server answers, then checks which
 * texts appear. `openScreen` takes answers keyed by path and exposes the requests, the navigation
 * and the answers, which a test can replace before it presses the retry button. `shownOf` narrows
 * a list of candidate texts to those on screen, so one assertion covers both what must appear and
 * what must not.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import {openLink} from '@/platform/openLink';
import DetailMyInsurance from './DetailMyInsurance';
import MyInsuranceScene from './MyInsuranceScene';

// Jest hoists this call above the imports, so the screens get the mock, and pressing a link only
// records its URL.
jest.mock('@/platform/openLink', () => ({openLink: jest.fn()}));

/**
 * Answers are keyed by these bare paths, although the detail requests also carry `?quo_num=KV1`.
 */
const LIST = '/system/get_follow_all';
const FOLLOW = '/system/get_detail_follow';
const HISTORY = '/system/get_detailhistory_all';

/**
 * Has no email address, so the customer card has to show its placeholder. The name is shorter than
 * the one in the detail answer, which makes it visible which of the two is displayed.
 */
const item = {quo_num: 'KV1', type_insure: 'ประกันรถ', name: 'สมหญิง', idcard: '1100200300405', status: 'success'};
/**
 * The history is a list because `fetchJob` reads its first element. The sum insured (450,000)
 * differs from the cover amount (500,000), so a test can't mistake one for the other.
 */
const answers = {
  [FOLLOW]: {name: 'สมหญิง รักดี', info: {bill_copyinsurance: 'policy.pdf'}, tel_company: '0812345678'},
  [HISTORY]: [{...item, id_motor1: 'EN1', protect1: 500_000, assured_insurance_capital1: 450_000}],
};
/**
 * `more` replaces the whole answer of a path instead of merging into it. The spread also creates a
 * new object, so tests that change `app.answers` leave the shared `answers` alone.
 */
const open = (more: object = {}) => openScreen(DetailMyInsurance, {params: {item}, answers: {...answers, ...more}});
const openPolicy = async (policy: object) => {
  // Drops `EN1` and the amounts of the default history: only the fields of `item` and `policy`
  // remain. `policy` is spread last, so it can override `type_insure`.
  const app = await open({[HISTORY]: [{...item, ...policy}]});
  await app.press('ดูรายละเอียดเพิ่มเติม');
};

// The store outlives a test. Without this reset, the tests after the first one would run as a
// member.
afterEach(() => sessionStore.set({isMember: false}));

test('lists the policies of a member', async () => {
  sessionStore.set({isMember: true});
  const app = await openScreen(MyInsuranceScene, {answers: {[LIST]: [item]}});
  expect(app.requests).toEqual([{path: LIST, body: {filter: 'ประกันรถ', keyword: '', offset: 0}}]);
  // The status label must be absent even though the item has a status.
  expect(shownOf('เลขทะเบียน', 'สถานะงาน')).toEqual(['เลขทะเบียน']);
  await app.press('ดูข้อมูล');
  expect(app.moves).toEqual([['route', 'DetailMyInsurance', {item}]]);
});

test('shows the customer, the car and the cover of a policy', async () => {
  const app = await open();
  // The exact list also shows that no endorsements are requested for a policy.
  expect(app.requests.map(({path}) => path)).toEqual([`${FOLLOW}?quo_num=KV1`, `${HISTORY}?quo_num=KV1`]);
  const texts = ['สมหญิง รักดี', '1-1002-00300-40-5', 'EN1', 'ทุนประกัน 450,000 บาท'];
  expect(shownOf(...texts)).toEqual(texts);
  // The cover is collapsed at first, so its 500,000 must not be shown yet.
  expect(shownOf('081-234-5678', 'ไม่มี Email', '500,000  บาท/คน')).toEqual(['081-234-5678', 'ไม่มี Email']);
  fireEvent.press(screen.getByRole('link', {name: 'กดดูกรมธรรม์(ฉบับจริง)'}));
  expect(openLink).toHaveBeenCalledWith('policy.pdf');
  await app.press('ดูรายละเอียดเพิ่มเติม');
  expect(shownOf('500,000  บาท/คน')).toEqual(['500,000  บาท/คน']);
  await app.press('ย่อรายละเอียด');
  expect(shownOf('500,000  บาท/คน')).toEqual([]);
});

test.each([
  [FOLLOW, 'NETWORK_ERROR', 'EN1'],
  [HISTORY, 'NETWORK_ERROR', '081-234-5678'],
  [HISTORY, {success: false, message: ''}, '081-234-5678'],
])('still shows the rest of a policy if the request to %s fails (%j)', async (path, failure, text) => {
  const app = await open({[path]: failure});
  // The engine number comes from the history and the phone number from the details, so each
  // failure removes just one of them. The contact card's placeholder must not appear in place of
  // an unloaded number.
  expect(shownOf('081-234-5678', 'EN1', 'ไม่มีเบอร์ติดต่อ')).toEqual([text]);
  // Changes the running app's answers in place, so that the retry succeeds.
  Object.assign(app.answers, answers);
  await app.press('ลองอีกครั้ง');
  expect(shownOf('081-234-5678', 'EN1', 'ลองอีกครั้ง')).toEqual(['081-234-5678', 'EN1']);
});

test('shows an error instead of empty cards if the policy fails to load', async () => {
  const app = await open({[FOLLOW]: 'NETWORK_ERROR', [HISTORY]: 'NETWORK_ERROR'});
  // Only the name from the route parameters is left when both requests fail.
  expect(shownOf('สมหญิง', 'ข้อมูลประกันภัย', 'ติดต่อบริษัทประกัน')).toEqual(['สมหญิง']);
  // An empty history still counts as a successful response, so the retry button has to disappear.
  Object.assign(app.answers, {...answers, [HISTORY]: []});
  await app.press('ลองอีกครั้ง');
  expect(shownOf('ข้อมูลประกันภัย', '081-234-5678', 'ลองอีกครั้ง')).toEqual(['ข้อมูลประกันภัย', '081-234-5678']);
});

test('shows the sum insured in the same format wherever it appears', async () => {
  await openPolicy({type_insure: 'ประกันสุขภาพ', assured_insurance_capital1: 500_000});
  expect(shownOf('500000', '500,000', 'ทุนประกัน 500,000 บาท')).toEqual(['500,000', 'ทุนประกัน 500,000 บาท']);
});

test.each([
  [{type_insure: 'ประกันชีวิต', assured_insurance_capital1: '0'}, ['รายละเอียด', /^สามารถตรวจสอบความคุ้มครองได้จาก/]],
  [{type_insure: 'ประกันอุบัติเหตุส่วนบุคคล', med: 'yes'}, ['คุ้มครอง', 'ชดเชยการยภาพบำบัด']],
  [{type_insure: 'ประกันอัคคีภัยบ้านอยู่อาศัย'}, ['สิ่งปลูกสร้าง', 'ไฟไหม้/ฟ้าผ่า/ระเบิด']],
  [{type_insure: 'ประกันโควิด', typecovid: 'ประกันโควิด'}, ['คุ้มครองเจอจ่าย']],
])('shows the cover of the policy %j', async (policy, texts) => {
  await openPolicy(policy);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  // The first policy has a sum insured of `'0'` and the others have none. Neither may produce a
  // line with the sum.
  expect(shownOf('ข้อมูลรถยนต์', /^ทุนประกัน .* บาท$/)).toEqual([]);
});

test.each([
  ['a policy', {protect4: 1000, protect5: 2000, protect6: 3000, protect7: 4000}, ['1,000', '2,000', '3,000', '4,000']],
  ['a price list', {protect4: 1000, protect5: 3000, protect6: 4000}, ['1,000', '1,000', '3,000', '4,000']],
])('shows the additional cover of a motor policy with the fields of %s', async (_, covers, amounts) => {
  await openPolicy(covers);
  // Takes the amount before the first space, such as `1,000` from `1,000  บาท/คน`. Without
  // `protect7`, the price list rows apply, where 1,000 appears twice, so three fields give four
  // amounts.
  const shown = screen.getAllByText(/บาท\/(คน|ครั้ง)$/).map(({props}) => String(props.children).split(' ', 1)[0]);
  expect(shown).toEqual(amounts);
});

test.each([
  [{traveler_type: 'ครอบครัว'}, ['ประเภทผู้เดินทาง', 'ครอบครัว', 'ปลายทาง']],
  [{}, ['ปลายทาง']],
])('shows the type of traveller only if the travel policy contains one (policy %j, texts %j)', async (known, texts) => {
  await openPolicy({type_insure: 'ประกันการเดินทาง', ...known});
  expect(shownOf('ประเภทผู้เดินทาง', 'ครอบครัว', 'ปลายทาง')).toEqual(texts);
});
