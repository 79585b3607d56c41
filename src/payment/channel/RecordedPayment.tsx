import {CardPaid} from '@/components/cards/CardPaid';
import {CardForm} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import type {PaidState} from '@/core/records/payment';
import {AwaitedPayment} from './CardPaidCredit';
import {ConfirmPayment} from './ConfirmPayment';
import type {ChannelProps} from './channelProps';
import {openJobForm} from './jobRoute';
import {usePaymentArrival} from './usePaymentArrival';

/**
 * The part of the payment screen for a paid or pending sale whose payment method is missing, or unknown to this version
 * of the app. Once the sale is paid, the user can continue to the job. There is no final request, as that would record
 * the payment with another method, or create another instalment contract.
 */
export const RecordedPayment = screenWrapper()((props: ChannelProps & ScreenProps) => {
  const {state, flow, reopen} = props;
  // When a pending payment arrives, the server may have another payment method, which needs a final request.
  const reopenOnArrival = (paidState: PaidState) => {
    if (paidState === 'Paid!' && state.isPay !== 'Paid!') reopen();
  };
  const {isPay, checkPayment} = usePaymentArrival({...props, onPaidStateChange: reopenOnArrival}, {});
  const isPaid = isPay === 'Paid!';
  return (
    <>
      <CardForm index={1}>{isPaid ? <CardPaid /> : <AwaitedPayment />}</CardForm>
      <ConfirmPayment
        title="ยืนยันการทำรายการ"
        flow={flow}
        date_warranty={state.date_warranty}
        disabledReason={!isPaid && checkPayment}
        onPress={() => openJobForm(props)}
      />
    </>
  );
});
