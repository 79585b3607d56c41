import type {ComponentType} from 'react';
import type {ChannelPart} from '@/core/lib/payment/channels';
import type {ChannelProps} from '../channel/channelProps';
import {PayCreditCard} from '../channel/PayCreditCard';
import {PayTransfer} from '../channel/PayTransfer';

/** The components that take payments by transfer and by card. */
export const channelParts: Record<ChannelPart, ComponentType<ChannelProps>> = {
  transfer: PayTransfer,
  card: PayCreditCard,
};
