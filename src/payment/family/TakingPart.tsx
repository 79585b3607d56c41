import {CardForm} from '@/components/layout';
import {channelPart} from '@/core/lib/payment/channels';
import type {OpenRecord} from '@/core/types/records';
import {form_payment_6} from '@/forms/payment/payment';
import {handedOn} from './changePayment';
import {channelParts} from './channelParts';
import type {PaymentSettings} from './paymentSettings';
import type {Payment} from './usePayment';

interface TakingPartProps {
  settings: PaymentSettings;
  /** The quotation, as the screen got it. */
  item: OpenRecord;
  payment: Payment;
}

/** Whom the money goes to, and the part that takes it. */
export function TakingPart({settings, item, payment}: TakingPartProps) {
  const {values, screen, flow, isFinal, onPaid, onHandedIn, onUpdate, clearCoupon, onFinal} = payment;
  const {Choices} = settings.line;
  const payees = (settings.payees?.(values) ?? form_payment_6)[values.chanel_main ?? ''];
  const part = channelPart(values);
  const Part = part && channelParts[part];
  return (
    <>
      {!values.isPay && payees && (
        <CardForm index={1}>
          <Choices
            form={payees.map((field) => ({...field, type: 'RADIO_LIST', label: 'รูปแบบการชำระ'}))}
            screen={screen}
          />
        </CardForm>
      )}
      {Part && (
        <Part
          state={handedOn(values)}
          drivers={values.drivers}
          paid={onPaid}
          {...{item, flow, isFinal, onHandedIn, onUpdate, clearCoupon, onFinal}}
        />
      )}
    </>
  );
}
