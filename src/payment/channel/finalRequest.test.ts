/*
 * Builds the final requests for transfers and cards from shared fixtures, and compares their path
 * and form fields. `whole` is a payment in full, and `spread` derives from it with the values of
 * an instalment contract, so each test overrides just what it is about. Several tests check the
 * order of the fields as well, because the body is sent in that order. The last table covers the
 * job form that is chosen for a line of business.
 */
import type {PaymentRecord} from '@/core/records/payment';
import {finalCardRequest, finalTransferRequest} from './finalRequest';
import {firstJobFormRoute} from './jobRoute';

const plan = {
  install_plan: '(4,000*3) บาท',
  install_plan_value: 'P0301',
  first_price: 4000,
  arr_price: ['4,000*3'],
};
const slip = {name: 'slip.png', file: 'image', type: 'image/png', uri: 'file:///slip.png'};
const card = {card_number: '4111111111111111', name_card: 'MANEE MEENA', month_exp: '04', year_exp: '2030', slip};
const item = {quo_num: 'Q-1', type_insure: 'ประกันรถ'};
const whole: PaymentRecord = {
  quo_num: 'Q-1',
  amount_inc: '12,000.50',
  amount_pay: '11,500.50',
  chanel_main: 'โอนเงิน',
  chanel: 'เข้าคูฟ',
  type_pay: 0,
  prb: 'no',
};
/**
 * The two reductions differ on purpose: `discom` must be 120 for instalments by transfer and 90
 * for those by card, so a mix-up shows.
 */
const spread: PaymentRecord = {
  ...whole,
  chanel_main: 'ผ่อนชำระ',
  chanel: 'ผ่อนโอน',
  type_pay: 3,
  vat_installment: 120,
  card_installment: 90,
  discount_com: '1,012.5',
  over_warranty: 'over',
  no_car: '110',
  type: '1',
  detail_car: 'A',
  show_price_customer: 0,
};

// `contractBody` stamps `date_pay` with the current time, so the clock has to stand still. The
// date has no offset and is thus parsed as local time, which keeps the expected text the same in
// each time zone.
beforeEach(() => jest.useFakeTimers({now: new Date('2026-03-14T10:20:30')}));

test('for a transfer in full, sends the slip as the last field of the request', () => {
  const {path, body} = finalTransferRequest({item, state: whole}, {clickbank: 'ธนาคารกสิกร', slip, plan});
  expect(path).toBe('/payment/save-final-tran');
  // Comparing entries instead of the object makes the order count. There is no `flow` field, as no
  // line of business is given and `prb` isn't "yeson".
  expect(Object.entries(body)).toEqual([
    ['quo_num', 'Q-1'],
    ['show_price_ins', '12000.50'],
    ['clickbank', 'ธนาคารกสิกร'],
    ['chanel_main', 'โอนเงิน'],
    ['chanel', 'เข้าคูฟ'],
    ['type_pay', 0],
    ['type_insure', 'ประกันรถ'],
    ['bill_tran', slip],
  ]);
});

test('for instalments by transfer, sends the data of the instalment contract', () => {
  // `prb: 'yeson'` takes precedence over the given flow, so "HOME" is sent as "PRB". Without a
  // slip, `bill_inst` is still sent, as an empty string.
  const {path, body} = finalTransferRequest(
    {item: {}, state: {...spread, prb: 'yeson'}, flow: 'HOME'},
    {clickbank: 'x', plan},
  );
  expect(path).toBe('/payment/save-final-traninstall');
  expect(Object.keys(body)[0]).toBe('flow');
  expect(Object.keys(body).at(-1)).toBe('bill_inst');
  expect(body).toMatchObject({
    flow: 'PRB',
    arr_price: '["4,000*3"]',
    install_plan_value: 'P0301',
    count: 1,
    date_pay: '2026-03-14 10:20:30',
    numpay: 3,
    discom: 120,
    distax: '1012.5',
    amount_pay: '11500.50',
    bill_inst: '',
  });
});

test.each([
  ['รายเดือน', 12, '950'],
  ['รายปี', 3, '11500.50'],
])(
  'for a life premium with the pay period %s, sends %i as the number of instalments',
  (pay_period, numpay, amount_pay) => {
    // `numpay` (12) and `type_pay` (3) differ, to tell which one is sent. A monthly premium takes
    // 12 and the 950 baht of one period; a yearly one takes 3 and the whole 11,500.50.
    const state = {...spread, pay_period, numpay: 12, premium_per_period: '950'};
    expect(finalTransferRequest({item, state, flow: 'LIFE'}, {clickbank: 'x', plan}).body).toMatchObject({
      flow: 'LIFE',
      numpay,
      amount_pay,
    });
  },
);

describe('card payments', () => {
  const byCard: PaymentRecord = {...whole, chanel_main: 'ตัดบัตรเครดิต'};
  // The channel "ผ่อนบัตร" is what makes `contractBody` take `card_installment` instead of
  // `vat_installment`.
  const byCardInstalments: PaymentRecord = {...spread, chanel_main: 'ผ่อนบัตรเครดิต', chanel: 'ผ่อนบัตร'};

  test('sends the card details if the staff charge the card', () => {
    const {path, body} = finalCardRequest({item, state: byCard}, plan, card);
    expect(path).toBe('/payment/save-final-credit');
    expect(body).toMatchObject({
      name_credit: 'MANEE MEENA',
      mm_credit: '04',
      yy_credit: '2030',
      id_credit: '4111111111111111',
      clickbank: '',
    });
    expect(Object.keys(body).at(-1)).toBe('bill_credit');
  });

  test('sends no card details after an online payment', () => {
    const {body} = finalCardRequest({item, state: byCard}, plan);
    // Without a card, even an empty `bill_credit` must be left out.
    expect(Object.keys(body)).toEqual([
      'quo_num',
      'chanel',
      'show_price_ins',
      'chanel_main',
      'type_pay',
      'clickbank',
      'type_insure',
    ]);
    expect(body.clickbank).toBe('CreditCard');
  });

  test('sends the bank and type of the card instead of an image if the insurer needs them', () => {
    // `card` still includes a slip here. The card type alone decides that the image is dropped.
    const {body} = finalCardRequest({item, state: byCard, flow: 'PA'}, plan, {
      ...card,
      card_type_value: '1',
      bank_code_value: '004',
    });
    expect(body).toMatchObject({card_type: '1', bank_code: '004'});
    expect(body).not.toHaveProperty('bill_credit');
  });

  test('for instalments by card, sends the reduced commission', () => {
    // By instalments, the card's image goes into `bill_inst`, not `bill_credit`.
    const {path, body} = finalCardRequest({item, state: byCardInstalments}, plan, card);
    expect(path).toBe('/payment/save-final-creinstall');
    expect(body).toMatchObject({count: 1, numpay: 3, discom: 90, arr_price: '["4,000*3"]', bill_inst: slip});
  });
});

// "AUTO" has no entry among the forms and falls back to the motor form, like a missing flow.
test.each([
  [undefined, 'Work1'],
  ['AUTO', 'Work1'],
  ['HOME', 'Work1Home'],
  ['RISK', 'Work1Home'],
  ['GROUP', 'Work1Non'],
  ['LIFE', 'WorkLifeScene'],
])('for the line of business %s, the first job form is %s', (flow, form) => {
  expect(firstJobFormRoute(flow)).toBe(form);
});
