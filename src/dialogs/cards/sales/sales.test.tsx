/*
 * Checks the sales cards by the texts that they show, in order, and by a few colours. `textsOf`
 * renders an element and returns its texts, each followed by "|", so an expected string also
 * proves which rows are absent. Tests that check colours afterwards query `screen` without
 * rendering again.
 */
import {textsOf} from '@test/textsOf';
import {render, screen} from '@testing-library/react-native';
import {AccorAllMember} from './AccorAllMember';
import {AccorComCheerKVX} from './AccorComCheerKVX';
import {AccorComLife} from './AccorComLife';
import {AccorCommission} from './AccorCommission';
import {AccorComPosWait} from './AccorComPosWait';

const RED = '#f41f2c';
const GREEN = '#00b02a';

// An amount of zero or a missing one has no row, as `distax: '0'` shows, but the net commission
// appears even at 0. In the last case, the type of insurance is not car insurance and
// `show_com_prb` is left out despite its 72.
test.each([
  [{}, 'ค่าคอมสุทธิ|0|'],
  [
    {show_com_prb: 72, discom: -65.5, distax: '0', comcheck: 'hold'},
    'ค่าคอมพรบ|72|หักค่าคอมผ่อน|-65.50|ค่าคอมสุทธิ|0|สถานะค่าคอม|พักการจ่าย|',
  ],
  [{show_com_prb: 72, coupon_addon: 250, show_ems_price: 50}, 'ค่าคอมพรบ|72|คูปองเงินคืน|250|หักค่าส่ง|50|ค่าคอมสุทธิ|0|'],
  [
    {
      type_insure: 'ประกันบ้าน',
      show_com_prb: 72,
      com_cheer: 9,
      coupon_addon: 250,
      name_campaign: 'ปีใหม่',
      show_discount_ins: 5,
    },
    'ค่าเชียร์ขาย|9|ใช้คูปอง ปีใหม่|250|ส่วนลดนายหน้า|5|ค่าคอมสุทธิ|0|',
  ],
])('renders the commission card of %j as "%s"', (item, text) => {
  expect(textsOf(<AccorCommission item={item} />)).toBe(text);
});

test('highlights the coupon and the net commission', () => {
  render(<AccorCommission item={{coupon_addon: 250, show_price_com_count: 1200, distax: 7, comcheck: 'success'}} />);
  for (const text of ['คูปองเงินคืน', '250', '1,200']) expect(screen.getByText(text)).toHaveStyle({color: RED});
  // The status has its own colour, the named "green", which differs from `GREEN`.
  expect(screen.getByText('รับแล้ว')).toHaveStyle({color: 'green'});
  expect(screen.getByText('7')).not.toHaveStyle({color: RED});
});

// A payout is green if its number equals the opened one and its status is a paid one. The first
// case passes the number as text, so the comparison must not depend on the type. The other cases
// each break one condition: not paid, another payout opened, none opened.
test.each([
  ['2', 'successcon', 'รับแล้ว', true],
  [2, 'wait', 'รอจ่าย', false],
  [1, 'success', 'รับแล้ว', false],
  [undefined, 'success', 'รับแล้ว', false],
])(
  'highlights the second payout only if it is paid and the user opened it (opened payout: %j, status: "%s")',
  (count, comcheck, told, isGreen) => {
    // The first payout has no week, date or total, so that the texts of the second are unique and
    // `getByText` finds exactly one match.
    const cycles = [
      {count: 1, comcheck: 'wait'},
      {count: 2, week: 7, date_pay: '2026-02-16', show_com_total: '1250.5', comcheck},
    ];
    const text = textsOf(<AccorComLife item={cycles} count={count} />);
    // The date is shown in the Buddhist era: 2026 + 543 = 2569.
    expect(text).toContain(`รอบที่ 2|สัปดาห์ที่ 7|วันที่จ่าย|16-02-2569|ยอดจ่าย|1,250.50|สถานะ|${told}|`);
    // The status text is left out here, as the highlight applies to the other cells.
    for (const shown of ['สัปดาห์ที่ 7', '16-02-2569', '1,250.50'])
      expect(screen.getByText(shown)).toHaveStyle({color: isGreen ? GREEN : '#222'});
  },
);

const car = {quo_num: 'KV1', type_insure: 'ประกันรถ', type: '2+', repair_type: 'ซ่อมอู่'};
const home = {quo_num: 'KV1', type_insure: 'ประกันบ้าน'};
const fee = {per_invite: 1, per_rank: 2, com_total: '1372.5'};

// Week 7 of 2023 gives the tag "Week7 Year23", while an empty week gives none. The last value is
// the colour of the amount, which differs while the status is "wait".
test.each([
  [
    {...car, ...fee, week_wait: 7, year_wait: 2023, amount: 1000, status: 'wait'},
    'Week7 Year23|ค่าแนะนำ 1% + ค่าตำแหน่ง 2% |กดดูเพิ่มเติม|1,372.50|ประเภทประกัน|ชั้น 2+ ซ่อมอู่|ราคาเบี้ยก่อน Vat|1,000 บาท|ราคาเบี้ย|0 บาท|',
    '#FF5F5F',
  ],
  [
    {...home, ...fee, week_wait: '', status: 'hold', isGovernmentOfficer: 1},
    'พักการจ่าย|ค่าแนะนำ 1% + ค่าตำแหน่ง 2% |กดดูเพิ่มเติม|1,372.50|ประเภทงาน|กบข.|ราคาเบี้ยก่อน Vat|0 บาท|ราคาเบี้ย|0 บาท|',
    '#009906',
  ],
])('renders the referral fee card of %j as "%s"', (data, text, color) => {
  expect(textsOf(<AccorComPosWait data={data} />)).toBe(text);
  expect(screen.getByText('1,372.50')).toHaveStyle({color});
});

// With a `com_cheer` of 133, the card shows that fee. With '0.00', which is a truthy string, it
// must fall back to the sales figure of 13,328 and change the caption. Six instalments are counted
// in the payment row, a single payment is not.
test.each([
  [
    {
      ...car,
      com_cheer: 133,
      amount_sale: '0.00',
      my_tele: 'KVX1',
      company: 'A',
      brandplan: 'SIAMA',
      seriesplan: 'ARUNA',
      no_car: '110',
      chanel_main: 'ผ่อนบัตร',
      numpay: 6,
      chanel_buy: 'โทร',
    },
    'KVX1|ได้รับค่าเชียร์ขาย|กดดูเพิ่มเติม|133 ฿|บริษัทประกัน|A|รุ่นรถ|SIAMA ARUNA|ราคาเบี้ย|0 บาท|ประเภทประกัน|ชั้น 2+ ซ่อมอู่|รหัสรถ|110|ประเภทการชำระเงิน|ผ่อนบัตร 6 งวด|ส่วนลดลูกค้า|0 บาท|ช่องทางขาย|โทร|',
  ],
  [
    {...home, com_cheer: '0.00', amount_sale: 13_328, my_tele: 'KVX1', company: 'A', chanel_main: 'โอนเงิน', numpay: 1},
    'ยอดนับผลงาน|กดดูเพิ่มเติม|13,328 ฿|บริษัทประกัน|A|ราคาเบี้ย|0 บาท|ประเภทการชำระเงิน|โอนเงิน|ส่วนลดลูกค้า|0 บาท|',
  ],
])('renders the card of the telephone sale %j as "%s"', (data, text) => {
  expect(textsOf(<AccorComCheerKVX data={data} />)).toBe(text);
});

const member = {cuscode: 'KV1', name: 'มาลี', rank_type: '2', color: '#F5B301', tel: '0812345678', total_sale: '1500.5'};
const people = {total_members: 1200, total_sale_team: 9000, members: [{cuscode: 'KV2', name: 'ปิติ'}]};

// With `value: [1]`, the text ends at the header, and without `value` the team's sales follow.
// `level` replaces the phone number and email with the email alone. `members: null` must give an
// empty team rather than an error.
test.each([
  [member, {value: [1]}, '2|KV1|081-234-5678|-|ยอดขาย|1,500.50 บาท|สมาชิกทีม 0 คน|สมาชิก|'],
  [
    {...member, ...people, user_email: 'm@example.com'},
    {level: true},
    '2|KV1|m@example.com|ยอดขาย|1,500.50 บาท|สมาชิกทีม 1,200 คน|สมาชิก|ยอดขายทีม|9,000 บาท|ปิติ|-|KV2|สมาชิกทีม 0 คน|ยอดขาย|0 บาท|กดเพื่อดูสมาชิก|',
  ],
  [{cuscode: 'KV1', members: null}, {}, '-|KV1|-|-|ยอดขาย|0 บาท|สมาชิกทีม 0 คน|สมาชิก|ยอดขายทีม|0 บาท|'],
])('renders the card of the team member %j with the props %j as "%s"', (data, props, text) => {
  expect(textsOf(<AccorAllMember data={data} routeName="MemberL3" {...props} />)).toBe(text);
});
