import {toList} from '@/core/forms/given';
import {birthDate} from '@/core/lib/dates/birthDate';
import {withoutLastName} from '@/core/lib/text/text';
import type {HolderAnswers, JobRecord} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';
import {filterPersonTitles, juristicPerson} from '@/forms/fields/holderTypes';

// Rules for the policyholder's name and holder type. The name in a payment record may be that of the person who
// requested the price.

/** Whether the policyholder's title is that of a company. Some jobs have `juristicPerson` as the title of a company. */
export const isCompany = ({title, data_title}: HolderAnswers): boolean =>
  title === juristicPerson || toList(data_title).some(({label, type}) => label === title && type === juristicPerson);

/** Titles that may be written without a space before the name. */
const titlesWithoutSpace = ['นางสาว', 'นาย', 'นาง', 'คุณ', 'น.ส.', 'นส.', 'ด.ช.', 'ด.ญ.', 'mr.', 'mrs.', 'ms.', 'miss.'];
/** Maps abbreviated and English titles to the titles in the forms. */
const fullTitles: Readonly<Record<string, string>> = {
  'น.ส.': 'นางสาว',
  'นส.': 'นางสาว',
  // Abbreviations without a final period aren't in `titlesWithoutSpace`: the name "น.สมชาย" contains no title.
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
/**
 * Matches a character that can start a word. The vowel "า" can't, so the name "คุณากร" doesn't contain the title "คุณ".
 */
const wordStart = /^[ก-ฮเ-ไa-z]/i;

/** Returns the title at the start of a name, or an empty string. */
function findTitle(name: string, titles: readonly string[]): string {
  const longestFirst = [...titles, ...titlesWithoutSpace, ...Object.keys(fullTitles)].sort(
    (one, other) => other.length - one.length,
  );
  const isTitle = (title: string) => {
    const rest = name.slice(title.length);
    return (
      name.toLowerCase().startsWith(title.toLowerCase()) &&
      (/^(\s|$)/.test(rest) || (titlesWithoutSpace.includes(title) && wordStart.test(rest)))
    );
  };
  return longestFirst.find(isTitle) ?? '';
}

/** The names in a payment record. `name` may contain all of them. */
type RecordNames = Partial<Record<keyof HolderNames, string | null>>;

export type HolderNames = Required<Pick<HolderAnswers, 'title' | 'name' | 'lastname'>>;

/**
 * Splits a person's name into title, first name and last name, as `name` may contain all of them. If the record has no
 * `lastname`, the first word is the first name, and the rest is the last name. The name of a company isn't split.
 */
export function splitHolderName(record: RecordNames, isCompany: boolean, titles: readonly FieldOption[]): HolderNames {
  const {title, lastname} = record;
  const fullName = String(record.name ?? '').trim();
  if (isCompany) return {title: title ?? '', name: fullName, lastname: ''};
  const personTitles = filterPersonTitles(titles).map(({label}) => String(label));
  const typedTitle = findTitle(fullName, personTitles);
  const fullTitle = fullTitles[typedTitle] ?? typedTitle;
  // Doesn't remove a title that differs from the record's, as it is part of the name.
  const name = !title || title === fullTitle ? fullName.slice(typedTitle.length).trim() : fullName;
  const [first, ...otherWords] = name.split(/\s+/);
  return {
    title: title || (personTitles.includes(fullTitle) ? fullTitle : ''),
    name: lastname ? withoutLastName(name, lastname) : first,
    lastname: lastname || otherWords.join(' '),
  };
}

/** Returns the policyholder's name for a new holder type. A name that the user has typed is kept. */
export function typedOrRecordedName(
  record: RecordNames,
  name: HolderAnswers['name'],
  isCompany: boolean,
  titles: readonly FieldOption[],
) {
  const isTypedByUser = name !== splitHolderName(record, !isCompany, titles).name;
  return isTypedByUser ? name : splitHolderName(record, isCompany, titles).name;
}

/** Returns the last name to submit with a job. Empty for a company, even if the record contains one. */
export const lastNameUnlessCompany = ({type_holder, lastname}: JobRecord): string =>
  type_holder === juristicPerson ? '' : (lastname ?? '');

/**
 * Returns the birth date to submit with a job. Empty for a company, as the record may contain the birth date of the
 * person who requested the price.
 */
export const birthDateUnlessCompany = (job: JobRecord): string =>
  job.type_holder === juristicPerson ? '' : birthDate(job);

/** Returns the full name of the policyholder. */
export const holderNameWithoutTitle = (job: JobRecord): string =>
  [job.name, lastNameUnlessCompany(job)].filter(Boolean).join(' ');
