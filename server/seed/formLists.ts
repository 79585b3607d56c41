import type {JobLists} from '@/core/records/job';
import {now} from '../clock';
import {provinces} from './addresses';
import {insurers, logo} from './insurers';
import {banks, options, range, titles} from './options';

const two = (value: number) => String(value).padStart(2, '0');

export const months = options(
  'มกราคม',
  'กุมภาพันธ์',
  'มีนาคม',
  'เมษายน',
  'พฤษภาคม',
  'มิถุนายน',
  'กรกฎาคม',
  'สิงหาคม',
  'กันยายน',
  'ตุลาคม',
  'พฤศจิกายน',
  'ธันวาคม',
).map(({label}, index) => ({label, value: two(index + 1)}));

export const thisYear = () => now().getFullYear();

/**
 * Returns the options for day, month and year of birth, with years of the Buddhist era. The list of years has to start
 * with the current year, because the app uses a person's age as an index into this list to find the year of birth.
 */
export const birthLists = (): Pick<JobLists, 'data_day' | 'data_month' | 'data_year'> => ({
  data_day: options(...range(1, 31).map(two)),
  data_month: options(...range(1, 12).map(two)),
  data_year: options(...range(thisYear() + 543, thisYear() + 443)),
});

export const careers = options(
  'พนักงานบริษัท',
  'ข้าราชการ',
  'ค้าขาย',
  'เกษตรกร',
  'รับจ้างทั่วไป',
  'นักเรียน/นักศึกษา',
  'แม่บ้าน',
  'ขับรถรับจ้าง',
  'เจ้าของกิจการ / ธุรกิจส่วนตัว',
);

export const relations = options('บิดา', 'มารดา', 'สามี', 'ภรรยา', 'บุตร', 'พี่น้อง', 'ญาติ');

export const companyRows = insurers.map(({name, prb}, index) => ({
  id: index + 1,
  company: name,
  company_name: name,
  label: name,
  value: name,
  logo_path: logo(name),
  company_url: logo(name),
  prb_auto: prb ? 1 : 0,
}));

const OTHER = 'อื่นๆ';

/** Option lists for the questions about an insured building. */
export const buildingLists = {
  data_house: options('บ้านเดี่ยว', 'บ้านแฝด', 'ทาวน์เฮ้าส์', 'ตึกแถว', 'คอนโดมิเนียม', OTHER),
  data_building_detail_wall: options('ก่ออิฐ', 'ไม้', 'ก่ออิฐ+ไม้', OTHER),
  data_building_detail_roof_frame: options('ไม้', 'เหล็ก', 'คอนกรีต', OTHER),
  data_building_detail_roof: options('กระเบื้อง', 'สังกะสี', 'คอนกรีต', OTHER),
  data_building_detail_high_floor_type: options('คอนกรีต', 'ไม้', OTHER),
};

export const data_province = provinces.map((name) => ({province: name, label: name, value: name}));

/** Returns the option lists for the job forms. */
export const jobLists = (): JobLists => ({
  data_title: titles,
  ...birthLists(),
  data_career: careers,
  data_carreer: careers,
  data_nationality: options('ไทย', 'ลาว', 'เมียนมา', 'กัมพูชา', 'จีน', 'ญี่ปุ่น', 'อื่นๆ'),
  data_companies: companyRows,
  data_bank: banks,
});
