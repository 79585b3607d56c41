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
import type {PayWay} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {begunJob} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {CardThaiQR} from '@/dialogs/cards/payment/CardThaiQR';
import {ModalConfirmCoupon, type ModalConfirmCouponHandle} from '@/dialogs/modals/payment/ModalConfirmCoupon';
import {ModalWarnPayment, type ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';
import {ConfirmPayment} from './ConfirmPayment';
import type {ChannelProps} from './channelProps';
import {transferRequest} from './finalRequest';
import {PaidOtherwise} from './PaidOtherwise';
import {PlanAmount} from './PlanAmount';
import {NO_ACCOUNT, payeeOf} from './payee';
import {TransferForm} from './TransferForm';
import {tellSlip} from './tellSlip';
import {useChannelPayment} from './useChannelPayment';
import {useInstalmentPlan} from './useInstalmentPlan';

const isQrCoupon = (code: unknown) => String(code ?? '').includes('QR');

/** What a QR payment's reference says of the instalments: their number, and that this is the first. */
const referenceOf = (count: unknown) => (Number(count) ? `${String(count).padStart(2, '0')}01` : '');

/** A payment by bank transfer with its slip, or by Thai QR code. */
export const PayTransfer = screenWrapper()((props: ChannelProps & ScreenProps) => {
  const {state, flow, clearCoupon, openFlashMessage} = props;
  const {chanel, date_warranty, type_pay, code_show} = state;
  const payee = payeeOf(state, flow);
  const isSlipOnly = flow === 'LIFE' && chanel === 'ผ่อนโอน';
  const {plan, due, pick} = useInstalmentPlan(state, flow);
  const {isPay, paidOtherwise, confirm, check} = useChannelPayment(props, {
    ownWay: payee.account || isSlipOnly ? undefined : 'qr',
    amount: due,
  });
  const isPaid = isPay === 'Paid!';
  // The screen holds the way for which a coupon was given up.
  const [chosenWay, setPayWay] = useState<PayWay>(state.pay_chanel === 'โอนเงิน' ? 'โอนเงิน' : 'QRCode');
  const openWay = isPaid ? 'QRCode' : chosenWay;
  const payWay = payee.account || isSlipOnly ? 'โอนเงิน' : openWay;
  const isByQr = payWay === 'QRCode';

  const [bank, setBank] = useState<FieldOption>();
  const [slip, setSlip] = useState<PickedFile>();
  const bankName = payee.account?.bank ?? String(bank?.value ?? '');
  const noBank = payee.account ? NO_ACCOUNT : 'กรุณาเลือกธนาคารที่โอนเงิน';
  const unproven = bankName ? !slip && 'กรุณาแนบสลิปการโอนเงิน' : noBank;
  const whyNot = !isPaid && (isByQr ? check : unproven);

  const sheet = useRef<SheetHandle>(null);
  const couponCheck = useRef<ModalConfirmCouponHandle>(null);
  const refusal = useRef<ModalWarnPaymentHandle>(null);
  const openOptions = (field: FormField, data: FormField['data']) =>
    sheet.current?.open(field, typeof data === 'string' ? [] : data);

  const warnOfInsurer = () => openFlashMessage({type: 'warn', header: 'บริการนี้สำหรับคูฟเท่านั้น'});
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when the payee becomes the insurer
  useEffect(() => {
    // The account belongs to whom it was chosen for.
    setBank(undefined);
    if (chanel !== 'เข้าประกัน' || openWay !== 'QRCode' || isPaid) return;
    warnOfInsurer();
    setPayWay('โอนเงิน');
    if (isQrCoupon(code_show)) clearCoupon?.('โอนเงิน');
  }, [chanel]);

  const changeWay = (way: string) => {
    if (way === payWay) return;
    if (way === 'QRCode') return payee.account ? warnOfInsurer() : setPayWay('QRCode');
    if (isQrCoupon(code_show)) couponCheck.current?.openModal('โอนเงิน');
    else setPayWay('โอนเงิน');
  };
  const dropCoupon = (way: PayWay) => {
    clearCoupon?.(way);
    setPayWay(way);
  };

  const tellFailure = (message: string) =>
    isByQr ? openFlashMessage({type: 'warn', header: message}) : tellSlip(message, refusal);
  const onConfirm = () =>
    confirm(
      transferRequest(props, isByQr ? {clickbank: 'qrcode', plan} : {clickbank: bankName, slip, plan}),
      tellFailure,
    );

  if (paidOtherwise) return <PaidOtherwise paid={paidOtherwise} state={state} due={due} />;
  return (
    <>
      <CardForm index={1}>
        {isPaid ? (
          <CardPaid amount={moneyText(due)} type_pay={type_pay ?? 0} str_install={plan.str} />
        ) : (
          <>
            {!isSlipOnly && <PaySelect type={payWay} onChange={changeWay} />}
            <Animated.View key={payWay} entering={FadeIn.duration(500)} style={styles.way}>
              {isByQr ? (
                <CardThaiQR
                  title={payee.name}
                  state={{...state, type_pay: referenceOf(type_pay), str: plan.str}}
                  data={paymentQrRows(state, sessionStore.isMember, flow)}
                  amount={due ?? ''}
                  onShow={() => {
                    begunJob(state.quo_num).payment.asked.qr = due;
                  }}
                />
              ) : (
                <TransferForm payee={payee} bank={bank?.label} slip={slip} onSlip={setSlip} onBank={openOptions}>
                  <PlanAmount {...{state, plan, due}} onPlan={openOptions} />
                </TransferForm>
              )}
            </Animated.View>
          </>
        )}
      </CardForm>
      <ConfirmPayment title="ยืนยันการทำรายการ" {...{flow, date_warranty, whyNot}} onPress={onConfirm} />
      <SelectForm
        ref={sheet}
        answers={{bank: bank?.label, install_plan: plan.install_plan}}
        fnCallback={({ref}, option) => (ref === 'bank' ? setBank(option) : pick(option))}
      />
      <ModalConfirmCoupon ref={couponCheck} onClear={dropCoupon} />
      <ModalWarnPayment ref={refusal} />
    </>
  );
});

const styles = StyleSheet.create({way: {marginTop: normalize(12)}});
