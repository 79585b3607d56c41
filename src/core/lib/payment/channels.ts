import type {IconName} from '@/core/theme/icons';

/** The part of the payment screen for the selected payment method. */
export type ChannelPart = 'transfer' | 'card';

/**
 * For payment in full, who receives it: the broker (เข้าคูฟ) or the insurer (เข้าประกัน). For instalments, how they are
 * paid: by transfer (ผ่อนโอน) or by card (ผ่อนบัตร).
 */
export type Payee = 'เข้าคูฟ' | 'เข้าประกัน' | 'ผ่อนโอน' | 'ผ่อนบัตร';

interface Channel {
  /** How the payment screens display the payment method. Missing if users can't select this method. */
  offer?: {label: string; icon: IconName; payees: Readonly<Partial<Record<Payee, string>>>};
  part: ChannelPart;
}

/** The payment methods for a sale, keyed by their name in the server's records (`chanel_main`). */
export const channels = {
  โอนเงิน: {
    offer: {label: 'จ่ายเต็ม (โอนเงิน / QR-Code)', icon: 'trans_ch', payees: {เข้าคูฟ: 'โอนเข้าบริษัทคูฟ'}},
    part: 'transfer',
  },
  ผ่อนชำระ: {
    offer: {label: 'ผ่อนชำระ (โอนเงิน / QR-Code)', icon: 'installment_ch', payees: {ผ่อนโอน: 'ผ่อนแบบโอนเงิน'}},
    part: 'transfer',
  },
  ตัดบัตรเครดิต: {
    offer: {label: 'ตัดบัตรเครดิต (เต็มจำนวน)', icon: 'credit', payees: {เข้าคูฟ: 'ตัดบัตรเข้าบริษัทคูฟ'}},
    part: 'card',
  },
  ผ่อนบัตรเครดิต: {
    offer: {label: 'ตัดบัตรเครดิต (ผ่อนชำระ)', icon: 'cre_ins', payees: {ผ่อนบัตร: 'ผ่อนแบบบัตร'}},
    part: 'card',
  },
  // Once there is an instalment contract, the server uses these names for its payment method.
  ผ่อนโอน: {part: 'transfer'},
  ผ่อนบัตร: {part: 'card'},
} as const satisfies Record<string, Channel>;

export type PayChannel = keyof typeof channels;

const channelsByName: ReadonlyMap<unknown, Channel> = new Map(Object.entries(channels));

/** The payment methods that users can select, in the order in which they are displayed. */
export const offeredChannels = [...channelsByName].flatMap(([channel, {offer, ...traits}]) =>
  offer ? [{channel: channel as PayChannel, ...traits, ...offer}] : [],
);

/** Whether a value is a known payment method. The server may also send an empty value. */
export const isChannel = (channel: unknown): channel is PayChannel => channelsByName.has(channel);

/** Whether a value is a payment method that this version of the app doesn't know. `false` for an empty value. */
export const isUnknownChannel = (channel: unknown) => Boolean(channel) && !isChannel(channel);

/** Whether the customer pays by instalments. Also recognises payment methods that this version of the app lacks. */
export const isByInstalments = (channel: unknown) => String(channel).includes('ผ่อน');

/** Whether a payment method is a card payment in full. */
export const isFullCard = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'card' && !isByInstalments(channel);

/** Whether a payment method is a card payment by instalments. */
export const isCardInstalments = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'card' && isByInstalments(channel);

/** Whether a payment method consists of a separate transfer for each instalment. */
export const isTransferInstalments = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'transfer' && isByInstalments(channel);

/**
 * Returns the part of the payment screen for the payment method of a sale (`chanel_main`). If `chanel` is "ผ่อนบัตร"
 * (instalments by card), returns "card" instead, unless the sale is paid in full.
 */
export function paymentMethodKind({
  chanel_main,
  chanel,
}: {
  chanel_main?: string;
  chanel?: string;
}): ChannelPart | undefined {
  const isInFull = isChannel(chanel_main) && !isByInstalments(chanel_main);
  return chanel === 'ผ่อนบัตร' && !isInFull ? 'card' : channelsByName.get(chanel_main)?.part;
}
