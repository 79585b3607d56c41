import type {OpenRecord} from '@/core/types/records';

/**
 * Whether optional sections of the form are visible, keyed by the prefix of their fields. While a section is hidden,
 * its answers mustn't be sent, as the server would take them as valid.
 */
export const isSectionAsked = {
  current_: ({sameAddress}: OpenRecord) => sameAddress === false,
  other_: ({career_choice}: OpenRecord) => career_choice === true,
  payer_: ({is_have_payer}: OpenRecord) => is_have_payer === 'true',
  payer_current_: ({payer_sameAddress}: OpenRecord) => payer_sameAddress === false,
  payer_other_: ({payer_carreer_choice}: OpenRecord) => payer_carreer_choice === true,
};
