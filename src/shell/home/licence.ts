import type {ProfileAnswers} from '@/core/records/account';
import type {PickedFile} from '@/core/types/files';
import {checkStateMember, hasNoBlankAnswers, pickDefinedAnswers} from '@/forms/fields/requiredKeys';

/** The answers about broker licences for non-life and life insurance, with an image of each licence card. */
interface LicenceAnswers {
  card_ins_type: string;
  card_ins_type_life: string;
  file_card_ins: PickedFile | '';
  file_card_ins_life: PickedFile | '';
}

export const initialLicenceAnswers: LicenceAnswers = {
  card_ins_type: '',
  card_ins_type_life: '',
  file_card_ins: '',
  file_card_ins_life: '',
};

const hasLicence = (answer: unknown) => answer !== 'N';

/** Whether the user has to add an image of their licence card, as they have answered that they hold one. */
export const needsPicture = (answer: unknown) => answer === 'A' || answer === 'B';

/** Whether both licence questions are answered, with an image of each licence card that the user holds. */
export function isLicenceComplete(answers: LicenceAnswers): boolean {
  const required = pickDefinedAnswers(answers, checkStateMember);
  if (!hasLicence(answers.card_ins_type)) delete required.file_card_ins;
  if (!hasLicence(answers.card_ins_type_life)) delete required.file_card_ins_life;
  return hasNoBlankAnswers(required);
}

/**
 * Returns the request body for saving the licences. Don't change the order of its keys. `file_card_ins_life` is always
 * included, as an empty string if the user has no licence for life insurance.
 */
export function licenceBody(answers: LicenceAnswers): ProfileAnswers {
  const {card_ins_type, card_ins_type_life, file_card_ins, file_card_ins_life} = answers;
  const body: ProfileAnswers = {
    card_ins_type,
    card_ins_type_life,
    file_card_ins_life: (hasLicence(card_ins_type_life) && file_card_ins_life) || '',
  };
  return hasLicence(card_ins_type) ? {...body, file_card_ins} : body;
}
