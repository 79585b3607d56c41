import {icon} from '@/core/theme/icons';
import {PaymentMethodTiles, type PaymentMethodTilesProps} from './PaymentMethodTiles';

const ways = [
  {label: 'แนบสลิป', value: 'โอนเงิน', plain: icon.slip, active: icon.slip_active},
  {label: 'สแกนจ่าย', value: 'QRCode', plain: icon.qr, active: icon.qr_active},
];

/** The choice between a bank transfer with its slip and a payment by Thai QR. */
export const PaySelect = (props: PaymentMethodTilesProps) => <PaymentMethodTiles {...props} ways={ways} />;
