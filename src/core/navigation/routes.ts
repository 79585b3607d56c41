import type {MotorCheckItem} from '@/core/records/car';
import type {FollowItem, JobRecord, NamedDriver} from '@/core/records/job';
import type {CouponChoice, GiftChoice, PaymentRecord} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';

/** What travels with a route that isn't listed below: push messages open any screen with what the server sent. */
export type RouteParams = OpenRecord;

/** How a motor price check was begun. */
interface MotorCheck {
  /** "AUTO" for voluntary cover; anything else checks the compulsory one. */
  flow?: string;
  header?: string;
  /** "EV" for electric cars. */
  type_car?: string;
  /** "customize" for plans that can be reshaped. */
  type_page?: string;
  /** Asks for the prices with the right of civil servants. */
  is_government_officer?: number;
}

/** The follow-up of a handed-in job. */
interface Followed {
  item: FollowItem;
  /** Loads the list below again, after going back. */
  onRefreshing?: () => void;
}

/**
 * The parameters of the screens by route name. Whoever opens a screen by this name, and the screen itself, are checked
 * against its entry.
 */
export interface Routes {
  AutoScene: MotorCheck;
  ChangePassword: {email: string; otp: string};
  Chat: {roomId: string | number; displayName?: string};
  CompareAuto: MotorCheck & {
    flow: 'AUTO' | 'PRB';
    item: MotorCheckItem;
    /** What the screen that reshapes a plan has added. */
    state?: OpenRecord;
    answer?: OpenRecord;
    tariffList?: OpenRecord;
    driverList?: readonly OpenRecord[];
  };
  Customize: {
    flow?: string;
    /** The car that was asked for, overlaid by the plan. */
    state: OpenRecord;
    /** What the customer answered about the driver. */
    answer: OpenRecord;
  };
  DetailFollow: Followed;
  DetailFollowMember: Followed;
  DetailWait: {item: {quo_num: string; prb?: string}};
  /** Opened by the type of the job that was handed in, or with none. */
  FollowScene: {flow?: string; header?: string};
  ForgotPassword: {isRegister?: boolean};
  /** The choosers write the coupon and the gift back among the parameters. */
  Payment: {item: OpenRecord & {quo_num: string; tanachart_customize?: unknown}; flow?: string} & CouponChoice &
    GiftChoice;
  PaymentMem: Routes['Payment'];
  PreviewEndorse: {item: OpenRecord & {quo_num: string}};
  /** The files of a stage, the job, and which stage it is. */
  PreviewFollow: {data: readonly (string | null | undefined)[]; state: OpenRecord; press: {press?: string}};
  Quotation: {
    header?: string;
    item: OpenRecord;
    /** Addresses of the insurers' answers to a price check. */
    files?: readonly string[];
    /** The quotation of each of these files. */
    all_quo?: readonly OpenRecord[];
  };
  /** All values of the payment screen, to which the choice goes back. */
  SelectCoupon: PaymentRecord & {coupon_route: string};
  SelectProduct: Routes['SelectCoupon'];
  Work1: {item: OpenRecord; state: PaymentRecord; flow?: string; drivers?: string | readonly NamedDriver[]};
  Work2: {item: OpenRecord; state: JobRecord; flow?: string};
}

/** The parameters of a route. A name that is known only at run time takes any. */
export type ParamsOf<Name extends string> = Name extends keyof Routes ? Routes[Name] : RouteParams;

/** They may be left out where none of them is needed. */
export type Given<Name extends string> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
