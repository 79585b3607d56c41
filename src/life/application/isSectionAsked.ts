import type {OpenRecord} from '@/core/types/records';

/**
 * Sections that show after an answer which the server doesn't get, by the beginning of their fields' names: whether they
 * are asked for. What was typed before that answer was changed mustn't reach the server either, which would believe it.
 */
export const isSectionAsked = {
  current_: ({sameAddress}: OpenRecord) => sameAddress === false,
  other_: ({career_choice}: OpenRecord) => career_choice === true,
  payer_: ({is_have_payer}: OpenRecord) => is_have_payer === 'true',
  payer_current_: ({payer_sameAddress}: OpenRecord) => payer_sameAddress === false,
  payer_other_: ({payer_carreer_choice}: OpenRecord) => payer_carreer_choice === true,
};
