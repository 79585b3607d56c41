/*
 * Asks the server for the QR code of a payment and draws it above the payment's details in a frame
 * that can be saved as an image. `CardThaiQR` decides whether anything is due, loads the code
 * through `useLoad` and reduces the outcome to `code`, which is undefined unless a usable code has
 * arrived. That one value controls both the save button and what `QrCodeArea` shows. `PaymentRows`
 * doesn't depend on the load, so the details are visible from the start.
 */
import {useRef} from 'react';
import {Image, StyleSheet, View, type ViewInstance} from 'react-native';
import {QRLoading} from '@/components/cards/CardPaid';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {LiveRegion} from '@/components/display/LiveRegion';
import {QrCode} from '@/components/display/QrCode';
import {ButtonQRsave} from '@/components/files/ButtonQRsave';
import {HeadType} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {Row} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {QrRow} from '@/constants/payment/qrRows';
import {isSet} from '@/core/forms/given';
import {parseBaht} from '@/core/lib/payment/figures';
import {getDetailRender} from '@/core/lib/payment/qrText';
import {bahtText, convertFormatToStr} from '@/core/lib/text/formats';
import {GENERATE_QRCODE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {MoneyValue, ThaiQr, ThaiQrRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {image} from '@/core/theme/images';
import {captureView} from '@/platform/captureView';
import {Text} from '@/platform/Text';
import {plannedInstalmentCount, thaiQrRequest} from './qrRequest';

interface CardThaiQRProps {
  /** Name of the payee. */
  title: string;
  /**
   * The payment record. It supplies the fields for the QR code request, and the rows in `data`
   * name the keys to read from it. The status `tran-succ` stops the request.
   */
  state: ThaiQrRecord;
  /** Rows below the QR code. Rows without a value are left out. */
  data: readonly QrRow[];
  /** Amount to pay with the QR code. */
  amount: MoneyValue;
  /** Called when the QR code has been loaded. */
  onShow?: () => void;
}

/**
 * Takes the place of the server's reply when nothing is due, so that the loader passed to
 * `useLoad` returns the same shape without sending a request.
 */
const NO_QR_CODE = {success: false, message: '', result: {number: ''}};

interface QrCodeAreaProps {
  /**
   * Undefined during a load, after a failure and when the reply has no number.
   */
  code?: ThaiQr;
  /**
   * True if the payment is due and no load is running. When it is false and there is no code, the
   * loading indicator is shown, also for a payment that isn't due.
   */
  canRetry: boolean;
  /** Why the code couldn't be loaded. */
  message?: string;
  onRetry: () => unknown;
}

/** The QR code with its expiry date. Without a code, shows a loading indicator or a retry button. */
function QrCodeArea({code, canRetry, message, onRetry}: QrCodeAreaProps) {
  if (!code) return canRetry ? <LoadFailed onRetry={onRetry} hint={message} /> : <QRLoading />;
  return (
    <>
      <QrCode
        value={code.number}
        size={normalize(230)}
        logo={image.logo_kuv}
        logoSize={normalize(30)}
        aria-label="QR Code สำหรับการชำระเงิน"
      />
      <Text style={styles.expiry}>
        {isSet(code.is_validate) && 'หมดอายุวันที่ '}
        {code.text_day}
      </Text>
    </>
  );
}

/** The details and the amount of the payment, below the QR code. */
function PaymentRows({title, state, data, amount}: Omit<CardThaiQRProps, 'onShow'>) {
  // 0 unless this is the first of several instalments. A `type_pay` of 1001 without an `index`
  // gives 10, so the label of the amount ends with "1/10". With 0, both the plan row and that
  // ending are left out.
  const count = plannedInstalmentCount(state);
  // A row with a unit is treated as a number and must be above 0, so an amount of 0 hides it. A
  // row without a unit only has to pass `isSet`.
  const hasValue = ({value, unit}: QrRow) => (unit ? parseBaht(state[value]) > 0 : isSet(state[value]));
  return (
    <View style={styles.lines}>
      <Text style={styles.title}>{title}</Text>
      {data.filter(hasValue).map((row) => (
        <LabelRow key={row.value} item={{label: row.label, value: getDetailRender(row, state)}} />
      ))}
      <SeparatorComponent width="100%" lineStyle={styles.separator} />
      {count > 0 && <LabelRow item={{label: 'แผนการผ่อน', value: `${state.str ?? ''} บาท`}} />}
      {state.type_attach ? (
        <>
          <LabelRow item={{label: 'ค่างวด', value: bahtText(state.amount)}} />
          <LabelRow item={{label: 'ค่าปรับ', value: bahtText(state.fine)}} />
        </>
      ) : null}
      <LabelRow
        rowStyle={styles.dueRow}
        item={{
          label: `ยอดเงินที่ต้องจ่าย ${count ? `งวดที่ 1/${count}` : ''}`,
          value: bahtText(amount),
          labelStyle: styles.dueLabel,
          valueStyle: styles.due,
        }}
      />
    </View>
  );
}

/**
 * A card with the Thai QR code and the details of a payment, and a button that saves both as an image. Doesn't detect
 * the payment: the parent component has to check for it.
 */
export const CardThaiQR = screenWrapper()(
  ({title, state, data, amount, onShow, openFlashMessage}: CardThaiQRProps & ScreenProps) => {
    // Marks the part that is saved as an image. The heading and the save button are outside this
    // view, so they don't appear in the picture. The view needs `collapsable={false}`, because
    // React Native may otherwise flatten it away and leave nothing to capture.
    const frame = useRef<ViewInstance>(null);
    // An amount that doesn't convert to a number becomes NaN, and `NaN > 0` is false, so it counts
    // as not due and no request is sent.
    const isDue = state.status !== 'tran-succ' && Number(convertFormatToStr(amount)) > 0;
    // `onShow` is called only for a reply with a number, so the parent isn't told about a code
    // that can't be drawn. For the quotation "Q1", `thaiQrRequest` asks for "Q10100" if `type_pay`
    // is 0 and for "Q11001" if it is 1001.
    const {result, isLoading, hasFailed, message, load} = useLoad<ThaiQr>(
      async () => (isDue ? POST(GENERATE_QRCODE, thaiQrRequest(state, amount)) : NO_QR_CODE),
      {subject: amount, onLoaded: (qr) => qr?.number && onShow?.()},
    );
    // Checks the load state as well as the result, so a result still held during a reload or after
    // a failure is neither shown nor offered for saving.
    const code = isLoading || hasFailed || !result?.number ? undefined : result;

    return (
      <View style={styles.card}>
        <Row style={styles.head}>
          <HeadType title="ชำระเงิน (QRCode)" />
          {code && <ButtonQRsave capture={() => captureView(frame)} openFlashMessage={openFlashMessage} />}
        </Row>
        <View ref={frame} collapsable={false} style={styles.frame}>
          <View style={styles.band}>
            <Image source={icon.thaiqr} style={styles.thaiQr} resizeMode="contain" alt="Thai QR Payment" />
          </View>
          <Image source={icon.promptpay} style={styles.promptPay} resizeMode="contain" alt="PromptPay" />
          <LiveRegion style={styles.codeArea}>
            <QrCodeArea code={code} canRetry={isDue && !isLoading} message={message} onRetry={load} />
          </LiveRegion>
          <PaymentRows title={title} state={state} data={data} amount={amount} />
        </View>
      </View>
    );
  },
);

/** Brand colour of Thai QR payments. */
const NAVY = '#00427A';

/**
 * The minimum heights of `head` and `codeArea` keep the layout steady while there is no button or
 * code. Before scaling, 262 leaves 32 for the expiry text below the code of 230.
 */
const styles = StyleSheet.create({
  card: {backgroundColor: '#fff'},
  head: {justifyContent: 'space-between', minHeight: normalize(56)},
  frame: {
    borderWidth: 1,
    borderColor: '#dfe4ec',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  band: {alignItems: 'center', paddingVertical: normalize(10), backgroundColor: NAVY},
  thaiQr: {width: normalize(150), height: normalize(45)},
  promptPay: {alignSelf: 'center', width: normalize(112), height: normalize(32), marginTop: normalize(14)},
  codeArea: {alignItems: 'center', justifyContent: 'center', minHeight: normalize(262)},
  expiry: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  lines: {padding: normalize(16), paddingTop: normalize(8), gap: normalize(4)},
  title: {...fontStyle.Bold18, marginBottom: normalize(6), color: color.black, textAlign: 'center'},
  separator: {marginVertical: normalize(8), backgroundColor: '#dfe4ec'},
  dueRow: {alignItems: 'center'},
  dueLabel: {...fontStyle.Medium18, color: color.black},
  due: {...fontStyle.Bold22, color: NAVY},
});
