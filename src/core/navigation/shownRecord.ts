import type {RecordRoutes, Routes} from './routes';

type Identity = string | number | boolean | null | undefined;

/** Joins the values that together identify a record. */
const joinParts = (...parts: Identity[]) => parts.map((part) => part ?? '').join(' ');

/** Used for screens that always show the same record or list, whatever their parameters. */
const single = () => undefined;
const bySale = ({item}: {item?: {quo_num?: string}}) => item?.quo_num;
const byQuotation = ({quo_num}: {quo_num: string}) => quo_num;
const byInstalment = ({quo_num, index}: Routes['Attach']) => joinParts(quo_num, index);
const byStage = ({state, press}: Routes['PreviewFollow']) => joinParts(state?.quo_num, press?.press);
const byLine = ({flow}: {flow?: string}) => flow;
const byPlay = ({quo_num}: Routes['Game']) => quo_num;
const byMember = ({item_card}: Routes['Member']) => item_card?.cuscode;
const byMonth = ({filter, date_filter, type}: Routes['SelfExp']) => joinParts(filter, date_filter, type);
const byInsured = ({item}: Routes['LifeSummaryScene']) => {
  const {company, set_package_name, pay_period, total_premium} = {...item?.summaryObj};
  const {birth_day, birth_month, birth_year, sex} = {...item?.DetailObj};
  return joinParts(company, set_package_name, pay_period, total_premium, birth_day, birth_month, birth_year, sex);
};

type Identities = {readonly [Name in keyof RecordRoutes]: (params: RecordRoutes[Name]) => Identity};

/** Like `identities` below, for screens that may only be open once for the same sale or job (see `activeSaleKey`). */
const saleIdentities = {
  Attach: byInstalment,
  CovidScene: bySale,
  DetailExp: bySale,
  DetailFollowInsurance: bySale,
  DetailWait: bySale,
  DetailWaitNon: bySale,
  EditDetail: byQuotation,
  EditDetailNon: byQuotation,
  LifePayerQuestionScene: bySale,
  LifePersonalInfoScene: bySale,
  LifeQuestionScene: bySale,
  LifeQuotationScene: bySale,
  LifeSignScene: bySale,
  Payment: bySale,
  PaymentLifeScene: bySale,
  PaymentMem: bySale,
  PaymentMemNon: bySale,
  PaymentMemberLifeScene: bySale,
  PaymentNon: bySale,
  PreviewEndorse: bySale,
  PreviewFollow: byStage,
  Work1: bySale,
  Work1Disease: bySale,
  Work1Health: bySale,
  Work1Home: bySale,
  Work1Miscell: bySale,
  Work1Non: bySale,
  Work1PA: bySale,
  Work1Trans: bySale,
  Work1Travel: bySale,
  Work2: bySale,
  Work2Non: bySale,
  WorkLifeScene: bySale,
} satisfies Partial<Identities>;

/**
 * Functions that return what identifies the record or list on a screen. The screen is remounted when this value
 * changes, so leave out parameters that are added later, such as a selected coupon. `item` may be missing although its
 * type requires it, as notifications can open a screen without it.
 */
const identities: Identities = {
  ...saleIdentities,
  AllComPos: single,
  AutoScene: ({flow, type_car, type_page}) => joinParts(flow, type_car, type_page),
  CalCom: single,
  ChangePassword: ({email}) => email,
  ChangeRank: single,
  Chat: ({roomId}) => roomId,
  Code: single,
  // Includes all values of `item`, as the prices depend on them.
  CompareAuto: ({flow, type_page, item}) => joinParts(flow, type_page, ...Object.values({...item})),
  ComInfo: ({item}) => joinParts(item?.quo_num, item?.count),
  CompareNonMotor: byLine,
  CustomerInfo: bySale,
  Customize: ({state}) => state?.plan_uuid,
  DetailCode: ({item}) => item?.order_run,
  DetailFollow: bySale,
  DetailFollowCovid: bySale,
  DetailFollowMember: bySale,
  DetailInstallment: bySale,
  DetailMyInsurance: bySale,
  FileCampign: byLine,
  FileCampignScene: byLine,
  FollowScene: byLine,
  ForgotPassword: single,
  Game: byPlay,
  History: byLine,
  KeyScene: ({flow, item}) => joinParts(flow, ...Object.values({...item})),
  LifeBestSellerScene: single,
  LifeCompanyListScene: single,
  LifeDetailScene: byInsured,
  LifeDocumentScene: single,
  LifeMenuScene: single,
  LifePackageCompanyScene: ({item}) => item?.company,
  LifePackageDetailScene: ({item}) => joinParts(item?.main?.company, item?.set_package_name),
  LifePackageRankScene: ({type}) => type,
  LifeScene: single,
  LifeSuggestScene: single,
  LifeSummaryScene: byInsured,
  Lucky: byPlay,
  Member: byMember,
  MemberL3: byMember,
  MyInsuranceScene: byLine,
  NonMotorKeyScene: byLine,
  PreviewFile: ({item}) => item?.file1,
  Quotation: ({item}) => item?.quo_url,
  PayComPos: single,
  ReportCom: ({item}) => item?.active,
  RewardNoti: single,
  Sales: byLine,
  SaleTele: byLine,
  SalesDetail: ({item, date_filter}) => joinParts(item?.id_cus, ...Object.values({...date_filter})),
  SelectCoupon: byQuotation,
  SelectProduct: byQuotation,
  SelfExp: byMonth,
  Slot: byPlay,
  StatusInstallment: ({filter, flow}) => joinParts(filter, flow),
  TeamExp: byMonth,
  WaitCom: single,
  WaitComPos: single,
};

/**
 * Returns a string that identifies the record of a screen; `undefined` for screens outside `RecordRoutes`. Numbers
 * become strings, as the server may send either.
 */
export function shownRecordKey(routeName: string, params: object): string | undefined {
  const identity = identities[routeName as keyof RecordRoutes];
  return identity && String(identity(params as never) ?? '');
}

/**
 * Returns a key for the sale or job on a screen, so that the screen isn't opened twice for it. Returns `undefined` for
 * screens that may be open twice, and for sales without a quotation number.
 */
export const activeSaleKey = (routeName: string, params: {savedAs?: string}) =>
  (Object.hasOwn(saleIdentities, routeName) && (params.savedAs ?? shownRecordKey(routeName, params))) || undefined;
