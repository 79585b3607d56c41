import type {ValueMap} from '@/core/types/form';
import {checkStateMember, isComplete, requiredAnswers} from '@/forms/fields/requiredKeys';

/** The answers before anything was chosen. */
export const initialLicenceAnswers: ValueMap = {
  card_ins_type: '',
  card_ins_type_life: '',
  file_card_ins: '',
  file_card_ins_life: '',
};

const hasLicence = (answer: unknown) => answer !== 'N';

/** Whether a question has been answered with one of the licences, of which a picture is needed. */
export const needsPicture = (answer: unknown) => answer === 'A' || answer === 'B';

/** Whether both licences are answered, with the picture of each card that the user holds. */
export function isLicenceComplete(answers: ValueMap): boolean {
  const required = requiredAnswers(answers, checkStateMember);
  if (!hasLicence(answers.card_ins_type)) delete required.file_card_ins;
  if (!hasLicence(answers.card_ins_type_life)) delete required.file_card_ins_life;
  return isComplete(required);
}

/** What is sent, in its order. The life card's part is always there, the other one only for a card held. */
export const licenceBody = ({card_ins_type, card_ins_type_life, file_card_ins, file_card_ins_life}: ValueMap) => ({
  card_ins_type,
  card_ins_type_life,
  file_card_ins_life: (hasLicence(card_ins_type_life) && file_card_ins_life) || '',
  ...(hasLicence(card_ins_type) ? {file_card_ins} : {}),
});
