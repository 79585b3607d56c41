import {
  form_renewal,
  form_renewal_2,
  form_renewal_nonmotor,
  form_renewal_nonmotor_2,
} from '@/constants/followup/reports';

const motorRows = {always: form_renewal, opened: form_renewal_2};
const nonMotorRows = {always: form_renewal_nonmotor, opened: form_renewal_nonmotor_2};

/** What is told of a policy that runs out. An empty line of insurance is a car's; without any it is another one. */
export const renewalRows = (type_insure?: string | null) =>
  type_insure === null || type_insure === '' || type_insure === 'ประกันรถ' ? motorRows : nonMotorRows;
