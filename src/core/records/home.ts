import type {Mark} from '@/core/types/records';

/** A piece of news. Its description is the address that tells more. */
export interface NewsItem {
  image: string;
  title: string;
  description: string;
  /** "news" stands in the carousel, "pin" in the ticker below. */
  type?: string;
}

/** The coupon that the server offers to a new member; without fields when there is none. */
export interface CouponOffer {
  /** What the coupon is worth, in words. */
  detail_coupon?: string;
  /** Names the coupon's picture. */
  cal?: string | number;
  code_show?: string;
}

/** Someone of the staff for life insurance. `line` is an address. */
export interface LifeStaffContact {
  contacts: {tel: string; name: string; line: string; line_name: string};
}

/** The staff for all but motor insurance. */
export interface StaffContacts {
  non_tel?: readonly {tel: string; name: string}[] | null;
  non_line?: readonly {line: string; line_name: string}[] | null;
  life?: readonly LifeStaffContact[] | null;
}

export interface HomeNews {
  news?: readonly NewsItem[] | null;
  coupons?: CouponOffer | null;
  mycontact?: StaffContacts | null;
}

/** One entry of the notification list. */
export interface NotificationItem {
  no: number;
  title: string;
  description: string;
  datestart: string;
  number_car?: string;
  read?: Mark;
  /** "LINK" opens an address; "CODE" and "NEW" are handed on as the `flow` of the route. */
  type: string;
  route_name?: string;
  /** The target as JSON text. */
  data: string;
}

/** An activity or a meeting of the broker. */
export interface CalendarEventItem {
  topic: string;
  name: string;
  /** The time of day in the server's words. */
  time: string;
  date_start: string;
  date_end: string;
  /** The address of an online meeting. */
  meeting?: string;
  /** The venue. */
  location?: string;
  detail?: string;
  /** The height of its card, where the server wants another than the content's. */
  height?: number;
}
