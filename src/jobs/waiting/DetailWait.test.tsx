import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {route} from '@/core/navigation/navigate';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import DetailWait from './DetailWait';

const mockRoute = {name: 'DetailWait', params: {}};
jest.mock('@react-navigation/native', () => ({useRoute: () => mockRoute}));
jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/components/screen/setAnalytics', () => ({setAnalytics: jest.fn()}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({
  ...jest.requireActual('@/core/net/request'),
  GET: jest.fn(),
  POST: jest.fn(),
}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const plan = {p_name: '1004', company: 'A', assured_insurance_capital1: 450_000, amount_inc: 300, deductible: 0};
const plans = [
  {...plan, amount_prb: 100.5, tanachart_customize: 0},
  {...plan, amount_prb: '', tanachart_customize: '1'},
];

async function open(item: object) {
  mockRoute.params = {item: {quo_num: 'KV1', name: 'สมหญิง', ...item}};
  const result = {flow: 'AUTO', type: '1', repair_type: 'ซ่อมอู่', plans};
  jest.mocked(GET).mockResolvedValue({success: true, result, message: ''});
  render(<DetailWait />);
  await act(async () => {});
}
const buy = async (i: number) => {
  fireEvent.press(screen.getAllByRole('button', {name: 'เลือกซื้อ'})[i]);
  await act(async () => {});
};

beforeEach(() => jest.clearAllMocks());
afterEach(() => sessionStore.set({isMember: false}));

test.each([
  ['yeson', '/system/get_planprb_by_quonum?quo_num=KV1'],
  ['yes', '/system/get_plancampaign_by_quonum?quo_num=KV1'],
])('the plans of a quotation with prb "%s" come from %s', async (prb, path) => {
  await open({prb});
  expect(jest.mocked(GET).mock.calls).toEqual([[path]]);
  expect(screen.getAllByText('ชั้น 1 ซ่อมอู่')).toHaveLength(2);
  expect(screen.getByText('400.50')).toBeTruthy();
  expect(screen.getAllByText('300')).toHaveLength(3);
});

test.each([
  [0, false, 'Payment'],
  [1, true, 'PaymentMem'],
])('plan %d, bought by a member (%s), leads to %s', async (i, isMember, target) => {
  sessionStore.set({isMember});
  jest.mocked(POST).mockResolvedValue({success: true, result: {}, message: ''});
  await open({});
  await buy(i);
  const {p_name, tanachart_customize, ...values} = plans[i];
  const customized = isMember ? {tanachart_customize} : {};
  expect(jest.mocked(POST).mock.calls).toEqual([
    ['/system/select-plan', {quo_num: 'KV1', cusnop: p_name, ...values, ...customized}],
  ]);
  expect(route).toHaveBeenCalledWith(target, {item: {quo_num: 'KV1', tanachart_customize}, flow: 'AUTO'});
});

test('a refused choice says why and can be made again', async () => {
  jest.mocked(POST).mockResolvedValue({success: false, result: {}, message: 'ชำระเงินแล้ว'});
  await open({});
  await buy(0);
  await buy(0);
  expect(openFlashMessage.mock.calls).toEqual(Array(2).fill([{type: 'warn', header: 'ชำระเงินแล้ว'}]));
  expect(route).not.toHaveBeenCalled();
});
