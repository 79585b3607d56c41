import {SOMPO} from '@/constants/insurers';
import {NEW_WORK, RENEWED_WORK} from '@/constants/jobs/workTypes';
import {BUDDHIST_ERA} from '@/core/lib/dates/dates';
import {amountNonVat} from '@/core/lib/payment/money';
import {filterRowsBy} from '@/core/lib/text/text';
import type {KeyLists} from '@/core/records/nonMotor';
import type {ValueMap} from '@/core/types/form';
import {netPremium, titlesByCover} from './common';
import {emptied, type KeyAnswer, type LineRules} from './keyRule';

const PERSONAL = 'ประกันอุบัติเหตุส่วนบุคคล';

/** The ages with common premiums, and whether the insurer still takes newcomers of that age. */
const ageBands = [
  {from: 18, to: 60, type_work: NEW_WORK},
  {from: 61, to: 65, type_work: NEW_WORK},
  {from: 66, to: 70, type_work: RENEWED_WORK},
];

const careersOf = ({data_carreer}: KeyLists, isSompo: boolean) =>
  (data_carreer ?? []).filter(({company}) => (company ?? '').includes(SOMPO) === isSompo);

const personsOf = ({personal_type}: KeyLists, count: unknown) => filterRowsBy(personal_type, 'personal', count);

/** Only the year of birth counts. */
function premiumsFor(birthYear: unknown, {data_priceTele}: KeyLists, now: Date): ValueMap {
  const age = now.getFullYear() - (Number(birthYear) - BUDDHIST_ERA);
  const band = ageBands.find(({from, to}) => from <= age && age <= to);
  // Not those of another age, either.
  if (!band) return {data_amount_inc: []};
  return {
    type_work: band.type_work,
    data_amount_inc: (data_priceTele ?? []).filter(
      ({min_age, max_age}) => Number(min_age) <= band.from && Number(max_age) >= band.to,
    ),
  };
}

/** One insurer sells a single plan to persons, with covers and occupations of its own and fixed premiums. */
const isSinglePlan = (company: unknown, {type_insure}: ValueMap) => company === SOMPO && type_insure === PERSONAL;

/** The covers of that plan go with it; those that the user chose for another one stay. */
const withoutItsCovers = (before: ValueMap) =>
  isSinglePlan(before.company, before) ? emptied('med', 'hap', 'funeral_fee') : {};

function insurer({value, values, lists, now}: KeyAnswer): ValueMap {
  if (!isSinglePlan(value, values))
    return {
      ...withoutItsCovers(values),
      ...emptied('type_work', 'personal', 'type_personal', 'carreer', 'amount_inc', 'amount'),
      data_carreer: careersOf(lists, false),
    };
  return {
    ...emptied('carreer', 'amount_inc', 'amount'),
    med: 'yes',
    hap: 'yes',
    funeral_fee: 'yes',
    data_carreer: careersOf(lists, true),
    ...premiumsFor(values.birth_year, lists, now),
    personal: '1',
    type_personal: 'ผู้เอาประกันภัยหลัก',
    filter_type: personsOf(lists, '1'),
  };
}

const titles = titlesByCover(PERSONAL);

/** Personal accidents. */
export const accident: LineRules = {
  typed: {amount_inc: netPremium(amountNonVat)},
  picked: {
    type_insure(answer) {
      const values: ValueMap = {...answer.values, type_insure: answer.text};
      return {
        ...titles(answer),
        ...withoutItsCovers(answer.values),
        ...(values.company === SOMPO && insurer({...answer, value: SOMPO, values})),
      };
    },
    personal: ({value, lists}) => ({type_personal: '', filter_type: personsOf(lists, value)}),
    // The insurer's offer depends on the age: it has to be picked again.
    birth_year: ({values}) => ({
      ...emptied('personal', 'type_personal', 'type_work', 'company'),
      ...withoutItsCovers(values),
    }),
    company: insurer,
    amount_inc: netPremium(amountNonVat),
  },
};
