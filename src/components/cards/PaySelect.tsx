import {icon} from '@/core/theme/icons';
import {PaymentMethodTiles, type PaymentMethodTilesProps} from './PaymentMethodTiles';

const methods = [
  {label: 'แนบสลิป', value: 'โอนเงิน', plain: icon.slip, active: icon.slip_active},
  {label: 'สแกนจ่าย', value: 'QRCode', plain: icon.qr, active: icon.qr_active},
];

/** Tiles for selecting a bank transfer with a slip or a payment by Thai QR code. */
export const PaySelect = (props: PaymentMethodTilesProps) => <PaymentMethodTiles {...props} methods={methods} />;
