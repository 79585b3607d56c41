import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {PaymentFrame} from './PaymentFrame';
import type {PaymentSettings} from './paymentSettings';

/**
 * A payment screen.
 * @param forCustomers how users pay there who buy for themselves, where that differs
 */
export const paymentScreen = (settings: PaymentSettings, forCustomers = settings) =>
  screenWrapper()((props: ScreenProps) => (
    <PaymentFrame settings={isCustomer(sessionStore) ? forCustomers : settings} {...props} />
  ));
