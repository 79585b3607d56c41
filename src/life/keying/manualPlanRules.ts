import {toList} from '@/core/forms/given';
import {isTitleValidFor, sexCode} from '@/core/lib/life/sex';
import {parseBaht} from '@/core/lib/payment/figures';
import type {LifeKeyPackages, SavedLifeInformation, SaveLifePlanRequest, SentLifeCover} from '@/core/records/life';
import type {FieldOption, FormField} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';
import {required} from '@/forms/fields/fields';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_key_info_life, form_key_main_life, riderForm, riderNumbers, riderRefs} from '@/forms/life/keyedPlan';
import {acceptsTypedText} from './acceptsTypedText';

/** The answers about a manually entered plan and its insured, and the option lists of the form. */
export interface ManualPlanAnswers extends LifeKeyPackages {
  company: string;
  main_name_package: string;
  sum_insured: string;
  main_premium: string;
  pay_period: string;
  /** The answers about the riders. `riderRefs` returns their keys. */
  [riderRef: `${'add_name_package' | 'option' | 'add_premium'}_${number}`]: string;

  title: string;
  name: string;
  lastname: string;
  tel: string;
  age: string;
  sex: string;

  data_title?: readonly FieldOption[];
  gender_data: readonly FieldOption[];
  data_pay_period_key: readonly FieldOption[];
}

const riderKeys = riderNumbers.flatMap((number) => Object.values(riderRefs(number)));

/** Empty answers about the plan, used initially and after another insurer has been selected. */
export const emptyPlanAnswers = {
  main: [],
  additional: [],
  main_name_package: '',
  sum_insured: '',
  main_premium: '',
  pay_period: '',
  ...Object.fromEntries(riderKeys.map((key) => [key, ''])),
} satisfies Partial<ManualPlanAnswers>;

/** An option that removes a rider that was selected by mistake. */
export const NO_RIDER_OPTION = {label: 'ไม่มีสัญญาเพิ่มเติม', value: ''};

/** Returns the answers that change when a rider is removed: the later riders move up. */
function removeRiderPatch(answers: ManualPlanAnswers, removed: number) {
  const patch: Partial<ManualPlanAnswers> = {};
  for (const number of riderNumbers.filter((number) => number >= removed)) {
    const refs = riderRefs(number);
    const following = riderRefs(number + 1);
    patch[refs.name] = answers[following.name] ?? '';
    patch[refs.sumInsured] = answers[following.sumInsured] ?? '';
    patch[refs.premium] = answers[following.premium] ?? '';
  }
  return patch;
}

/** Returns the answers to store together with a new answer, or `false` to reject the new answer. */
export function manualPlanPatch(change: FieldChange, answers: ManualPlanAnswers) {
  const {ref, value} = change;
  const rider = riderNumbers.find((number) => ref === riderRefs(number).name);
  if (rider && !value) return removeRiderPatch(answers, rider);

  const age = answers.age ? Number(answers.age) : undefined;
  // Clears the age and sex if the new title doesn't match them, as the title may belong to another person.
  if (ref === 'title' && !isTitleValidFor(value, answers.sex, age)) return {age: '', sex: ''};
  return acceptsTypedText(change) ? undefined : false;
}

/** Turns a form that begins with its headline into a card. */
const toCard = ([headline, ...form]: readonly FormField[]): FormCard => ({title: String(headline.title), form});

/**
 * Returns the cards of the riders. A card appears once the previous rider is selected. The sum insured and the premium
 * of a selected rider are required.
 */
function riderCards(answers: ManualPlanAnswers): FormCard[] {
  const isSelected = (number: number) => Boolean(answers[riderRefs(number).name]);
  return riderNumbers
    .filter((number) => number === 1 || isSelected(number - 1))
    .map((number) => {
      const [headline, cover, premium] = riderForm(number);
      return toCard(isSelected(number) ? [headline, required(cover), required(premium)] : [headline, cover]);
    });
}

/** Returns the cards of the form: for the main plan, its riders and the insured. */
export const manualPlanCards = (answers: ManualPlanAnswers): FormCard[] => [
  toCard(form_key_main_life),
  ...riderCards(answers),
  toCard(form_key_info_life),
];

/** Returns the request body that saves the plan. Trims the names, as phones add a space after suggested words. */
export const manualPlanBody = (answers: ManualPlanAnswers): SaveLifePlanRequest => ({
  title: answers.title,
  name: answers.name.trim(),
  lastname: answers.lastname.trim(),
  tel: answers.tel,
  age: answers.age,
  sex: sexCode(answers.sex),
  company: answers.company,
  pay_period: answers.pay_period,
  main: {name_package: answers.main_name_package, sum_insured: answers.sum_insured, premium: answers.main_premium},
  additional: riderNumbers
    .map(riderRefs)
    .map(
      ({sumInsured, name, premium}): SentLifeCover => ({
        option: answers[sumInsured],
        name_package: answers[name],
        premium: answers[premium],
      }),
    )
    .filter(({option, name_package}) => option && name_package),
});

/**
 * Returns a string by which two plans can be compared. Amounts are converted to numbers, as the server may format them
 * differently. The sum insured of a rider is in `option`.
 */
const comparableFacts = ({name, lastname, pay_period, main, additional}: SaveLifePlanRequest | SavedLifeInformation) =>
  JSON.stringify([
    name,
    lastname,
    pay_period,
    ...[main, ...toList(additional)].map((cover) => [
      cover?.name_package,
      parseBaht(cover?.sum_insured ?? cover?.option),
      parseBaht(cover?.premium),
    ]),
  ]);

/** Whether a saved plan has the same insured person, pay period, insurer, covers and premiums as `plan`. */
export const isSavedAs = (plan: SaveLifePlanRequest, saved: SavedLifeInformation) =>
  comparableFacts(plan) === comparableFacts(saved) && (saved.main?.company ?? plan.company) === plan.company;
