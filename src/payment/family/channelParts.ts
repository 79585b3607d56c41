import type {ComponentType} from 'react';
import type {ChannelProps} from '../channel/channelProps';
import type {ChannelPart} from './changePayment';

/** The parts that take the money. */
export const channelParts: Partial<Record<ChannelPart, ComponentType<ChannelProps>>> = {};
