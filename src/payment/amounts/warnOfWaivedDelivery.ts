import type {PaymentChange, Warn} from './calPayment';

/**
 * Explains why the delivery was changed to a free method: the seller's earnings don't cover the delivery fee.
 * @param lowEarningsMessage message for sellers with commission; `undefined` for no message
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
