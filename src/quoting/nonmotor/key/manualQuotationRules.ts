/*
 * Turns each answer into a patch of form values: the answer's own text plus whatever the line of
 * business derives from it. Typed answers go through `onChange` and selected options through
 * `onPick`, each with its own table of rules keyed by the field's `ref`. Rules get the values from
 * before the change, so they can compare the old answer with the new one. A field without a rule
 * just stores its text.
 */
import {currentTime} from '@/core/clock';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {answerText} from '@/core/lib/text/formats';
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import {naturalPerson} from '@/forms/fields/holderTypes';
import {accidentRules} from './rules/accident';
import {commonRules, holderRules, insurerFilesPatch, titlesRule} from './rules/common';
import type {LineRules} from './rules/keyRule';
import {propertyRules} from './rules/property';
import {travelRules} from './rules/travel';

const insurerFileRules: LineRules = {typed: holderRules, picked: {company: insurerFilesPatch}};
const addHolderRules = ({typed, picked}: LineRules): LineRules => ({typed: {...holderRules, ...typed}, picked});

const PERSONAL_HEALTH = 'ประกันสุขภาพ';
const healthTitlesPatch = titlesRule(PERSONAL_HEALTH);
const healthRules: LineRules = {
  picked: {
    type_insure: (answer) => ({
      ...healthTitlesPatch(answer),
      // Without a holder type, the form for personal insurance would hide the customer's fields.
      type_holder: answer.text === PERSONAL_HEALTH ? naturalPerson : '',
    }),
  },
};

const rulesByLine: Record<NonMotorFlow, LineRules> = {
  HOME: addHolderRules(propertyRules),
  RISK: addHolderRules(propertyRules),
  PA: addHolderRules(accidentRules),
  TRANS: insurerFileRules,
  TRAVEL: travelRules,
  HEALTH: addHolderRules(healthRules),
  DISEASE: insurerFileRules,
  MISCELL: insurerFileRules,
  GROUP: insurerFileRules,
};

/** Returns the rules for storing new answers in the form for manually entered quotations. */
export function manualQuotationRules(
  flow: NonMotorFlow,
  lists: KeyLists = {},
  now = currentTime,
): Required<Pick<ServerFormRules, 'onChange' | 'onPick'>> {
  const {picked = {}, ...line} = rulesByLine[flow];
  // Later spreads win, so a line can replace a common rule: for `PA`, a typed `amount_inc` uses
  // `amountNonVat` instead of `amountBeforeVat`.
  const typed: LineRules['typed'] = {...commonRules, ...line.typed};
  return {
    // The rule's patch is spread after the text, so it can correct the answer itself, as
    // `end_date` does for annual travel cover.
    onChange({ref, value}, values) {
      const text = answerText(value);
      return {[ref]: text, ...typed[ref]?.({text, values, lists, now: now()})};
    },
    onPick(field, option, values) {
      const {ref = ''} = field;
      const {label: text, value} = getLabelAndValue(field, option);
      return {[ref]: text, ...picked[ref]?.({text, value, option, values, lists, now: now()})};
    },
  };
}
