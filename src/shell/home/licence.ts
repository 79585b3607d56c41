import type {ProfileAnswers} from '@/core/records/account';
import type {ValueMap} from '@/core/types/form';
import {checkStateMember, isComplete, pickRequiredAnswers} from '@/forms/fields/requiredKeys';

/** Initial answers to the questions about broker licences. */
export const initialLicenceAnswers: ValueMap = {
  card_ins_type: '',
  card_ins_type_life: '',
  file_card_ins: '',
  file_card_ins_life: '',
};

const hasLicence = (answer: unknown) => answer !== 'N';

/** Whether the user has to add an image of their licence card, as they have answered that they hold one. */
export const needsPicture = (answer: unknown) => answer === 'A' || answer === 'B';

/** Whether both licence questions are answered, with an image of each licence card that the user holds. */
export function isLicenceComplete(answers: ValueMap): boolean {
  const required = pickRequiredAnswers(answers, checkStateMember);
  if (!hasLicence(answers.card_ins_type)) delete required.file_card_ins;
  if (!hasLicence(answers.card_ins_type_life)) delete required.file_card_ins_life;
  return isComplete(required);
}

/**
 * Returns the request body for saving the licences. Don't change the order of its keys. `file_card_ins_life` is always
 * included, as an empty string if the user has no licence for life insurance.
 */
export function licenceBody(answers: ValueMap): ProfileAnswers {
  const {card_ins_type, card_ins_type_life, file_card_ins, file_card_ins_life} = answers;
  const body: ProfileAnswers = {
    card_ins_type,
    card_ins_type_life,
    file_card_ins_life: (hasLicence(card_ins_type_life) && file_card_ins_life) || '',
  };
  return hasLicence(card_ins_type) ? {...body, file_card_ins} : body;
}
