/*
 * Checks which rows `motorSummary` and `nonMotorSummary` return for different payments and kinds
 * of user. Most tests reduce a section to its refs in order, so a missing, additional or moved row
 * fails; labels are tested separately. For agents and members, section 1 holds the earnings and
 * section 2 the net rows. These positions shift when a section is left out, as for tele-sales
 * staff.
 */
import {form_payment_4_tele} from '@/forms/payment/paymentRows';
import {motorSummary, nonMotorSummary, type Sale} from './paymentSummary';

const agent = {isMember: false, isClient: false, isKVX: false};
/**
 * A row without a ref still takes its place in the text as an empty entry, which leaves an
 * additional space.
 */
const refs = (rows: readonly {ref?: string}[]) => rows.map(({ref}) => ref).join(' ');
/**
 * `type_pay` and `percent_install` differ, so the label test can tell which of them a summary
 * reads.
 */
const six: Sale = {chanel_main: 'ผ่อนโอน', type_pay: 6, percent_install: 3, coupon_addon: 0};
const byCard: Sale = {...six, chanel_main: 'ผ่อนบัตรเครดิต', chanel: 'ผ่อนบัตร'};

// `six` has a `coupon_addon` of 0, yet adding a `code_show` brings in the coupon row. In the last
// case the insurer is paid in full by card, so the total `com_inc_prb` is dropped.
test.each<[Sale, string]>([
  [{chanel_main: 'โอนเงิน'}, 'force_com_insurance com_prb com_cheer discount_com amount_trans com_inc_prb'],
  [six, 'force_com_insurance com_prb vat_installment com_cheer discount_com amount_trans com_inc_prb'],
  [byCard, 'force_com_insurance com_prb vat_installment com_cheer discount_com amount_trans com_inc_prb'],
  [
    {...six, code_show: 'TSH1'},
    'force_com_insurance com_prb vat_installment com_cheer coupon_addon discount_com amount_trans com_inc_prb',
  ],
  [
    {chanel_main: 'ตัดบัตรเครดิต', chanel: 'เข้าประกัน', coupon_addon: 100},
    'force_com_insurance com_prb com_cheer coupon_addon discount_com amount_trans',
  ],
])('for a motor job with the payment %j, shows the earnings rows "%s"', (item, rows) => {
  expect(refs(motorSummary(item, agent)[1])).toBe(rows);
});

// With a `pay_period`, `nonMotorSummary` passes on no deductions, so `vat_installment` is missing
// although `type_pay` is 3.
test.each<[Sale, string]>([
  [{chanel_main: 'ผ่อนโอน', type_pay: 3}, 'force_com_insurance vat_installment discount_com amount_trans com_inc_prb'],
  [
    {chanel_main: 'ผ่อนชำระ', type_pay: 3, pay_period: 'รายเดือน'},
    'force_com_insurance discount_com amount_trans com_inc_prb',
  ],
  [
    {...byCard, coupon_addon: 50},
    'force_com_insurance vat_installment card_installment coupon_addon discount_com amount_trans com_inc_prb',
  ],
])('for a non-motor job with the payment %j, shows the earnings rows "%s"', (item, rows) => {
  expect(refs(nonMotorSummary(item, agent)[1])).toBe(rows);
});

const member = {...agent, isMember: true};

// The same payment gives an agent no `card_installment` row in the first table.
test('shows members the deductions for card instalments on a motor policy', () => {
  expect(refs(motorSummary(byCard, member)[1])).toContain('vat_installment card_installment');
});

const client = {...agent, isClient: true};

// The `code_show` would normally add a coupon row. It doesn't here, because life insurance returns
// its two sections before any coupon or deduction is considered.
test.each([member, client])('the customer %j sees only the premium and the paid amount of a life job', (user) => {
  expect(nonMotorSummary({...six, flow: 'LIFE', code_show: 'TSH1'}, user).map(refs)).toEqual([
    'amount_inc',
    'amount_pay',
  ]);
});

test('general users see no earnings', () => {
  const read = (summaryOf: typeof motorSummary, item: Sale) => summaryOf(item, client).map(refs);
  const given = 'discount show_price_transfer show_price_customer';
  // Without a coupon, nothing is left of the earnings section and it is removed, which gives three
  // sections. With one, the section stays with the coupon as its only row. Rank 1 also loses
  // `discount_special`.
  expect([read(motorSummary, six), read(motorSummary, {...six, rank_type: 1, code_show: 'TSH1'})]).toEqual([
    ['amount_inc priceprb amount_inc_prb', `amount_sum discount_special ${given}`, 'amount_pay'],
    ['amount_inc priceprb amount_inc_prb', 'coupon_addon', `amount_sum ${given}`, 'amount_pay'],
  ]);
  expect(read(nonMotorSummary, {...six, chanel: 'ผ่อนบัตร'})).toEqual([
    'amount_inc',
    `amount_sum discount_special ${given}`,
    'amount_pay',
  ]);
});

test('shows the cost of the instalments as a percentage', () => {
  const label = (rows: readonly {ref?: string; label: string}[]) =>
    rows.find(({ref}) => ref === 'vat_installment')?.label;
  const ten = {...byCard, type_pay: 10, per_install: {10: 10}, percent_install: 8};
  // Motor labels take the percentage from `percent_install` (3 and 8), non-motor labels from
  // `type_pay` (6).
  expect([
    label(motorSummary(six, agent)[1]),
    label(motorSummary(ten, agent)[1]),
    label(nonMotorSummary(six, agent)[1]),
  ]).toEqual(['หักค่าผ่อน 3% เหลือ', 'หักค่าผ่อน 8% เหลือ', 'หักค่าผ่อน 6% เหลือ']);
});

// The rank is given as text here and as a number in other tests; `isRank1` converts it, so both
// count.
test.each([
  [{}, agent, 'amount_sum com_sum discount_special discount show_price_transfer show_price_customer'],
  [{rank_type: '1'}, agent, 'amount_sum com_sum discount show_price_transfer show_price_customer'],
  [
    {gpf_info: {is_go: 1}},
    agent,
    'amount_sum com_sum discount_government discount_special discount show_price_transfer show_price_customer',
  ],
  [{}, member, 'amount_sum com_sum'],
])('for a sale with %j, shows the user %j the net rows "%s"', (item, user, rows) => {
  expect(refs(motorSummary(item, user)[2])).toBe(rows);
});

test.each([
  ['by telephone', {}, {...agent, isKVX: true}],
  ['by a seller of rank 1', {rank_type: 1}, agent],
  ["with the civil servants' fund", {gpf_info: {is_go: 1}}, agent],
])('for a sale %s, the customer discount is labelled as part of the last instalment', (_, item, user) => {
  // Searches all sections because the net rows are at index 1 for tele-sales staff and at index 2
  // for the others. If none matches, the empty list makes the next expectation fail.
  const net = motorSummary({...six, ...item}, user).find((rows) => refs(rows).includes('show_price_customer')) ?? [];
  const isLast = ({label}: {label: string}) => label === 'ส่วนลดลูกค้า (งวดสุดท้าย)';
  expect(refs(net.filter(isLast))).toBe('show_price_customer');
  // A card is charged the full amount at once, so there is no last instalment.
  expect(
    motorSummary({...byCard, ...item}, user)
      .flat()
      .some(isLast),
  ).toBe(false);
});

test('tele-sales staff see no earnings', () => {
  // `motorSummary` adds no earnings section for this user, so the net rows come second. Comparing
  // refs ignores the label that `relabelCustomerDiscount` may change.
  const [, net] = motorSummary(six, {...agent, isKVX: true});
  expect(refs(net)).toBe(refs(form_payment_4_tele));
});
