/*
 * Supplies the coupon campaigns, the coupons that two users already hold, and the gifts. A held
 * coupon refers to its campaign by `code_show`, so a code must be the same in both lists.
 * Campaigns are built on each call because their dates depend on the current day, while gifts have
 * no dates and are a constant.
 */
import type {CouponItem, GiftItem} from '@/core/records/coupon';
import {day} from '../clock';

/** A campaign that hands out coupons. */
export type Campaign = Required<Omit<CouponItem, 'status' | 'quo_num'>> & {
  code_show: string;
  /** Minimum premium for which the coupon can be used. */
  least: number;
};

/**
 * Keeps only what differs by user; value, dates and conditions stay with the campaign.
 */
export interface HeldCoupon extends Pick<CouponItem, 'status' | 'quo_num'> {
  code_show: string;
  cuscode: string;
}

/**
 * Derives texts and dates from the value, the minimum premium and the days until expiry. With 25
 * days, the campaign began 20 days ago and its coupons can be used until day 55. With -35, it ran
 * from day -55 to -35 and use ended on day -5; the `Math.min` keeps the start before the end.
 * `overrides` comes last and replaces derived fields.
 */
const campaign = (
  code_show: string,
  name: string,
  value: number,
  least: number,
  days: number,
  overrides: Partial<Campaign> = {},
) =>
  ({
    code_show,
    name_campaign: name,
    detail_campaign: `เบี้ยครบ ${least.toLocaleString('en')} คืน ${value.toLocaleString('en')} บาท`,
    title_box1: 'คูปอง',
    title_box2: value.toLocaleString('en'),
    title_box3: 'บาท',
    value_code: 100,
    get_code: 12,
    date_start: `${day(Math.min(days, 0) - 20)}T00:00:00+07:00`,
    date_exp: `${day(days)}T23:59:00+07:00`,
    start_use_date: `${day(Math.min(days, 0) - 20)}T00:00:00+07:00`,
    end_use_date: `${day(days + 30)}T23:59:00+07:00`,
    condition: [
      {detail: `ใช้ได้เมื่อเบี้ยประกันตั้งแต่ ${least.toLocaleString('en')} บาทขึ้นไป`},
      {detail: 'ใช้ได้ 1 ครั้งต่อ 1 กรมธรรม์'},
    ],
    condition_map: {label: `${name} ${value} บาท`, value},
    type_campaign: 'คูปองเงินคืน',
    least,
    ...overrides,
  }) satisfies Campaign;

/**
 * The entries cover special cases: FULL200 has a `get_code` equal to its `value_code`, OLD150 and
 * MID80 have expired, and WELCOME has no conditions and a shorter period of use than the helper
 * would give it.
 */
export const campaigns = (): Campaign[] => [
  campaign('KUV100', 'ส่งท้ายปี', 100, 5000, 25),
  campaign('KUV300', 'ประกันรถชั้น 1', 300, 15000, 25),
  campaign('BIG500', 'ประกันเบี้ยสูง', 500, 40000, 25),
  // Coupons with "QR" in their code are only valid for payments by Thai QR.
  campaign('QR50', 'จ่ายผ่าน Thai QR', 50, 1000, 12, {type_campaign: 'คูปอง Thai QR'}),
  // The app only accepts coupons without a cash value if their code contains "TSH".
  campaign('TSHFILM', 'ฟิล์มกรองแสง', 0, 5000, 25, {
    detail_campaign: 'ติดฟิล์มกรองแสงฟรี 1 คัน',
    title_box1: 'ฟิล์ม',
    title_box2: 'ฟรี',
    title_box3: '1 คัน',
    condition_map: {label: 'ติดฟิล์มกรองแสงฟรี', value: 0},
    type_campaign: 'คูปองของแถม',
  }),
  campaign('FULL200', 'มาก่อนได้ก่อน', 200, 8000, 10, {get_code: 100}),
  campaign('OLD150', 'เดือนที่แล้ว', 150, 8000, -35),
  campaign('MID80', 'กลางปี', 80, 3000, -60),
  campaign('WELCOME', 'ต้อนรับสมาชิกใหม่', 200, 3000, 60, {
    type_campaign: 'คูปองต้อนรับ',
    condition: null,
    end_use_date: `${day(30)}T23:59:00+07:00`,
  }),
  campaign('HOME120', 'ประกันบ้านและคอนโดต้อนรับเทศกาลท่องเที่ยวปลายปี', 120, 2000, 18, {get_code: 64}),
  campaign('PA60', 'ประกันอุบัติเหตุ', 60, 900, 18, {get_code: 31}),
  campaign('TRIP90', 'ประกันเดินทาง', 90, 1500, 40, {value_code: 1000, get_code: 998}),
  campaign('EV1000', 'รถยนต์ไฟฟ้า', 1000, 25000, 40, {get_code: 7}),
  campaign('FIVE', 'ลดเพิ่มทุกกรมธรรม์', 5, 500, 6, {get_code: 88}),
];

/**
 * Both users hold the same set. OLD150 is still unused although its period of use is over, and
 * MID80 is already spent on a quotation.
 */
export const heldCoupons = (): HeldCoupon[] =>
  ['KV10001', 'KV50001'].flatMap((cuscode): HeldCoupon[] => [
    ...['KUV100', 'QR50', 'TSHFILM', 'BIG500', 'OLD150'].map((code_show) => ({
      code_show,
      cuscode,
      status: 'receive',
    })),
    {code_show: 'MID80', cuscode, status: 'use', quo_num: 'KV-000001'},
  ]);

interface Gift extends GiftItem {
  /** Minimum premium that earns the gift. */
  least: number;
}

const gift = (proc_id: string, proc_name: string, proc_detail: string, price: number, least: number): Gift => ({
  proc_id,
  proc_name,
  proc_detail,
  price,
  least,
});

/**
 * The minimums are not in ascending order. A premium of 8,000 reaches those of the first two
 * gifts, but not the 18,000 of the third.
 */
export const gifts = [
  gift('GIFT01', 'กระบอกน้ำเก็บอุณหภูมิ', 'ขนาด 500 มล.', 350, 8_000),
  gift('GIFT02', 'ร่มพับอัตโนมัติ', 'กันแดดกันฝน', 290, 5_000),
  gift('GIFT03', 'กล้องติดหน้ารถ', 'บันทึกภาพคมชัด', 1_290, 18_000),
];

/** Code of the coupon that the home screen offers to new users. */
export const WELCOME = 'WELCOME';
