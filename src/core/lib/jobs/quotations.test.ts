/*
 * Checks what is sent when a quotation is saved, which endpoint is used and which screen opens
 * afterwards. Most body tests go through `sentBody`, which lets `getObjectQuo` choose the builder
 * for a flow and then reduces the result to what JSON can carry. The remaining tests call the
 * builders and pickers directly with small literal items, so none depends on another.
 */
import {getOBJ, getQuonumSufix, setObjectNonKey} from './quotationPayloads';
import {getObjectQuo, getRouteQUO, getServiceURL, getUrlQuo, getUrlQuoKeyNon} from './servicePickers';

/**
 * The round trip through JSON drops fields that are `undefined`, so the many optional fields that
 * a builder copies from a sparse item don't appear in the expected bodies.
 */
const sentBody = (flow: string, item: object) => JSON.parse(JSON.stringify(getObjectQuo(flow, item)));

test('sends a motor quotation that follows a price check with the field names of the server', () => {
  // Both names of the repair type and of the amount are present on purpose: `repair_car` and
  // `amount_before_vat` must win, because `setObjectKey` writes them after the remaining fields.
  const item = {flow: 'CODE', repair_car: 'อู่', repair_type: 'ห้าง', amount: 1, amount_before_vat: '9308.39'};
  expect(
    sentBody('CODE', {...item, id_card: '1', id_motor_1: 'x', id_motor2: 'y', quo_url: 'u', zipcode: '10110'}),
  ).toEqual({
    repair_type: 'อู่',
    amount: '9308.39',
    idcard: '1',
    id_motor2: 'y',
    zipcode: '10110',
    type_status: 'code',
  });
  // The status follows the `flow` inside the item. "CAR" has no entry in `motorStatus`, so it
  // becomes "key".
  expect([sentBody('KEY', {flow: 'CAR'}).type_status, sentBody('NEW', {flow: 'NEW'}).type_status]).toEqual([
    'key',
    'new',
  ]);
});

test('sends only the necessary fields of a motor quotation', () => {
  // `secret` stands for any field that the builder doesn't list. It must not reach the body.
  const item = {number_car: '1กข-1234', brands: 'B', no: ['p'], repair_type: 'ห้าง', flow: 'AUTO', secret: 1};
  expect(sentBody('AUTO', {...item, amount_prb: '645.21', discount: '800'})).toEqual({
    idcar: '1กข1234',
    brandplan: 'B',
    repair_type: 'ห้าง',
    type_status: 'auto',
    plans: ['p'],
    priceprb: '645.21',
    discount: '800',
  });
  // The compulsory cover keeps the name `amount_prb`, whereas the body above sends it as
  // `priceprb`. The repair type is blanked even though the item has one, and a plan given as an
  // object is identified by its `company_name`.
  expect(sentBody('PRB', {...item, no: [{company_name: 'ก'}], number_car: undefined, amount_prb: '645.21'})).toEqual({
    idcar: '',
    brandplan: 'B',
    type_status: 'auto',
    plans: ['ก'],
    type: '',
    repair_type: '',
    amount_prb: '645.21',
  });
});

test('a request for manually entered compulsory cover includes the known address and date of birth', () => {
  const typed = {carprovince: 'นนทบุรี'};
  const read = {address: '1/2', district: 'ก', amphoe: 'ข', province: 'ค', zipcode: '11000', birthDate: '1990-05-07'};
  const item = {flow: 'PRB_KEY', id_card: '1100200300405', ...typed, ...read};
  expect(sentBody('PRB_KEY', item)).toMatchObject({idcard: '1100200300405', ...typed, ...read});
});

test('sends only the necessary fields of a non-motor quotation', () => {
  const item = {no: ['p'], amount_prb: '1', quo_url: 'u', tunprakun: '5', name: 'ก'};
  expect(sentBody('PA', item)).toEqual({type_status: 'auto', plans: ['p'], tunprakun: '5', name: 'ก'});
  // The sum `tunprakun` stays in the body above but is left out of the search criteria for PA.
  expect(getOBJ('route', 'PA', item)).not.toHaveProperty('tunprakun');
  expect(sentBody('LIFE', item)).toEqual({});
});

test('sends the date of birth of a non-motor quotation in one field', () => {
  // The year is in the Buddhist era: 2563 - 543 = 2020.
  const item = {jobType: 'KEY', id_card: '1', birth_day: '09', birth_month: '05', birth_year: 2563, name: 'ก'};
  expect(setObjectNonKey(item)).toEqual({type_status: 'key', birthdate: '2020-05-09', idcard: '1', name: 'ก'});
  // Without a complete date the key itself has to be absent, which is why `birthdate` returns an
  // empty object rather than an `undefined` value.
  expect(setObjectNonKey({name: 'ก'})).not.toHaveProperty('birthdate');
});

// For manual entry, two different companies lead to "Wait", while equal or empty ones lead to a
// payment screen. For compared plans, the number of selected plans decides, and an empty selection
// is treated like several.
test.each([
  ['KEY', {company_prb: 'ก', company: 'ข'}, true, 'Wait'],
  ['KEY', {company_prb: '', company: ''}, true, 'PaymentMem'],
  ['NEW', {company_prb: 'ก', company: 'ก'}, false, 'Payment'],
  ['AUTO', {no: [1, 2]}, true, 'DetailWait'],
  ['PRB', {no: [1]}, true, 'Payment'],
  ['GROUP', {no: [1]}, false, 'PaymentNon'],
  ['HOME', {no: []}, false, 'DetailWaitNon'],
  ['LIFE', {no: [1]}, false, undefined],
])('after saving the %s quotation %j (member: %s), opens the screen %s', (flow, item, isMember, route) => {
  expect(getRouteQUO(flow, item, isMember)).toBe(route);
});

// `as const` keeps the purposes and flows as literal types instead of widening them to `string`.
// The space in "Q 1" shows that the quotation number is encoded.
test.each([
  ['payment', 'CODE', '/system/get_detailplan_by_quonum?quo_num=Q%201'],
  ['payment', 'HOME', '/system/get_detailplan_home_by_quonum?quo_num=Q%201&type_insure='],
  ['payment', 'COVID', undefined],
  ['final', 'COVID', '/system/save-task-final'],
  ['final', 'RISK', '/system/save-task-nonmotor-final'],
  ['company', 'HOME', '/company/get_all?filter=campaign'],
  ['defaultNon', 'TRANS', undefined],
  ['save', 'LIFE', '/payment/save-payment-tran-life'],
] as const)('the request "%s" for the flow %s uses the endpoint %s', (purpose, flow, endpoint) => {
  expect(getServiceURL(purpose, flow, 'Q 1')).toBe(endpoint);
});

test('returns an empty string if a line of business has no endpoint for quotations', () => {
  expect(['DISEASE', 'RISK', 'GROUP', 'COVID', 'LIFE', 'constructor'].map(getUrlQuo)).toEqual(['', '', '', '', '', '']);
  expect([getUrlQuoKeyNon('DISEASE'), getUrlQuoKeyNon('KEY')]).toEqual(['/system/save-plan-key-non', '']);
});

// For example, "KW-20 1" with 6 instalments becomes "KW-20 1" + "06" + "01", and removing the dash
// and the space gives "KW2010601". An empty count is read as one instalment.
test.each([
  ['KW-20 1', 6, 'KW2010601'],
  ['KW1', '10', 'KW11001'],
  ['KW1', 1, 'KW10101'],
  ['KW1', '', 'KW10101'],
])('the invoice number for quotation %s in %j instalments is %s', (quotation, count, number) => {
  expect(getQuonumSufix(quotation, count)).toBe(number);
});
