/*
 * Checks that a follow-up field is part of the form for one answer to a question and absent for
 * another. Each row builds the cards twice and searches the flattened fields of their parts for
 * one `ref`.
 */
import {flattenRows} from '@/core/forms/fields';
import {applicationCards} from './applicationCards';

/**
 * The `payer_` rows need the payer's card, which is left out unless `is_have_payer` is the string
 * 'true'.
 */
const adult = {isAdult: true, is_have_payer: 'true'};

// The address rows ask on `false`, as only a differing address has to be entered.
test.each([
  ['marital_status', 'สมรส', 'โสด', 'couple_name'],
  ['idcard_type', 'บัตรประชาชน', 'สูติบัตร', 'exp_day'],
  ['career_choice', true, false, 'other_carreer'],
  ['sameAddress', false, true, 'current_house_number'],
  ['is_have_payer', 'true', 'false', 'payer_name'],
  ['payer_marital_status', 'สมรส', 'หย่า', 'payer_couple_name'],
  ['payer_carreer_choice', true, false, 'payer_other_carreer'],
  ['payer_sameAddress', false, true, 'payer_current_house_number'],
  ['payback_method', 'โอนเข้าบัญชีธนาคาร', 'ขอรับเป็นเช็ค', 'bank_number'],
  ['tax_purpose', 'yes', 'no', 'tax_purpose_id'],
  ['is_have_beneficiary', '1', '0', 'inheritName'],
  ['us_tax_payer', 'มี', 'ไม่มี', 'us_tin'],
])('with %s set to %j instead of %j, the form asks for %s', (ref, answer, other, detail) => {
  const asks = (given: unknown) =>
    applicationCards({...adult, [ref]: given})
      .flatMap(({parts}) => parts.flatMap(({form}) => flattenRows(form)))
      .some((field) => field.ref === detail);
  expect([asks(answer), asks(other)]).toEqual([true, false]);
});
