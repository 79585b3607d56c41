import type {OpenRecord} from '@/core/types/records';

/**
 * Whether each optional section of the form is visible, keyed by the prefix of its fields. Answers in hidden sections
 * mustn't be sent, as the server would take them as valid.
 */
export const isSectionAsked = {
  current_: ({sameAddress}: OpenRecord) => sameAddress === false,
  other_: ({career_choice}: OpenRecord) => career_choice === true,
  payer_: ({is_have_payer}: OpenRecord) => is_have_payer === 'true',
  payer_current_: ({payer_sameAddress}: OpenRecord) => payer_sameAddress === false,
  payer_other_: ({payer_carreer_choice}: OpenRecord) => payer_carreer_choice === true,
};
