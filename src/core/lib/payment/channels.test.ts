/*
 * Checks how a payment method and its payee together select the transfer or card part of the
 * payment screen, then runs the methods on offer through the same functions.
 */
import {type ChannelPart, isCardInstalments, isFullCard, offeredChannels, paymentMethodKind} from './channels';

// "constructor" has to give undefined: the lookup uses a Map, so property names that plain objects
// inherit don't match.
test.each<[channel: string, payee: string, part: ChannelPart | undefined]>([
  ['โอนเงิน', 'เข้าคูฟ', 'transfer'],
  ['ผ่อนชำระ', 'ผ่อนโอน', 'transfer'],
  ['ผ่อนชำระ', 'เข้าประกัน', 'transfer'],
  ['ผ่อนชำระ', 'ผ่อนบัตร', 'card'],
  ['ผ่อนโอน', 'เข้าคูฟ', 'transfer'],
  ['ตัดบัตรเครดิต', 'เข้าประกัน', 'card'],
  ['ผ่อนบัตรเครดิต', 'ผ่อนโอน', 'card'],
  ['ผ่อนบัตร', 'เข้าคูฟ', 'card'],
  ['', 'เข้าคูฟ', undefined],
  ['constructor', '', undefined],
])('the payment method %s with the payee %s uses the %s part of the payment screen', (chanel_main, chanel, part) => {
  expect(paymentMethodKind({chanel_main, chanel})).toBe(part);
});

test('the payment screen has a part for every payment method that the user can select', () => {
  for (const {channel, payees} of offeredChannels)
    for (const chanel of Object.keys(payees)) expect(paymentMethodKind({chanel_main: channel, chanel})).toBeDefined();
  expect(offeredChannels.filter(({channel}) => isFullCard(channel)).map(({channel}) => channel)).toEqual([
    'ตัดบัตรเครดิต',
  ]);
  // "ผ่อนบัตร" would pass this check too, but it has no offer, so it isn't in the list.
  expect(offeredChannels.filter(({channel}) => isCardInstalments(channel)).map(({channel}) => channel)).toEqual([
    'ผ่อนบัตรเครดิต',
  ]);
});
