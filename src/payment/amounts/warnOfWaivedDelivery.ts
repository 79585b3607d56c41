import type {PaymentChange, Warn} from './calPayment';

/**
 * Warns that the delivery was changed to a free method, as the seller's earnings don't cover the delivery fee. Sellers
 * without commission are only warned when they select a delivery method.
 * @param lowEarningsMessage message for sellers with commission; `undefined` for no message
 */
export function warnOfWaivedDelivery(
  {key}: PaymentChange,
  earns: boolean,
  lowEarningsMessage: string | undefined,
  warn: Warn,
  freeDelivery = 'ปกติ',
) {
  if (earns && lowEarningsMessage) warn(lowEarningsMessage);
  if (earns || key !== 'chanel_trans') return;
  warn(`จัดส่งได้เพียงรูปแบบ${freeDelivery}เท่านั้น`);
  warn('เนื่องจากใบเสนอราคานี้ไม่รวมค่าจัดส่ง');
}
