import {PaymentMethodTiles, type PaymentMethodTilesProps} from '@/components/cards/PaymentMethodTiles';
import type {PaymentRecord} from '@/core/records/payment';
import {icon} from '@/core/theme/icons';
import {BY_BROKER, canChargeCardOnline, ONLINE} from './canChargeCardOnline';

const byBroker = {label: 'ตัดบัตรกับคูฟ', value: BY_BROKER, plain: icon.card, active: icon.card_active};
const online = {label: 'ตัดบัตรออนไลน์', value: ONLINE, plain: icon.toc2p, active: icon.toc2p_active};

interface PaySelectCardProps extends PaymentMethodTilesProps {
  state: Partial<PaymentRecord>;
  /** Line of business; motor if missing. */
  flow?: string;
}

/**
 * Tiles for choosing how the card is charged: by the broker's staff, or on the online payment page if that is possible.
 */
export const PaySelectCard = ({state, flow, ...props}: PaySelectCardProps) => (
  <PaymentMethodTiles {...props} methods={canChargeCardOnline(state, flow) ? [byBroker, online] : [byBroker]} />
);
