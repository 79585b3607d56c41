import {toList} from '@/core/forms/given';
import {birthDate} from '@/core/lib/dates/birthDate';
import {withoutLastName} from '@/core/lib/text/text';
import type {JobRecord} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {juristicPerson, titlesOfPersons} from '@/forms/fields/holderKinds';

// Who holds a policy, and how they are called. Payment records hold the name of whoever asked for the price.

/** Whether a company holds the policy: its title says so. New jobs begin with the type itself as title. */
export const isCompany = ({title, data_title}: OpenRecord): boolean =>
  title === juristicPerson ||
  toList<FieldOption>(data_title).some(({label, type}) => label === title && type === juristicPerson);

/** Titles that are written together with the name, too. */
const joined = ['นางสาว', 'นาย', 'นาง', 'คุณ', 'น.ส.', 'นส.', 'ด.ช.', 'ด.ญ.', 'mr.', 'mrs.', 'ms.', 'miss.'];
/** What the forms call the short and the English ones. */
const inFull: Readonly<Record<string, string>> = {
  'น.ส.': 'นางสาว',
  'นส.': 'นางสาว',
  // With a blank behind them: "น.สมชาย" has no title.
  'น.ส': 'นางสาว',
  นส: 'นางสาว',
  'ด.ช.': 'เด็กชาย',
  'ด.ญ.': 'เด็กหญิง',
  'mr.': 'นาย',
  mr: 'นาย',
  'mrs.': 'นาง',
  mrs: 'นาง',
  'ms.': 'นางสาว',
  ms: 'นางสาว',
  'miss.': 'นางสาว',
  miss: 'นางสาว',
};
/** No word begins with a vowel that stands behind, above or below its letter: "คุณากร" is a name, "นางสาวิตรี" has one. */
const wordStart = /^[ก-ฮเ-ไa-z]/i;

/** The title with which a name begins. */
function typedTitle(name: string, titles: readonly string[]): string {
  const longestFirst = [...titles, ...joined, ...Object.keys(inFull)].sort((one, other) => other.length - one.length);
  const isTitle = (title: string) => {
    const rest = name.slice(title.length);
    return (
      name.toLowerCase().startsWith(title.toLowerCase()) &&
      (/^(\s|$)/.test(rest) || (joined.includes(title) && wordStart.test(rest)))
    );
  };
  return longestFirst.find(isTitle) ?? '';
}

export interface HolderNames {
  title: string;
  name: string;
  lastname: string;
}

/**
 * A company has one name, which may consist of several words. Of a person who only asked for a price the whole name may
 * be known in one: then it may begin with the title, and the last name begins with the second word.
 */
export function splitHolderName(record: OpenRecord, isCompany: boolean, titles: readonly FieldOption[]): HolderNames {
  const {title, lastname} = record;
  const whole = String(record.name ?? '').trim();
  if (isCompany) return {title: title ?? '', name: whole, lastname: ''};
  const offered = titlesOfPersons(titles).map(({label}) => String(label));
  const typed = typedTitle(whole, offered);
  const full = inFull[typed] ?? typed;
  // Beside another title it is part of the name.
  const name = !title || title === full ? whole.slice(typed.length).trim() : whole;
  const [first, ...others] = name.split(/\s+/);
  return {
    title: title || (offered.includes(full) ? full : ''),
    name: lastname ? withoutLastName(name, lastname) : first,
    lastname: lastname || others.join(' '),
  };
}

/** The name after another holder type was chosen. One that the user has typed stays. */
export function nameForHolderType(
  record: OpenRecord,
  name: unknown,
  isCompany: boolean,
  titles: readonly FieldOption[],
) {
  const isKept = name !== splitHolderName(record, !isCompany, titles).name;
  return isKept ? name : splitHolderName(record, isCompany, titles).name;
}

/** The last name that goes with a job. A company has none, though the record may still hold one. */
export const lastNameToSend = ({type_holder, lastname}: JobRecord): string =>
  type_holder === juristicPerson ? '' : (lastname ?? '');

/** The birthday that goes with a job. The record may hold that of whoever asked for a company. */
export const birthDateToSend = (job: JobRecord): string => (job.type_holder === juristicPerson ? '' : birthDate(job));

/** Whom the policy names. */
export const holderName = (job: JobRecord): string => [job.name, lastNameToSend(job)].filter(Boolean).join(' ');
