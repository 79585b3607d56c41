import {SOMPO} from '@/constants/insurers';
import {NEW_WORK, RENEWED_WORK} from '@/constants/jobs/workTypes';
import {toList} from '@/core/forms/given';
import {BUDDHIST_ERA} from '@/core/lib/dates/dates';
import {amountNonVat} from '@/core/lib/payment/money';
import {filterRowsBy} from '@/core/lib/text/text';
import type {KeyLists} from '@/core/records/nonMotor';
import type {ValueMap} from '@/core/types/form';
import {netFromFullPremiumRule, titlesRule} from './common';
import {blankAnswers, type KeyAnswer, type LineRules, type ReadAnswers} from './keyRule';

/** The `type_insure` of accident insurance for a single person. All other types insure groups. */
export const PERSONAL = 'ประกันอุบัติเหตุส่วนบุคคล';

/** Age groups for the `SOMPO` plan, each with its own premiums. People aged 66 to 70 can only renew their policy. */
const ageBands = [
  {from: 18, to: 60, type_work: NEW_WORK},
  {from: 61, to: 65, type_work: NEW_WORK},
  {from: 66, to: 70, type_work: RENEWED_WORK},
];

const careersPatch = ({data_carreer}: KeyLists, isSompo: boolean): KeyLists => ({
  data_carreer: toList(data_carreer).filter(({company}) => (company ?? '').includes(SOMPO) === isSompo),
});

const filterInsuredRoles = ({personal_type}: KeyLists, count: unknown) =>
  filterRowsBy(personal_type, 'personal', count);

/** Returns the premiums and the job type (new or renewal) for the insured person's age. */
function agePremiumsPatch(birthYear: unknown, {data_priceTele}: KeyLists, now: Date): ValueMap {
  const age = now.getFullYear() - (Number(birthYear) - BUDDHIST_ERA);
  const band = ageBands.find(({from, to}) => from <= age && age <= to);
  // The plan has no premiums for this age, so the list is cleared.
  if (!band) return {data_amount_inc: []};
  return {
    type_work: band.type_work,
    data_amount_inc: toList(data_priceTele).filter(
      ({min_age, max_age}) => Number(min_age) <= band.from && Number(max_age) >= band.to,
    ),
  };
}

/** Whether a plan is `SOMPO`'s personal accident plan, which has its own covers, occupations and premiums. */
const isSompoPlan = (company: unknown, {type_insure}: ReadAnswers) => company === SOMPO && type_insure === PERSONAL;

/** Clears the covers that `insurerPatch` has selected for the `SOMPO` plan. */
const clearedCoversPatch = (values: ReadAnswers) =>
  isSompoPlan(values.company, values) ? blankAnswers('med', 'hap', 'funeral_fee') : {};

function insurerPatch({value, values, lists, now}: KeyAnswer): ValueMap {
  if (!isSompoPlan(value, values))
    return {
      ...clearedCoversPatch(values),
      ...blankAnswers('type_work', 'personal', 'type_personal', 'carreer', 'amount_inc', 'amount'),
      ...careersPatch(lists, false),
    };
  return {
    ...blankAnswers('carreer', 'amount_inc', 'amount'),
    med: 'yes',
    hap: 'yes',
    funeral_fee: 'yes',
    ...careersPatch(lists, true),
    ...agePremiumsPatch(values.birth_year, lists, now),
    personal: '1',
    type_personal: 'ผู้เอาประกันภัยหลัก',
    filter_type: filterInsuredRoles(lists, '1'),
  };
}

const titlesPatch = titlesRule(PERSONAL);

/** Form rules for accident insurance. */
export const accidentRules: LineRules = {
  typed: {amount_inc: netFromFullPremiumRule(amountNonVat)},
  picked: {
    type_insure(answer) {
      const values = {...answer.values, type_insure: answer.text};
      return {
        ...titlesPatch(answer),
        ...clearedCoversPatch(answer.values),
        ...(values.company === SOMPO && insurerPatch({...answer, value: SOMPO, values})),
      };
    },
    personal: ({value, lists}) => ({type_personal: '', filter_type: filterInsuredRoles(lists, value)}),
    // The insurer's offer depends on the age, so the insurer has to be selected again.
    birth_year: ({values}) => ({
      ...blankAnswers('personal', 'type_personal', 'type_work', 'company'),
      ...clearedCoversPatch(values),
    }),
    company: insurerPatch,
    amount_inc: netFromFullPremiumRule(amountNonVat),
  },
};
