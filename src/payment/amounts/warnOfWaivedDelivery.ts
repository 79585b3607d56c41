import type {PaymentChange, Warn} from './calPayment';

/**
 * Explains why a delivery with a fee was replaced by a free one: the fee is paid out of the earnings, which don't cover
 * it.
 * @param lowEarningsMessage shown to sellers with commission, if set. Sellers without commission are only warned when
 * they change the delivery method
 */
export function warnOfWaivedDelivery(
  {key}: PaymentChange,
  earns: boolean,
  lowEarningsMessage: string | undefined,
  warn: Warn,
  free = 'ปกติ',
) {
  if (earns && lowEarningsMessage) warn(lowEarningsMessage);
  if (earns || key !== 'chanel_trans') return;
  warn(`จัดส่งได้เพียงรูปแบบ${free}เท่านั้น`);
  warn('เนื่องจากใบเสนอราคานี้ไม่รวมค่าจัดส่ง');
}
