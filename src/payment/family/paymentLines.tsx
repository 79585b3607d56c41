import {type ComponentType, memo} from 'react';
import type {Routes} from '@/core/navigation/routes';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {Form} from '@/kit/forms/Form';

interface ChoicesProps {
  form: readonly FormField[];
  screen: Pick<FormScreen, 'field'>;
}

/** What the payment screens of a line of insurance have in common, whoever pays. */
export interface PaymentLine {
  /** The code by which the requests and the job form are chosen. None stands for motor insurance. */
  flowOf(params: Routes['PaymentNon']): string | undefined;
  /** Whom the quotation is for. */
  Customer: ComponentType<{item: OpenRecord; flow?: string; type_insure?: string}>;
  /** How the sale is paid and delivered. */
  Choices: ComponentType<ChoicesProps>;
}

/** The kit draws these. It gets the answers to its own fields only: for it, a journey's days would limit the cover's. */
function KitChoices({form, screen: {field}}: ChoicesProps) {
  const fields = form.map((each) => (each.type === 'DATE_V2' ? {holidays: sessionStore.holiday ?? [], ...each} : each));
  const state = Object.fromEntries(form.map(({ref = ''}) => [ref, field.value[ref]]));
  return (
    <Form
      form={fields}
      state={state}
      onChangeText={(ref, value, item = {}) => field.onChangeText?.(ref, value, item)}
    />
  );
}

// No choice changes whom the quotation is for.

export const motor: PaymentLine = {
  flowOf: () => undefined,
  Customer: memo(AccorCustomer),
  Choices: FormFields,
};

export const nonMotor: PaymentLine = {
  flowOf: ({item, flow}) => item.flow || flow,
  Customer: memo(AccorCustomerNonMotor),
  Choices: KitChoices,
};
