import type {ServerFlag} from '@/core/types/records';

/** A news item. `description` contains its link. */
export interface NewsItem {
  image: string;
  title: string;
  description: string;
  /** "news" for the carousel on the home screen, "pin" for the ticker below it. */
  type?: string;
}

/** A coupon for a new user. An empty object if there is none. */
export interface CouponOffer {
  /** Description of the coupon's value. */
  detail_coupon?: string;
  /** Value in the file name of the coupon's image, such as 200 in "coupon200.png". */
  cal?: string | number;
  code_show?: string;
}

/** Contact details of a member of the life insurance staff. `line` is the URL of the LINE chat. */
export interface LifeStaffContact {
  contacts: {tel: string; name: string; line: string; line_name: string};
}

/**
 * Contact details of the staff: `non_tel` and `non_line` for non-motor and life insurance, `life` only for life
 * insurance.
 */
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
  /** "LINK" for a link. Price checks have "CODE" for a code transfer, or "NEW" for new cover. */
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
  /** Height of the event's card. By default, it depends on the content. */
  height?: number;
}
