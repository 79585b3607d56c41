/*
 * Checks the multipart form of a non-motor job for group insurance and for the other flows, which
 * also send the answers to the insurer's form. The helper merges changes into one shared record
 * and calls `nonMotorParts`; the tests then compare the names in order or look up values. They
 * also cover which source wins when both supply a field, the delivery address, and the pages of
 * the application form.
 */
import {flattenRows} from '@/core/forms/fields';
import type {JobRecord} from '@/core/records/job';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {ValueMap} from '@/core/types/form';
import {nonMotorDocumentTiles} from './nonMotorDocuments';
import {nonMotorParts} from './nonMotorParts';

const picture = (name: string) => ({name, file: 'image', type: 'image/png', uri: `file:///${name}`});
/**
 * Both `address` and `house_no` are filled, so the tests can tell which of them a flow sends.
 */
const record: JobRecord = {
  quo_num: 'KV1',
  title: 'นาง',
  name: 'สมหญิง',
  lastname: 'ใจดี',
  company: 'A',
  plan: 'P1',
  amount_sum: 1200,
  tel: '081-234-5678',
  id_card: '1-1017-00203-45-1',
  address: 'เลขที่ 99/1-2',
  house_no: '99/1-2',
  sendtype: 'ที่อยู่ตามกรมธรรม์',
  birth_day: '05',
  birth_month: '02',
  birth_year: '2533',
};
const partsOf = (flow: NonMotorFlow, job: ValueMap = {}, formOBJ: ValueMap = {}, answers: ValueMap = {}) =>
  nonMotorParts({flow, job: {...record, ...job}, formOBJ, answers});
const names = (parts: ReturnType<typeof partsOf>) => parts.map(([name]) => name).join(' ');

/**
 * These are the parts of a job outside group insurance when the insurer's form is empty and no
 * other delivery address is given. `address` is absent because a job with a plan takes it only
 * from that form.
 */
const ownFields =
  'flow company plan quo_num title name lastname coupon_addon code_show insurance_premium tel id_card house_no moo_no ' +
  'mooban soi road province amphoe district zipcode sendtype chanel_main img_idcard img_home_regis img_old_ins ' +
  'img_trans_regis img_other remark_send quetions1 sign_beneficiary confirm_nonmotor birthDate type_work quo_num_old';

test.each(['HOME', 'RISK', 'PA', 'TRANS', 'TRAVEL', 'HEALTH', 'DISEASE', 'MISCELL'] as const)(
  "the request for a %s job contains the answers to the insurer's form before the other fields",
  (flow) => {
    // `tel` clashes with the job's own field, `smokes` shows that null is sent as an empty string,
    // and `family` shows how nested lists become names with brackets. The second member has no age
    // and so gets no part for it.
    const formOBJ = {weight: 60, tel: '1', smokes: null, family: [{name: 'ก', age: 3}, {name: 'ข'}]};
    const parts = partsOf(flow, {}, formOBJ, {sign_beneficiary: picture('signature_beneficiary.png')});
    // A `Map` keeps a key at its first position when a later entry replaces its value. So `tel`
    // stays among the form's answers but carries the job's number, and is missing from its usual
    // place.
    const rest = ownFields.replace(' tel ', ' ');
    expect(names(parts)).toBe(`weight tel smokes family[0][name] family[0][age] family[1][name] ${rest}`);
    expect(Object.fromEntries(parts)).toMatchObject({
      flow,
      weight: 60,
      tel: '0812345678',
      smokes: '',
      'family[1][name]': 'ข',
      insurance_premium: 1200,
      id_card: '1101700203451',
      house_no: '99/1-2',
      birthDate: '1990-02-05',
      img_idcard: '',
      sign_beneficiary: picture('signature_beneficiary.png'),
    });
  },
);

// The answer `weight` must not appear, as group insurance ignores the insurer's form. The blank
// birth year leads to an empty `birthDate` instead of a malformed date.
test('sends the house number and street of a group insurance job in one field', () => {
  const parts = partsOf('GROUP', {birth_year: ''}, {weight: 60});
  expect(names(parts)).toBe(
    'flow quo_num title name lastname coupon_addon code_show tel id_card address province amphoe district zipcode ' +
      'sendtype chanel_main img_idcard img_home_regis img_old_ins img_other remark_send quetions1 sign_beneficiary ' +
      'birthDate type_work quo_num_old',
  );
  expect(Object.fromEntries(parts)).toMatchObject({address: 'เลขที่ 99/1-2', birthDate: '', sign_beneficiary: ''});
});

// The job's address replaces that of the form only if the job has no plan and does have an
// address. In the last row the job has neither, so the form's address is kept.
test.each([
  ['with a plan', {}, 'of the form'],
  ['without a plan', {plan: ''}, 'เลขที่ 99/1-2'],
  ['without a plan and an address', {plan: '', address: undefined}, 'of the form'],
])('a job %s sends the address %s', (_, job, address) => {
  expect(Object.fromEntries(partsOf('HEALTH', job, {address: 'of the form'}))).toMatchObject({address});
});

// For PA, the insurer's form also supplies a last name. The job's empty value must still replace
// it, so an empty part can't simply be skipped.
test.each(['PA', 'GROUP'] as const)('a %s job sends no last name for a company', (flow) => {
  const company = {type_holder: 'นิติบุคคล', name: 'บริษัท สยาม จำกัด', birth_year: ''};
  const parts = Object.fromEntries(partsOf(flow, company, {lastname: 'ใจดี'}));
  expect(parts).toMatchObject({name: 'บริษัท สยาม จำกัด', lastname: '', birthDate: ''});
});

// Both kinds of address are given to show which one is used: GROUP sends `address_new` unchanged,
// while HOME builds a line from the separate fields and puts a hyphen for each one that is
// missing.
test.each([
  ['HOME', 'เลขที่ 7-8, หมู่ -, หมู่บ้าน -, ซ.-, ถ.ใหญ่'],
  ['GROUP', '7 ถนนใหญ่'],
] as const)('a %s job sends a separate delivery address', (flow, addressnew) => {
  const other = {
    address_new: '7 ถนนใหญ่',
    house_no_new: '7-8',
    road_new: 'ใหญ่',
    name_new: 'มานะ',
    tel_new: '089-999-9999',
  };
  const parts = partsOf(flow, {...other, sendtype: 'ที่อยู่ใหม่'}, {}, {img_request2: picture('2.png')});
  // Only the second page is attached, yet it counts as a single page and so is followed by an
  // empty `img_request`.
  expect(names(parts)).toMatch(
    / addressnew provincenew amphoenew districtnew zipcodenew nameaddressnew telnew img_request img_request$/,
  );
  expect(Object.fromEntries(parts)).toMatchObject({addressnew, nameaddressnew: 'มานะ', telnew: '0899999999'});
});

test.each([0, 1, 2, 4])('sends %i pages of the application form in the order of their tiles on the screen', (count) => {
  const pages = Array.from({length: count}, (_, index) => picture(`${index + 1}.png`));
  // The answers are stored in reverse, so the expected order can only come from the page numbers.
  // Four is the highest page that `nonMotorParts` collects.
  const answers = Object.fromEntries(pages.map((page, index) => [`img_request${index + 1}`, page]).reverse());
  const sent = partsOf('PA', {}, {}, answers).filter(([name]) => name === 'img_request');
  expect(sent.map(([, value]) => value)).toEqual(count === 1 ? [...pages, ''] : pages);
});

test.each(['HOME', 'RISK', 'PA', 'TRANS', 'TRAVEL', 'HEALTH', 'DISEASE', 'MISCELL', 'GROUP'] as const)(
  'a %s job sends every document that the user can attach',
  (flow) => {
    // Tiles without a `ref` are dropped here. Passing `false` loses no tile, as the flag affects
    // only a caption.
    const refs = flattenRows(nonMotorDocumentTiles(flow, record, false)).flatMap(({ref}) => ref ?? []);
    const attached = Object.fromEntries(refs.map((ref) => [ref, picture(`${ref}.png`)]));
    // Values are compared rather than names, because `img_request1` and the other pages are all
    // sent as `img_request`. Each picture is named after its tile, which keeps the values
    // distinct.
    const sent = partsOf(flow, {}, {}, attached).map(([, value]) => value);
    // With an empty list of tiles the next check would pass without testing anything, so this line
    // makes sure that there are some.
    expect(refs).toContain('img_idcard');
    expect(sent).toEqual(expect.arrayContaining(Object.values(attached)));
  },
);
