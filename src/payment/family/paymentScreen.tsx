import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {PaymentFrame} from './PaymentFrame';
import type {PaymentSettings} from './paymentSettings';

/**
 * Creates a payment screen.
 * @param forCustomers settings for members and general users. Default: `settings`
 */
export const paymentScreen = (settings: PaymentSettings, forCustomers = settings) =>
  screenWrapper()((props: ScreenProps) => (
    <PaymentFrame settings={isCustomer(sessionStore) ? forCustomers : settings} {...props} />
  ));
