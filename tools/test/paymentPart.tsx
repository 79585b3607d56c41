import {screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import type {PaymentRecord} from '@/core/records/payment';
import type {ChannelProps} from '@/payment/channel/channelProps';
import {openScreen} from './openScreen';

export const PLAN = '/system/get_detailplan_by_quonum';
/** Path of the request that returns how a sale was paid. */
export const HISTORY = '/payment/history-payment';

/** A payment in full to the broker. */
export const payment: PaymentRecord = {
  quo_num: 'Q-1',
  company: 'ภูผาประกันภัย',
  amount_inc: '12,000',
  amount_pay: '11,500',
  chanel_main: 'โอนเงิน',
  chanel: 'เข้าคูฟ',
  type_pay: 0,
  date_warranty: '2026-05-01',
};

/** Renders the component of a payment method, and mocks the callbacks of the payment screen around it. */
export async function openPaymentPart(
  Part: ComponentType<ChannelProps>,
  {save, confirm, answers, ...given}: {save: string; confirm: string; answers?: object} & Partial<ChannelProps>,
) {
  const holder = {
    onPaidStateChange: jest.fn(),
    reopen: jest.fn(),
    saveChoices: jest.fn(async (): Promise<string | undefined> => undefined),
    clearCoupon: jest.fn(),
    onFinal: jest.fn(),
  };
  const props: ChannelProps = {item: {type_insure: 'ประกันรถ'}, state: payment, isFinal: false, ...holder, ...given};
  const part = await openScreen(() => <Part {...props} />, {
    answers: {[PLAN]: {status: 'wait-key'}, [HISTORY]: {}, [save]: {}, ...answers},
  });
  return {
    ...part,
    ...holder,
    isReady: () => !screen.getByRole('button', {name: confirm}).props.accessibilityState?.disabled,
    /** Returns the bodies of the requests to `save`. */
    sent: () => part.requests.filter(({path}) => path === save).map(({body}) => body),
    /** Returns the route name of each navigation call. */
    opened: () => part.moves.map(([, name]) => name),
  };
}
