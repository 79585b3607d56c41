import type {OpenRecord} from '@/core/types/records';

/** What travels with a route that isn't listed below: push messages open any screen with what the server sent. */
export type RouteParams = OpenRecord;

/**
 * The parameters of the screens by route name. Whoever opens a screen by this name, and the screen itself, are checked
 * against its entry.
 */
export interface Routes {
  ChangePassword: {email: string; otp: string};
  Chat: {roomId: string | number; displayName?: string};
  DetailWait: {item: {quo_num: string; prb?: string}};
  ForgotPassword: {isRegister?: boolean};
  Payment: {item: {quo_num: string; tanachart_customize?: unknown}; flow?: string};
  PaymentMem: Routes['Payment'];
}

/** The parameters of a route. A name that is known only at run time takes any. */
export type ParamsOf<Name extends string> = Name extends keyof Routes ? Routes[Name] : RouteParams;

/** They may be left out where none of them is needed. */
export type Given<Name extends string> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
