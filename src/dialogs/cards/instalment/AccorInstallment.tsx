/*
 * Shows the instalments of a contract in a collapsible card and decides what a press on each one
 * leads to. Payments end in `pay`, which navigates to the attachment screen, either directly or
 * after the user has chosen how to transfer a fine. Other presses open a sheet with the slip or
 * with the ways to remind the customer. The sheets are controlled through refs and receive the
 * pressed row when they open, so the card itself keeps no selected row. The rules for fines,
 * locking and reminder texts come from `instalmentRules`.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonAttIns} from '@/components/buttons/ButtonAttIns';
import {LabelRows} from '@/components/inputs/LabelRow';
import {Row, Touchable} from '@/components/layout';
import {acc_payment} from '@/constants/payment/paymentCards';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {route} from '@/core/navigation/navigate';
import type {FineTransfer, InstallmentContract, InstallmentRow} from '@/core/records/installment';
import {normalize} from '@/core/scaling';
import {shareLink} from '@/platform/shareLink';
import {Text} from '@/platform/Text';
import {AccorCard, type AccorCardProps} from '../frame/AccorCard';
import {cardStyles} from '../frame/cardStyles';
import {
  findQrFineTransfer,
  instalmentPaymentParams,
  isLocked,
  needsFineChoice,
  PAID_BY_QR,
  reminderTextIfAny,
} from './instalmentRules';
import {RBPreviewSlip, type RBPreviewSlipHandle} from './RBPreviewSlip';
import {RBSelectInstall, type RBSelectInstallHandle} from './RBSelectInstall';
import {RBSelectNotiInstallment, type RBSelectNotiInstallmentHandle} from './RBSelectNotiInstallment';
import {RBsmsInstallment, type RBsmsInstallmentHandle} from './RBsmsInstallment';
import {RenderInstallment} from './RenderInstallment';

/**
 * What the user wants to do with an instalment contract: open the printable contract, view a signed page, or attach an
 * image of a page.
 */
export type ContractRequest =
  | {type: 'load'}
  | {type: 'preview' | 'preview2' | 'preview3'; ref_prev: string}
  | {type: 'file'; ref: string; file_name: string};

/**
 * `value` is handed on to the card, where it decides whether the card starts expanded.
 */
interface AccorInstallmentProps extends Pick<AccorCardProps, 'value'> {
  item: InstallmentContract;
  /** Whether to show the buttons for the contract documents. */
  showContract?: boolean;
  /**
   * Receives requests from the contract buttons, which are rendered only if `showContract` is
   * true.
   */
  onPress?: (request: ContractRequest) => void;
  /** Called when the user wants to change the delivery address. */
  onUpdate?: () => void;
  /**
   * Creates the invoice for an instalment. Its presence also tells the reminder sheet, through
   * `invoice`, that invoices are available.
   */
  genBill?: (row: InstallmentRow) => void;
}

/**
 * `type` is both the request sent to `onPress` and a key of the contract: a page counts as present
 * if the contract has a value under either `ref_prev` or `type`. The order gives the page numbers
 * on the buttons.
 */
const pages = [
  {type: 'preview', ref_prev: 'con_ins'},
  {type: 'preview2', ref_prev: 'con_ins2'},
  {type: 'preview3', ref_prev: 'con_ins3'},
] as const;

/**
 * A truthy result is reported as copied and a falsy one stays silent. A rejection becomes a
 * warning here, so callers needn't handle errors.
 */
async function share(message: string) {
  try {
    if (await shareLink({message})) openFlashMessage({type: 'success', header: 'คัดลอกข้อความแล้ว'});
  } catch {
    openFlashMessage({type: 'warn', header: 'แชร์ข้อความไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  }
}

/** Card with the instalments of a policy. The user can pay them, view their payment slips, or remind the customer. */
export function AccorInstallment({
  item,
  value,
  showContract = true,
  onPress = () => {},
  onUpdate = () => {},
  genBill,
}: AccorInstallmentProps) {
  const slip = useRef<RBPreviewSlipHandle>(null);
  const fine = useRef<RBSelectInstallHandle>(null);
  // Opened by the `genBill` prop of a `RenderInstallment`, which is not this component's
  // `genBill`: that one runs later, from `remind`, if the user picks the invoice.
  const reminder = useRef<RBSelectNotiInstallmentHandle>(null);
  const sms = useRef<RBsmsInstallmentHandle>(null);
  const {chanel_main, status_filter} = item;
  // A contract without instalments gives an empty list, so the card still shows its other rows.
  const rows = item.installments ?? [];

  // Without `fineTransfer`, the parameters are built from the row and the contract alone, as for
  // an instalment that needs no choice.
  const pay = (row: InstallmentRow, fineTransfer?: FineTransfer) =>
    route('Attach', instalmentPaymentParams(row, item, fineTransfer));

  // The order of the checks matters. A payment by QR isn't `'wait'` either, so it must be caught
  // first, or its slip would open instead of the screen to record it. Other statuses, such as
  // `'success'` and `'verify'`, open the slip. What remains is unpaid and goes to the fine sheet
  // or straight to payment.
  const openSlip = (row: InstallmentRow) => {
    if (row.status === PAID_BY_QR) return pay(row, findQrFineTransfer(row));
    if (row.status !== 'wait') return slip.current?.open(row);
    return needsFineChoice(row, item) ? fine.current?.open(row) : pay(row);
  };

  // `action` is the choice made in the reminder sheet. The invoice is handled before the status
  // check, so it also works for instalments that aren't waiting for payment, while reminders are
  // ignored for those.
  const remind = (action: string, row: InstallmentRow) => {
    if (action === 'ใบแจ้งหนี้') return genBill?.(row);
    if (row.status !== 'wait') return;
    const msg = reminderTextIfAny(row, item.idcar);
    // Any action other than the invoice and `'sms'` ends in the share sheet.
    if (action !== 'sms') return share(msg);
    const {number_car, quo_num, tel, numpay} = item;
    // The contract's fields come after the row's, so they win if both have the same key.
    sms.current?.open({...row, number_car, quo_num, tel, numpay, msg}, tel);
  };

  // The sheets are siblings of the card, not its children, as the card doesn't render its children
  // while it is collapsed.
  return (
    <>
      <AccorCard icon="payment" title="ข้อมูลการจ่ายเงิน" value={value}>
        {chanel_main ? (
          <>
            <LabelRows rows={acc_payment[chanel_main]} item={item} />
            {showContract && <ContractButtons item={item} onPress={onPress} />}
            <View style={styles.rows}>
              {rows.map((row, i) => (
                <RenderInstallment
                  key={row.index}
                  item={{...row, status_filter}}
                  disabled={isLocked(rows, i, item)}
                  onPress={() => openSlip(row)}
                  genBill={() => reminder.current?.open(row)}
                />
              ))}
            </View>
            {item.isNewAddress && (
              <Touchable role="link" onPress={() => onUpdate()} style={styles.address}>
                <Text style={cardStyles.text_info}>แก้ไขที่อยู่จัดส่ง</Text>
              </Touchable>
            )}
          </>
        ) : null}
      </AccorCard>
      <RBPreviewSlip ref={slip} />
      <RBSelectInstall ref={fine} onChange={(fineTransfer, row) => pay(row, fineTransfer)} />
      <RBSelectNotiInstallment ref={reminder} invoice={!!genBill} onChange={remind} />
      <RBsmsInstallment ref={sms} />
    </>
  );
}

/** Buttons for the printable contract and its three signed pages. The buttons for missing pages are disabled. */
const ContractButtons = ({item, onPress}: Required<Pick<AccorInstallmentProps, 'item' | 'onPress'>>) => (
  <View style={styles.contract}>
    <ButtonAttIns title="โหลดสัญญาผ่อน" status="load" onPress={() => onPress({type: 'load'})} />
    <Row style={styles.pages}>
      {pages.map((page, i) => (
        <View key={page.type} style={styles.page}>
          {item[page.ref_prev] || item[page.type] ? (
            <ButtonAttIns
              title="ดูสัญญาผ่อน"
              aria-label={`ดูสัญญาผ่อน ${i + 1}`}
              active
              status="preview"
              btnStyle={styles.button}
              onPress={() => onPress(page)}
            />
          ) : (
            <ButtonAttIns title={`แนบไฟล์ ${i + 1}`} status="file" btnStyle={styles.button} disabled />
          )}
        </View>
      ))}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  contract: {marginTop: normalize(8)},
  pages: {gap: normalize(5)},
  page: {flex: 1},
  // The padding is small, as three buttons share a row.
  button: {minHeight: normalize(46), paddingHorizontal: normalize(4)},
  rows: {marginTop: normalize(15)},
  address: {alignSelf: 'center', marginTop: normalize(8)},
});
