/*
 * Builds a user's notification list from compact rows. `noticesOf` filters the general rows by
 * profile, inserts the user's own rows after the first three, and expands each row into a
 * `Notice`. The position in the combined list determines the number and the time, so moving a row
 * changes both.
 */
import type {RouteName} from '@/core/navigation/routes';
import type {NotificationItem} from '@/core/records/home';
import {ago, stamp} from '../clock';
import type {Profile} from '../world/account';
import {WEB} from '../world/files';

/** A notification in a user's list. */
export interface Notice extends NotificationItem {
  /**
   * The user who owns the notification. Its digits also form the start of `no`.
   */
  cuscode: string;
}

/**
 * An empty `route_name` means that the notification opens no screen. `overrides` is positional, so
 * a row that needs it without `data` passes `{}` first.
 */
type Row = [title: string, description: string, route_name: RouteName | '', data?: object, overrides?: Partial<Notice>];

/** Notifications for all users, newest first. `isFor` removes those about screens that a user can't open. */
const general: readonly Row[] = [
  ['งานของคุณได้รับการตรวจสอบแล้ว', 'กดเพื่อดูสถานะงาน', 'FollowScene', {flow: 'ประกันรถ'}, {number_car: '1กข1234'}],
  ['มีใบเสนอราคารอชำระเงิน', 'ตรวจสอบรายการรอแจ้งงาน', 'Wait'],
  ['โปรโมชั่นประกันรถประจำเดือน', 'อ่านรายละเอียดบนเว็บไซต์', '', {link: `${WEB}/news/1`}, {type: 'LINK'}],
  ['แพ็กเกจประกันชีวิตใหม่', 'เริ่มต้นเพียงวันละไม่กี่บาท', 'LifeMenuScene', {flow: 'LIFE', header: 'ประกันชีวิต'}],
  ['แจ้งงานประกันชีวิตนอกแพ็กเกจ', 'คีย์งานได้ด้วยตัวเองแล้ววันนี้', 'LifeKeyScene', {flow: 'LIFE', header: 'คีย์งานประกันชีวิต'}],
  ['ค้นหาแบบประกันชีวิตที่ใช่', 'ตอบคำถามสั้น ๆ เพื่อดูแบบประกันที่แนะนำ', 'LifeScene', {flow: 'LIFE', header: 'ประกันชีวิต'}],
  ['ติดตามงานประกันโควิด', 'ดูสถานะกรมธรรม์โควิดของลูกค้า', 'FollowCovidScene'],
  ['ประกันโควิดและแพ้วัคซีน', 'เลือกแผนให้ลูกค้าได้ทันที', 'CovidScene', {flow: 'COVID', header: 'ประกันโควิด'}, {read: true}],
  ['สถานที่ใกล้เคียง', 'ค้นหาโรงพยาบาลและสถานีตำรวจใกล้คุณ', 'NearbyLocationScene'],
  ['กรมธรรม์ของทีมใกล้หมดอายุ', 'ดูรายการต่ออายุของทีม', 'TeamExp'],
  ['คูปองใหม่รอคุณอยู่', 'กดรับคูปองเงินคืนก่อนหมดเขต', 'Coupon', {}, {read: true}],
  ['ผู้โชคดีประจำเดือน', 'ดูรายชื่อผู้โชคดีรับทองคำ', 'RewardNoti', {header: 'ทองคำ'}, {read: true}],
  ['สรุปค่าคอมรอจ่ายประจำสัปดาห์', 'ดูรายการค่าคอมที่จะได้รับในสัปดาห์นี้', 'WaitCom', {}, {read: true}],
  ['แคมเปญต่ออายุประจำเดือน', 'ดูอันดับงานต่ออายุของคุณ', 'RankingCampaign', {}, {read: true}],
];

/**
 * Hidden from both members and general users, so an addition here affects both groups.
 */
const selling: readonly RouteName[] = ['LifeKeyScene', 'FollowCovidScene', 'CovidScene'];
/**
 * Hidden from everyone in `hiddenScreens` except agents (`sell`).
 */
const team: readonly RouteName[] = ['TeamExp', 'RankingCampaign'];

/**
 * Screens that tele-sales staff (`tele`), agents (`sell`), members (`buy`) and general users (`''`) can't open.
 * Notifications about these screens are only for other users.
 */
const hiddenScreens: Record<'tele' | 'sell' | 'buy' | '', readonly (RouteName | '')[]> = {
  tele: [...team, 'WaitCom', 'Coupon', 'RewardNoti'],
  sell: [],
  buy: [...selling, ...team],
  '': [...selling, ...team, 'WaitCom', 'LifeMenuScene', 'LifeScene', 'RewardNoti'],
};

/** Whether the user gets a notification. Referrers only get notifications that open no screen. */
const isFor = ({type_agent, isKVX}: Profile, [, , screen]: Row) =>
  type_agent === 'shared' ? !screen : !hiddenScreens[isKVX ? 'tele' : type_agent].includes(screen);

/**
 * The plates are plain text for display; nothing here checks that they belong to the job codes.
 */
const answered = (code: string, codePlate: string, work: string, workPlate: string): readonly Row[] => [
  ['ประกันตอบกลับงานโอนโค้ดแล้ว', 'กดเพื่อดูราคา', 'DetailCode', {order_run: code}, {type: 'CODE', number_car: codePlate}],
  ['ประกันตอบกลับงานใหม่แล้ว', 'กดเพื่อดูราคา', 'DetailCode', {order_run: work}, {type: 'NEW', number_car: workPlate}],
];

/** Notifications for individual users. */
const own: Readonly<Record<string, readonly Row[]>> = {
  KV10001: answered('CODE00001', '5กท9012', 'NEW00004', '5กท9012'),
  KVX30001: answered('CODE00008', '8กร2468', 'NEW00009', '3ขค5678'),
};

/**
 * Returns new objects on each call. Users without an entry in `own` get general rows only, and for
 * a referrer just the one with the empty route is left of these.
 */
export function noticesOf(profile: Profile): Notice[] {
  const {cuscode} = profile;
  // Only general rows are filtered. Rows in `own` bypass `isFor`, so they must suit their user's
  // screens.
  const visible = general.filter((row) => isFor(profile, row));
  // For KV10001, the first row gets `no` 1000101 from the digits 10001 and the position 01. The
  // user's own rows start at index 3, where `ago` receives 40 + 3 * 700 = 2140. Higher values
  // further down keep the list newest first. `overrides` comes last, so a row can replace defaults
  // such as `read: false`.
  return [...visible.slice(0, 3), ...(own[cuscode] ?? []), ...visible.slice(3)].map(
    ([title, description, route_name, data = {}, overrides = {}], index) => ({
      no: Number(`${cuscode.replace(/\D/g, '')}${String(index + 1).padStart(2, '0')}`),
      cuscode,
      title,
      description,
      datestart: stamp(ago(40 + index * 700)),
      read: false,
      type: '',
      route_name,
      data: JSON.stringify(data),
      ...overrides,
    }),
  );
}
