import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {PaymentFrame} from './PaymentFrame';
import type {PaymentSettings} from './paymentSettings';

/** A payment screen. Nothing of one quotation reaches the next, also when the same screen is opened with it. */
export const paymentScreen = (settings: PaymentSettings) =>
  screenWrapper()((props: ScreenProps) => (
    <PaymentFrame key={getParams<'Payment'>(props).item.quo_num} settings={settings} {...props} />
  ));
