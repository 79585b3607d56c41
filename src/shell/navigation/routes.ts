import {lifeStepNumbers} from '@/constants/life/steps';
import type {RouteName} from '@/core/navigation/routes';

/** The title of a header: a string, or the route parameter `header` with an optional prefix, suffix and fallback. */
export type Title = string | {prefix?: string; suffix?: string; fallback?: string};

/** A screen in a drawer navigator, and its header. */
export interface ScreenRoute {
  name: RouteName;
  header: 'title' | 'titleTablet' | 'policy' | 'step' | 'drawer' | 'none';
  title?: Title;
  /** Number of the current step, for `header: 'step'`. */
  step?: number;
  /** Makes the back button of the header call `returnToWaitingList` instead of `goBack`. */
  returnsToWaitingList?: boolean;
  /** Whether tablets show the screen in landscape orientation instead of portrait. */
  isLandscape?: boolean;
}

const FROM_HEADER: Title = {};
const createRoutes = (
  header: ScreenRoute['header'],
  title: Title | undefined,
  names: RouteName[],
  options?: Partial<ScreenRoute>,
) => names.map((name): ScreenRoute => ({name, header, title, ...options}));
const titled = (title: Title, ...names: RouteName[]) => createRoutes('title', title, names);
const plain = (...names: RouteName[]) => createRoutes('none', undefined, names);
const step = (stepNumber: number, title: Title, names: RouteName[], options?: Partial<ScreenRoute>) =>
  createRoutes('step', title, names, {step: stepNumber, ...options});

/** Screens that every tab has. */
const shared = [
  ...titled('ประวัติ/ฐานข้อมูลลูกค้า', 'History'),
  ...titled('รายงานเตือนการต่ออายุประกัน', 'ReportNoti'),
  ...titled('Kuv Special Bonus 2%', 'ReportSales'),
  ...titled('รายงานค่าคอม', 'ReportCom'),
  ...titled('รายงานยอดขาย', 'ReportSale'),
  ...titled('รายงานสลักหลัง', 'ReportEndorse'),
  ...titled('รายงานตามเลขกรมธรรม์', 'ReportFollowInsurance'),
  ...titled('หนังสือรับรองการหักภาษี', 'ReportTax'),
  ...titled('ถ่ายภาพ', 'TakePhoto'),
  ...titled('คู่มือการใช้งาน', 'Download'),
  ...titled('ดูไฟล์แคมเปญ', 'PreviewFile'),
  ...titled('ไฟล์แคมเปญ', 'FileCampign'),
  ...titled({prefix: 'ผู้โชคดีรับ'}, 'RewardNoti'),
  ...plain('VerifyIdentity', 'ChatRoom', 'Chat', 'CalendarEvent', 'Lucky', 'Slot', 'Game'),
];

const detailInstallment = titled({fallback: 'รายละเอียดสถานะการผ่อน'}, 'DetailInstallment');
const detailFollow = titled('รายละเอียดติดตามงาน', 'DetailFollow');
const previews = [...titled('ข้อมูลเพิ่มเติม', 'PreviewFollow'), ...titled('รายละเอียดสลักหลัง', 'PreviewEndorse')];
const detailCode = titled('รายละเอียดข้อมูล', 'DetailCode');
const myInsurance = [
  ...titled('กรรมธรรม์ของฉัน', 'MyInsuranceScene'),
  ...titled('รายละเอียดติดตามกรมธรรม์', 'DetailMyInsurance'),
];
const myCoupon = titled('คูปองของฉัน', 'MyCoupon');
const sales = [...titled('ยอดสะสม', 'Sales'), ...titled('รายละเอียด', 'SalesDetail')];
const saleTele = titled('รายงานยอดสะสม', 'SaleTele');
const rewardsHistory = titled('ประวัติการได้รับรางวัล', 'RewardsHistory');
const comInfo = titled('รายละเอียดข้อมูลลูกค้า', 'ComInfo');

const home = [
  // The home screen renders its own header.
  ...plain('Home'),
  ...shared,
  ...plain('Ranking'),
  ...titled('เก็บคูปอง', 'Coupon'),
  ...myCoupon,
  ...titled('เลือกคูปอง', 'SelectCoupon'),
  ...titled('เลือกของแถม', 'SelectProduct'),
  ...myInsurance,
  ...titled('สถานที่ใกล้เคียง', 'NearbyLocationScene'),
  ...sales,
  ...saleTele,
  ...titled(
    FROM_HEADER,
    'MenuCheck',
    'CovidScene',
    'CalCom',
    'AutoScene',
    'NonMotor',
    'CarIns',
    'HomeIns',
    'PAInsScene',
    'LifeDocumentScene',
    'LifeCompanyListScene',
    'LifePackageRankScene',
    'LifeBestSellerScene',
    'LifePackageCompanyScene',
    'LifePackageDetailScene',
    'LifeSuggestScene',
    'LifeQuotationScene',
    'CompareNonMotor',
  ),
  // These screens have a fallback title, as a notification may open them without a `header`.
  ...titled({fallback: 'ประกันชีวิต'}, 'LifeMenuScene', 'LifeScene'),
  ...createRoutes('titleTablet', FROM_HEADER, ['LifeSummaryScene'], {isLandscape: true}),
  ...titled({fallback: 'ไฟล์แคมเปญ'}, 'FileCampignScene'),
  ...(Object.keys(lifeStepNumbers) as (keyof typeof lifeStepNumbers)[]).flatMap((name) =>
    step(lifeStepNumbers[name], FROM_HEADER, [name]),
  ),
  ...titled('แจ้งงาน', 'WorkLifeScene'),
  ...titled('แจ้งงานคีย์มือ', 'KeyScene', 'NonMotorKeyScene'),
  ...titled('เช็คเบี้ยนอกแพ็คเกจ', 'LifeKeyScene'),
  ...titled('FoA', 'LifeFoAScene'),
  ...titled({suffix: ' (ดูไฟล์)'}, 'ManualScene'),
  ...titled('ติดตามสถานะ', 'FollowScene'),
  ...titled('ติดตามสถานะงาน Covid', 'FollowCovidScene'),
  ...detailFollow,
  ...titled('รายละเอียดติดตามงาน', 'DetailFollowCovid'),
  ...titled('รายละเอียดติดตามคำสั่งซื้อ', 'DetailFollowMember'),
  ...titled('แก้ไขข้อมูล', 'EditDetail', 'EditDetailNon'),
  ...previews,
  ...titled({fallback: 'โอนโค้ด/งานใหม่'}, 'Code'),
  ...titled({fallback: 'รอแจ้งงาน'}, 'Wait'),
  ...createRoutes('title', 'เลือกซื้อ', ['DetailWait', 'DetailWaitNon'], {returnsToWaitingList: true}),
  ...titled({fallback: 'สถานะการผ่อน'}, 'StatusInstallment'),
  ...detailInstallment,
  ...step(2, 'ชำระเงิน', ['Payment', 'PaymentMem', 'PaymentMemNon', 'PaymentNon'], {returnsToWaitingList: true}),
  ...titled({prefix: 'ใบเสนอราคา'}, 'Quotation'),
  ...step(3, 'แจ้งงาน', [
    'Work1',
    'Work1Non',
    'Work1Home',
    'Work1PA',
    'Work1Trans',
    'Work1Health',
    'Work1Travel',
    'Work1Miscell',
    'Work1Disease',
    'Work2',
    'Work2Non',
  ]),
  ...titled('รายละเอียดข้อมูลลูกค้า', 'CustomerInfo'),
  ...comInfo,
  ...titled('แนบหลักฐานการชำระเงิน', 'Attach'),
  ...titled({fallback: 'ตารางเปรียบเทียบเบี้ยประกันภัย'}, 'CompareAuto'),
  ...titled({fallback: 'ปรับแต่งเบี้ย'}, 'Customize'),
  ...titled('เช็คเบี้ยโอนโค้ด', 'CodeTranfer'),
  ...titled('เช็คเบี้ยงานใหม่', 'CodeNew'),
  ...detailCode,
  ...titled('รายละเอียดข้อมูล', 'DetailExp'),
  ...rewardsHistory,
  ...titled('ประวัติการตามกรมธรรม์', 'DetailFollowInsurance'),
  ...titled('รายงานแจ้งเตือนต่ออายุ', 'SelfExp', 'TeamExp'),
];

const notification = [
  ...createRoutes('drawer', undefined, ['Noti']),
  ...shared,
  ...detailInstallment,
  ...detailFollow,
  ...previews,
  ...detailCode,
];

const profile = [
  ...plain('Profile'),
  ...shared,
  ...myInsurance,
  ...myCoupon,
  ...titled('เปลี่ยนผู้ดูแล', 'ChangeMem'),
  ...titled('แก้ไขโปรไฟล์', 'EditProfile'),
  ...createRoutes('policy', 'ข้อกำหนดและเงื่อนไข', ['PolicyProfile']),
  ...titled('รายงานค่าเชียร์ขาย', 'ComCheerTele'),
  ...saleTele,
  ...titled('ปรับตำแหน่ง', 'ChangeRank'),
  ...rewardsHistory,
  ...sales,
  ...titled('สมาชิกทีม', 'Member', 'MemberL3'),
  ...titled('ค่าแนะนำ', 'WaitComPos', 'PayComPos', 'AllComPos'),
  ...titled('ค่าคอม', 'WaitCom'),
  ...comInfo,
  ...plain('Ranking', 'RankingCampaign'),
  ...titled('การจัดอันดับแคมเปญ', 'SelectCampaign'),
];

/** The screens of each tab's stack. The first one is the initial screen. */
export const stacks = {HomeTab: home, NotificationTab: notification, ProfileTab: profile} as const;

export type TabName = keyof typeof stacks;

/**
 * The tabs of each drawer navigator. `TeamDrawer` is for referrers. If you change the order of the tabs, also change
 * the `id`s in `tabMenus.tsx`.
 */
export const drawerTabs = {
  MainDrawer: ['HomeTab', 'NotificationTab', 'ProfileTab'],
  TeamDrawer: ['ProfileTab', 'NotificationTab'],
} as const satisfies Record<string, readonly TabName[]>;

export type DrawerName = keyof typeof drawerTabs;

/** Returns the title of a header. `header` comes from the route parameters. */
export const fillTitleTemplate = (title: Title | undefined, header = '') => {
  if (title === undefined || typeof title === 'string') return title ?? '';
  const {prefix = '', suffix = '', fallback = ''} = title;
  return `${prefix}${header || fallback}${suffix}`;
};

export const hasScreen = (tab: TabName, routeName: string) => stacks[tab].some(({name}) => name === routeName);
