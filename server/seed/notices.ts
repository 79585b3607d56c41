import {ago, stamp} from '../clock';
import {WEB} from '../world/files';

/** A row of a user's notification list. */
export interface Notice {
  no: number;
  cuscode: string;
  title: string;
  description: string;
  datestart: string;
  number_car?: string;
  read: boolean;
  type: string;
  route_name: string;
  data: string;
}

type Row = [title: string, description: string, route_name: string, data?: object, more?: Partial<Notice>];

/** What every user is told; the newest first. */
const general: readonly Row[] = [
  ['งานของคุณได้รับการตรวจสอบแล้ว', 'กดเพื่อดูสถานะงาน', 'FollowScene', {flow: 'ประกันรถ'}, {number_car: '1กข1234'}],
  ['มีใบเสนอราคารอชำระเงิน', 'ตรวจสอบรายการรอแจ้งงาน', 'Wait'],
  ['โปรโมชั่นประกันรถประจำเดือน', 'อ่านรายละเอียดบนเว็บไซต์', '', {link: `${WEB}/news/1`}, {type: 'LINK'}],
  ['ประกันตอบกลับงานโอนโค้ดแล้ว', 'กดเพื่อดูราคา', 'DetailCode', {}, {type: 'CODE', number_car: '5กท9012'}],
  ['ประกันตอบกลับงานใหม่แล้ว', 'กดเพื่อดูราคา', 'DetailCode', {}, {type: 'NEW', number_car: '5กท9012'}],
  ['แพ็กเกจประกันชีวิตใหม่', 'เริ่มต้นเพียงวันละไม่กี่บาท', 'LifeMenuScene', {flow: 'LIFE', header: 'ประกันชีวิต'}],
  ['แจ้งงานประกันชีวิตนอกแพ็กเกจ', 'คีย์งานได้ด้วยตัวเองแล้ววันนี้', 'LifeKeyScene', {flow: 'LIFE', header: 'คีย์งานประกันชีวิต'}],
  ['ติดตามงานประกันโควิด', 'ดูสถานะกรมธรรม์โควิดของลูกค้า', 'FollowCovidScene'],
  ['สถานที่ใกล้เคียง', 'ค้นหาโรงพยาบาลและสถานีตำรวจใกล้คุณ', 'NearbyLocationScene'],
  ['กรมธรรม์ของทีมใกล้หมดอายุ', 'ดูรายการต่ออายุของทีม', 'TeamExp'],
  ['คูปองใหม่รอคุณอยู่', 'กดรับคูปองเงินคืนก่อนหมดเขต', 'Coupon', {}, {read: true}],
  ['ผู้โชคดีประจำเดือน', 'ดูรายชื่อผู้โชคดีรับทองคำ', 'RewardNoti', {header: 'ทองคำ'}, {read: true}],
  ['ประกันโควิดและแพ้วัคซีน', 'เลือกแผนให้ลูกค้าได้ทันที', 'CovidScene', {flow: 'COVID', header: 'ประกันโควิด'}, {read: true}],
];

/** The answered price checks of those who have asked for any. */
const answered: Record<string, Record<string, string>> = {
  KV10001: {CODE: 'CODE00001', NEW: 'NEW00004'},
  KVX30001: {CODE: 'CODE00005', NEW: 'NEW00006'},
};

export const noticesOf = (cuscode: string): Notice[] =>
  general
    .map(([title, description, route_name, data = {}, more = {}]) => {
      const order_run = answered[cuscode]?.[more.type ?? ''];
      return {title, description, route_name, data: JSON.stringify({...data, order_run}), ...more};
    })
    .filter(({route_name, data}) => route_name !== 'DetailCode' || data !== '{}')
    .map((notice, index) => ({
      no: Number(`${cuscode.replace(/\D/g, '')}${String(index + 1).padStart(2, '0')}`),
      cuscode,
      datestart: stamp(ago(40 + index * 700)),
      read: false,
      type: '',
      ...notice,
    }));
