import type {MotorCheckItem} from '@/core/records/car';
import type {CommissionRow, CommissionSummary, ReferralCommissionSummary} from '@/core/records/commission';
import type {PolicyChaseRow} from '@/core/records/followup';
import type {InstallmentToPay} from '@/core/records/installment';
import type {FollowCovidItem, FollowItem, JobRecord} from '@/core/records/job';
import type {
  LifeApplication,
  LifeInformation,
  LifeInsurer,
  LifePackageChoice,
  LifePackageSet,
  LifeQuotationItem,
} from '@/core/records/life';
import type {CampaignFile} from '@/core/records/material';
import type {ComparedFlow, NonMotorFlow, NonMotorPlan} from '@/core/records/nonMotor';
import type {CouponChoice, GiftChoice, PaymentRecord} from '@/core/records/payment';
import type {PriceCheckFlow} from '@/core/records/priceCheck';
import type {IssuedItem, WaitItem} from '@/core/records/quotation';
import type {RankHolder} from '@/core/records/ranking';
import type {RenewalItem} from '@/core/records/renewal';
import type {MemberCounts, SalesMemberRow} from '@/core/records/team';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** What travels with a route that only the server names: push messages open any screen with what it sent. */
export type RouteParams = OpenRecord;

/** What a menu opens a screen with: a line of insurance, and the header's title. */
interface FromMenu {
  flow?: string;
  header?: string;
}

/** What the shell draws itself: tabs, drawers, and what comes before them. */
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

/** The compiler refuses a screen with a parameter that it can't do without: that is its record. */
type WithoutRecord<Screens extends {[Name in keyof Screens]: object extends Screens[Name] ? unknown : never}> = Screens;

/** Screens that are about no record of their own. */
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
  /** A message to all users opens it with its text. */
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

/** Who was typed in the last comparison. The screen with which the way there begins holds it; all others hand it on. */
export interface TypedCustomer {
  current: ValueMap;
}

interface ForTypedCustomer {
  typedCustomer?: TypedCustomer;
}

/** The follow-up of a handed-in job. */
interface Followed {
  item: FollowItem;
}

/** A paid quotation on its way to the first step of its job form. */
export interface PaidQuotation {
  item: OpenRecord;
  state: PaymentRecord;
  flow: NonMotorFlow;
}

/** Screens of which several can be open, each with another record or list. */
export interface RecordRoutes {
  /** `item` is the card of the profile that opens the list. */
  AllComPos: {item?: ReferralCommissionSummary};
  Attach: InstallmentToPay;
  AutoScene: MotorCheck;
  CalCom: {header?: string};
  ChangePassword: {email: string; otp: string};
  /** The user's own figures. */
  ChangeRank: {item?: RankHolder};
  /** After a push message others may still wait to be read. */
  Chat: {roomId: string | number; displayName?: string; isFromNoti?: boolean};
  /** Opened at the list of the transfers, or with the flow of new cover at that. */
  Code: {header?: string; flow?: PriceCheckFlow};
  CompareAuto: MotorCheck &
    ForTypedCustomer & {
      flow: 'AUTO' | 'PRB';
      item: MotorCheckItem;
      /** What the screen that reshapes a plan has added. */
      state?: OpenRecord;
      answer?: OpenRecord;
      tariffList?: OpenRecord;
      driverList?: readonly OpenRecord[];
    };
  /** The commission of one job. */
  ComInfo: {item: CommissionRow; type?: string};
  /** The screen and its header's filter keep their search here, and read it again on every redraw. */
  CompareNonMotor: OpenRecord & {
    flow: ComparedFlow;
    /** Thai name of the line. */
    header: string;
    /** Plans that the filter has found. */
    pricelists_params?: readonly NonMotorPlan[];
    /** Plans that are chosen. */
    count?: number;
    /** Whether the filter has searched. */
    search?: boolean;
    /** What the plans that are shown were asked for. */
    items?: OpenRecord;
    /** What a search starts from. */
    default_items?: OpenRecord;
  };
  /** Without an `item` it is a new sale. That gets its number once it is saved, and goes on there. */
  CovidScene: {flow?: string; header?: string; item?: WaitItem; savedAs?: string};
  /** A past job. */
  CustomerInfo: {item: FollowItem};
  Customize: {
    flow?: string;
    /** The car that was asked for, overlaid by the plan. */
    state: OpenRecord;
    /** What the customer answered about the driver. */
    answer: OpenRecord;
  };
  /** A notification brings more than the number. */
  DetailCode: {item: OpenRecord & {order_run: string}; flow: PriceCheckFlow};
  DetailExp: {item: RenewalItem};
  DetailFollow: Followed;
  DetailFollowCovid: {item: FollowCovidItem; type?: string};
  DetailFollowMember: Followed;
  DetailFollowInsurance: {item: PolicyChaseRow};
  DetailInstallment: {item: OpenRecord & {quo_num: string}; header?: string};
  DetailMyInsurance: {item: FollowItem};
  DetailWait: {item: {quo_num: string; prb?: string}};
  DetailWaitNon: {item: OpenRecord & {quo_num: string; flow?: string}};
  EditDetail: {quo_num: string};
  EditDetailNon: {quo_num: string};
  /** `flow` is a line of the files, by default motor. */
  FileCampign: {flow?: string; header?: string};
  FileCampignScene: Routes['FileCampign'];
  /** Opened by the type of the job that was handed in, or with none. */
  FollowScene: {flow?: string; header?: string};
  ForgotPassword: {isRegister?: boolean};
  /** `quo_num` is the quotation whose points are played with. */
  Game: {quo_num?: string};
  History: {flow?: string};
  /** `type_ins` names the line's picture, `item` a car whose price is known. */
  KeyScene: {flow?: string; header?: string; type_ins?: string; item?: OpenRecord};
  LifeBestSellerScene: Routes['LifePackageRankScene'];
  LifeCompanyListScene: ForTypedCustomer & {flow?: string; header?: string; member?: boolean};
  /** Issues the quotation. */
  LifeDetailScene: ForTypedCustomer & {flow?: string; item: LifePackageChoice; header: string};
  LifeDocumentScene: {header?: string};
  LifeMenuScene: {flow?: string; header?: string};
  LifePackageCompanyScene: ForTypedCustomer & {item: LifeInsurer; header: string};
  LifePackageDetailScene: ForTypedCustomer & {flow?: string; item: LifePackageSet; header: string};
  /** The packages of one type. */
  LifePackageRankScene: ForTypedCustomer & {flow?: string; type: string; header: string};
  /** The questions for who pays the premium. `item` has the answers of the insured. */
  LifePayerQuestionScene: Routes['LifeQuestionScene'];
  /** The application form. */
  LifePersonalInfoScene: {flow?: string; item: LifeInformation; header: string; member?: boolean};
  LifeQuestionScene: {flow?: string; item: LifeApplication; header: string};
  LifeQuotationScene: {flow?: string; item: LifeQuotationItem; header: string};
  LifeScene: {flow?: string; header?: string};
  LifeSignScene: {flow?: string; item: {quo_num: string}; header: string};
  /** What the customer has answered about their needs. */
  LifeSuggestScene: {flow?: string; item: ValueMap; header: string};
  LifeSummaryScene: ForTypedCustomer & {flow?: string; item: LifePackageChoice; header: string};
  Lucky: Routes['Game'];
  /** The people whom `item_card` has brought in; without its `cuscode` those of the user. */
  Member: {item_card?: MemberCounts};
  MemberL3: Routes['Member'];
  MyInsuranceScene: {flow?: string};
  /** `type_ins` names the line's picture. */
  NonMotorKeyScene: {flow: NonMotorFlow; header: string; type_ins?: string};
  /** The choosers write the coupon and the gift back among the parameters. */
  Payment: {item: OpenRecord & {quo_num: string; tanachart_customize?: unknown}; flow?: string} & CouponChoice &
    GiftChoice;
  /** `backTo` is the screen to which the arrow and the back key lead. */
  PaymentLifeScene: {
    flow?: string;
    item: LifeInformation;
    header: string;
    backTo?: RouteName;
  } & CouponChoice;
  PaymentMem: Routes['Payment'];
  PaymentMemNon: Routes['PaymentNon'];
  PaymentMemberLifeScene: Routes['PaymentLifeScene'];
  /** The line stands in `item` or beside it. */
  PaymentNon: {item: OpenRecord & {quo_num: string}; flow?: string} & CouponChoice;
  PreviewEndorse: {item: OpenRecord & {quo_num: string}};
  PreviewFile: {item: CampaignFile; company_name?: string};
  /** The files of a stage, the job, and which stage it is. */
  PreviewFollow: {data: readonly (string | null | undefined)[]; state: OpenRecord; press: {press?: string}};
  Quotation: {
    header?: string;
    item: IssuedItem;
    /** Addresses of the insurers' answers to a price check. */
    files?: readonly string[];
    /** The quotation of each of these files. */
    all_quo?: readonly IssuedItem[];
  };
  PayComPos: Routes['AllComPos'];
  /** `active` is the position of the tab to show. */
  ReportCom: {item?: OpenRecord & {active?: number}};
  /** The winners of the prize that `header` names. */
  RewardNoti: {header?: string};
  /** `flow` is the Thai name of an insurance type. */
  Sales: {flow?: string};
  SaleTele: Routes['Sales'];
  /** The jobs of a member. `filter` is the label of the period. */
  SalesDetail: {item: SalesMemberRow; filter: string; date_filter: {startOf: string; endOf: string; filter: string}};
  /** All values of the payment screen, to which the choice goes back. */
  SelectCoupon: PaymentRecord & {coupon_route: RouteName};
  SelectProduct: Routes['SelectCoupon'];
  /** One month's policies that run out. `date_filter` is "YYYY-MM" of the common era. */
  SelfExp: {filter: string; date_filter: string; type: string};
  Slot: Routes['Game'];
  /** `filter` is a line of insurance, or "ค้างชำระ" for what is overdue. */
  StatusInstallment: {filter?: string; flow?: string; header?: string};
  TeamExp: Routes['SelfExp'];
  /** `item` has the figures of all weeks. */
  WaitCom: {item?: CommissionSummary};
  WaitComPos: Routes['AllComPos'];
  Work1: {item: OpenRecord; state: PaymentRecord; flow?: string};
  Work1Disease: PaidQuotation;
  Work1Health: PaidQuotation;
  Work1Home: PaidQuotation;
  Work1Miscell: PaidQuotation;
  Work1Non: PaidQuotation;
  Work1PA: PaidQuotation;
  Work1Trans: PaidQuotation;
  Work1Travel: PaidQuotation;
  Work2: {item: OpenRecord; state: JobRecord; flow?: string};
  /** `formOBJ` holds the answers of the first step by themselves. */
  Work2Non: {item: OpenRecord; state: JobRecord; flow: NonMotorFlow; formOBJ: ValueMap};
  WorkLifeScene: {item: LifeInformation; state: PaymentRecord; flow: string};
}

/**
 * The parameters of all screens by route name. Whoever opens a screen, and the screen itself, are checked against its
 * entry.
 */
export interface Routes extends ShellRoutes, WithoutRecord<PlainRoutes>, RecordRoutes {}

export type RouteName = keyof Routes;

/** The screens of the tabs. */
export type ScreenName = Exclude<RouteName, keyof ShellRoutes | 'ChangePassword' | 'ForgotPassword'>;

/** A listed name, or a text that only the server knows. */
export type Known<Name extends string> = Name extends RouteName ? Name : string extends Name ? string : RouteName;

/** The parameters of a route. A name that is known only at run time takes any. */
export type ParamsOf<Name extends string> = Name extends RouteName ? Routes[Name] : RouteParams;

/** They may be left out where none of them is needed. */
export type Given<Name extends string> =
  object extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
