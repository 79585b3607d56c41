import {useEffect, useRef, useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {TransferMethod} from '@/core/records/payment';
import type {ModalConfirmCouponHandle} from '@/dialogs/modals/payment/ModalConfirmCoupon';
import type {ChannelProps} from './channelProps';

const isQrCoupon = (code: unknown) => String(code ?? '').includes('QR');
const warnOfInsurer = () => openFlashMessage({type: 'warn', header: 'บริการนี้สำหรับคูฟเท่านั้น'});

interface TransferMethodOptions {
  /** Whether the money goes to the insurer's account, which doesn't accept QR payments. */
  isToInsurer: boolean;
  /** Whether QR payments are impossible for another reason, as for a life premium paid by instalments. */
  isSlipOnly: boolean;
  isPaid: boolean;
}

/**
 * Returns the selected transfer method, with a slip or by Thai QR code, and functions for changing it. A coupon for QR
 * payments is removed if the customer pays with a slip instead.
 */
export function useTransferMethod(
  {state, clearCoupon}: Pick<ChannelProps, 'state' | 'clearCoupon'>,
  {isToInsurer, isSlipOnly, isPaid}: TransferMethodOptions,
) {
  const {chanel, code_show, pay_chanel} = state;
  // Preselects the transfer with a slip if `clearCoupon` has set `pay_chanel` to "โอนเงิน".
  const [chosenMethod, setChosenMethod] = useState<TransferMethod>(pay_chanel === 'โอนเงิน' ? 'โอนเงิน' : 'QRCode');
  // A sale that is already paid is treated as paid by QR code, unless that isn't possible.
  const isByQr = !isToInsurer && !isSlipOnly && (isPaid || chosenMethod === 'QRCode');
  const transferMethod: TransferMethod = isByQr ? 'QRCode' : 'โอนเงิน';
  const couponDialog = useRef<ModalConfirmCouponHandle>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new payee triggers the warning
  useEffect(() => {
    if (chanel !== 'เข้าประกัน' || chosenMethod !== 'QRCode' || isPaid) return;
    warnOfInsurer();
    setChosenMethod('โอนเงิน');
    if (isQrCoupon(code_show)) clearCoupon?.('โอนเงิน');
  }, [chanel]);

  const changeMethod = (method: string) => {
    if (method === transferMethod) return;
    if (method === 'QRCode') return isToInsurer ? warnOfInsurer() : setChosenMethod('QRCode');
    if (isQrCoupon(code_show)) couponDialog.current?.openModal('โอนเงิน');
    else setChosenMethod('โอนเงิน');
  };
  const dropCoupon = (method: TransferMethod) => {
    clearCoupon?.(method);
    setChosenMethod(method);
  };
  return {transferMethod, changeMethod, couponDialog, dropCoupon};
}
