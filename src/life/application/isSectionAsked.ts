import type {ApplicationChoices} from './applicationAnswers';

/**
 * Functions that return whether an optional section of the form is visible, keyed by the prefix of its fields. The
 * answers in a hidden section mustn't be sent, as the server would accept them.
 */
export const isSectionAsked = {
  current_: ({sameAddress}: ApplicationChoices) => sameAddress === false,
  other_: ({career_choice}: ApplicationChoices) => career_choice === true,
  payer_: ({is_have_payer}: ApplicationChoices) => is_have_payer === 'true',
  payer_current_: ({payer_sameAddress}: ApplicationChoices) => payer_sameAddress === false,
  payer_other_: ({payer_carreer_choice}: ApplicationChoices) => payer_carreer_choice === true,
};
