import type {MotorCheckItem} from '@/core/records/car';
import type {CommissionRow, CommissionSummary, ReferralCommissionSummary} from '@/core/records/commission';
import type {PolicyChaseRow} from '@/core/records/followup';
import type {InstallmentToPay} from '@/core/records/installment';
import type {FollowCovidItem, FollowItem, JobHistoryRecord, JobRecord} from '@/core/records/job';
import type {
  LifeApplication,
  LifeInformation,
  LifeInsurer,
  LifeNeeds,
  LifePackageChoice,
  LifePackageSet,
  LifeQuotationItem,
} from '@/core/records/life';
import type {CampaignFile} from '@/core/records/material';
import type {ComparedFlow, NonMotorFlow, NonMotorPlan, SearchCriteria} from '@/core/records/nonMotor';
import type {CouponChoice, GiftChoice, PaymentRecord, QuotationToPay} from '@/core/records/payment';
import type {CoverAmounts, DriverAnswers, MotorPlan, PlanForCar} from '@/core/records/plan';
import type {PriceCheckFlow, PricedCar} from '@/core/records/priceCheck';
import type {IssuedItem, WaitItem} from '@/core/records/quotation';
import type {RankHolder} from '@/core/records/ranking';
import type {RenewalItem} from '@/core/records/renewal';
import type {MemberCounts, SalesMemberRow} from '@/core/records/team';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/**
 * Parameters of a route that is only known at run time. For example, a push message can open any screen, with
 * parameters from the server.
 */
export type RouteParams = OpenRecord;

/**
 * Parameters that many menu items pass to their screens. `flow` is usually a line of business, and `header` the title
 * of the screen.
 */
interface FromMenu {
  flow?: string;
  header?: string;
}

/** Screens of the app's shell: tabs, drawers, and the screens that precede them, such as `Login`. */
interface ShellRoutes {
  HomeTab: FromMenu;
  Login: FromMenu;
  MainDrawer: FromMenu;
  NotificationTab: FromMenu;
  Policy: FromMenu;
  ProfileTab: FromMenu;
  Register: FromMenu;
  Splaz: FromMenu;
  TeamDrawer: FromMenu;
}

/** Makes the compiler reject screens with required parameters. Add such screens to `RecordRoutes`. */
type WithoutRecord<Screens extends {[Name in keyof Screens]: object extends Screens[Name] ? unknown : never}> = Screens;

/** Screens that aren't opened for a particular record. */
interface PlainRoutes {
  CalendarEvent: FromMenu;
  CarIns: FromMenu;
  ChangeMem: FromMenu;
  ChatRoom: FromMenu;
  CodeNew: FromMenu;
  CodeTranfer: FromMenu;
  ComCheerTele: FromMenu;
  Coupon: FromMenu;
  Download: FromMenu;
  EditProfile: {item?: OpenRecord; onRefresh?: () => void};
  FollowCovidScene: FromMenu;
  /** `item` contains the data of the push message that opened the screen, if any. */
  Home: RouteParams;
  HomeIns: FromMenu;
  LifeFoAScene: FromMenu;
  LifeKeyScene: FromMenu;
  ManualScene: FromMenu;
  MenuCheck: FromMenu;
  MyCoupon: FromMenu;
  NearbyLocationScene: FromMenu;
  NonMotor: FromMenu;
  Noti: FromMenu;
  PAInsScene: FromMenu;
  PolicyProfile: FromMenu;
  Profile: FromMenu;
  Ranking: FromMenu;
  RankingCampaign: FromMenu;
  ReportEndorse: FromMenu;
  ReportFollowInsurance: FromMenu;
  ReportNoti: FromMenu;
  ReportSale: FromMenu;
  ReportSales: FromMenu;
  ReportTax: FromMenu;
  RewardsHistory: FromMenu;
  SelectCampaign: FromMenu;
  TakePhoto: FromMenu;
  VerifyIdentity: FromMenu;
  Wait: FromMenu & {item?: OpenRecord};
}

/** Parameters of the screens that compare motor insurance prices. */
interface MotorCheck {
  /** "AUTO" for voluntary cover, "PRB" for compulsory cover. */
  flow?: string;
  header?: string;
  /** "EV" for electric cars. */
  type_car?: string;
  /** "customize" for plans whose covers the user can change. */
  type_page?: string;
  /** Set to 1 to request the prices for government officers. */
  is_government_officer?: number;
}

/**
 * The customer data that was last entered in the current user flow. The screens of the flow share this object, so that
 * the next form can start with the same data.
 */
export interface TypedCustomer {
  current: ValueMap;
}

interface ForTypedCustomer {
  typedCustomer?: TypedCustomer;
}

/** Parameters of screens that track a submitted job. */
interface TrackedJobParams {
  item: FollowItem;
}

/** The quotation for which a job is submitted. */
export interface QuotationOfJob {
  quo_num: string;
  /** Thai name of the insurance type, for non-motor insurance. */
  type_insure?: string;
  /** "yeson" for compulsory cover only. */
  prb?: string;
}

/** Parameters of the first step of a non-motor job: a paid quotation. */
export interface PaidQuotation {
  item: QuotationOfJob;
  state: PaymentRecord;
  flow: NonMotorFlow;
}

/** Most of these screens show a particular record or list. `shownRecord.ts` defines which parameters identify it. */
export interface RecordRoutes {
  /** Opened from a card on the profile screen. `item` contains the figures of this card. */
  AllComPos: {item?: ReferralCommissionSummary};
  Attach: InstallmentToPay;
  AutoScene: MotorCheck;
  CalCom: {header?: string};
  ChangePassword: {email: string; otp: string};
  /** `item` contains the user's code, rank and sales. */
  ChangeRank: {item?: RankHolder};
  /**
   * `isFromNoti` is set if a push message opens the chat. The chat then marks the messages as read when it opens.
   * Otherwise, the chat list does this.
   */
  Chat: {roomId: string | number; displayName?: string; isFromNoti?: boolean};
  /** The user's price checks. `flow` selects the tab: "NEW" for new cover, otherwise code transfers. */
  Code: {header?: string; flow?: PriceCheckFlow};
  CompareAuto: MotorCheck &
    ForTypedCustomer & {
      flow: 'AUTO' | 'PRB';
      item: MotorCheckItem;
      /** This and the following fields are returned by the `Customize` screen. */
      state?: MotorPlan;
      answer?: DriverAnswers;
      tariffList?: CoverAmounts;
      driverList?: readonly OpenRecord[];
    };
  /** `item` is a row of a commission list. */
  ComInfo: {item: CommissionRow; type?: string};
  /** The parameters contain the latest search, as the screen and the filter in its header share it. */
  CompareNonMotor: OpenRecord & {
    flow: ComparedFlow;
    /** Thai name of the line of business. */
    header: string;
    /** The plans that the latest search has found. */
    pricelists_params?: readonly NonMotorPlan[];
    /** Not used, and always 0. */
    count?: number;
    /** Whether a search has been made. */
    search?: boolean;
    /** The search criteria for which the visible plans were requested. */
    items?: SearchCriteria;
    /** The initial search criteria. */
    default_items?: SearchCriteria;
  };
  /** Without `item`, the screen begins a new sale. Once this sale has been saved, `savedAs` is its quotation number. */
  CovidScene: {flow?: string; header?: string; item?: WaitItem; savedAs?: string};
  /** `item` is a job from the customer history. */
  CustomerInfo: {item: FollowItem};
  Customize: {
    flow: RecordRoutes['CompareAuto']['flow'];
    /** The plan whose covers the user changes. */
    state: PlanForCar;
    answer: DriverAnswers;
  };
  /** The screen only uses the `order_run` of `item`. */
  DetailCode: {item: {order_run: string}; flow: PriceCheckFlow};
  DetailExp: {item: RenewalItem};
  DetailFollow: TrackedJobParams;
  DetailFollowCovid: {item: FollowCovidItem; type?: string};
  DetailFollowMember: TrackedJobParams;
  DetailFollowInsurance: {item: PolicyChaseRow};
  DetailInstallment: {item: {quo_num: string}; header?: string};
  DetailMyInsurance: {item: FollowItem};
  DetailWait: {item: Pick<WaitItem, 'quo_num' | 'prb'>};
  DetailWaitNon: {item: Pick<WaitItem, 'quo_num' | 'flow' | 'type_insure'>};
  EditDetail: {quo_num: string};
  EditDetailNon: {quo_num: string};
  /** `flow` is the initially selected line of business, by default motor insurance. */
  FileCampign: {flow?: string; header?: string};
  FileCampignScene: Routes['FileCampign'];
  /** `flow` is the initially selected insurance type. */
  FollowScene: {flow?: string; header?: string};
  ForgotPassword: {isRegister?: boolean};
  /** `quo_num` is the quotation whose points are spent in the game. */
  Game: {quo_num?: string};
  History: {flow?: string};
  /** `type_ins` selects the icon of the line of business. The car and the premium in `item` prefill the form. */
  KeyScene: {flow?: string; header?: string; type_ins?: string; item?: PricedCar};
  LifeBestSellerScene: Routes['LifePackageRankScene'];
  LifeCompanyListScene: ForTypedCustomer & {flow?: string; header?: string; member?: boolean};
  /** Asks for the insured's details, then issues the quotation. */
  LifeDetailScene: ForTypedCustomer & {flow?: string; item: LifePackageChoice; header: string};
  LifeDocumentScene: {header?: string};
  LifeMenuScene: {flow?: string; header?: string};
  LifePackageCompanyScene: ForTypedCustomer & {item: LifeInsurer; header: string};
  LifePackageDetailScene: ForTypedCustomer & {flow?: string; item: LifePackageSet; header: string};
  /** Lists the packages of one type. */
  LifePackageRankScene: ForTypedCustomer & {flow?: string; type: string; header: string};
  /** The health questions for the person who pays the premium. */
  LifePayerQuestionScene: Routes['LifeQuestionScene'];
  /** The application form. */
  LifePersonalInfoScene: {flow?: string; item: LifeInformation; header: string; member?: boolean};
  LifeQuestionScene: {flow?: string; item: LifeApplication; header: string};
  LifeQuotationScene: {flow?: string; item: LifeQuotationItem; header: string};
  LifeScene: {flow?: string; header?: string};
  LifeSignScene: {flow?: string; item: {quo_num: string}; header: string};
  LifeSuggestScene: {flow?: string; item: LifeNeeds; header: string};
  LifeSummaryScene: ForTypedCustomer & {flow?: string; item: LifePackageChoice; header: string};
  Lucky: Routes['Game'];
  /** Lists the people whom a team member has recruited. `item_card` is this team member, by default the user. */
  Member: {item_card?: MemberCounts};
  MemberL3: Routes['Member'];
  MyInsuranceScene: {flow?: string};
  /** `type_ins` selects the icon of the line of business. */
  NonMotorKeyScene: {flow: NonMotorFlow; header: string; type_ins?: string};
  /** `SelectCoupon` and `SelectProduct` add the selected coupon and gift to the parameters. */
  Payment: {item: QuotationToPay; flow?: string} & CouponChoice & GiftChoice;
  /** `backTo` is the screen to which the back button leads. */
  PaymentLifeScene: {
    flow?: string;
    item: LifeInformation;
    header: string;
    backTo?: RouteName;
  } & CouponChoice;
  PaymentMem: Routes['Payment'];
  PaymentMemNon: Routes['PaymentNon'];
  PaymentMemberLifeScene: Routes['PaymentLifeScene'];
  /** `item.flow`, if set, overrides `flow` as the line of business. */
  PaymentNon: {item: QuotationToPay; flow?: string} & CouponChoice;
  PreviewEndorse: {item: {quo_num: string}};
  PreviewFile: {item: CampaignFile; company_name?: string};
  /** `data` contains the documents of a stage in a job's timeline. `press` identifies the stage, `state` is the job. */
  PreviewFollow: {data: readonly (string | null | undefined)[]; state: JobHistoryRecord; press: {press?: string}};
  Quotation: {
    header?: string;
    item: IssuedItem;
    /** The PDFs of the quotations, as URLs or Base64 data. Only used after a price check. */
    files?: readonly string[];
    /** The quotations to which the `files` belong, in the same order. */
    all_quo?: readonly IssuedItem[];
  };
  PayComPos: Routes['AllComPos'];
  /** `active` is the index of the tab to show. */
  ReportCom: {item?: CommissionSummary & {active?: number}};
  /** Lists the winners of a prize. `header` is the name of the prize, for the title. */
  RewardNoti: {header?: string};
  /** `flow` is the Thai name of an insurance type. */
  Sales: {flow?: string};
  SaleTele: Routes['Sales'];
  /** Lists the jobs of a team member. `filter` is the label of the period. */
  SalesDetail: {item: SalesMemberRow; filter: string; date_filter: {startOf: string; endOf: string; filter: string}};
  /**
   * `coupon_route` is the payment screen, to which the selected coupon or gift is returned. The other parameters
   * describe the payment.
   */
  SelectCoupon: PaymentRecord & {coupon_route: RouteName};
  SelectProduct: Routes['SelectCoupon'];
  /** Lists the policies that expire in the month `date_filter` ("YYYY-MM" in the common era). */
  SelfExp: {filter: string; date_filter: string; type: string};
  Slot: Routes['Game'];
  /** `filter` is the initially selected line of business, or "ค้างชำระ" for overdue instalments. */
  StatusInstallment: {filter?: string; flow?: string; header?: string};
  TeamExp: Routes['SelfExp'];
  /** `item` contains the commission totals of all weeks. */
  WaitCom: {item?: CommissionSummary};
  WaitComPos: Routes['AllComPos'];
  Work1: {item: QuotationOfJob; state: PaymentRecord; flow?: string};
  Work1Disease: PaidQuotation;
  Work1Health: PaidQuotation;
  Work1Home: PaidQuotation;
  Work1Miscell: PaidQuotation;
  Work1Non: PaidQuotation;
  Work1PA: PaidQuotation;
  Work1Trans: PaidQuotation;
  Work1Travel: PaidQuotation;
  Work2: {item: QuotationOfJob; state: JobRecord; flow?: string};
  /**
   * `formOBJ` contains the answers of the job's first step. It is empty for group insurance, whose answers are only in
   * `state`.
   */
  Work2Non: {item: QuotationOfJob; state: JobRecord; flow: NonMotorFlow; formOBJ: ValueMap};
  WorkLifeScene: {item: LifeInformation; state: PaymentRecord; flow: string};
}

/** The parameters of all screens by route name. The compiler checks them in `getParams` and `route`. */
export interface Routes extends ShellRoutes, WithoutRecord<PlainRoutes>, RecordRoutes {}

export type RouteName = keyof Routes;

/** The names of the screens within the tabs. */
export type ScreenName = Exclude<RouteName, keyof ShellRoutes | 'ChangePassword' | 'ForgotPassword'>;

/** A route name that the compiler checks, unless it is only known at run time. */
export type CheckedRouteName<Name extends string> = Name extends RouteName
  ? Name
  : string extends Name
    ? string
    : RouteName;

/** The parameters of a route. If its name is only known at run time, all parameters are allowed. */
export type ParamsOf<Name extends string> = Name extends RouteName ? Routes[Name] : RouteParams;

/** The parameters of a route as a function argument, which is optional if none of them is required. */
export type RouteArguments<Name extends string> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
