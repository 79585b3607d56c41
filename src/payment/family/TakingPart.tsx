import {CardForm} from '@/components/layout';
import {channelPart} from '@/core/lib/payment/channels';
import {form_payment_6} from '@/forms/payment/payment';
import type {ChannelProps} from '../channel/channelProps';
import {channelParts} from './channelParts';
import type {ChoicesProps, PaymentSettings} from './paymentSettings';

interface TakingPartProps extends Pick<ChoicesProps, 'screen'> {
  settings: PaymentSettings;
  part: ChannelProps;
}

/** Whom the money goes to, and the part that takes it. */
export function TakingPart({settings, screen, part}: TakingPartProps) {
  const {state} = part;
  const {Choices} = settings.line;
  const payees = (settings.payees?.(state) ?? form_payment_6)[state.chanel_main ?? ''];
  const name = channelPart(state);
  const Part = name && channelParts[name];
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
      {Part && <Part {...part} />}
    </>
  );
}
