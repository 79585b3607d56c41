import {must, partialSumInsured, rest} from '../blocks/numbered';
import {always, form, group, section} from '../fields';
import {deliveryAddressSection, homeInsuredBeforeField, homeSections} from './blocks';

/** The form for insurers without their own home insurance form. */
export const FORM_HOME_DEFAULT = form(
  'DEFAULT',
  ...homeSections([
    group(3, always, [
      partialSumInsured(1, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
      rest(2, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
    ]),
  ]),
  section('4', 'คำถามเพิ่มเติม', [group(0, always, [homeInsuredBeforeField(0)])]),
  deliveryAddressSection('5', 'ที่อยู่จัดส่งกรมธรรม์'),
);
