import {birthDateDropdowns, firstAndLastName, region, tel, title} from '../blocks/person';
import {form, section} from '../fields';
import {newAddress, policyAddressAndDeliveryChoice} from './address';
import {insuredPersonOrCompany, person} from './person';

const policyAddressSection = () =>
  section('3', 'ที่อยู่หน้ากรมธรรม์', [
    policyAddressAndDeliveryChoice(),
    newAddress({provinces: 'data_provinces', recipient: true}),
  ]);

/** The form for lines of business without application forms of their own. */
export const FORM_DEFAULT = form(
  'default',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', person([title(), firstAndLastName(), tel(), birthDateDropdowns(), region()])),
  policyAddressSection(),
);

/** The form for insurers without their own health insurance form. */
export const FORM_HEALTH_DEFAULT = form(
  'default',
  section('1', 'กรุณากรอกข้อมูลเพิ่มเติม', insuredPersonOrCompany()),
  policyAddressSection(),
);
