import {birth, names, region, tel, title} from '../blocks/person';
import {form, section} from '../fields';
import {newAddress, policyAddress} from './address';
import {insured, person} from './person';

const policyAddressSection = () =>
  section('3', 'ที่อยู่หน้ากรมธรรม์', [policyAddress(), newAddress({provinces: 'data_provinces', recipient: true})]);

/** The form for lines of business without application forms of their own. */
export const FORM_DEFAULT = form(
  'default',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', person([title(), names(), tel(), birth(), region()])),
  policyAddressSection(),
);

/** The form for insurers without their own health insurance form. */
export const FORM_HEALTH_DEFAULT = form(
  'default',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', insured()),
  policyAddressSection(),
);
