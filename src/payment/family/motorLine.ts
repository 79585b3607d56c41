import {memo} from 'react';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {FormFields} from '@/forms/fields/FormFields';
import type {PaymentLine} from './paymentSettings';

export const motorLine: PaymentLine = {
  getFlow: () => undefined,
  Customer: memo(AccorCustomer),
  Choices: FormFields,
};
