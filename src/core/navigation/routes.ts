import type {MotorCheckItem} from '@/core/records/car';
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
  DetailWait: {item: {quo_num: string; prb?: string}};
  ForgotPassword: {isRegister?: boolean};
  Payment: {item: {quo_num: string; tanachart_customize?: unknown}; flow?: string};
  PaymentMem: Routes['Payment'];
  Quotation: {
    header?: string;
    item: OpenRecord;
    /** Addresses of the insurers' answers to a price check. */
    files?: readonly string[];
    /** The quotation of each of these files. */
    all_quo?: readonly OpenRecord[];
  };
}

/** The parameters of a route. A name that is known only at run time takes any. */
export type ParamsOf<Name extends string> = Name extends keyof Routes ? Routes[Name] : RouteParams;

/** They may be left out where none of them is needed. */
export type Given<Name extends string> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
