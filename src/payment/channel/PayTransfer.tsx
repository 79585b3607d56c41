/*
 * Takes payment of a sale by bank transfer, proved by a slip or made through a QR code, and sends
 * the final request. The payee and the sale's channel are settled first, as they decide whether
 * the payment hook gets a self-pay method. The instalment plan gives the amount due, which goes to
 * that hook, the QR card and the transfer form. The chosen transfer method then steers the proof
 * required, the request sent and the way a failure is shown. Once the sale is paid, a summary card
 * replaces the form and no proof is demanded.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {CardPaid} from '@/components/cards/CardPaid';
import {PaySelect} from '@/components/cards/PaySelect';
import {CardForm} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {paymentQrRows} from '@/constants/payment/qrRows';
import {moneyText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {CardThaiQR} from '@/dialogs/cards/payment/CardThaiQR';
import {ModalConfirmCoupon} from '@/dialogs/modals/payment/ModalConfirmCoupon';
import {ModalWarnPayment, type ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';
import {ConfirmPayment} from './ConfirmPayment';
import type {ChannelProps} from './channelProps';
import {finalTransferRequest} from './finalRequest';
import {MismatchedPayment} from './MismatchedPayment';
import {PlanAmount} from './PlanAmount';
import {findPayeeAccount} from './payee';
import {showSlipFailure} from './showSlipFailure';
import {missingTransferProofMessage, TransferForm} from './TransferForm';
import {useChannelPayment} from './useChannelPayment';
import {useInstalmentPlan} from './useInstalmentPlan';
import {useTransferMethod} from './useTransferMethod';

/**
 * Returns the last four digits of a QR payment's reference, such as "0601" for the first of 6 instalments. Returns an
 * empty string if `count` is 0.
 */
const firstInstalmentReference = (count: unknown) => (Number(count) ? `${String(count).padStart(2, '0')}01` : '');

/** The part of the payment screen for bank transfers, with a slip or by Thai QR code. */
export const PayTransfer = screenWrapper()((props: ChannelProps & ScreenProps) => {
  const {state, flow, openFlashMessage} = props;
  const {chanel, date_warranty, type_pay} = state;
  const payee = findPayeeAccount(state, flow);
  const isToInsurer = Boolean(payee.account);
  const isSlipOnly = flow === 'LIFE' && chanel === 'ผ่อนโอน';
  const {plan, due, pickPlan} = useInstalmentPlan(state, flow);
  // Needs `due` from the plan above, so picking another plan also changes the amount passed here.
  // `selfPayMethod` is 'qr' only if the payee has no account of its own and the sale isn't limited
  // to slips; otherwise it is undefined.
  const {isPay, mismatch, confirm, checkPayment} = useChannelPayment(props, {
    selfPayMethod: isToInsurer || isSlipOnly ? undefined : 'qr',
    amount: due,
  });
  const isPaid = isPay === 'Paid!';
  const {transferMethod, changeMethod, couponDialog, dropCoupon} = useTransferMethod(props, {
    isToInsurer,
    isSlipOnly,
    isPaid,
  });
  const isByQr = transferMethod === 'QRCode';

  // The selected account and the slip are kept here and not in the transfer form, which unmounts
  // when the user switches to the QR code. Both are therefore still there when the user switches
  // back.
  const [bank, setBank] = useState<FieldOption>();
  const [slip, setSlip] = useState<PickedFile>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new payee resets the selected account
  useEffect(() => setBank(undefined), [chanel]);
  // The payee's own account takes precedence over the selection. `??` passes over only null and
  // undefined, so an account whose bank is an empty string gives an empty name, and the proof
  // check below answers with `NO_ACCOUNT` instead of accepting an earlier selection.
  const bankName = payee.account?.bank ?? String(bank?.value ?? '');
  const disabledReason = !isPaid && (isByQr ? checkPayment : missingTransferProofMessage(payee, bankName, slip));

  // One sheet serves both the account list and the plan list. Its callback tells them apart by the
  // field's `ref`: 'bank' sets the account, and any other field is treated as a plan.
  const sheet = useRef<SheetHandle>(null);
  const refusalDialog = useRef<ModalWarnPaymentHandle>(null);
  const openOptions = (field: FormField, data: FormField['data']) =>
    sheet.current?.open(field, typeof data === 'string' ? [] : data);

  const showFailure = (message: string) =>
    isByQr ? openFlashMessage({type: 'warn', header: message}) : showSlipFailure(message, refusalDialog);
  const handleConfirm = () => {
    // A slip picked before switching to the QR code stays in state but is left out of the QR
    // request.
    const proof = isByQr ? {clickbank: 'qrcode', plan} : {clickbank: bankName, slip, plan};
    return confirm(finalTransferRequest(props, proof), showFailure);
  };
  const handleCodeShown = () => {
    // Stores the amount due at the moment the code is shown, under the sale's `quo_num`. Showing a
    // code again for the same job overwrites the figure.
    getOrCreateBegunJob(state.quo_num).payment.asked.qr = due;
  };

  // This return must stay below the hooks, because React needs the same hooks to run in the same
  // order on every render. It replaces the whole form, including the confirm button.
  if (mismatch) return <MismatchedPayment paid={mismatch} state={state} due={due} />;
  return (
    <>
      <CardForm index={1}>
        {isPaid ? (
          <CardPaid amount={moneyText(due)} type_pay={type_pay ?? 0} str_install={plan.str} />
        ) : (
          <>
            {!isSlipOnly && <PaySelect type={transferMethod} onChange={changeMethod} />}
            <Animated.View key={transferMethod} entering={FadeIn.duration(500)} style={styles.method}>
              {isByQr ? (
                <CardThaiQR
                  title={payee.name}
                  state={{...state, type_pay: firstInstalmentReference(type_pay), str: plan.str}}
                  data={paymentQrRows(state, sessionStore.isMember, flow)}
                  amount={due ?? ''}
                  onShow={handleCodeShown}
                />
              ) : (
                <TransferForm payee={payee} bank={bank?.label} slip={slip} onSlip={setSlip} onBank={openOptions}>
                  <PlanAmount state={state} plan={plan} due={due} onPlan={openOptions} />
                </TransferForm>
              )}
            </Animated.View>
          </>
        )}
      </CardForm>
      <ConfirmPayment
        title="ยืนยันการทำรายการ"
        flow={flow}
        date_warranty={date_warranty}
        disabledReason={disabledReason}
        onPress={handleConfirm}
      />
      <SelectForm
        ref={sheet}
        answers={{bank: bank?.label, install_plan: plan.install_plan}}
        fnCallback={({ref}, option) => (ref === 'bank' ? setBank(option) : pickPlan(option))}
      />
      <ModalConfirmCoupon ref={couponDialog} onClear={dropCoupon} />
      <ModalWarnPayment ref={refusalDialog} />
    </>
  );
});

const styles = StyleSheet.create({method: {marginTop: normalize(12)}});
