import {CardForm} from '@/components/layout';
import {isUnknownChannel, paymentMethodKind} from '@/core/lib/payment/channels';
import {form_payment_6} from '@/forms/payment/payment';
import type {ChannelProps} from '../channel/channelProps';
import {RecordedPayment} from '../channel/RecordedPayment';
import {channelParts} from './channelParts';
import type {ChoicesProps, PaymentSettings} from './paymentSettings';

interface PaymentChannelProps extends Pick<ChoicesProps, 'screen'> {
  settings: PaymentSettings;
  channelProps: ChannelProps;
}

/** The field for selecting the payee, and the part of the payment screen for bank transfers or cards. */
export function PaymentChannel({settings, screen, channelProps}: PaymentChannelProps) {
  const {state} = channelProps;
  const {Choices} = settings.line;
  const payees = (settings.payees?.(state) ?? form_payment_6)[state.chanel_main ?? ''];
  const name = isUnknownChannel(state.chanel_main) ? undefined : paymentMethodKind(state);
  const Part = name ? channelParts[name] : RecordedPayment;
  return (
    <>
      {!state.isPay && payees && (
        <CardForm index={1}>
          <Choices
            form={payees.map((field) => ({...field, type: 'RADIO_LIST', label: 'รูปแบบการชำระ'}))}
            screen={screen}
          />
        </CardForm>
      )}
      <Part {...channelProps} />
    </>
  );
}
