import type {ComparedFlow, SearchLists} from '@/core/records/nonMotor';
import {birthLists, careers, companyRows} from './formLists';
import {options} from './options';

/** The name of Thailand as the start or destination of a journey. It must be the same as in the app. */
export const THAILAND = 'ไทย (Thailand)';

/** Income protection, the only miscellaneous insurance that covers a person. */
export const INCOME = 'ประกันชดเชยรายได้';

const countries = ['ญี่ปุ่น', 'เกาหลีใต้', 'สิงคโปร์', 'เวียดนาม', 'ฝรั่งเศส', 'ออสเตรเลีย'];

/** Places of departure and destination, for travel and transport insurance. */
export const locations = [
  ...options('กรุงเทพมหานคร', 'ขอบเขตในประเทศ', THAILAND, 'ไทย').map((each) => ({...each, type: 'ในประเทศ'})),
  ...options(THAILAND, ...countries).map((each) => ({...each, type: 'ต่างประเทศ'})),
];

const personalTypes = [
  ...options('ผู้ใหญ่', 'เด็ก', 'ผู้สูงอายุ').map((each) => ({...each, personal: '1'})),
  ...options('ครอบครัว', 'กลุ่มเพื่อน').map((each) => ({...each, personal: '2'})),
];

/** Option lists for the search forms of the price comparison, by line of business. */
export const searchLists: Record<string, () => SearchLists> = {
  HOME: (): SearchLists => ({
    data_waranty: options('1 ปี', '2 ปี', '3 ปี'),
    data_material_type: options('ตึก', 'ไม้', 'ครึ่งตึกครึ่งไม้'),
    data_detail_type: options('อยู่อาศัย', 'ประกอบการค้า'),
    data_type: options('บ้าน', 'ทาวน์เฮ้าส์', 'คอนโด'),
    data_type_sme: options('สำนักงาน', 'ร้านค้า', 'โกดัง'),
    data_area: options('100-150 ตรม.', '151-250 ตรม.', '251-400 ตรม.'),
    data_area_condo: options('20-30 ตรม.', '31-50 ตรม.', '51-100 ตรม.'),
  }),
  PA: (): SearchLists => ({
    personal_no: options(1, 2),
    personal_type: personalTypes,
    data_carreer: careers.map((each) => ({...each, company: companyRows.map(({company}) => company)})),
    ...birthLists(),
  }),
  HEALTH: (): SearchLists => ({data_carreer: careers, ...birthLists()}),
  TRANS: (): SearchLists => ({data_location: locations}),
  TRAVEL: (): SearchLists => ({
    data_location: [
      ...options('กรุงเทพมหานคร', 'เชียงใหม่', 'ภูเก็ต').map((each) => ({...each, type: 'ในประเทศ'})),
      ...options(...countries).map((each) => ({...each, type: 'ต่างประเทศ'})),
    ],
    ...birthLists(),
  }),
  MISCELL: (): SearchLists => ({data_insurance: options(INCOME, 'ประกันกระจก', 'ประกันเงินสด'), ...birthLists()}),
} satisfies Record<ComparedFlow, () => SearchLists>;

/** Initial answers of the search forms, by line of business. */
export const searchDefaults: Record<string, object> = {
  HOME: {
    waranty: '1 ปี',
    material_type: 'ตึก',
    detail_type: 'อยู่อาศัย',
    type: 'บ้าน',
    area: '100-150 ตรม.',
    assured_insurance_capital1: 1_000_000,
  },
  PA: {personal: '1', type_personal: 'ผู้ใหญ่', carreer: '', med: 'yes', hap: 'no', funeral_fee: 'no', tunprakun: 300_000},
  HEALTH: {
    personal: '1',
    type_personal: 'ผู้ใหญ่',
    carreer: '',
    med: 'yes',
    hap: 'yes',
    funeral_fee: 'no',
    tunprakun: 500_000,
  },
  TRANS: {tunprakun: 500_000, trans_type: 'ในประเทศ', departure: 'กรุงเทพมหานคร', destination: 'ขอบเขตในประเทศ'},
  TRAVEL: {
    travel_type: 'ต่างประเทศ',
    traveler_type: 'เดี่ยว',
    detail_type: 'รายเที่ยว',
    departure: THAILAND,
    destination: '',
  },
  MISCELL: {type_insure: ''},
} satisfies Record<ComparedFlow, object>;
