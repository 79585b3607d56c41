/*
 * Defines the request paths of the app's servers and ties the types of request bodies and results
 * to them. `path` returns its argument unchanged, so these types exist only for the compiler.
 * Where a value belongs in the query string, `path1` and `path2` create a function instead, and
 * the caller must call it with the value to get the path. The names in paths, queries and bodies
 * are part of the servers' interfaces, so they can't be renamed or respelled here alone. Only the
 * full URLs at the end depend on `settings`.
 */
import type {HolidayText} from '@/core/lib/dates/coverDates';
import type {PeriodChoices} from '@/core/lib/dates/monthPeriod';
import type {PayChannel} from '@/core/lib/payment/channels';
import type {
  AdviserDetail,
  ChatMutes,
  Dashboard,
  IdentityRequest,
  ProfileAnswers,
  ProfileChange,
  SalesContact,
  ScannedDocument,
  StaffRequest,
  TitleRecord,
  UserDevice,
  UserProfile,
} from '@/core/records/account';
import type {CarBrand, CarDetails, KeyDefaults, MotorCheckItem, MotorDefaults} from '@/core/records/car';
import type {ChatGroup, ChatMessage, Id, ReadReceipt, Unread} from '@/core/records/chat';
import type {
  CheerReport,
  CommissionRow,
  CommissionSummary,
  PaidCommissions,
  ReferralCommissionRow,
  ReportWeek,
  WeekChip,
} from '@/core/records/commission';
import type {CouponGroup, CouponItem, GiftItem, PromotionCoupon} from '@/core/records/coupon';
import type {
  CovidApplication,
  CovidDefaults,
  CovidFollowDetail,
  CovidOrder,
  CovidPlan,
  SavedCovidSale,
} from '@/core/records/covid';
import type {
  ChaseEntry,
  EndorseEntry,
  EndorseReportRow,
  PolicyChaseRow,
  SentEndorsement,
} from '@/core/records/followup';
import type {CalendarEventItem, HomeNews, NotificationItem} from '@/core/records/home';
import type {
  InstallmentContract,
  InstallmentListItem,
  InstallmentNotice,
  InstallmentPayment,
} from '@/core/records/installment';
import type {
  FollowCovidItem,
  FollowDetail,
  FollowItem,
  FormRequest,
  HomeLists,
  JobDetail,
  JobEndorsements,
  JobHistoryRecord,
  JobLists,
  JobRequirements,
  JobsRequest,
  Places,
  RecipientChange,
  SentForm,
  SubmittedAnswers,
  TransportLists,
} from '@/core/records/job';
import type {
  IssuedLifeQuotation,
  LifeApplication,
  LifeDocumentSet,
  LifeInsurer,
  LifeKeyPackages,
  LifePackageSet,
  LifePremium,
  LifePremiumRequest,
  LifeQuotationRequest,
  LifeSigningRecord,
  LifeSummary,
  LifeSummaryRequest,
  SavedLifeInformation,
  SaveLifePlanRequest,
  SignMethod,
} from '@/core/records/life';
import type {CampaignFile, CampaignInsurer, GuideVideo} from '@/core/records/material';
import type {KeyLists, NonMotorPlan, SearchLists} from '@/core/records/nonMotor';
import type {
  CardLink,
  CardLinkRequest,
  CommissionDetail,
  CommissionRequest,
  ExtraCommission,
  FinalPayment,
  InstalmentRules,
  MoneyValue,
  PaidSale,
  PaymentDetail,
  PaymentRecord,
  SentChoices,
  ThaiQr,
  ThaiQrRequest,
} from '@/core/records/payment';
import type {PlaceGroup} from '@/core/records/place';
import type {
  CustomizedPriceRequest,
  DiscountedPrice,
  DriverPriceRequest,
  MotorPlan,
  MotorPrices,
} from '@/core/records/plan';
import type {PolicyFacts} from '@/core/records/policy';
import type {PriceCheckAnswer, PriceCheckLists, PriceCheckRequest} from '@/core/records/priceCheck';
import type {
  IssuedQuotation,
  PlanChoice,
  QuotationRequest,
  SavedPlans,
  SavedQuotation,
  SaveQuotationRequest,
  WaitItem,
} from '@/core/records/quotation';
import type {BonusFigures, CampaignCheck, RankRequest, RenewalRanking, SalesRanking} from '@/core/records/ranking';
import type {RenewalItem, RenewalSummary} from '@/core/records/renewal';
import type {
  ActiveGame,
  RewardHistoryItem,
  RewardHistoryReply,
  RewardItem,
  SpinRecord,
  WinnerRow,
} from '@/core/records/reward';
import type {SalesTotals, TaxCertificate, YearSales, YearSalesRequest} from '@/core/records/salesReport';
import type {
  AccumulatedSales,
  MemberCounts,
  SalesJobRow,
  SalesMemberRow,
  SalesPeriod,
  SalesRequest,
  TeamMemberRow,
  TeleSales,
  TeleSalesMonth,
} from '@/core/records/team';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption, ValueMap} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import {settings} from '../config';

/**
 * A request path. Its type also defines the request body and the `result` of the response, which is `unknown` by
 * default.
 */
export type Path<Result = unknown, Body extends object = object> = string & {
  /**
   * Never set at run time: a path is just a string, so reading `result` gives `undefined`. The
   * property lets generic code infer `Result` from a path that it receives. It must stay optional,
   * as otherwise a plain string couldn't be assigned to `Path`.
   */
  readonly result?: Result;
  /**
   * Exists only for the compiler, like `result`. The default, `object`, accepts any object, so the
   * fields of a body aren't checked if a path is declared without a body type.
   */
  readonly body?: Body;
};

/**
 * The types that `encodeURIComponent` accepts. `null` and `undefined` are left out on purpose of
 * type checking: they would become the texts "null" and "undefined" in the query, and the server
 * couldn't tell them from real values.
 */
type QueryValue = string | number | boolean;

/**
 * Returns `url` itself and only attaches the types. TypeScript can't infer `Result` and `Body`
 * from the text, so each declaration states them. If they are left out, the result is `unknown`
 * and must be narrowed before use.
 */
const path = <Result = unknown, Body extends object = object>(url: string): Path<Result, Body> => url;
/** Returns a function that adds the query parameter `key` with a given value to a path. */
const path1 =
  <Result = unknown>(url: string, key: string) =>
  (value: QueryValue): Path<Result> =>
    `${url}?${key}=${encodeURIComponent(value)}`;
/** Like `path1`, with two query parameters. */
const path2 =
  <Result = unknown>(url: string, key1: string, key2: string) =>
  (value1: QueryValue, value2: QueryValue): Path<Result> =>
    `${path1(url, key1)(value1)}&${key2}=${encodeURIComponent(value2)}`;

// Main API, "/auth": sign-in, profile, devices, passwords
export const LOGIN = path<
  {access_token: string},
  {email: string; password: string; token_noti: string; device_id: string}
>('/auth/login');
export const GET_PROFILE = path<UserProfile>('/auth/profile');
export const UPDATE_PROFILE_IMG = path<unknown, {img_profile: PickedFile}>('/auth/update_profile_img');
export const GET_POLICY = path<string>('/auth/get_policy');
/**
 * Both fields are optional, so a request can contain one without the other. Each may be a boolean
 * or a string.
 */
export const UPDATE_POLICY = path<unknown, {pdpa1?: boolean | string; pdpa2?: boolean | string}>('/auth/update_policy');
export const UPDATE_BOOK_IMG = path<unknown, {file_bookbank: PickedFile}>('/auth/update_bookbank_img');
/**
 * Only `cuscode` is required. The address fields and the signature can therefore be sent in
 * separate requests.
 */
export const UPDATE_FORM_AGENT = path<
  unknown,
  {cuscode: string; province_cur?: string; area_cur?: string; signature?: PickedFile}
>('/auth/update_form_agent');
export const CHECK_DEVICE = path<readonly UserDevice[], {device_id: string}>('/auth/check_device');
/**
 * The result can be `null`, so check it before reading `cuscode` or `name`. `profile_img` may be
 * missing even if there is a user.
 */
export const CHECK_USER_IN_DEVICE = path<
  {cuscode: string; name: string; profile_img?: string} | null,
  {device_id: string}
>('/auth/check_user_device');
export const UPDATE_DEVICE = path<unknown, {device_id: string; cuscode: string; publicKey: string}>(
  '/auth/update_device',
);
export const BACKLIST_DEVICE = path<unknown, {device_id: string}>('/auth/backlist_device');
export const GET_DETAIL_MEM = path<AdviserDetail>('/auth/detail_mem');
/**
 * Returns a `Partial` of the record that `GET_DETAIL_MEM` returns in full. Any field may be
 * missing here, so don't replace a complete record with this result without a check.
 */
export const CHANGE_MEM = path<Partial<AdviserDetail>, StaffRequest>('/auth/change_mem');
/**
 * A function, as the e-mail address is part of the query. `path1` encodes it, which matters for
 * addresses with a plus sign: "+" becomes "%2B", whereas many servers would read a bare "+" in a
 * query as a space.
 */
export const FORGOT_PASSWORD = path1<{tel: string}>('/auth/forgot_password', 'email');
/**
 * Takes the e-mail address and the one-time code together with the new password. The
 * `ChangePassword` route has the same `email` and `otp` as required parameters, and `CHECK_OTP`
 * takes the same pair, so keep the three in step.
 */
export const CHANGE_PASSWORD = path<unknown, {new_password: string; email: string; otp: string}>(
  '/auth/change_password',
);
export const LOGOUT = path<unknown, {device_id: string}>('/auth/logout');
export const EDIT_PROFILE = path<unknown, ProfileChange>('/auth/edit_profile');
export const REGISTER = path<unknown, {name: string; tel: string; email: string; password: string}>('/auth/register');
export const GET_VERSION = path<{version: string; arr_detail: string[]}>('/auth/get_version');
export const UPDATE_CARD = path<unknown, ProfileAnswers>('/auth/update_card_ins');
/**
 * Both flags are optional, so a missing flag has to be handled as well as its set and unset
 * values.
 */
export const CHECK_CARD = path<{checkCard?: ServerFlag; checkMember?: ServerFlag}>('/auth/check_card');

// Main API, "/system": quotations, jobs, payment details, endorsements, life insurance sales
export const GET_WAIT_ALL = path<readonly WaitItem[]>('/system/get_wait_all');
/**
 * Has the same request and row types as `GET_HISTORY_ALL`. Code that loads or shows one of these
 * lists can therefore work with the other if it gets the path as an argument.
 */
export const GET_FOLLOW_ALL = path<readonly FollowItem[], JobsRequest>('/system/get_follow_all');
export const GET_HISTORY_ALL = path<readonly FollowItem[], JobsRequest>('/system/get_history_all');
export const GET_CAL_COM = path<CommissionDetail, CommissionRequest>('/system/get_detail_cal_com');
/**
 * The `SAVE_PLAN` paths for motor and non-motor cover share their result type, and all but
 * `SAVE_PLAN_KEY_NON` also share their body type. The compiler therefore can't detect that a sale
 * is sent to the path of another line of business.
 */
export const SAVE_PLAN_KEY = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-key');
/**
 * Call it with the quotation number to get the path: `GET_DETAIL_PLAN('Q1')` returns
 * "/system/get_detailplan_by_quonum?quo_num=Q1". Passing the function itself to a request is a
 * type error, as it isn't a string.
 */
export const GET_DETAIL_PLAN = path1<PaymentDetail>('/system/get_detailplan_by_quonum', 'quo_num');
export const GET_DETAIL_WORK = path1<JobDetail>('/system/get_detailwork_by_quonum', 'quo_num');
export const SAVE_TASK_FINAL = path<unknown, SubmittedAnswers>('/system/save-task-final');
export const GET_COM_CHEER = path<ExtraCommission, {quo_num: string; chanel_main: PayChannel}>('/system/get_com_cheer');
export const GET_TRACK_INS = path<{date_click?: string}>('/system/get_track_ins');
/**
 * One path serves both cases, and `flow` tells the server which one is meant. The type allows only
 * these two texts.
 */
export const INSERT_UPDATE_TRACK_INS = path<unknown, {flow: 'new' | 'update'}>('/system/insert_update_trackIns');
/**
 * Takes the same `SubmittedAnswers` as `SAVE_TASK_FINAL`. `GET_DETAIL_EDIT` returns this type too,
 * so answers that it has loaded can be changed and sent back without being converted.
 */
export const EDIT_WORK = path<unknown, SubmittedAnswers>('/system/edit-task-final');
export const EDIT_WORK_NON = path<unknown, SubmittedAnswers>('/system/edit-task-final-non');
/**
 * Returns a list of `JobHistoryRecord`, the type that the `PreviewFollow` route expects as its
 * `state`.
 */
export const GET_DETAIL_HISTORY = path1<readonly JobHistoryRecord[]>('/system/get_detailhistory_all', 'quo_num');
export const GET_DETAIL_FOLLOW = path1<FollowDetail>('/system/get_detail_follow', 'quo_num');
export const EDIT_ADDRESS_SEND = path<unknown, RecipientChange>('/system/edit-address-send');
export const SAVE_PLAN = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan');
export const GET_4_PLANPRB = path1<SavedPlans>('/system/get_planprb_by_quonum', 'quo_num');
export const GET_4_PLANAUTO = path1<SavedPlans>('/system/get_plancampaign_by_quonum', 'quo_num');
export const SELECT_PLAN = path<unknown, PlanChoice>('/system/select-plan');
export const SAVE_PLAN_AUTO = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-auto');
/**
 * The constant and its path use different words: this one requests "get_impediment". Search for
 * the path as well as the constant when tracing a request.
 */
export const GET_ENDORSE = path1<JobEndorsements>('/system/get_impediment', 'quo_num');
export const GET_TODAY_ENDORSE = path1<{todayClick: ServerFlag}>('/system/get_today_click_endorse', 'quo_num');
/**
 * Declared without a result type, as is `DELETE_WAIT`. The response is `unknown`, so callers can
 * wait for the request to finish but can't read fields from the response without narrowing it.
 */
export const FOLLOW_ENDORSE = path1('/system/follow-endorse', 'quo_num');
export const GET_ENDORSE_LOG = path1<readonly EndorseEntry[]>('/system/get-endorse-log', 'quo_num');
export const SAVE_ENDORSE = path<unknown, SentEndorsement>('/system/save-endorse');
export const DELETE_WAIT = path1('/system/delete_wait_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_COVID = path1<SavedCovidSale>('/system/get_detailplan_covid_by_quonum', 'quo_num');
/**
 * Returns `SavedPlans` like `GET_4_PLANPRB` and `GET_4_PLANAUTO`, but isn't a function like them:
 * the quotation number goes into the body, together with an optional `flow`.
 */
export const GET_NON_PLANAUTO = path<SavedPlans, {quo_num: string; flow?: string}>(
  '/system/get_non_plancampaign_by_quonum',
);
/**
 * Has the same body type as `SELECT_PLAN`, so only the choice of the path separates non-motor from
 * motor plans.
 */
export const SELECT_PLAN_NON = path<unknown, PlanChoice>('/system/select-plan-nonmotor');
export const SAVE_PLAN_HOME = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-home');
export const SAVE_PLAN_HEALTH = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-health');
export const SAVE_PLAN_PA = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-pa');
export const SAVE_PLAN_TRANS = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-trans');
export const SAVE_PLAN_TRAVEL = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-travel');
export const SAVE_TASK_NONMOTOR_FINAL = path<unknown, SubmittedAnswers>('/system/save-task-nonmotor-final');
export const SAVE_TASK_HOME_FINAL = path<unknown, SubmittedAnswers>('/system/save-task-home-final');
export const SAVE_PLAN_MISCELL = path<SavedQuotation, SaveQuotationRequest>('/system/save-plan-miscell');
export const SAVE_PLAN_LIFE = path<SavedQuotation, SaveLifePlanRequest>('/system/save-plan-life');
export const SAVE_INFORMATION_LIFE = path<unknown, LifeApplication>('/system/save-information-life');
/**
 * Reads by quotation number what is known of a life application. Its type, `SavedLifeInformation`,
 * is declared separately from the `LifeApplication` that `SAVE_INFORMATION_LIFE` takes, so don't
 * assume that a loaded record can be sent back as it is.
 */
export const GET_INFORMATION_LIFE = path1<SavedLifeInformation>('/system/get_information_life_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_LIFE = path1<PaymentDetail>('/system/get_detailplan_life_by_quonum', 'quo_num');
export const SAVE_TASK_LIFE_FINAL = path<unknown, SubmittedAnswers>('/system/save-task-final-life');
export const SAVE_PLAN_LIFE_KEY = path<SavedQuotation, SaveLifePlanRequest>('/system/save-plan-life-key');
export const SAVE_PLAN_LIFE_FOA = path<unknown, ValueMap>('/system/save-plan-life-foa');
/**
 * Needs the insurance type as a second argument, as do the paths for home and health. The order
 * matters, because both arguments have the same type: `GET_DETAIL_PLAN_PA('Q1', 'PA')` ends in
 * "?quo_num=Q1&type_insure=PA". Thai names can be passed as they are: `path2` encodes each letter
 * as three bytes, for example "ก" as "%E0%B8%81".
 */
export const GET_DETAIL_PLAN_PA = path2<PaymentDetail>('/system/get_detailplan_pa_by_quonum', 'quo_num', 'type_insure');
export const GET_DETAIL_PLAN_HOME = path2<PaymentDetail>(
  '/system/get_detailplan_home_by_quonum',
  'quo_num',
  'type_insure',
);
/**
 * Takes only the quotation number. As TypeScript lets a function with fewer parameters stand in
 * for one with more, this can still be stored in a table beside the two-argument functions. The
 * extra argument is then ignored.
 */
export const GET_DETAIL_PLAN_TRANS = path1<PaymentDetail>('/system/get_detailplan_trans_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_TRAVEL = path1<PaymentDetail>('/system/get_detailplan_travel_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_HEALTH = path2<PaymentDetail>(
  '/system/get_detailplan_health_by_quonum',
  'quo_num',
  'type_insure',
);
export const GET_DETAIL_PLAN_DISEASE = path1<PaymentDetail>('/system/get_detailplan_disease_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_RISK = path1<PaymentDetail>('/system/get_detailplan_risk_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_MISCELL = path1<PaymentDetail>('/system/get_detailplan_miscell_by_quonum', 'quo_num');
export const GET_DETAIL_PLAN_GROUP = path1<PaymentDetail>('/system/get_detailplan_group_by_quonum', 'quo_num');
/**
 * Unlike the `SAVE_PLAN` paths above, this one isn't tied to one line of business by its name. The
 * body must therefore contain `flow` in addition to the usual request.
 */
export const SAVE_PLAN_KEY_NON = path<SavedQuotation, SaveQuotationRequest & {flow: string}>(
  '/system/save-plan-key-non',
);
/**
 * `selected` may be one plan or a list of plans, so a caller needn't wrap a single plan in an
 * array.
 */
export const UPDATE_CUSTOMER_LOGS = path<unknown, {selected: MotorPlan | readonly MotorPlan[]; uuid?: string}>(
  '/system/updateCustomerLogs',
);
export const GET_CAMPAIGN_SALE = path('/system/get_sale_campaign');
export const GET_CAMPAIGN_SALE_RENEW = path<RenewalRanking>('/system/get_sale_campaign_renew');

// Main API, "/default": option lists, holidays, checks
export const GET_DEFAULT_KEY = path<KeyDefaults>('/default/key_scene');
/**
 * The wrapper makes the argument optional, which the function returned by `path1` doesn't allow.
 * It is still a function, so write `GET_DEFAULT_WORK1()` when there is no company to pass.
 */
export const GET_DEFAULT_WORK1 = (company: QueryValue = '') => path1<JobLists>('/default/work1', 'company')(company);
export const GET_DEFAULT_WORK1SOMPO = path('/default/work1sompo');
export const GET_DEFAULT_WORK1TRANS = path<TransportLists>('/default/work1trans');
/**
 * Created by `path1` directly, so the company is required here, in contrast to
 * `GET_DEFAULT_WORK1`.
 */
export const GET_DEFAULT_WORK1HOME = path1<HomeLists>('/default/work1home', 'company');
export const GET_HOLIDAY = path('/default/get_holiday');
/**
 * Checks one day, which is sent as text in `full_day`. Both fields of the result are optional, so
 * the text can be missing even when the flag is set.
 */
export const CHECK_HOLIDAY = path<{status_holiday?: ServerFlag; text_holiday?: HolidayText}, {full_day: string}>(
  '/default/check_holiday',
);
export const GET_DEFAULT_AUTO = path<MotorDefaults>('/default/auto_scene');
/** Endpoint for the years that users can select in the sales, tax and commission reports. */
export const GET_DEFAULT_COM = path<{data_years: readonly FieldOption[]}>('/default/com_scene');
/**
 * The result is the flag itself, not an object that contains it.
 */
export const GET_STATUS_REGISTER = path<ServerFlag>('/default/status_register');
export const GET_EMAIL = path<readonly SalesContact[]>('/default/email_sale');
export const GET_DEFAULT_DETAIL_CODE = path<{type: readonly FieldOption[]; channel_buy: readonly FieldOption[]}>(
  '/default/detail_code',
);
/**
 * The paths for home, health, PA, transport, travel and miscellaneous cover all return
 * `SearchLists`, so one search form can serve them. `GET_PRICE_HOME` and its neighbours cover the
 * same six lines: a new line that can be compared needs a path in both groups.
 */
export const GET_DEFAULT_HOME = path<SearchLists>('/default/home');
export const GET_DEFAULT_HEALTH = path<SearchLists>('/default/health');
export const GET_DEFAULT_PA = path<SearchLists>('/default/pa');
/**
 * `role` can be missing or `null`, so provide an empty list before passing it to a field that
 * expects options.
 */
export const GET_PA_ROLE = path<{role?: readonly FieldOption[] | null}, {type_personal?: string}>('/default/pa_role');
export const GET_DEFAULT_TRANS = path<SearchLists>('/default/trans');
export const GET_DEFAULT_TRAVEL = path<SearchLists>('/default/travel');
export const GET_DEFAULT_MISCELL = path<SearchLists>('/default/miscell');
export const GET_LIFE_KEY_PACKAGE = path<LifeKeyPackages, {company: string}>('/default/key-packages-life');
/**
 * The nine `GET_DEFAULT_KEY` paths for non-motor cover share the type `KeyLists`. They include
 * three lines without a price comparison: risk, disease and group. Each of the nine has a
 * counterpart among the `GENERATE_QUO_KEY` and `GET_DETAIL_PLAN` paths, so a new line has to be
 * added in all three groups.
 */
export const GET_DEFAULT_KEY_HOME = path<KeyLists>('/default/key_scene_home');
export const GET_DEFAULT_KEY_RISK = path<KeyLists>('/default/key_scene_risk');
export const GET_DEFAULT_KEY_PA = path<KeyLists>('/default/key_scene_pa');
export const GET_DEFAULT_KEY_TRANS = path<KeyLists>('/default/key_scene_trans');
export const GET_DEFAULT_KEY_TRAVEL = path<KeyLists>('/default/key_scene_travel');
export const GET_DEFAULT_KEY_HEALTH = path<KeyLists>('/default/key_scene_health');
export const GET_DEFAULT_KEY_DISEASE = path<KeyLists>('/default/key_scene_disease');
export const GET_DEFAULT_KEY_MISCELL = path<KeyLists>('/default/key_scene_miscell');
export const GET_DEFAULT_KEY_GROUP = path<KeyLists>('/default/key_scene_group');
export const GET_PLACE = path<readonly PlaceGroup[], {location: string}>('/default/get_place');
/**
 * Both filters are optional. `no_car` may be a number or a string, so callers can pass on
 * whichever form they have.
 */
export const GET_TYPE_INSTALLMENT = path<InstalmentRules, {type?: string; no_car?: number | string}>(
  '/default/get_type_installment',
);
export const CHECK_ID_MOTOR = path<unknown, {id_motor2: string}>('/default/check_id_motor');
/** Endpoint for the months and years (in the Buddhist era) that users can select in the renewal and bonus reports. */
export const GET_YEAR = path<PeriodChoices>('/default/get_year');

// Main API, "/car": car catalogue
export const GET_BRAND_ALL = path1<readonly CarBrand[]>('/car/get_brands_all', 'power');
/**
 * Second step in selecting a car: brand, year, series, then subseries. Each step passes the ID
 * chosen in the step before, and also `power`. For example, `GET_YEAR_BY_BRAND(5, 'EV')` returns
 * "/car/get_year_by_id_brand?id_brand=5&power=EV". When an earlier choice changes, the later lists
 * have to be loaded again.
 */
export const GET_YEAR_BY_BRAND = path2<readonly FieldOption[]>('/car/get_year_by_id_brand', 'id_brand', 'power');
export const GET_SERIES_BY_YEAR = path2<readonly FieldOption[]>('/car/get_series_by_id_year', 'id_year', 'power');
/**
 * The argument is the ID of the series, as the key `id_series` shows, although the path ends in
 * "by_id_subseries".
 */
export const GET_SUBSERIES_BY_SERIES = path2<readonly FieldOption[]>(
  '/car/get_subseries_by_id_subseries',
  'id_series',
  'power',
);
/**
 * All four values are required and must be strings. The keys have no `id_` prefix, unlike those of
 * `FIND_DETAIL_CAR`, so the two bodies can't be exchanged.
 */
export const GET_NOCAR = path<string, Record<'brands' | 'year' | 'series' | 'sub_series', string>>('/car/find_nocar');
/**
 * Needs the results of all four selection steps. The answer is a list, so be prepared for no car
 * or several cars.
 */
export const FIND_DETAIL_CAR = path<
  readonly CarDetails[],
  Record<'id_brand' | 'id_year' | 'id_series' | 'id_subseries', number | string>
>('/car/find_detail_car');
export const GET_YEAR_KEY = path<readonly FieldOption[]>('/car/get_year_key');
/** Endpoint for the models of a car brand. Without `year`, it returns those of all years. */
export const GET_SERIES_BY_YEAR_KEY = path<readonly FieldOption[], {year?: string; brand: string}>(
  '/car/get_series_by_id_year_key',
);

// Main API, "/quotation": quotation and invoice PDFs
export const GENERATE_QUO_KEY = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_key');
/**
 * The paths that create quotation PDFs share the types `QuotationRequest` and `IssuedQuotation`,
 * apart from the one for life insurance. A wrong path for a line of business therefore compiles
 * and only shows at run time.
 */
export const GENERATE_QUO_PRB = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_prb');
export const GENERATE_QUO_CAMPAIGN = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_campaign');
/**
 * Extends the same `InstallmentNotice` as `SMS_INSTALLMENT`, so one notice can be used for the
 * invoice and for the text message. `fine` may be left out. The result contains the URL of the
 * invoice.
 */
export const GEN_BILL_INSTALLMENT = path<{url: string}, InstallmentNotice & {fine?: MoneyValue}>(
  '/quotation/generate_pdf_invoice',
);
export const GENERATE_QUO_HOME = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_home');
export const GENERATE_QUO_HEALTH = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_health');
export const GENERATE_QUO_PA = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_pa');
export const GENERATE_QUO_TRANS = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_trans');
export const GENERATE_QUO_TRAVEL = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_travel');
export const GENERATE_QUO_MISCELL = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_miscell');
/**
 * Has its own request and result types, so code that handles the other quotations can't take this
 * path without a separate case.
 */
export const GENERATE_QUO_LIFE = path<IssuedLifeQuotation, LifeQuotationRequest>('/quotation/generate_pdf_life');
/**
 * From here on, the paths ending in "_key" are separate endpoints from those above.
 * `GENERATE_QUO_HOME` and `GENERATE_QUO_KEY_HOME` take the same body, so the caller has to know by
 * which way the quotation was made.
 */
export const GENERATE_QUO_KEY_HOME = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_home_key');
export const GENERATE_QUO_KEY_PA = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_pa_key');
export const GENERATE_QUO_KEY_TRANS = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_trans_key');
export const GENERATE_QUO_KEY_TRAVEL = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_travel_key');
export const GENERATE_QUO_KEY_HEALTH = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_health_key');
export const GENERATE_QUO_KEY_DISEASE = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_disease_key');
export const GENERATE_QUO_KEY_RISK = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_risk_key');
export const GENERATE_QUO_KEY_MISCELL = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_miscell_key');
export const GENERATE_QUO_KEY_GROUP = path<IssuedQuotation, QuotationRequest>('/quotation/generate_pdf_group_key');

// Main API, "/payment": saving payments, submitted jobs
export const SAVE_FINAL_TINSTALL = path<unknown, FinalPayment>('/payment/save-final-traninstall');
/**
 * The four `SAVE_FINAL` paths all take a `FinalPayment`, and none declares a result. The path is
 * chosen by the caller, and the compiler can't notice if it doesn't match the payment in the body.
 */
export const SAVE_FINAL_CINSTALL = path<unknown, FinalPayment>('/payment/save-final-creinstall');
export const SAVE_FINAL_TRAN = path<unknown, FinalPayment>('/payment/save-final-tran');
export const SAVE_FINAL_CREDIT = path<unknown, FinalPayment>('/payment/save-final-credit');
export const SAVE_PAYMENT_TRAN = path<unknown, SentChoices>('/payment/save-payment-tran');
/**
 * Returns the answers of a submitted non-motor job in the type that `EDIT_WORK_NON` takes. Use the
 * two together, and `GET_DETAIL_EDIT` with `EDIT_WORK`: mixing them compiles, as the types are the
 * same.
 */
export const GET_DETAIL_EDIT_NON = path1<SubmittedAnswers>('/payment/get_detail_edit_non', 'quo_num');
export const GET_DETAIL_EDIT = path1<SubmittedAnswers>('/payment/get_detail_edit', 'quo_num');
export const GET_DETAIL_PAYMENT = path1<PaidSale>('/payment/history-payment', 'quo_num');
/**
 * This and the other `SAVE_PAYMENT_TRAN` paths, including `SAVE_TRAN_LIFE`, accept the same
 * `SentChoices`, so shared payment code only has to vary the path.
 */
export const SAVE_PAYMENT_TRAN_NON = path<unknown, SentChoices>('/payment/save-payment-tran-nonmotor');
export const SAVE_PAYMENT_TRAN_HOME = path<unknown, SentChoices>('/payment/save-payment-tran-home');
export const SAVE_TRAN_LIFE = path<unknown, SentChoices>('/payment/save-payment-tran-life');

// Main API, "/installment": instalment contracts
export const GET_INSTALLMENTS = path<readonly InstallmentListItem[], {filter: string; status_filter?: string}>(
  '/installment/getInstallmentsAll',
);
export const GET_DETAIL_INSTALLMENT = path1<InstallmentContract>('/installment/getDetailByQuo', 'quo_num');
/**
 * The body refers to a document by `file_name`, which is a string and not a `PickedFile` as in the
 * profile uploads.
 */
export const UPLOAD_INS_DOC = path<unknown, {quo_num: string; ref: string; file_name: string}>(
  '/installment/upload_doc_installment',
);
export const INSERT_SLIP = path<unknown, InstallmentPayment>('/installment/insertTaskInstallment');
/**
 * The caller supplies both the phone number and the finished text; neither is optional.
 */
export const SMS_INSTALLMENT = path<unknown, InstallmentNotice & {tel: string; msg: string}>(
  '/installment/sms_installment',
);

// Main API, "/pricelist": motor price comparison
export const GET_PRICE_AUTO = path<MotorPrices, MotorCheckItem>('/pricelist/get_price_auto');
export const CAL_PREMIUM = path<{totalPrem: number}, CustomizedPriceRequest>('/pricelist/cal_customize_premium');
/**
 * Takes the same `MotorCheckItem` and returns the same `MotorPrices` as `GET_PRICE_AUTO`. The
 * `item` of the `CompareAuto` route fits both paths, while its `flow` tells voluntary from
 * compulsory cover.
 */
export const GET_PRICE_PRB = path<MotorPrices, MotorCheckItem>('/pricelist/get_price_prb');
export const CUSTOMIZE_THANACHART = path<DiscountedPrice, DriverPriceRequest>('/pricelist/cal_customize_thanachart');

// Main API, "/nonmotor": non-motor price comparison
export const GET_PRICE_HOME = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_home');
/**
 * All `GET_PRICE` paths for non-motor cover take `PolicyFacts` and return `NonMotorPlan` rows, the
 * row type that `CompareNonMotor` keeps in `pricelists_params`.
 */
export const GET_PRICE_HEALTH = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_health');
export const GET_PRICE_PA = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_pa');
export const GET_PRICE_TRANS = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_trans');
export const GET_PRICE_TRAVEL = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_travel');
export const GET_PRICE_MISCELL = path<readonly NonMotorPlan[], PolicyFacts>('/nonmotor/get_price_miscell');
/**
 * One path for all lines of business, selected by `flow` in the body. The result is a `ValueMap`,
 * so the compiler doesn't know which fields it contains.
 */
export const GET_DEFAULT_PARAMS = path<ValueMap, {flow: string}>('/nonmotor/get_default_params');

// Main API, "/company": insurers, campaign files, job requirements
export const GET_COMPANY_ALL = path1<readonly CampaignInsurer[]>('/company/get_all', 'filter');
export const GET_FILE_CAMPAIGN = path1<readonly CampaignFile[]>('/company/getFileCampaign', 'company');
export const GET_REQ_PHOTO = path1<JobRequirements>('/company/getReqPhoto', 'quo_num');
/**
 * Identifies the plan by three fields picked from the payment record, whereas `GET_REQ_PHOTO`
 * looks up a quotation number. If these fields are renamed in `PaymentRecord`, the compiler
 * reports an error here.
 */
export const GET_REQ_COVER = path<{isReqCover?: ServerFlag}, Pick<PaymentRecord, 'type_insure' | 'company' | 'plan'>>(
  '/company/getReqCover',
);

// Main API, "/code": price checks
export const GET_DATA_FORM = path<PriceCheckLists>('/code/getDataForm');
/**
 * Differs only in its capitals from `SEND_CODE_TRANFER`, which is a path of the website and not of
 * the main API. Check the import when using either.
 */
export const Send_Code_Tranfer = path('/code/sendCodeTranfer');
/**
 * Both lists come in one response and have the same row type. Once a row has left this object, its
 * type no longer shows which list it came from.
 */
export const GET_CHECK_PRICE = path<{
  code_tran: readonly PriceCheckRequest[];
  code_new: readonly PriceCheckRequest[];
}>('/code/getCheckprice');
export const SEND_MAIL_REPLY = path<unknown, {order_run: string}>('/code/sendMail');
export const GET_OREDER_NUM = path<{order_num: string}>('/code/getOrdernum');
/**
 * Takes the `order_run` of a price check, the only field that the `DetailCode` screen uses from
 * its `item`. The result is a list of answers, so it can be empty.
 */
export const GET_DETAIL_ORDER = path1<readonly PriceCheckAnswer[]>('/code/getDetailByOrder', 'order_run');
export const DELETE_CODE = path1('/code/deleteCode', 'order_run');

// Main API, "/covid": COVID cover
export const GET_COVID_PLAN = path<readonly CovidPlan[]>('/covid/getAllCovidPlan');
export const GET_COVID_DEFAULT = path<CovidDefaults>('/covid/getDefault');
export const SAVE_COVID_PAYMENT = path<unknown, CovidOrder>('/covid/saveCovidPayment');
export const GEN_COVID_COVER = path<unknown, {quo_num: string}>('/covid/generateCovidPDF');
/**
 * Returns a `SavedQuotation` like the `SAVE_PLAN` paths, although its body has a type of its own.
 */
export const SAVE_COVID_PLAN = path<SavedQuotation, CovidApplication>('/covid/saveCovidPlan');
export const GET_FOLLOW_COVID_ALL = path<readonly FollowCovidItem[]>('/covid/getFollowInsurance');
/**
 * Looks up one sale by quotation number. The list in `GET_FOLLOW_COVID_ALL` has a different row
 * type, so a row can't stand in for these details.
 */
export const GET_DETAIL_FOLLOW_COVID = path1<CovidFollowDetail>('/covid/getDetailFollowIns', 'quo_num');

// Main API, "/life": life packages and signing
export const GET_PACKAGES_SET_LIFE = path<readonly LifePackageSet[], {set_type?: string; company?: string}>(
  '/life/get-packages-set',
);
/**
 * Returns the same rows as `GET_PACKAGES_SET_LIFE` but declares no filters, so the same list
 * component can show both.
 */
export const GET_BEST_SELLER_LIFE = path<readonly LifePackageSet[]>('/life/get-best-seller-packages-set');
export const GET_COMPANIES_LIFE = path<readonly LifeInsurer[]>('/life/get-life-company');
export const GET_SUMMARY_LIFE = path<LifeSummary, LifeSummaryRequest>('/life/detail_summary');
export const GET_LIFE_APPLICANT = path<LifeSigningRecord, {quo_num: string}>('/life/get-life-applicant');
export const SIGN_APPLICANT = path<unknown, {quo_num: string; location: string; img_sign?: ''}>('/life/sign-applicant');
export const SAVE_SIGN_APPLICANT = path<unknown, {quo_num: string}>('/life/save-sign-applicant');
export const GET_LIFE_DOCUMENT_FILES = path<readonly LifeDocumentSet[]>('/life/get-life-documents');
/**
 * Has the same row type as `GET_COMPANIES_LIFE` but is a separate endpoint. Don't assume that both
 * contain the same insurers.
 */
export const GET_LIFE_COMPANIES_KEY = path<readonly LifeInsurer[]>('/life/get-life-company-key');
export const GET_LIFE_CAMPAIGN = path<readonly LifeDocumentSet[]>('/life/get-life-brochure');
export const GET_PREMIUM_LIFE = path<LifePremium, LifePremiumRequest>('/life/get-premium-life');
/**
 * `SignMethod` restricts the values that can be sent. The quotation number is in the body, as in
 * the other signing requests in this group.
 */
export const UPDATE_SIGN_METHOD = path<unknown, {quo_num: string; sign_method: SignMethod}>('/life/update-sign-method');
export const GET_SIGN_URL = path<{url: string}, {quo_num: string}>('/life/get-sign-url');

// Main API, "/rank": dashboards, ranks, team, commission lists
export const GET_DASHBOARD = path<Dashboard>('/rank/dashboard_profile');
/**
 * The three dashboards share the type `Dashboard`, so a screen can switch between them by changing
 * the path alone.
 */
export const GET_DASHBOARD_SALE = path<Dashboard>('/rank/dashboard_sale');
export const GET_DASHBOARD_KVX = path<Dashboard>('/rank/dashboard_kvx');
export const SAVE_CHANGE_RANK = path<unknown, RankRequest>('/rank/change_rank');
/**
 * Both flags are optional. A missing flag is `undefined`, so a comparison with one particular
 * value can give a different result from a test for truth.
 */
export const GET_OVER_DATE = path<{isOver30?: ServerFlag; isWait?: ServerFlag}>('/rank/get_over_date');
export const GET_CARD_INS = path<{isWait?: ServerFlag; cardStatus?: ServerFlag; checkRank?: ServerFlag}>(
  '/rank/get_card_ins',
);
export const GET_RANKING = path('/rank/leaderBoard');
export const GET_TOP_RECRUIT = path('/rank/getTopRecruit');
export const GET_ALL_MEMBER = path('/rank/get_all_member');
/**
 * Uses the same path as `GET_ALL_MEMBER` and differs only in its types: here `id_cus` and
 * `limit_f` are required and the rows are typed. If the path changes, change both constants.
 */
export const GET_ALL_MEMBER_L3 = path<readonly TeamMemberRow[], {id_cus: string; limit_f: number}>(
  '/rank/get_all_member',
);
/**
 * The paths for paid, waiting and all commissions return the same `ReferralCommissionRow`, so
 * their screens can share the code that shows a row.
 */
export const GET_COM_PAY = path<readonly ReferralCommissionRow[]>('/rank/get_com_pay');
export const GET_COM_WAIT = path<readonly ReferralCommissionRow[]>('/rank/get_com_wait');
export const GET_COM_ALL = path<readonly ReferralCommissionRow[]>('/rank/get_com_all');
export const GET_FILTER_COM = path<readonly WeekChip[]>('/rank/get_filter_com');
export const GET_FILTER_SALE = path<readonly SalesPeriod[]>('/rank/get_sale_filter');
export const GET_FILTER_KVX = path<readonly TeleSalesMonth[]>('/rank/get_filter_kvx');
export const GET_SALE_TEAM = path<readonly SalesMemberRow[], SalesRequest>('/rank/get_sale_team');
/**
 * Adds `cus_member` to the request of `GET_SALE_TEAM`. The filters of the team list can therefore
 * be reused when the jobs of one member are loaded.
 */
export const GET_SALE_MEMBER = path<readonly SalesJobRow[], SalesRequest & {cus_member: string}>(
  '/rank/get_sale_member',
);
export const GET_TOTAL_SALES = path<AccumulatedSales, SalesRequest>('/rank/get_total_sales');
/**
 * Takes a month and a filter instead of the `SalesRequest` that `GET_TOTAL_SALES` needs, and
 * returns a different type. The two can't be exchanged.
 */
export const GET_TOTAL_SALES_KVX = path<TeleSales, {monthOf: string; filter: string}>('/rank/get_total_sales_kvx');
export const GET_TOTAL_MEMBER = path1<MemberCounts>('/rank/get_total_member', 'id_cus');
export const SEARCH_MEMBER = path<readonly TeamMemberRow[], {text_search: string}>('/rank/search_member');
export const GET_RANK_SALE = path<SalesRanking>('/rank/get_rank_sale');

// Main API, "/report": reports
export const GET_RENEWAL = path('/report/get_renewal');
/**
 * Endpoint for the number and total premium of the policies that expire in a month. With `type`, it lists them instead:
 * all, only the renewed ones ("success"), or only the others ("wait").
 */
export const GET_REPORT_EXP = path<
  RenewalSummary | readonly RenewalItem[],
  {filter: string; date_filter: string; type?: string}
>('/report/get_dashboard_exp');
export const GET_REPORT_SALES = path<BonusFigures, {date_filter: string}>('/report/get_dashboard_sales');
export const CHECK_SPC_CAMPAIGN = path<CampaignCheck>('/report/special_campaign_check');
export const GET_DETAIL_FOLLOW_INSURANCE = path1<readonly ChaseEntry[]>(
  '/report/get_detail_follow_insurance',
  'quo_num',
);
export const GET_REPORT_FOLLOW_INSURANCE = path<readonly PolicyChaseRow[]>('/report/get_follow_insurance');
/**
 * The array isn't `readonly`, unlike those of most lists here, so the compiler lets callers sort
 * or change it in place. Copy it first if the response is shared, for example by a cache.
 */
export const GET_REPORT_ENDORSE = path<EndorseReportRow[]>('/report/get_follow_endorse');
export const GET_REPORT_ALL = path<CommissionSummary, {filter: string}>('/report/get_data_all');
export const GET_COM_PAID = path<PaidCommissions, ReportWeek>('/report/get_com_paid');
/**
 * Called with a year, as the weeks depend on it: `GET_COM_PAID_WEEK(2024)` ends in "?year=2024".
 * Load the weeks again when the year changes.
 */
export const GET_COM_PAID_WEEK = path1<{data_weeks: readonly FieldOption[]}>('/report/get_week', 'year');
/**
 * Returns the rows in parts, selected by `offset`. They are in `items`, not directly in the
 * result. Go back to the first offset when `filter` changes, or rows of two filters would be
 * mixed.
 */
export const GET_COM_NOPAID = path<{items: readonly CommissionRow[]}, {filter: string; offset: number}>(
  '/report/get_com_nopaid',
);
export const REPORT_GET_SALES = path<SalesTotals>('/report/get_sales');
export const REPORT_GET_SALES_YEAR = path<YearSales, YearSalesRequest>('/report/get_sales_year');
/**
 * Shares both types with `REPORT_GET_SALES_YEAR`, so the year report can switch to the team's
 * figures by changing only the path.
 */
export const REPORT_GET_SALES_TEAM = path<YearSales, YearSalesRequest>('/report/get_sales_team');
export const FOLLOW_INSURANCE = path<unknown, {quo_num: string}>('/report/follow_insurance');
/**
 * The year has the type of an option's `value`, so a choice from the `data_years` of
 * `GET_DEFAULT_COM` can be sent without being converted.
 */
export const GET_REPORT_TAX = path<readonly TaxCertificate[], {year: FieldOption['value']}>('/report/get_report_tax');
export const GET_COM_CHEER_KVX = path<CheerReport>('/report/report_comcheer_kvx');
export const DELETE_EXP = path1('/report/delete_report_exp', 'quo_num');
/**
 * Takes a whole `RenewalItem`, such as a row that `GET_REPORT_EXP` lists, and not just its
 * quotation number as `DELETE_EXP` does.
 */
export const SEND_SMS_EXP = path<unknown, RenewalItem>('/report/sms_exp');

// Main API, "/luckywheel": reward games
export const GET_REWARDS = path<readonly RewardItem[]>('/luckywheel/get_rewards');
/**
 * The points may arrive as a number or as text, or be missing. Convert them before calculating:
 * with "10", adding 1 would give "101" instead of 11.
 */
export const GET_TOTAL_POINT = path<{total_point?: number | string}>('/luckywheel/get_total_point');
/**
 * Counts spins for one quotation, whose number the game screens receive as an optional `quo_num`.
 * Make sure that there is one before calling this. The count can be text, as in `GET_TOTAL_POINT`.
 */
export const GET_SPIN_COUNT = path1<{spinCount?: number | string}>('/luckywheel/get_spin_count', 'quo_num');
export const SAVE_OR_UPDATE_POINT = path<unknown, SpinRecord>('/luckywheel/save_point');
export const GET_QUO_USE = path<{quo_num?: string}>('/luckywheel/get_quoNum_use');
export const SAVE_HISTORY_REWARD = path<unknown, RewardHistoryItem>('/luckywheel/save_history_reward');
/**
 * Returns a `RewardHistoryReply`, not a list of the `RewardHistoryItem` that `SAVE_HISTORY_REWARD`
 * takes.
 */
export const GET_HISTORY_REWARD = path<RewardHistoryReply>('/luckywheel/get_history_rewards');
export const SEND_NOTI_GOLD = path1('/luckywheel/send_noti_gold', 'id_reward');
export const GET_HISTORY_GOLD = path<readonly WinnerRow[]>('/luckywheel/get_gold_history');
export const GET_ROUTE_NAME = path<ActiveGame>('/luckywheel/get_route_name');

// Main API, "/coupon": coupons
export const GET_ALL_COUPONS = path<readonly CouponItem[]>('/coupon/get_all_coupon');
export const RECEIVE_COUPONS = path<unknown, {code_show?: string}>('/coupon/user_receive_coupon');
export const MY_COUPONS = path<readonly CouponGroup[], {status: string}>('/coupon/get_my_coupon');
/**
 * Sends the whole payment record, so that the coupons can be checked against the sale. The
 * parameters of `SelectCoupon` are built on the same type. `code_key` is only needed when there is
 * a code to check.
 */
export const CHECK_COUPONS = path<CouponGroup[], PaymentRecord & {code_key?: string}>('/coupon/check_condition');
export const GET_COUPON_PRO = path<PromotionCoupon, {code: string; quo_num: string}>(
  '/coupon/generateNewCouponPromotion',
);
/**
 * The query key is `coupon_code`, whereas `GET_COUPON_PRO` sends its code as `code` in the body.
 * Both return a `PromotionCoupon`.
 */
export const GET_COUPON_DETAIL = path1<PromotionCoupon>('/coupon/getDetailCouponPromtion', 'coupon_code');

// Main API, "/notification": notifications, monitoring, chat mute
export const GET_NOTI = path<{title?: string; description?: string}>('/notification/getLastNoti');
/**
 * Loads the notifications in parts by `offset`. `notificationParams` turns the `type` and `data`
 * of a row into the parameters of the screen to open.
 */
export const GET_NOTIFICATION_ALL = path<readonly NotificationItem[], {offset: number}>('/notification/getAll');
/**
 * The argument is sent as `no`: `READ_NOTIFICATION(12)` returns "/notification/read?no=12".
 */
export const READ_NOTIFICATION = path1('/notification/read', 'no');
export const LINE_MONITOR = path<unknown, {type: string; message: string}>('/notification/sendLineNoti');
/**
 * `cuscode` has to be present but may be `null`, so the muted chats can be sent for a device when
 * no user code is available.
 */
export const MUTE_CHAT_BY_DEVICE = path<unknown, ChatMutes & {cuscode: string | null; device_id: string}>(
  '/notification/muteChatByDevice',
);

// Main API, all other paths
export const GEN_FA_PDF = path<unknown, {cuscode: string}>('/cover/generateFormAgentPDF');
export const GET_NEWS_ALL = path<HomeNews>('/news/get_all');
export const GET_VIDEO = path<readonly GuideVideo[]>('/video/get_all_video');
export const APPMAN_VERIFY_IDENTITY = path<unknown, IdentityRequest>('/appman/create-case');
export const APPMAN_GET_TITLE = path<readonly TitleRecord[]>('/appman/getTitles');
export const CHECK_OTP = path<unknown, {email: string; otp: string}>('/sms/check_otp');
export const GET_PROVINCE = path<Places>('/address/getProvinces');
export const CONVERT_IMG = path<{url_download: string}, {url: string}>('/pdf/convert_img');
/**
 * `ocr_type` accepts only these two texts, so the compiler catches a misspelled one. Both kinds of
 * document return the same type.
 */
export const OCR_IDCARD = path<ScannedDocument, {quo_num: string; ocr_type: 'idcard' | 'bookcar'}>('/ocr/idcard-ocr');
export const GET_FROM_NON = path<SentForm, FormRequest>('/form/get_form_non');
/**
 * Selects a form by `flow` alone, while `GET_FROM_NON` needs a full `FormRequest`. Both return a
 * `SentForm`, so the same code can display either form.
 */
export const GET_FROM_SEARCH_NON = path<SentForm, {flow: string}>('/form/get_form_serach_non');
/**
 * Like `CHECK_COUPONS`, it sends the payment record and returns an array that callers may change.
 */
export const CHECK_PRODUCT = path<GiftItem[], PaymentRecord>('/product/get_all');
export const GET_CALENDAR_EVENT = path<readonly CalendarEventItem[]>('/calendar/get_event');
export const GET_LINK_CREDIT_CARD = path<CardLink, CardLinkRequest>('/2c2p/sms_credit_card');
export const GENERATE_QRCODE = path<ThaiQr, ThaiQrRequest>('/gen_number_format');

// Chat server
export const GET_CHAT_ROOMS = path('/chat/getAllRooms');
export const GET_CHAT_HISTORIES = path<readonly ChatMessage[], {roomId: Id}>('/chat/getChatHistories');
export const UPLOAD_FILE = path<string, {roomId: Id}>('/chat/uploadFile');
/**
 * The chat paths don't name the room uniformly: this one expects `room_id`, while
 * `GET_CHAT_HISTORIES` and others expect `roomId`. `user_id` may be `null` but can't be left out.
 */
export const GET_UNREAD_COUNT = path<Unread, {room_id: Id; user_id: string | null}>('chat/getUnreadMessageCount');
export const GET_UNREAD_COUNT_ALL = path<{totalUnreadCount?: number}, {user_id: string | null}>(
  'chat/getUnreadChatGroupCountByUsername',
);
/**
 * `ranks` may contain `undefined`. If such a list is converted with `JSON.stringify`, these
 * entries become `null` and keep their places.
 */
export const GET_CHAT_GROUP_CUSCODE = path<
  readonly ChatGroup[],
  {cuscode: string | null; ranks: readonly (number | undefined)[]}
>('/chat/getChatGroupByCusCode');
export const GET_READ_MEMBER_COUNT = path('chat/getReadMemberCount');
/**
 * Takes a list of receipts, so several messages can be reported in one request.
 */
export const NEW_MESSAGE_STS = path<unknown, {data: readonly ReadReceipt[]}>('chat/createNewMessageStatus');
export const ADD_USER_CHAT_GROUP = path<unknown, {roomId: Id; members: readonly (string | null)[]}>(
  'chat/addNewUserToExistingRoom',
);

// Website
export const SEND_CODE_TRANFER = path('/api-system/api-saveformtranfer.php');
/**
 * The website paths declare no types, so neither the fields of the body nor the response are
 * checked by the compiler.
 */
export const SEND_CODE_NEW = path('/api-system/api-saveformnew_new.php');
export const UPDATE_PROFILE_AX = path('/api-system/api_interface_cus.php');

// Full URLs
export const B2C_PATH = path<{link: string}>(`${settings.inviteServer}/api/v1/insurance/auth/inviteLink`);
/**
 * The image URLs are plain strings without a result or body type, in contrast to `B2C_PATH`. Like
 * it, they are put together once, when this module is first imported. A later change to
 * `settings.fileStore`, for example in a test, doesn't affect them.
 */
export const img_ocr = `${settings.fileStore}/asset/ocr_preview2.png`;
export const img_ocr_bookcar = `${settings.fileStore}/asset/ocr_bookcar.png`;
export const bg_game = `${settings.fileStore}/asset/bg_splashscreen.png`;
