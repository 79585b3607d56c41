/*
 * Maps route names to functions that import the matching screen. Looking up a name loads nothing;
 * the import starts when the returned function is called, and its promise gives the module whose
 * default export is the component.
 */
import type {ComponentType} from 'react';

/**
 * A screen module needs a default export to fit this type; a component that is exported by name
 * alone is rejected by the type check.
 */
type Load = () => Promise<{default: ComponentType<object>}>;

/**
 * The screens by route name. Each loads when it is first opened, so that the start-up doesn't grow with
 * the app. This file alone knows the screens of all folders; they themselves meet by route name.
 */
export const screens: Partial<Record<string, Load>> = {
  // The path must be a literal string, because the bundler collects the modules from the source
  // text. The arrow function matters too: a bare `import()` would start loading as soon as this
  // table is created. Keys can be any string, so the type check doesn't notice a misspelt route
  // name, and a lookup of an unknown name gives `undefined`.
  AutoScene: () => import('@/quoting/car/AutoScene'),
  CalendarEvent: () => import('@/shell/calendar/CalendarEvent'),
  CarIns: () => import('@/quoting/menu/CarIns'),
  Chat: () => import('@/shell/chat/Chat'),
  ChatRoom: () => import('@/shell/chat/ChatRoom'),
  ChangeMem: () => import('@/shell/profile/ChangeMem'),
  CompareAuto: () => import('@/quoting/compare/CompareAuto'),
  Customize: () => import('@/quoting/compare/Customize'),
  DetailFollow: () => import('@/followup/jobs/DetailFollow'),
  DetailFollowMember: () => import('@/followup/jobs/DetailFollowMember'),
  DetailWait: () => import('@/jobs/waiting/DetailWait'),
  EditProfile: () => import('@/shell/editProfile/EditProfile'),
  FollowCovidScene: () => import('@/followup/jobs/FollowCovidScene'),
  FollowScene: () => import('@/followup/jobs/FollowScene'),
  Home: () => import('@/shell/home/Home'),
  ManualScene: () => import('@/quoting/menu/ManualScene'),
  MenuCheck: () => import('@/quoting/menu/MenuCheck'),
  NonMotor: () => import('@/quoting/menu/NonMotor'),
  Noti: () => import('@/shell/notifications/Noti'),
  Payment: () => import('@/payment/family/Payment'),
  PaymentMem: () => import('@/payment/family/PaymentMem'),
  PolicyProfile: () => import('@/shell/account/PolicyProfile'),
  PreviewEndorse: () => import('@/followup/endorsements/PreviewEndorse'),
  PreviewFollow: () => import('@/followup/jobs/PreviewFollow'),
  Profile: () => import('@/shell/profile/Profile'),
  Quotation: () => import('@/quoting/quotation/Quotation'),
  ReportEndorse: () => import('@/followup/endorsements/ReportEndorse'),
  SelectCoupon: () => import('@/sales/coupons/SelectCoupon'),
  SelectProduct: () => import('@/sales/coupons/SelectProduct'),
  TakePhoto: () => import('@/shell/camera/TakePhoto'),
  VerifyIdentity: () => import('@/shell/identity/VerifyIdentity'),
  Wait: () => import('@/jobs/waiting/Wait'),
  Work1: () => import('@/jobs/step1/Work1'),
  // A path can't be derived from its route name: `Work1` and `Work1Non` come from the `step1`
  // folder, and the other routes that start with `Work1` from `serverForm`.
  Work1Disease: () => import('@/jobs/serverForm/Work1Disease'),
  Work1Health: () => import('@/jobs/serverForm/Work1Health'),
  Work1Home: () => import('@/jobs/serverForm/Work1Home'),
  Work1Miscell: () => import('@/jobs/serverForm/Work1Miscell'),
  Work1Non: () => import('@/jobs/step1/Work1Non'),
  Work1PA: () => import('@/jobs/serverForm/Work1PA'),
  Work1Trans: () => import('@/jobs/serverForm/Work1Trans'),
  Work1Travel: () => import('@/jobs/serverForm/Work1Travel'),
  Work2: () => import('@/jobs/step2/Work2'),
};
