import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {PaymentFrame} from './PaymentFrame';
import type {PaymentSettings} from './paymentSettings';

/**
 * A payment screen. Nothing of one quotation reaches the next, also when the same screen is opened with it.
 * @param forCustomers how users pay there who buy for themselves, where that differs
 */
export const paymentScreen = (settings: PaymentSettings, forCustomers = settings) =>
  screenWrapper()((props: ScreenProps) => (
    <PaymentFrame
      key={getParams<'Payment'>(props).item.quo_num}
      settings={isCustomer(sessionStore) ? forCustomers : settings}
      {...props}
    />
  ));
