import type {ServerFlag} from '@/core/types/records';

/** A news item. `description` is the URL that a tap opens. */
export interface NewsItem {
  image: string;
  title: string;
  description: string;
  /** "news" for the carousel on the home screen, "pin" for the ticker below it. */
  type?: string;
}

/** A coupon offered to a new user. An empty object if there is none. */
export interface CouponOffer {
  /** Description of the coupon's value. */
  detail_coupon?: string;
  /** Part of the file name of the coupon's image. */
  cal?: string | number;
  code_show?: string;
}

/** Contact details of the staff for life insurance. `line` is a URL. */
export interface LifeStaffContact {
  contacts: {tel: string; name: string; line: string; line_name: string};
}

/** Contact details of the staff for non-motor and life insurance. `life` lists only the staff for life insurance. */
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

/** An item in the notification list. */
export interface NotificationItem {
  no: number;
  title: string;
  description: string;
  datestart: string;
  number_car?: string;
  read?: ServerFlag;
  /**
   * "LINK" for a notification that opens a URL, "CODE" or "NEW" for one about a price check. The screen of the price
   * check receives the type as its route parameter `flow`.
   */
  type: string;
  route_name?: string;
  /** JSON of the route parameter `item`. For "LINK", it contains the URL as `link`. */
  data: string;
}

/** An activity or meeting organised by the broker. */
export interface CalendarEventItem {
  topic: string;
  name: string;
  /** Time of day, as formatted by the server. */
  time: string;
  date_start: string;
  date_end: string;
  /** URL of an online meeting. */
  meeting?: string;
  /** Venue. */
  location?: string;
  detail?: string;
  /** Height of the event's card, if it should differ from the height of the content. */
  height?: number;
}
