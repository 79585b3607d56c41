import {memo} from 'react';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {FormFields} from '@/forms/fields/FormFields';
import {CONTRACT_DAY} from '@/forms/payment/payment';
import type {PaymentLine} from './paymentSettings';

export const lifeLine: PaymentLine = {
  getFlow: () => 'LIFE',
  Customer: memo(AccorLifeCustomerDetail),
  showsItem: true,
  Choices: FormFields,
  dayLabel: CONTRACT_DAY,
};
