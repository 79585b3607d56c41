import {must, rest, sum} from '../blocks/numbered';
import {always, form, group, section} from '../fields';
import {delivery, homeSections, insuredBefore} from './blocks';

/** The form for insurers without their own home insurance form. */
export const FORM_HOME_DEFAULT = form(
  'DEFAULT',
  ...homeSections([
    group(3, always, [
      sum(1, 'building_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของสิ่งปลูกสร้าง', must),
      rest(2, 'property_inside_ins_sum_insured', 'จำนวนเงินเอาประกันภัยของทรัพย์สินภายใน'),
    ]),
  ]),
  section('4', 'คำถามเพิ่มเติม', [group(0, always, [insuredBefore(0)])]),
  delivery('5', 'ที่อยู่จัดส่งกรมธรรม์'),
);
