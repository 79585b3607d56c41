import {
  form_renewal,
  form_renewal_2,
  form_renewal_nonmotor,
  form_renewal_nonmotor_2,
} from '@/constants/followup/reports';

const motorRows = {always: form_renewal, opened: form_renewal_2};
const nonMotorRows = {always: form_renewal_nonmotor, opened: form_renewal_nonmotor_2};

/** Returns the card rows for an expiring policy. In the oldest motor policies, `type_insure` is `null` or empty. */
export const renewalRows = (type_insure?: string | null) =>
  type_insure === null || type_insure === '' || type_insure === 'ประกันรถ' ? motorRows : nonMotorRows;
