import {birthDate, names, title} from '@/forms/fields/entries';
import {dropdown, form, input, radio, requiredForm} from '@/forms/fields/fields';
import {
  addressRows,
  contactPlace,
  email,
  hasOtherOccupation,
  homePhone,
  idCard,
  idCardExpiry,
  maritalStatus,
  mobile,
  motorcycle,
  occupation,
  origin,
  sameAddress,
  sex,
  workPhone,
} from './lifeEntries';

// The life application: who pays the premium, when that isn't the insured.

const payer = 'payer_';

export const form_life_check_payer = requiredForm(
  radio(0, 'is_have_payer', 'มีผู้ชำระเบี้ยหรือไม่', [
    ['มี', 'true'],
    ['ไม่มี', 'false'],
  ]),
);

export const form_paymentInfo_payer_life = requiredForm(
  title(0, 'payer_title'),
  names(1, undefined, ['payer_name', 'payer_lastname']),
  sex(2, payer),
  dropdown(3, 'payer_relation', 'ความเกี่ยวข้องกับผู้ทำประกัน', 'data_personal', 'ความเกี่ยวข้อง'),
  mobile(4, payer),
  email(5, payer),
  birthDate(6, payer),
  idCard(7, payer),
  idCardExpiry(8, payer),
  origin(9, payer),
  maritalStatus(10, payer),
);

export const form_paymentInfo_payer_life_1 = requiredForm(input(1, 'payer_couple_name', 'ชื่อ-นามสกุล คู่สมรส'));
export const form_paymentInfo_payer_life_2 = requiredForm(motorcycle(8, payer), ...occupation(9, payer));
export const form_paymentOtherCareer_payer_life = requiredForm(hasOtherOccupation('payer_carreer_choice'));
export const form_paymentOtherCareerForm_payer_life = requiredForm(...occupation(0, 'payer_other_'));

export const form_paymentAddress_payer_life = form(...addressRows(payer), homePhone(payer));
export const form_paymentCurrentSame_payer_life = requiredForm(sameAddress(payer));
export const form_paymentCurrentAddress_payer_life = form(...addressRows('payer_current_'));
export const form_paymentWorkAddress_payer_life = form(
  ...addressRows('payer_work_'),
  workPhone(payer),
  contactPlace(payer),
);
