import {
  form_renewal,
  form_renewal_2,
  form_renewal_nonmotor,
  form_renewal_nonmotor_2,
} from '@/constants/followup/reports';

const motorRows = {always: form_renewal, opened: form_renewal_2};
const nonMotorRows = {always: form_renewal_nonmotor, opened: form_renewal_nonmotor_2};

/**
 * Returns the rows of the card that shows an expiring policy. The oldest motor policies have `null` or an empty string
 * as `type_insure`.
 */
export const renewalRows = (type_insure?: string | null) =>
  type_insure === null || type_insure === '' || type_insure === 'ประกันรถ' ? motorRows : nonMotorRows;
