import {withoutRows} from '@/core/forms/fields';
import {listOf} from '@/core/forms/given';
import {sexCode} from '@/core/lib/life/sex';
import {baht} from '@/core/lib/payment/figures';
import type {SavedLifeInformation} from '@/core/records/life';
import type {FormField, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {copyForm} from '@/forms/fields/copyForm';
import type {FormCard} from '@/forms/fields/FormCards';
import {required} from '@/forms/fields/fields';
import {form_key_info_life, form_key_ins_life} from '@/forms/life/keyedPlan';

const riders = [1, 2, 3, 4, 5];

/** What an insurer's plan leaves behind when another insurer is chosen. */
export const noPlan: ValueMap = {
  main: [],
  additional: [],
  ...Object.fromEntries(withoutRows(form_key_ins_life).flatMap(({ref}) => (ref ? [[ref, '']] : []))),
};

const riderParts = ['add_name_package', 'option', 'add_premium'];

/** What takes a rider out again that was chosen by mistake. */
export const NO_RIDER = {label: 'ไม่มีสัญญาเพิ่มเติม', value: ''};

/** The riders without one of them: the later ones move up. */
export const withoutRider = (answers: ValueMap, rider: number): ValueMap =>
  Object.fromEntries(
    riders
      .slice(rider - 1)
      .flatMap((place) => riderParts.map((part) => [`${part}_${place}`, answers[`${part}_${place + 1}`] ?? ''])),
  );

const cardOf = ([headline, ...form]: readonly FormField[]): FormCard => ({title: String(headline.title), form});

/** The form as far as it is asked for: each rider after the one before, and its amounts once it is chosen. */
export function keyCards(answers: ValueMap): FormCard[] {
  const isChosen = (rider: number) => Boolean(answers[`add_name_package_${rider}`]);
  const riderCards = riders
    .filter((rider) => rider === 1 || isChosen(rider - 1))
    .map((rider) => {
      const [headline, cover, premium] = copyForm(form_key_ins_life.slice(1 + rider * 3, 4 + rider * 3));
      return cardOf(isChosen(rider) ? [headline, required(cover), required(premium)] : [headline, cover]);
    });
  return [cardOf(form_key_ins_life.slice(0, 4)), ...riderCards, cardOf(form_key_info_life)];
}

export type KeyedPlan = ReturnType<typeof keyPlan>;

/** The plan as it is saved. Phones leave a blank behind a word that they suggest, and later nobody can correct the name. */
export const keyPlan = ({title, name, lastname, tel, age, sex, company, pay_period, ...plan}: ValueMap) => ({
  title,
  name: name.trim(),
  lastname: lastname.trim(),
  tel,
  age,
  sex: sexCode(sex),
  company,
  pay_period,
  main: {name_package: plan.main_name_package, sum_insured: plan.sum_insured, premium: plan.main_premium},
  additional: riders
    .map((rider) => ({
      option: plan[`option_${rider}`],
      name_package: plan[`add_name_package_${rider}`],
      premium: plan[`add_premium_${rider}`],
    }))
    .filter(({option, name_package}) => option && name_package),
});

/** What somebody buys, however the server writes the amounts. A rider has its sum insured as an option. */
const factsOf = ({name, lastname, pay_period, main, additional}: OpenRecord) =>
  JSON.stringify([
    name,
    lastname,
    pay_period,
    ...[main, ...listOf<OpenRecord>(additional)].map((cover) => [
      cover?.name_package,
      baht(cover?.sum_insured ?? cover?.option),
      baht(cover?.premium),
    ]),
  ]);

/** Whether this is what the server holds. */
export const isSavedAs = (plan: KeyedPlan, saved: SavedLifeInformation) =>
  factsOf(plan) === factsOf(saved) && (saved.main?.company ?? plan.company) === plan.company;
