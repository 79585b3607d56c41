import {answerText, convertStrToFormat} from '@/core/lib/text/formats';
import {asRead, lettersOf} from '@/core/lib/text/text';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {isEmptyAnswer} from './empty';

const whom = ['name', 'lastname', 'id_card'];
const which = ['idcar', 'id_motor1', 'id_motor2'];

export const personKeys = [...whom, 'title', 'birth_day', 'birth_month', 'birth_year'];
export const addressKeys = ['address', 'province', 'amphoe', 'district', 'zipcode'];

/** What papers tell of, and by which parts it is told from another. */
const subjects = [
  {marks: whom, keys: personKeys},
  {marks: addressKeys, keys: addressKeys},
  {marks: which, keys: [...which, 'carprovince']},
];

/**
 * What the picture of an ID card or of a car's registration book changes. A part that couldn't be read leaves what is
 * there, but no mixture of two people, two addresses or two cars: there it is asked for again.
 */
export function paperAnswers(read: OpenRecord, answers: ValueMap): ValueMap {
  const change: ValueMap = {};
  for (const [key, given] of Object.entries(read)) {
    const text = typeof given === 'string' ? asRead(given) : given;
    if (!isEmptyAnswer(text) || isEmptyAnswer(answers[key]))
      change[key] = /^(id_card|idcar)$/.test(key) ? convertStrToFormat(text, key) : text;
  }

  const isOther = (key: string) => {
    const [before, after] = [answers[key], change[key]].map((answer) => lettersOf(answerText(answer)));
    return before !== '' && after !== '' && before !== after;
  };
  // What nobody has given yet may not be asked for at all.
  for (const {marks, keys} of subjects)
    if (marks.some(isOther)) for (const key of keys) if (!isEmptyAnswer(answers[key])) change[key] ??= '';
  return change;
}
