/*
 * Shows one instalment to pay, either by transfer with a slip or by Thai QR code, and hands the
 * result over for recording. The route parameters first get back the fine of an earlier QR code,
 * and the amount, required answers and bank options all derive from that result. Bank, date and
 * pictures are collected in one form whose latest values go to `recordSlip`.
 * `useRecordPaymentAndGoBack` holds the state of the payment, and its flags decide whether the
 * form, a retry notice or the view for a paid instalment appears.
 */
import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {FormButton} from '@/components/buttons/NextButton';
import {CardPaid} from '@/components/cards/CardPaid';
import {PaySelect} from '@/components/cards/PaySelect';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {BROKER} from '@/constants/payment/broker';
import {instalmentQrRows, instalmentTransferRows} from '@/constants/payment/qrRows';
import {currentTime} from '@/core/clock';
import {findMissingByKeys} from '@/core/forms/missing';
import {getDetailRender} from '@/core/lib/payment/qrText';
import {bahtText, moneyText} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import type {InstallmentToPay} from '@/core/records/installment';
import type {TransferMethod} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {CardThaiQR} from '@/dialogs/cards/payment/CardThaiQR';
import {ModalWarnPayment, type ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';
import {FormFields} from '@/forms/fields/FormFields';
import {type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';
import {Text} from '@/platform/Text';
import {DueAmount} from '../channel/DueAmount';
import {showSlipFailure} from '../channel/showSlipFailure';
import {type AddressConfirm, addressConfirmWrapper} from './addressConfirmWrapper';
import {
  amountWithFine,
  bankField,
  instalmentQrReferenceSuffix,
  neededTransferKeys,
  slipUploadFields,
  type TransferAnswers,
} from './attachRules';
import {withFineFromQrPayment} from './qrPayment';
import {useRecordPaymentAndGoBack} from './useRecordPaymentAndGoBack';

const NO_ACCOUNT = 'ไม่พบบัญชีของบริษัทประกัน\nกรุณาสอบถามเลขบัญชีกับเจ้าหน้าที่คูฟ แล้วแนบสลิปได้เลย';

/**
 * `ref` is the key of the answer in the form and must match the `date` that the screen fills in
 * when it opens.
 */
const dayOfPayment: FormField = {
  ref: 'date',
  type: 'DATE',
  label: 'วันที่ชำระเงิน',
  format: 'date',
  type_calendar: 'date_start',
};
/**
 * Used both to draw the fields and to look for missing answers, so the two can't drift apart.
 * Without a known account the bank field is left out altogether.
 */
const transferFields = (bank?: FormField) => [...(bank ? [bank] : []), dayOfPayment];

/**
 * The form belongs to the parent, so its answers survive when the user switches to the QR code and
 * this part is unmounted.
 */
interface TransferDetailsProps {
  pay: InstallmentToPay;
  form: FormScreen<TransferAnswers>;
  /** Field for selecting the bank account that receives the transfer; missing if no account is known. */
  bank?: FormField;
}

/** The form for paying an instalment by transfer. */
function TransferDetails({pay, form, bank}: TransferDetailsProps) {
  // `type_attach` decides whether the instalment and fine are listed separately. The amount due
  // covers both in any case: 1,300 and a fine of 200 give 1,500.
  const {type_attach, flow, amount, fine} = pay;
  const isLife = flow === 'LIFE';
  return (
    <>
      <HeadLine title="ชำระเงิน (โอนเงิน)" viewStyle={styles.head} />
      <FormFields form={slipUploadFields(pay)} screen={form} />
      <View style={styles.rows}>
        {instalmentTransferRows(pay, isLife).map((row) => (
          <LabelRow key={row.value} item={{label: row.label, value: getDetailRender(row, pay)}} />
        ))}
      </View>
      <SeparatorComponent width="100%" lineStyle={styles.line} />
      {type_attach && (
        <View style={styles.rows}>
          <LabelRow item={{label: 'ค่างวด', value: bahtText(amount)}} />
          <LabelRow item={{label: 'ค่าปรับ', value: bahtText(fine)}} />
        </View>
      )}
      <DueAmount caption="ยอดเงินที่ต้องจ่าย" amount={amountWithFine(pay)} />
      {!bank && (
        <ContentPinkLight style={styles.notice}>
          <Text style={styles.text}>{NO_ACCOUNT}</Text>
        </ContentPinkLight>
      )}
      <FormFields form={transferFields(bank)} screen={form} />
    </>
  );
}

/** The screen for paying an instalment, by transfer with a slip or by Thai QR code. */
const Attach = observer((props: ScreenProps & AddressConfirm) => {
  // Must come before everything derived from `pay`. If a code was shown with a fine of 200 and the
  // screen reopens with none, the amount due is still 1,300 + 200 = 1,500, which is what the
  // customer was asked to pay.
  const pay = withFineFromQrPayment(getParams<'Attach'>(props));
  const due = amountWithFine(pay);

  const picker = useRef<PicturePickerHandle>(null);
  // The keys that must be answered before a slip can be sent. They depend on the instalment: a
  // separately paid fine needs a second slip.
  const needed = neededTransferKeys(pay);
  const bank = bankField(pay);
  // The initial answers come from a function, so the date is the time of opening and not of
  // loading the module. Choosing a bank also stores the option's value as `bankValue`, or an empty
  // string if it has none.
  const form = useFormScreen<TransferAnswers>(() => ({date: currentTime()}), {
    onChange: ({ref, option}) => (ref === 'bank' ? {bankValue: String(option?.value ?? '')} : undefined),
    onFile: (field) => picker.current?.open(field),
  });

  const refusalDialog = useRef<ModalWarnPaymentHandle>(null);
  // Passes the ref itself rather than its current value, because the dialog is mounted only later,
  // by the form view below.
  const payment = useRecordPaymentAndGoBack(props, pay, (message) => showSlipFailure(message, refusalDialog));

  // Starts with the transfer. A life premium has no selector, so it stays with this method.
  const [transferMethod, setTransferMethod] = useState<TransferMethod>('โอนเงิน');
  const isByQr = transferMethod === 'QRCode';
  // A QR code carries a single amount, so it can't be used when the fine is transferred
  // separately. The user gets a warning and the method stays as it was.
  const changeMethod = (method: string) => {
    if (method === 'QRCode' && pay.type_attach === 'แยกโอน')
      props.openFlashMessage({type: 'warn', header: 'ไม่รองรับการจ่ายผ่าน QR Code'});
    else setTransferMethod(method as TransferMethod);
  };

  // Replaces the whole form, so no slip can be sent for an instalment that was paid by QR code;
  // only recording that payment remains. This return must stay below the hooks, which React needs
  // to run in the same order on each render.
  if (payment.isPaid)
    return (
      <ContentScrollView>
        <CardForm>
          <CardPaid amount={moneyText(due)} />
        </CardForm>
        <ContentPinkLight style={styles.notice}>
          <Text style={styles.text}>กรุณาบันทึกการชำระเงินของงวดนี้ให้เรียบร้อย</Text>
        </ContentPinkLight>
        <ButtonMain title="บันทึกการชำระเงิน" onPress={payment.recordQrPayment} touchStyle={styles.button} />
      </ContentScrollView>
    );
  // `isUnconfirmed` adds a notice with a retry above the form but doesn't block paying. `onShow`
  // reports that the code was displayed, on which the handling of later notifications depends. The
  // confirm button is enabled once no needed key is missing, and reads the answers with
  // `getLatest` at the press. A picked picture is stored under the `ref` of the field that opened
  // the picker.
  return (
    <ContentScrollView>
      {payment.isUnconfirmed && (
        <LoadNotice
          message="ได้รับแจ้งการชำระเงินแล้ว แต่ยังโหลดข้อมูลไม่สำเร็จ"
          onRetry={payment.loadContract}
          style={styles.unconfirmed}
        />
      )}
      <CardForm>
        {pay.flow !== 'LIFE' && <PaySelect type={transferMethod} onChange={changeMethod} />}
        {isByQr ? (
          <CardThaiQR
            title={BROKER}
            state={{...pay, type_pay: instalmentQrReferenceSuffix(pay)}}
            data={instalmentQrRows(pay)}
            amount={moneyText(due)}
            onShow={payment.onShowCode}
          />
        ) : (
          <TransferDetails pay={pay} form={form} bank={bank} />
        )}
      </CardForm>
      {isByQr ? (
        <ButtonMain title="ตรวจสอบการชำระเงิน" onPress={payment.checkPayment} touchStyle={styles.button} />
      ) : (
        <FormButton
          title="ยืนยันการชำระเงิน"
          disabledReason={
            findMissingByKeys(needed, [...slipUploadFields(pay), ...transferFields(bank)], form.values)?.why
          }
          onNext={() => payment.recordSlip(form.getLatest())}
          style={styles.button}
        />
      )}
      <SelectForm {...form.sheet} />
      <PicturePicker ref={picker} isStamped={false} onPicked={(picture, {ref = ''}) => form.set({[ref]: picture})} />
      <ModalWarnPayment ref={refusalDialog} />
    </ContentScrollView>
  );
});

/**
 * The address wrapper is applied first and supplies the `AddressConfirm` props, which the last
 * instalment needs for its delivery address.
 */
export default screenWrapper()(addressConfirmWrapper()(Attach));

const styles = StyleSheet.create({
  head: {marginTop: normalize(16), marginBottom: normalize(6)},
  rows: {gap: normalize(4), marginTop: normalize(12)},
  line: {marginTop: normalize(12)},
  unconfirmed: {marginBottom: normalize(12)},
  notice: {marginTop: normalize(12)},
  text: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
  button: {marginTop: normalize(12)},
});
