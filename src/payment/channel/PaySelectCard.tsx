import {PaymentMethodTiles, type PaymentMethodTilesProps} from '@/components/cards/PaymentMethodTiles';
import type {PaymentRecord} from '@/core/records/payment';
import {icon} from '@/core/theme/icons';
import {canChargeCardOnline} from './canChargeCardOnline';

const byBroker = {label: 'ตัดบัตรกับคูฟ', value: 'kuv', plain: icon.card, active: icon.card_active};
const online = {label: 'ตัดบัตรออนไลน์', value: '2c2p', plain: icon.toc2p, active: icon.toc2p_active};

interface PaySelectCardProps extends PaymentMethodTilesProps {
  state: Partial<PaymentRecord>;
  /** Line of insurance; motor when missing. */
  flow?: string;
}

/** The choice between a card that the broker's staff charge and one that is paid online. */
export const PaySelectCard = ({state, flow, ...props}: PaySelectCardProps) => (
  <PaymentMethodTiles {...props} ways={canChargeCardOnline(state, flow) ? [byBroker, online] : [byBroker]} />
);
