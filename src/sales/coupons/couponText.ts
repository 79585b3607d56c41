import {addYears, BUDDHIST_ERA, dateText, toDate} from '@/core/lib/dates/dates';
import type {CouponItem} from '@/core/records/coupon';
import type {GlyphName} from '@/platform/Glyph';

/** How a coupon with a certain status is displayed. */
interface CouponState {
  /** Whether the user can collect or use the coupon. If not, its ticket is grey. */
  isLive?: boolean;
  /** Label of the button. */
  button?: string;
  /** Icon and text for the status, if there is no button. */
  statusLabel?: {icon: GlyphName<'AntDesign'>; label: string};
  /** Returns the line below the button or the status. */
  note?: (coupon: CouponItem) => string | null | undefined;
}

const getCode = ({code_show}: CouponItem) => code_show;

const states: Record<string, CouponState> = {
  active: {
    isLive: true,
    button: 'รับสิทธิ์',
    note: ({get_code, value_code}) => (Number(value_code) ? `รับแล้ว ${get_code ?? 0}/${value_code} สิทธิ์` : null),
  },
  receive: {isLive: true, statusLabel: {icon: 'check-circle', label: 'รับแล้ว'}, note: getCode},
  match: {isLive: true, button: 'ใช้คูปอง', note: getCode},
  use: {statusLabel: {icon: 'check-circle', label: 'ใช้แล้ว'}, note: ({quo_num}) => quo_num},
  full: {statusLabel: {icon: 'exclamation-circle', label: ' สิทธิ์เต็ม'}},
  exp: {statusLabel: {icon: 'exclamation-circle', label: 'หมดอายุ'}},
  cancel: {statusLabel: {icon: 'close-circle', label: 'ยกเลิก'}},
  notMatch: {},
};

/** Returns how a coupon is displayed. An unknown status is treated like `notMatch`. */
export const couponState = ({status}: CouponItem): CouponState =>
  Object.hasOwn(states, status) ? states[status] : states.notMatch;

const thaiDateText = (value: unknown, format: string) => {
  const date = toDate(value);
  return date ? dateText(addYears(date, BUDDHIST_ERA), format) : '';
};

/**
 * Returns the last day on which a coupon can be used, with a two-digit Buddhist year ("31st May 66"); empty if unknown.
 */
export const couponLastDay = ({end_use_date}: CouponItem) => thaiDateText(end_use_date, 'Do MMM YY');

const periodText = (...dates: unknown[]) =>
  dates
    .map((date) => thaiDateText(date, 'DD MMM YY HH:mm'))
    .filter(Boolean)
    .join(' - ');

/** Adds the periods in which the coupon can be collected and used, as text. */
export const withPeriodTexts = (coupon: CouponItem) => ({
  ...coupon,
  get_duration: periodText(coupon.date_start, coupon.date_exp),
  use_duration: periodText(coupon.start_use_date, coupon.end_use_date),
});
