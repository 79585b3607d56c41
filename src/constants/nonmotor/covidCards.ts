/*
 * Splits the data of a COVID policy into five lists of labelled rows: holder, address, policy,
 * cover and sale figures. Each list is typed by the record it reads, so a `ref` that isn't a key
 * of that record fails to compile. Rows appear in list order, and `format`, `unit` and
 * `valueStyle` vary the display of single values.
 */
import {boldSoftRed} from '@/constants/emphasis';
import {rowsOf} from '@/constants/rows';
import type {CovidHolder, CovidPlan, CovidPolicy, CovidSaleFigures} from '@/core/records/covid';
import type {Address} from '@/core/records/policy';

// Rows for the cards with the data of a COVID policy.

export const acc_head_covid = rowsOf<CovidHolder>([
  {ref: 'nameplan', label: 'ชื่อ-นามสกุล'},
  {ref: 'telplan', label: 'เบอร์โทรศัพท์', format: 'phone_number'},
  {ref: 'idcard', label: 'รหัสบัตรประชาชน', format: 'id_card'},
  {ref: 'email', label: 'อีเมล'},
  {ref: 'date_birthday', label: 'วันเดือนปีเกิด'},
]);

export const acc_address_covid = rowsOf<Address>([
  {ref: 'address', label: 'ที่อยู่'},
  {ref: 'district', label: 'แขวง/ตำบล'},
  {ref: 'amphoe', label: 'เขต/อำเภอ'},
  {ref: 'province', label: 'จังหวัด'},
  {ref: 'zipcode', label: 'รหัสไปรษรณีย์'},
]);

export const acc_insurance_covid = rowsOf<CovidPolicy>([
  {ref: 'typeins', label: 'ประเภทประกัน'},
  {ref: 'company', label: 'บริษัทประกัน'},
  {ref: 'name_product', label: 'แผนประกัน'},
  {ref: 'personal', label: 'ผู้รับผลประโยชน์'},
  {ref: 'datekey', label: 'วันที่ทำรายการ'},
  {ref: 'date_warranty', label: 'วันเริ่มคุ้มครอง', valueStyle: boldSoftRed},
  {ref: 'date_exp', label: 'วันหมดความคุ้มครอง', valueStyle: boldSoftRed},
]);

/**
 * `Partial` lets the record lack some of the plan's keys, while each `ref` must still be one of
 * them. Age and waiting time are not amounts, so they have a unit, years and days, instead of the
 * money format.
 */
export const acc_cover_covid = rowsOf<Partial<CovidPlan>>([
  {ref: 'detail3', label: 'คุ้มครองเจอจ่าย', format: 'money'},
  {ref: 'detail1', label: 'คุ้มครองโคม่า', format: 'money'},
  {ref: 'detail2', label: 'คุ้มครองรักษาพยาบาล', format: 'money'},
  {ref: 'detail4', label: 'คุ้มครองชดเชยรายวัน', format: 'money'},
  {ref: 'age', label: 'คุ้มครองช่วงอายุ', unit: 'ปี'},
  {ref: 'waiting_time', label: 'ระยะรอคอย', unit: 'วัน'},
]);

/**
 * The net commission is what remains of the commission after the withheld tax. In
 * `covid_test_data`, `combefore` 148.75 less `tax` 4.46 gives `comtax` 144.29.
 */
export const acc_other_covid = rowsOf<CovidSaleFigures>([
  {ref: 'beanet_price', label: 'ราคาเบี้ย', format: 'money'},
  {ref: 'combefore', label: 'ค่าคอมก่อน vat', format: 'money'},
  {ref: 'tax', label: 'หัก ณ ที่จ่าย', format: 'money'},
  {ref: 'comtax', label: 'ค่าคอมสุทธิ', format: 'money', valueStyle: boldSoftRed},
  {ref: 'status_com', label: 'สถานะคอม'},
]);
