import {birthDate} from '@/core/lib/dates/birthDate';
import {sexCode} from '@/core/lib/life/sex';
import type {LifeApplication} from '@/core/records/life';
import type {OpenRecord} from '@/core/types/records';
import type {ApplicationAnswers} from './applicationAnswers';
import {beneficiaryRefs, CheckBeneficiary, getBeneficiarySlots} from './beneficiaries';
import {isSectionAsked} from './isSectionAsked';

const dateParts = ['birth_day', 'birth_month', 'birth_year', 'exp_day', 'exp_month', 'exp_year'];

/** The keys of answers that aren't sent, or that are sent in another format. */
const formOnlyKeys = new Set([
  ...dateParts,
  ...dateParts.map((part) => `payer_${part}`),
  'us_status',
  'us_tin',
  'us_greencard',
  'us_tax_payer',
  'us_tax',
  'sex',
  'payer_sex',
  'birthDate',
  'sameAddress',
  'payer_sameAddress',
  'career_choice',
  'payer_carreer_choice',
  'isAdult',
  'is_have_payer',
  'is_have_beneficiary',
  'beneficiary',
  'person_index',
  ...beneficiaryRefs,
]);

/** Returns the answers that are sent unchanged. Omits option lists and the sections that `isSectionAsked` hides. */
function pickSentAnswers(answers: ApplicationAnswers) {
  const hiddenSections = Object.entries(isSectionAsked)
    .filter(([, isShown]) => !isShown(answers))
    .map(([prefix]) => prefix);
  const omittedPrefixes = ['data_', ...hiddenSections];
  const isSent = (key: string) => !formOnlyKeys.has(key) && !omittedPrefixes.some((prefix) => key.startsWith(prefix));
  return Object.fromEntries(Object.entries(answers).filter(([key]) => isSent(key)));
}

/** Returns the expiry date of an ID card as "DD-MM-YYYY", with the year of the Buddhist era. */
const formatIdCardExpiry = (answers: OpenRecord, prefix = '') =>
  ['day', 'month', 'year'].map((part) => answers[`${prefix}exp_${part}`]).join('-');

const idCardFacts = (answers: OpenRecord): Partial<LifeApplication> => ({exp_idcard: formatIdCardExpiry(answers)});

/** Returns the answers about the payer that are sent in another format. */
const payerFacts = (answers: ApplicationAnswers): Partial<LifeApplication> => ({
  payer_sex: sexCode(answers.payer_sex),
  payer_birthDate: birthDate(answers, 'payer_'),
  payer_exp_idcard: formatIdCardExpiry(answers, 'payer_'),
});

/**
 * Returns the application as the server expects it. May include answers that the server can recognise as outdated, such
 * as the name of a spouse for a single person.
 */
export function toApplication(answers: ApplicationAnswers): LifeApplication {
  const {is_have_beneficiary, idcard_type} = answers;
  return {
    ...pickSentAnswers(answers),
    quo_num: answers.quo_num,
    birthDate: birthDate(answers),
    sex: sexCode(answers.sex),
    // Omits beneficiaries that were entered before the user chose to have none.
    beneficiary: is_have_beneficiary === '1' ? CheckBeneficiary(getBeneficiarySlots(answers)) : [],
    FATCA: {
      no1: answers.us_status,
      no2: answers.us_greencard,
      no3: answers.us_tax_payer,
      no3_US_TIN: answers.us_tin ?? '',
      no4: answers.us_tax,
    },
    ...(idcard_type === 'บัตรประชาชน' && idCardFacts(answers)),
    ...(isSectionAsked.payer_(answers) && payerFacts(answers)),
  };
}
