import {sale} from '@test/motorSale';
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import {sessionStore} from '@/core/session/sessionStore';
import type {ChannelProps} from '../channel/channelProps';
import PaymentMem from './PaymentMem';

const SAVE = '/payment/save-payment-tran';

jest.mock('@/core/clock', () => ({
  ...jest.requireActual('@/core/clock'),
  currentTime: () => new Date(2026, 4, 20, 9, 30),
}));
let mockPart: ChannelProps | undefined;
jest.mock('./channelParts', () => {
  const part = (props: ChannelProps) => {
    mockPart = props;
    return null;
  };
  return {channelParts: {transfer: part, card: part}};
});

test('a member pays the price less the whole discount, and the drivers go on to the policy', async () => {
  sessionStore.set({isMember: true});
  const drivers = '[{"idx":1}]';
  const more = {company: 'กรุงไทยพานิชประกันภัย', drivers, date_warranty: '2026-05-21', show_ems_type: 'nor'};
  const app = await openScreen(PaymentMem, {
    params: {item: {quo_num: 'Q1'}},
    answers: {
      '/system/get_detailplan_by_quonum': {...sale, com_insurance: 1200, com_prb: 60, ...more},
      '/system/get_com_cheer': {com_ins: 50, com_one: 100},
      '/default/check_holiday': {text_holiday: {}},
      [SAVE]: {},
    },
  });
  expect(screen.getByText('10,069.01 บาท')).toBeTruthy();
  expect(screen.queryByLabelText('ส่วนลดเพิ่มเติม')).toBeNull();

  await app.press(/^ตัดบัตรเครดิต \(ผ่อน/);
  await app.press('6 งวด');
  expect(screen.getByText('10,845.01 บาท')).toBeTruthy();
  await app.press('ทำรายการต่อ');
  expect(app.requests.at(-1)).toMatchObject({
    path: expect.stringContaining(SAVE),
    body: {comcheck: 'success', type_pay: 6, chanel: 'เข้าคูฟ', discom: '450.00', distax: '16.80'},
  });
  expect(mockPart).toMatchObject({drivers, state: {amount_pay: 10845.01, chanel: 'ผ่อนบัตร'}});
});
