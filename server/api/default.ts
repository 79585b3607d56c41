/*
 * Supplies the lists and default values that the app's forms need, and tells whether cover can
 * start on a given date. Nearly all answers are put together from seed data, and no request here
 * changes anything. Lists that depend on the date or the user are built inside the handlers, so
 * they follow the clock and the account on every call. CHECK_ID_MOTOR is the exception that
 * searches the saved jobs.
 */
import {
  CHECK_HOLIDAY,
  CHECK_ID_MOTOR,
  GET_DEFAULT_AUTO,
  GET_DEFAULT_COM,
  GET_DEFAULT_DETAIL_CODE,
  GET_DEFAULT_KEY,
  GET_DEFAULT_WORK1,
  GET_DEFAULT_WORK1HOME,
  GET_DEFAULT_WORK1TRANS,
  GET_EMAIL,
  GET_HOLIDAY,
  GET_PA_ROLE,
  GET_PLACE,
  GET_STATUS_REGISTER,
  GET_TYPE_INSTALLMENT,
  GET_YEAR,
} from '@/core/net/endpoints';
import type {HomeLists, JobLists, TransportLists} from '@/core/records/job';
import {day, timeOfDay} from '../clock';
import {Refusal} from '../http/refusal';
import {get, open, post, type Route} from '../http/routes';
import {postalRows, provinces} from '../seed/addresses';
import {brands, specialBrands} from '../seed/cars';
import {buildingLists, companyRows, data_province, jobLists, months, thisYear} from '../seed/formLists';
import {closedOn, holidays} from '../seed/holidays';
import {
  addons,
  compulsoryChoices,
  compulsoryPrices,
  coverClasses,
  deductibles,
  installmentCost,
  liabilities,
  motorTypes,
  salesChannels,
  usageCodes,
  workTypes,
} from '../seed/motorOptions';
import {salesStaff} from '../seed/news';
import {locations} from '../seed/nonMotorLists';
import {options, range, titles} from '../seed/options';
import {places} from '../seed/places';
import {installmentRules} from './system/payable';

/**
 * Compared as text with `timeOfDay()`, so both need two-digit hours: "09:30" sorts before "18:00",
 * but "9:30" would sort after it. 18:00 itself already counts as too late. The app also receives
 * this value as the time to display.
 */
const CUT_OFF = '18:00';

/**
 * Returns why cover can't start on a date: "holiday", "sunday", or "over18" for today after `CUT_OFF`. Returns an empty
 * string for all other dates.
 */
const closedReason = (date: string): string =>
  closedOn(date) || (date === day() && timeOfDay() >= CUT_OFF ? 'over18' : '');

/**
 * The two transport lists link to companies in opposite ways: `data_group` repeats its three kinds
 * of goods for each company, so 4 companies give 12 rows, while each truck type has one row that
 * names all companies. GET_YEAR adds 543 years for the Buddhist era and one more for next year, so
 * its range starts at 2569 and ends at 2565 if `thisYear()` is 2025. GET_DEFAULT_COM uses the
 * years without this shift.
 */
export const defaults: Route[] = [
  open('GET', GET_STATUS_REGISTER, () => true),
  post(
    CHECK_HOLIDAY,
    ({body}) => {
      // The date must have the format of `day()`, or today isn't recognised. A closed day takes
      // precedence over the time: a holiday gives "holiday" even after 18:00.
      const type = closedReason(String(body.full_day));
      // The time is only filled in for "over18", since the other reasons apply to the whole day.
      return {text_holiday: {type, time: type === 'over18' ? CUT_OFF : ''}, status_holiday: type !== ''};
    },
    {full_day: 'วันที่'},
  ),
  get(GET_HOLIDAY, () => holidays()),
  get(GET_EMAIL, () => salesStaff),
  get(GET_DEFAULT_AUTO, () => ({type: motorTypes, idcar: usageCodes, ...addons, chanel_buy: salesChannels})),
  get(GET_DEFAULT_KEY, ({user}) => ({
    brands: brands.map(({brand, no}) => ({brand, no})),
    special_car: specialBrands.map((brand) => ({brand})),
    special_car_g1: specialBrands.map((brand) => ({brand})),
    enable_auto_check: true,
    company: companyRows,
    priceprbs: compulsoryPrices,
    idcar: usageCodes,
    address: provinces.map((province) => ({province, label: province, value: province})),
    type: motorTypes,
    typeWork: workTypes,
    channel_buy: salesChannels,
    deductibles,
    ...liabilities,
    choose_prb: compulsoryChoices,
    history: options('ไม่เคยเคลม', 'เคยเคลม 1 ครั้ง', 'เคยเคลมมากกว่า 1 ครั้ง'),
    // The codes under which the user can sell: the user's own and, for tele-sales staff, the staff code in `kuv_sale`.
    allCuscode: options(user.profile.cuscode, ...(user.profile.isKVX ? [user.profile.kuv_sale ?? ''] : [])),
    data_title: titles,
    per_install: installmentCost,
  })),
  get(GET_DEFAULT_DETAIL_CODE, () => ({type: coverClasses, channel_buy: salesChannels})),
  get(
    GET_DEFAULT_WORK1,
    (): JobLists => ({...jobLists(), data_province, data_location: locations, address: postalRows}),
  ),
  get(GET_DEFAULT_WORK1HOME, (): HomeLists => ({...jobLists(), extra_data: buildingLists})),
  get(
    GET_DEFAULT_WORK1TRANS,
    (): TransportLists => ({
      ...jobLists(),
      data_location: locations,
      data_group: companyRows.flatMap(({company}) =>
        options('สินค้าอุปโภคบริโภค', 'วัสดุก่อสร้าง', 'เครื่องใช้ไฟฟ้า').map((each) => ({...each, company})),
      ),
      data_distance: options('ภายในจังหวัด', 'ไม่เกิน 300 กิโลเมตร', 'ทั่วประเทศ'),
      data_truck_total: options(1, 2, 3, 4, 5),
      data_type_car_trans: options('รถกระบะ', 'รถ 6 ล้อ', 'รถ 10 ล้อ', 'รถเทรลเลอร์').map((each) => ({
        ...each,
        company: companyRows.map(({company}) => company),
      })),
    }),
  ),
  post(GET_PA_ROLE, () => ({role: options('ผู้เอาประกันภัยหลัก', 'คู่สมรส', 'บุตร', 'บิดา', 'มารดา')})),
  post(GET_TYPE_INSTALLMENT, ({body}) => installmentRules(body.no_car, body.type), {no_car: 'รหัสรถ'}),
  post(
    CHECK_ID_MOTOR,
    ({body, world}) => {
      // The first condition skips jobs without a chassis number, so they can't match a request
      // that lacks one too. If several jobs have the same number, the first in the list is used.
      const job = world.jobs.find(({id_motor2}) => id_motor2 && id_motor2 === body.id_motor2);
      if (!job) throw new Refusal('ไม่พบเลขตัวถังในฐานข้อมูล', 404);
      return {quo_num: job.quo_num, date_exp: job.date_exp};
    },
    {id_motor2: 'เลขตัวถัง'},
  ),
  // Years of the Buddhist era. Includes next year for the report on expiring policies.
  get(GET_YEAR, () => ({
    data_month: months,
    data_year: options(...range(thisYear() + 544, thisYear() + 540)),
  })),
  get(GET_DEFAULT_COM, () => ({data_years: options(...range(thisYear(), thisYear() - 3))})),
  post(GET_PLACE, ({body}) => places(String(body.location)), {location: 'ตำแหน่ง'}),
];
