import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {route} from '@/core/navigation/navigate';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import Wait from './Wait';

jest.mock('@react-navigation/native', () => ({useRoute: () => ({name: 'Wait'})}));
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({children, renderRightActions}: {children: ReactNode; renderRightActions: () => ReactNode}) => (
    <>
      {children}
      {renderRightActions()}
    </>
  ),
}));
jest.mock('@/platform/Glyph', () => ({Glyph: () => null}));
jest.mock('@/components/screen/setAnalytics', () => ({setAnalytics: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({route: jest.fn()}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn()}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const get = jest.mocked(GET);
const answer = (result: unknown, success = true, message = '') => ({result, success, message}) as never;

const motor = {quo_num: 'KV1', name: 'สมหญิง', number_car: '1กข1234', status: 'wait-key', flow: 'AUTO', prb: 'yeson'};
const life = {quo_num: 'KV2', name: 'มาลี', status: 'wait-info', flow: 'LIFE', type_insure: 'ประกันชีวิต'};
const blank = {quo_num: 'KV3', name: 'ชุติมา', flow: 'AUTO', type_insure: ''};

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const open = async () => {
  render(<Wait />);
  await settle();
};
const choose = async (i: number) => {
  fireEvent.press(screen.getAllByRole('button', {name: 'เลือก'})[i]);
  await settle();
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  get.mockReset().mockResolvedValue(answer([motor, life, blank]));
});
afterEach(() => sessionStore.set({isMember: false}));

test('a search narrows the list at once, and a new list is whole again', async () => {
  await open();
  const search = () => screen.getByLabelText('ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ');
  fireEvent.changeText(search(), '1กข');
  expect([screen.queryByText('สมหญิง') !== null, screen.queryByText('มาลี')]).toEqual([true, null]);
  expect(screen.getByText('งานพรบ')).toBeTruthy();
  fireEvent(screen.getByText('สมหญิง'), 'refresh');
  await settle();
  expect(screen.getByText('มาลี')).toBeTruthy();
  expect(search().props.value).toBe('');
});

test('a failed load can be tried again, and an empty list says so', async () => {
  get.mockRejectedValueOnce({message: 'NETWORK_ERROR'}).mockResolvedValueOnce(answer([]));
  await open();
  fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'}));
  expect(screen.queryByText('ไม่มีรายการแจ้งชำระ')).toBeNull();
  await settle();
  expect(screen.getByText('ไม่มีรายการแจ้งชำระ')).toBeTruthy();
});

test('a refused deletion says why and loads the list again', async () => {
  await open();
  get.mockResolvedValueOnce(answer(null, false, 'รายการนี้ชำระเงินแล้ว'));
  expect(screen.queryByRole('button', {name: 'ลบ'})).toBeNull();
  fireEvent(screen.getByText('สมหญิง'), 'swipeableWillOpen');
  fireEvent.press(screen.getByRole('button', {name: 'ลบ'}));
  await settle();
  expect(openFlashMessage).toHaveBeenCalledWith({type: 'warn', header: 'รายการนี้ชำระเงินแล้ว'});
  expect(get.mock.calls.map(([path]) => path)).toEqual([
    '/system/get_wait_all',
    '/system/delete_wait_by_quonum?quo_num=KV1',
    '/system/get_wait_all',
  ]);
});

test('only a member without a type of insurance is sent to the app for customers', async () => {
  await open();
  await choose(0);
  expect(route).toHaveBeenLastCalledWith('Payment', {item: motor});
  sessionStore.set({isMember: true});
  await choose(0);
  expect(screen.getByText('สำหรับสมาชิกซื้อใช้เอง')).toBeTruthy();
  await choose(2);
  expect(jest.mocked(route).mock.calls.slice(1)).toEqual([['PaymentMem', {item: blank}]]);
});

test('a life application is read before it goes on', async () => {
  await open();
  get.mockResolvedValueOnce(answer(null, false));
  await choose(1);
  expect(route).not.toHaveBeenCalled();
  expect(openFlashMessage).toHaveBeenCalledWith({type: 'warn', header: 'ดึงข้อมูลไม่สำเร็จ'});
  get.mockResolvedValueOnce(answer({quo_num: 'KV2', name: 'มาลี', lastname: 'ศรีทอง', age: '35', sex: 'F'}));
  await choose(1);
  expect(route).toHaveBeenCalledWith(
    'LifePersonalInfoScene',
    expect.objectContaining({
      member: false,
      item: expect.objectContaining({fullName: 'มาลี ศรีทอง', age: 35, gender: 'หญิง'}),
    }),
  );
});
