/*
 * Combines the rules of each line of business into the two handlers that a server-defined form
 * calls. Typed answers and picked options have separate tables, keyed by field. A handler stores
 * the answer's text and then adds the patch of that field's rule, if there is one. The rules
 * receive the current values, the option lists and the time, so they keep no state themselves.
 */
import {currentTime} from '@/core/clock';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {answerText} from '@/core/lib/text/formats';
import type {KeyLists, NonMotorFlow} from '@/core/records/nonMotor';
import {naturalPerson} from '@/forms/fields/holderTypes';
import {accident} from './rules/accident';
import {everyHolder, everyLine, insurerFiles, titlesByCover} from './rules/common';
import type {LineRules} from './rules/keyRule';
import {property} from './rules/property';
import {travel} from './rules/travel';

const withFiles: LineRules = {typed: everyHolder, picked: {company: insurerFiles}};
/**
 * The line's own rules are spread last, so they replace the general holder rule for the same
 * field.
 */
const withHolder = ({typed, picked}: LineRules): LineRules => ({typed: {...everyHolder, ...typed}, picked});

const PERSONAL_HEALTH = 'ประกันสุขภาพ';
const healthTitles = titlesByCover(PERSONAL_HEALTH);
const health: LineRules = {
  picked: {
    type_insure: (answer) => ({
      ...healthTitles(answer),
      // The form asks for a person by the kind of holder; without one it could be quoted for nobody.
      type_holder: answer.text === PERSONAL_HEALTH ? naturalPerson : '',
    }),
  },
};

const lines: Record<NonMotorFlow, LineRules> = {
  HOME: withHolder(property),
  RISK: withHolder(property),
  PA: withHolder(accident),
  TRANS: withFiles,
  TRAVEL: travel,
  HEALTH: withHolder(health),
  DISEASE: withFiles,
  MISCELL: withFiles,
  GROUP: withFiles,
};

/** What the answers to the key-in form of a line change in each other. */
export function keyRules(
  flow: NonMotorFlow,
  lists: KeyLists = {},
  now = currentTime,
): Required<Pick<ServerFormRules, 'onChange' | 'onPick'>> {
  const {picked = {}, ...line} = lines[flow];
  // Later tables win: a line's rule for a field replaces the common one instead of running after
  // it.
  const typed: LineRules['typed'] = {...everyLine, ...line.typed};
  return {
    onChange({ref, value}, values) {
      const text = answerText(value);
      // The patch follows the answer, so a rule may also rewrite the field that was just answered.
      return {[ref]: text, ...typed[ref]?.({text, values, lists, now: now()})};
    },
    onPick(field, option, values) {
      const {ref = ''} = field;
      // The label is what gets stored, while rules can also see the value. They may differ, as in
      // "1,004" and "1004".
      const {label: text, value} = getLabelAndValue(field, option);
      return {[ref]: text, ...picked[ref]?.({text, value, option, values, lists, now: now()})};
    },
  };
}
