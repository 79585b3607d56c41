import {memo} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {Form} from '@/kit/forms/Form';
import type {ChoicesProps, PaymentLine} from './paymentSettings';

/**
 * Renders the fields for the payment choices. Leaves out `start_date`, as `Form` would otherwise only let cover start
 * after that date.
 */
function KitChoices({form, screen: {field}}: ChoicesProps) {
  const {holiday} = sessionStore;
  return (
    <Form
      form={form.map((each) => (each.type === 'DATE_V2' ? {...each, holidays: holiday ?? []} : each))}
      state={Object.fromEntries(form.map(({ref = ''}) => [ref, field.value[ref]]))}
      onChangeText={(ref, value, item = {}) => field.onChangeText?.(ref, value, item)}
    />
  );
}

export const nonMotorLine: PaymentLine = {
  getFlow: ({item, flow}) => item.flow || flow,
  Customer: memo(AccorCustomerNonMotor),
  Choices: KitChoices,
};
