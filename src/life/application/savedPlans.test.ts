/*
 * Checks when the answers of a begun application go along to a later plan, and how the payment
 * lookup treats failing requests. The correction tests record a plan, give its number some
 * answers, record a changed plan and then read the answers under the new number. The list of saved
 * plans is module state that outlives a test, so most tests reset it first, while the one about
 * the two screens relies on the screen to do so.
 */
import {openScreen} from '@test/openScreen';
import {api} from '@/core/net/request';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import LifeKeyScene from '../keying/LifeKeyScene';
import LifePackageDetailScene from '../packages/LifePackageDetailScene';
import {fetchPaidPlan, recordSavedPlan, resetSavedPlans} from './savedPlans';

const born = {birth_day: '09', birth_month: '05', birth_year: '2533'};
const plan = {
  company: 'ก',
  sex: 'M',
  age: '35',
  pay_period: 'รายปี',
  name: 'สมชาย',
  lastname: 'ใจดี',
  tel: '0812345678',
};
const otherName = {name: 'สมศักดิ์'};
const otherPhone = {tel: '0899999999'};

let issued = 0;
/**
 * Gives a fresh number on each call. `resetSavedPlans` empties only the list and the forms under
 * `NEW_PLAN_KEY`, so a reused number could still hold the answers of an earlier case.
 */
const number = () => `KV${++issued}`;

// Two of full name, phone number and birth data must match the previous plan. Another first name
// leaves phone and birth data, so the answers are kept; a second change leaves one match. Changing
// both names also leaves two matches, but fails because neither name is shared with the original
// plan. The optional last entry replaces `born`: with `{}` the birth fields are undefined on both
// sides and the age decides.
test.each<[string, boolean, OpenRecord, OpenRecord?]>([
  ['another pay period', true, {pay_period: 'รายเดือน'}],
  ['another name', true, otherName],
  ['another first and last name', false, {...otherName, lastname: 'รักดี'}],
  ['another phone number', true, otherPhone],
  ['another name and phone number', false, {...otherName, ...otherPhone}],
  ['another insurer', false, {company: 'ข'}],
  ['another sex', true, {sex: 'F'}],
  ['another birth date', true, {birth_day: '10'}],
  ['another birth date and name', false, {birth_day: '10', ...otherName}],
  ['another sex and phone number', false, {sex: 'F', ...otherPhone}],
  ['another age without a known date of birth', true, {age: '36'}, {}],
  ['another age and name without a known date of birth', false, {age: '36', ...otherName}, {}],
])(
  'copies the application answers to a corrected plan, but not to one for another customer or insurer (%s)',
  (_, isKept, change, birth = born) => {
    const first = number();
    const second = number();
    const forms = {4: {email: 'a@b.th'}};
    resetSavedPlans();
    recordSavedPlan(first, {...plan, ...birth});
    // Has to happen before the second plan is recorded: a plan with empty `forms` doesn't count as
    // begun, and nothing would be copied from it.
    getOrCreateBegunJob(first).forms = forms;
    recordSavedPlan(second, {...plan, ...birth, ...change});
    expect(getOrCreateBegunJob(second).forms).toEqual(isKept ? forms : {});
  },
);

// In the second case each step alone passes: the new birth year leaves name and phone number
// equal, and the new first name leaves phone number and birth data equal. Compared with the
// original plan, however, both the full name and the birth data now differ, so the answers stay
// behind.
test.each<[string, boolean, OpenRecord, OpenRecord]>([
  ['the name and then the phone number are corrected', true, otherName, otherPhone],
  ['the birth date and then the name change to those of a son', false, {birth_year: '2560'}, otherName],
  ['the first name and then the last name change to those of another customer', false, otherName, {lastname: 'รักดี'}],
])(
  'copies the application answers to a plan corrected twice, but not to one for another customer (%s)',
  (_, isKept, ...changes) => {
    const forms = {4: {email: 'a@b.th'}};
    let quo_num = number();
    let changed = {...plan, ...born};
    resetSavedPlans();
    // The first plan is ignored, as no application was started for it.
    recordSavedPlan(number(), {...changed, birth_day: '10', name: 'สม'});
    recordSavedPlan(quo_num, changed);
    getOrCreateBegunJob(quo_num).forms = forms;
    for (const change of changes) {
      // Each change is applied on top of the one before, so the differences from the first begun
      // plan add up.
      [quo_num, changed] = [number(), {...changed, ...change}];
      recordSavedPlan(quo_num, changed);
    }
    expect(getOrCreateBegunJob(quo_num).forms).toEqual(isKept ? forms : {});
  },
);

test.each([LifeKeyScene, LifePackageDetailScene])(
  'opening the package screen or the manual entry screen starts a new application',
  async (Screen) => {
    const first = number();
    const second = number();
    recordSavedPlan(first, plan);
    getOrCreateBegunJob(first).forms = {4: {email: 'a@b.th'}};
    await openScreen(Screen, {params: {item: {set_package_name: 'ชุด', main: {}}}});
    // Records the same plan again, which would receive the answers if the first one were still in
    // the list.
    recordSavedPlan(second, plan);
    expect(getOrCreateBegunJob(second).forms).toEqual({});
  },
);

test('treats a plan that the server does not know as unpaid', async () => {
  resetSavedPlans();
  // Without a recorded plan there would be nothing to ask about, and the result would be undefined
  // whatever the server answers.
  recordSavedPlan(number(), plan);
  const ask = jest.spyOn(api, 'any');
  ask.mockResolvedValue({ok: false, status: 404, data: {success: false, message: 'ไม่พบใบเสนอราคา'}} as never);
  expect(await fetchPaidPlan()).toMatchObject({success: true, result: undefined});
  // A timeout says nothing about the payment, so it must reject instead of passing for unpaid.
  ask.mockResolvedValue({ok: false, problem: 'TIMEOUT_ERROR'} as never);
  await expect(fetchPaidPlan()).rejects.toMatchObject({message: 'TIMEOUT_ERROR'});
});
