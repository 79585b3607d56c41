import {memo} from 'react';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {FormFields} from '@/forms/fields/FormFields';
import type {PaymentLine} from './paymentSettings';

export const lifeLine: PaymentLine = {
  flowOf: () => 'LIFE',
  Customer: memo(AccorLifeCustomerDetail),
  showsItem: true,
  Choices: FormFields,
  day: 'วันทำสัญญา',
};
