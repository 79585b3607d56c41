import type {IconName} from '@/core/theme/icons';

/** The part of a payment screen that takes the money. */
export type ChannelPart = 'transfer' | 'card';

/** Whom the money goes to: the broker or the insurer. With instalments it tells how the broker gets them. */
export type Payee = 'เข้าคูฟ' | 'เข้าประกัน' | 'ผ่อนโอน' | 'ผ่อนบัตร';

interface Channel {
  /** How the payment screens offer it. */
  offer?: {label: string; icon: IconName; payees: Readonly<Partial<Record<Payee, string>>>};
  part: ChannelPart;
  isByInstalments?: boolean;
}

/** The ways to pay for a sale. A new one needs an entry here, and nothing else to be chosen and paid. */
export const channels = {
  โอนเงิน: {
    offer: {label: 'จ่ายเต็ม (โอนเงิน / QR-Code)', icon: 'trans_ch', payees: {เข้าคูฟ: 'โอนเข้าบริษัทคูฟ'}},
    part: 'transfer',
  },
  ผ่อนชำระ: {
    offer: {label: 'ผ่อนชำระ (โอนเงิน / QR-Code)', icon: 'installment_ch', payees: {ผ่อนโอน: 'ผ่อนแบบโอนเงิน'}},
    part: 'transfer',
    isByInstalments: true,
  },
  ตัดบัตรเครดิต: {
    offer: {label: 'ตัดบัตรเครดิต (เต็มจำนวน)', icon: 'credit', payees: {เข้าคูฟ: 'ตัดบัตรเข้าบริษัทคูฟ'}},
    part: 'card',
  },
  ผ่อนบัตรเครดิต: {
    offer: {label: 'ตัดบัตรเครดิต (ผ่อนชำระ)', icon: 'cre_ins', payees: {ผ่อนบัตร: 'ผ่อนแบบบัตร'}},
    part: 'card',
    isByInstalments: true,
  },
  // What the server calls instalments once there is a contract.
  ผ่อนโอน: {part: 'transfer', isByInstalments: true},
  ผ่อนบัตร: {part: 'card', isByInstalments: true},
} as const satisfies Record<string, Channel>;

export type PayChannel = keyof typeof channels;

const channelsByName: ReadonlyMap<unknown, Channel> = new Map(Object.entries(channels));

/** Those that the payment screens offer, in their order. */
export const offeredChannels = [...channelsByName].flatMap(([channel, {offer, ...traits}]) =>
  offer ? [{channel: channel as PayChannel, ...traits, ...offer}] : [],
);

/** Whether it is one of them. The server also sends none. */
export const isChannel = (channel: unknown): channel is PayChannel => channelsByName.has(channel);

export const isByInstalments = (channel: unknown) => channelsByName.get(channel)?.isByInstalments === true;

/** A card that is charged at once. */
export const isFullCard = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'card' && !isByInstalments(channel);

/** A card that is charged by instalments. */
export const isCardInstalments = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'card' && isByInstalments(channel);

/** Instalments of which each is transferred when it is due. */
export const isTransferInstalments = (channel: unknown) =>
  channelsByName.get(channel)?.part === 'transfer' && isByInstalments(channel);

/** The part that takes the money of a sale. Who gets instalments by card wants the card, whatever the channel is called. */
export function findChannelPart({
  chanel_main,
  chanel,
}: {
  chanel_main?: string;
  chanel?: string;
}): ChannelPart | undefined {
  const isInFull = isChannel(chanel_main) && !isByInstalments(chanel_main);
  return chanel === 'ผ่อนบัตร' && !isInFull ? 'card' : channelsByName.get(chanel_main)?.part;
}
