import {sale} from '@test/motorSale';
import {homeSale} from '@test/nonMotorSale';
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {AppTheme} from '@/core/theme/appTheme';
import type {OpenRecord} from '@/core/types/records';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import Payment from './Payment';
import PaymentLifeScene from './PaymentLifeScene';
import PaymentNon from './PaymentNon';

jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  currentTime: () => new Date(2026, 4, 20, 9, 30),
}));
jest.mock('./channelParts', () => ({channelParts: {transfer: () => null, card: () => null}}));

afterEach(() => sessionStore.set({type_user: ''}));

const conditions = {
  ref: 'condition_install',
  type: 'RADIO',
  data: [{label: 'หารเท่ากัน', value: '000002', sub_title: 'จ่ายค่าคอมงวดที่ 2'}],
};
const life = {...homeSale, flow: 'LIFE', pay_period: 'รายปี'};

/** Opens a saved sale as a certain type of user, and continues to the payment. Returns what was shown and saved. */
async function pay(Screen: ComponentType, detail: OpenRecord, type_user: string) {
  sessionStore.set({type_user});
  const Themed = () => (
    <KuvProvider theme={AppTheme}>
      <Screen />
    </KuvProvider>
  );
  const {flow} = detail;
  const ofFlow = flow ? `_${flow.toLowerCase()}` : '';
  const saves = [
    '/payment/save-payment-tran',
    '/payment/save-payment-tran-nonmotor',
    '/payment/save-payment-tran-life',
  ];
  const app = await openScreen(Themed, {
    params: {item: {quo_num: 'Q1', flow}, flow},
    answers: {
      [`/system/get_detailplan${ofFlow}_by_quonum`]: {
        com_insurance: 1200,
        show_ems_type: 'nor',
        date_warranty: '2026-05-21',
        ...detail,
      },
      '/system/get_com_cheer': {com_ins: 50, com_one: 100},
      '/default/check_holiday': {text_holiday: {}},
      ...Object.fromEntries(saves.map((path) => [path, {}])),
    },
  });
  const seen = {
    earnings: screen.queryAllByText(/ผลตอบแ|คอม/).length,
    discountBox: screen.queryByLabelText(/^(ส่วนลดเพิ่มเติม|เทเลเซลลดให้ลูกค้า)$/),
    discount: screen.queryByText('999'),
    messages: app.messages,
  };
  await app.press('ทำรายการต่อ');
  const saved = app.requests.filter(({path}) => saves.includes(path)).map(({body}) => body);
  app.unmount();
  return {...seen, saved};
}

test.each<[string, ComponentType, OpenRecord]>([
  ['motor', Payment, {...sale, show_discount_ins: '999'}],
  ['motor, net of commission', Payment, {...sale, type_pay: 1}],
  ['motor, by instalments', Payment, {...sale, chanel_main: 'ผ่อนชำระ', type_pay: 6, data_type_installment: conditions}],
  [
    'motor, from a seller without commission',
    Payment,
    {...sale, rank_type: '0', type_pay: 1, show_discount_ins: '999'},
  ],
  ['home', PaymentNon, {...homeSale, chanel_main: 'โอนเงิน', type_pay: 1, show_discount_ins: '999'}],
  ['life', PaymentLifeScene, {...life, chanel_main: 'โอนเงิน', show_discount_ins: '999'}],
])('charges general users the same price as agents (%s)', async (_, Screen, detail) => {
  const agent = await pay(Screen, detail, '');
  const buyer = await pay(Screen, detail, 'client');
  expect(agent.earnings).toBeGreaterThan(0);
  expect(agent.discountBox).not.toBeNull();
  expect(buyer).toMatchObject({earnings: 0, discountBox: null, messages: []});
  expect(buyer.discount === null).toBe(!detail.show_discount_ins);
  expect(buyer.saved).toHaveLength(1);
  expect(buyer.saved).toEqual(agent.saved);
});
