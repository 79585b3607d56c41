import {CardForm} from '@/components/layout';
import type {OpenRecord} from '@/core/types/records';
import {form_payment_6} from '@/forms/payment/payment';
import {channelPart, handedOn} from './changePayment';
import {channelParts} from './channelParts';
import type {PaymentLine} from './paymentSettings';
import type {Payment} from './usePayment';

interface TakingPartProps extends Pick<PaymentLine, 'Choices'> {
  /** The quotation, as the screen got it. */
  item: OpenRecord;
  payment: Payment;
}

/** Whom the money goes to, and the part that takes it. */
export function TakingPart({item, payment, Choices}: TakingPartProps) {
  const {values, screen, flow, isFinal, onPaid, onUpdate, clearCoupon, onFinal} = payment;
  const payee = form_payment_6[values.chanel_main ?? ''] ?? [];
  const part = channelPart(values);
  const Part = part && channelParts[part];
  return (
    <>
      {!values.isPay && (
        <CardForm index={1}>
          <Choices
            form={payee.map((field) => ({...field, type: 'RADIO_LIST', label: 'รูปแบบการชำระ'}))}
            screen={screen}
          />
        </CardForm>
      )}
      {Part && (
        <Part
          state={handedOn(values)}
          drivers={values.drivers}
          paid={onPaid}
          {...{item, flow, isFinal, onUpdate, clearCoupon, onFinal}}
        />
      )}
    </>
  );
}
