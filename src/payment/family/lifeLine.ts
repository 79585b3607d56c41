import {memo} from 'react';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {FormFields} from '@/forms/fields/FormFields';
import {CONTRACT_DAY} from '@/forms/payment/payment';
import type {PaymentLine} from './paymentSettings';

export const lifeLine: PaymentLine = {
  flowOf: () => 'LIFE',
  Customer: memo(AccorLifeCustomerDetail),
  showsItem: true,
  Choices: FormFields,
  day: CONTRACT_DAY,
};
