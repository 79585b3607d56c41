import {currentTime} from '@/core/clock';
import {pickedOption} from '@/core/forms/pickedOption';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import {naturalPerson} from '@/forms/fields/holderKinds';
import {accident} from './rules/accident';
import {everyHolder, everyLine, insurerFiles, titlesByCover} from './rules/common';
import type {KeyAnswer, KeyLists, KeyRule, LineRules} from './rules/keyRule';
import {property} from './rules/property';
import {travel} from './rules/travel';

const withFiles: LineRules = {typed: everyHolder, picked: {company: insurerFiles}};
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

/** A typed answer as it is stored: without separators, but for codes and days. */
function stored(ref: string, value: unknown): string {
  if (ref === 'cuscode') return String(value ?? '');
  if (ref === 'start_date' || ref === 'end_date') {
    const day = toDate(value);
    return day ? dateText(day) : String(value ?? '');
  }
  return convertFormatToStr(value);
}

/** What the answers to the key-in form of a line change in each other. */
export function keyRules(
  flow: NonMotorFlow,
  lists: KeyLists = {},
  now = currentTime,
): Required<Pick<ServerFormRules, 'onChange' | 'onPick'>> {
  const {picked = {}, ...line} = lines[flow];
  const typed: LineRules['typed'] = {...everyLine, ...line.typed};
  // An answer that is given once more changes nothing: what depends on it may be filled in by now.
  const follow = (ref: string, rule: KeyRule | undefined, answer: KeyAnswer) => ({
    [ref]: answer.text,
    ...(answer.text !== answer.values[ref] && rule?.(answer)),
  });
  return {
    onChange({ref, value}, values) {
      const text = stored(ref, value);
      return follow(ref, typed[ref], {text, values, lists, now: now()});
    },
    onPick(field, option, values) {
      const {ref = ''} = field;
      const {label: text, value} = pickedOption(field, option);
      return follow(ref, picked[ref], {text, value, option, values, lists, now: now()});
    },
  };
}
