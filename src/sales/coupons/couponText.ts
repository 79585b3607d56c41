import {addYears, BUDDHIST_ERA, dateText, toDate} from '@/core/lib/dates/dates';
import type {CouponItem} from '@/core/records/coupon';
import type {GlyphName} from '@/platform/Glyph';

/** How a coupon looks in one of its states, and what can be done with it. */
interface CouponState {
  /** Whether it is worth something to the user now. */
  isLive?: boolean;
  /** The label of its button. */
  button?: string;
  /** Without a button: what has become of the coupon, after a glyph. */
  mark?: {glyph: GlyphName<'AntDesign'>; label: string};
  /** Stands below. */
  note?: (coupon: CouponItem) => string | null | undefined;
}

const code = ({code_show}: CouponItem) => code_show;

const states: Record<string, CouponState> = {
  active: {
    isLive: true,
    button: 'รับสิทธิ์',
    note: ({get_code, value_code}) => (Number(value_code) ? `รับแล้ว ${get_code ?? 0}/${value_code} สิทธิ์` : null),
  },
  receive: {isLive: true, mark: {glyph: 'check-circle', label: 'รับแล้ว'}, note: code},
  match: {isLive: true, button: 'ใช้คูปอง', note: code},
  use: {mark: {glyph: 'check-circle', label: 'ใช้แล้ว'}, note: ({quo_num}) => quo_num},
  full: {mark: {glyph: 'exclamation-circle', label: ' สิทธิ์เต็ม'}},
  exp: {mark: {glyph: 'exclamation-circle', label: 'หมดอายุ'}},
  cancel: {mark: {glyph: 'close-circle', label: 'ยกเลิก'}},
  notMatch: {},
};

/** A state that the app doesn't know offers nothing. */
export const couponState = ({status}: CouponItem): CouponState =>
  Object.hasOwn(states, status) ? states[status] : states.notMatch;

const written = (value: unknown, form: string) => {
  const date = toDate(value);
  return date ? dateText(addYears(date, BUDDHIST_ERA), form) : '';
};

/** The last day of a coupon: "31st May 66". */
export const lastDay = ({end_use_date}: CouponItem) => written(end_use_date, 'Do MMM YY');

const period = (...ends: unknown[]) =>
  ends
    .map((end) => written(end, 'DD MMM YY HH:mm'))
    .filter(Boolean)
    .join(' - ');

/** A coupon with its periods in words. */
export const withPeriods = (coupon: CouponItem) => ({
  ...coupon,
  get_duration: period(coupon.date_start, coupon.date_exp),
  use_duration: period(coupon.start_use_date, coupon.end_use_date),
});
