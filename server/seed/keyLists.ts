/*
 * Builds the option lists for one flow and one user. `keyLists` merges the lists common to all
 * flows with those that `lines` builds for the flow. Lists that depend on the insurer or on age
 * carry extra keys such as `company`, `type` or `min_age` beside label and value, so one list can
 * hold rows for several cases.
 */
import type {KeyLists} from '@/core/records/nonMotor';
import {WEB} from '../world/files';
import {postalRows, provinces} from './addresses';
import {careers, companyRows, jobLists} from './formLists';
import {insurers, SOMPO} from './insurers';
import {workTypes} from './motorOptions';
import {type Option, options, range} from './options';

// Option lists for manually entered non-motor quotations.

export const PERSONAL_ACCIDENT = 'ประกันอุบัติเหตุส่วนบุคคล';
/** Transport into a neighbouring country. */
export const CROSS_BORDER = 'ข้ามเขตแดน';

/**
 * The label has thousands separators and the value is plain digits: 10,000 becomes label "10,000"
 * and value "10000".
 */
const sums = (...amounts: number[]) =>
  amounts.map((amount) => ({label: amount.toLocaleString('en'), value: String(amount)}));

/**
 * Returns the option lists for `count` covers, such as `data_damage1` to `data_damage12`. All offer the same amounts.
 */
const covers = (name: string, count: number, list: readonly Option[]) =>
  Object.fromEntries(range(1, count).map((number) => [`data_${name}${number}`, list]));

/**
 * Tags copies, so the options passed in stay unchanged and lists of different types can be joined
 * into one.
 */
const typed = (type: string, list: readonly Option[]) => list.map((each) => ({...each, type}));

const houses = options('บ้านเดี่ยว', 'ทาวน์เฮ้าส์', 'คอนโด');
const businesses = options('สำนักงาน', 'ร้านค้า', 'โกดัง', 'โรงงาน');

/**
 * Has to be a function: it reads `refused`, a constant initialised further down, and running it
 * while the module loads up to that point would throw.
 */
const buildings = (): KeyLists => ({
  data_waranty: options('1 ปี', '2 ปี', '3 ปี'),
  data_material_type: options('ตึก', 'ไม้', 'ครึ่งตึกครึ่งไม้'),
  data_detail_type: options('อยู่อาศัย', 'พาณิชย์'),
  data_type: houses,
  data_type_sme: businesses,
  data_area: options('ไม่เกิน 100 ตรม.', '101-250 ตรม.', '251-400 ตรม.', 'มากกว่า 400 ตรม.'),
  data_area_condo: options('20-30 ตรม.', '31-50 ตรม.', '51-100 ตรม.'),
  data_province: options(...provinces),
  arr_address: postalRows,
  data_reject_home: refused,
  ...covers('damage', 12, sums(0, 10_000, 20_000, 50_000, 100_000, 200_000, 500_000, 1_000_000)),
});

/** Flood-prone districts, where some insurers don't insure buildings. */
const floodPlains = ['บางบาล', 'เสนา', 'ผักไห่', 'บางขุนเทียน', 'หนองจอก'];
/**
 * Each insurer refuses one district fewer than the one before. The first refuses all five, the
 * second skips 'บางบาล' and the third skips 'เสนา' too, which makes 5 + 4 + 3 = 12 rows.
 */
const refused = insurers
  .slice(0, 3)
  .flatMap(({name}, at) => floodPlains.slice(at).map((district) => ({district, company: name})));

/**
 * One comma-separated string with the names of all motor insurers but `SOMPO`, so a name must not
 * contain a comma.
 */
const others = insurers
  .map(({name}) => name)
  .filter((name) => name !== SOMPO)
  .join(',');

/** Returns the fixed yearly premiums of the insurer `SOMPO` for an age group. */
const premiums = (min_age: number, max_age: number, ...amounts: number[]) =>
  sums(...amounts).map((each) => ({...each, min_age, max_age}));

/**
 * For transport, 'กรุงเทพมหานคร' is written out first and `slice(1)` leaves out the first
 * province. This presumes that `provinces` starts with that name; with another order, one province
 * would be missing and one listed twice.
 */
const places = {
  TRANS: [
    ...typed('ในประเทศ', options('กรุงเทพมหานคร', 'ขอบเขตในประเทศ', ...provinces.slice(1))),
    ...typed(CROSS_BORDER, options('ลาว', 'กัมพูชา', 'เมียนมา', 'มาเลเซีย')),
  ],
  TRAVEL: [
    ...typed('ในประเทศ', options(...provinces)),
    ...typed(
      'ต่างประเทศ',
      options(
        'ญี่ปุ่น (Japan)',
        'เกาหลีใต้ (South Korea)',
        'สิงคโปร์ (Singapore)',
        'เวียดนาม (Vietnam)',
        'ฝรั่งเศส (France)',
        'ออสเตรเลีย (Australia)',
      ),
    ),
  ],
};

/**
 * Two papers for each of the first four companies. Title and company are encoded together, so the
 * space and the Thai letters stay within one path segment.
 */
const papers = companyRows.slice(0, 4).flatMap(({company}) =>
  ['ใบคำขอเอาประกันภัยขนส่ง', 'รายการรถและสินค้า'].map((detail) => ({
    company,
    detail,
    partbill: `${WEB}/paper/${encodeURIComponent(`${detail} ${company}`)}`,
  })),
);

/**
 * Functions rather than finished lists, so only the requested flow is built, and anew for each
 * call.
 */
const lines: Record<string, () => KeyLists> = {
  HOME: (): KeyLists => ({
    ...buildings(),
    data_type_insure: options('ประกันอัคคีภัยบ้านอยู่อาศัย', 'ประกันอัคคีภัยSME', 'ประกันอัคคีภัยทั่วไป'),
  }),
  // `data_type` must follow the spread to replace the house types with business types.
  // `data_type_sme` stays as `buildings` sets it.
  RISK: (): KeyLists => ({...buildings(), data_type_insure: options('ประกันความเสี่ยงภัย(IAR)'), data_type: businesses}),
  // Careers carry the insurers they apply to: `SOMPO` has four of its own, and the general ones go
  // to all the others. The age bands of the premiums adjoin without overlapping, so a 65-year-old
  // matches 2,899 and 4,299, and nobody over 70 matches a row.
  PA: (): KeyLists => ({
    data_type_insure: options(PERSONAL_ACCIDENT, 'ประกันอุบัติเหตุกลุ่ม', 'ประกันอุบัติเหตุกลุ่มนักเรียน'),
    personal_no: options(1, 2),
    personal_type: [
      {...options('ผู้เอาประกันภัยหลัก')[0], personal: '1'},
      ...options('ผู้เอาประกันภัยและคู่สมรส', 'ผู้เอาประกันภัยและบุตร').map((each) => ({...each, personal: '2'})),
    ],
    data_carreer: [
      ...careers.map((each) => ({...each, company: others})),
      ...options('พนักงานออฟฟิศ', 'ข้าราชการบำนาญ', 'พ่อบ้าน/แม่บ้าน', 'ค้าขายในร้าน').map((each) => ({
        ...each,
        company: SOMPO,
      })),
    ],
    data_priceTele: [
      ...premiums(18, 60, 1_999, 2_999, 4_599),
      ...premiums(61, 65, 2_899, 4_299),
      ...premiums(66, 70, 3_999, 5_999),
    ],
    ...covers('protect_', 18, sums(0, 500, 1_000, 5_000, 10_000, 50_000, 100_000, 300_000, 500_000, 1_000_000)),
  }),
  // The departure and destination fields in `smallKeyIn.ts` pass the name `data_location` to
  // `pick`, so the key must be the same here and under `TRAVEL`.
  TRANS: (): KeyLists => ({
    data_location: places.TRANS,
    data_type_car_trans: options('รถกระบะ', 'รถ 6 ล้อ', 'รถ 10 ล้อ', 'รถเทรลเลอร์'),
    data_distance: options('ไม่เกิน 50 กม.', 'ไม่เกิน 100 กม.', 'ไม่เกิน 200 กม.'),
  }),
  TRAVEL: (): KeyLists => ({
    data_location: places.TRAVEL,
    data_nationality: options('Thai', 'Lao', 'Burmese', 'Cambodian', 'Chinese', 'Japanese', 'British', 'American'),
    data_traveler: options('10 คน', '20 คน', '50 คน', '100 คน'),
    data_vehicle: options('เครื่องบิน', 'รถโดยสาร', 'รถยนต์ส่วนตัว', 'เรือ'),
  }),
  // Unlike for accident insurance, the careers have no `company` added. The cover keys run from
  // `data_protect_1` to `data_protect_11`.
  HEALTH: (): KeyLists => ({
    data_type_insure: options('ประกันสุขภาพ', 'ประกันสุขภาพกลุ่ม', 'ประกันสุขภาพกลุ่มนักเรียน'),
    data_carreer: careers,
    ...covers('protect_', 11, sums(0, 1_000, 2_000, 5_000, 10_000, 50_000, 100_000, 500_000)),
  }),
};

/**
 * The flow's own lists are spread last, so they win over shared lists with the same key. A flow
 * without an entry in `lines`, such as `LIFE`, gets just the shared lists, because spreading
 * `undefined` adds nothing. `allCuscode` offers only the code passed in.
 */
export const keyLists = (flow: string, cuscode: string): KeyLists => ({
  ...jobLists(),
  data_company: companyRows,
  typeWork: workTypes,
  allCuscode: options(cuscode),
  data_file: papers,
  ...lines[flow]?.(),
});
