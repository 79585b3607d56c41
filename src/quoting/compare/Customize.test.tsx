/*
 * Tests the `Customize` screen through what the user sees, with the price request, the flash
 * messages and the return to the comparison mocked. Before each test, the screen is rendered and
 * given a first premium of 9,400 against an original 10,000. Tests that need other parameters set
 * `mockParams` and render again. Responses are queued one by one, so they must be queued before
 * the action that requests them.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {returnChoice} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';
import Customize from './Customize';

/**
 * Jest moves `jest.mock` calls to the top of the file and lets their factories use outside
 * variables just if the name starts with `mock`. `useRoute` reads it on each call, so an
 * assignment before `render` is enough.
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'Customize', params: mockParams}),
}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  returnChoice: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), POST: jest.fn()}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const post = jest.mocked(POST);
const priced = (totalPrem: number, success = true) => ({success, message: '', result: {totalPrem}}) as never;

const amounts = (...values: string[]) => values.map((value) => ({label: value, value}));
/**
 * `TPPD` has three amounts to choose from and `MV03` a single one. Both premiums are 10,000, so a
 * price of 9,400 means a discount of 600.
 */
const plan = {
  plan_uuid: 'P1',
  company_name: 'ค',
  specific_data: {TPPD: 1_000_000, MV03: '200000'},
  option: {TPPD: amounts('1000000', '2500000', '5000000'), MV03: amounts('200000')},
  data: {amount_inc_before_customize: 10_000, amount_inc: 10_000, com_sp: '12', protect3: 1_000_000},
};
const answer = {gender: 'หญิง'};

/**
 * Advances the fake clock by 1.5 seconds inside `act`. The async variant also lets promises settle
 * between timers, so delayed requests and the renders after them are finished on return.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
const choose = async (amount: string) => {
  fireEvent.press(screen.getByRole('radio', {name: amount}));
  await settle();
};
/**
 * The changed covers in the body of each price request, in order of the calls.
 */
const tariffs = () => post.mock.calls.map(([, body]) => (body as OpenRecord).tariffList);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockParams = {flow: 'AUTO', state: plan, answer};
  post.mockResolvedValueOnce(priced(9_400));
  render(<Customize />);
  await settle();
});

test('requests the price of each combination of covers only once', async () => {
  expect(post).toHaveBeenCalledWith('/pricelist/cal_customize_premium', {
    plan_uuid: 'P1',
    nonTariffList: answer,
    commission: 12,
    tariffList: {},
  });
  // 10,000 − 9,400 = 600, shown in the discount notice. `MV03` has nothing to choose between, so
  // no radio button is expected for it.
  expect(screen.getByText('600')).toBeTruthy();
  expect(screen.queryByRole('radio', {name: '200000'})).toBeNull();

  // Four selections need just two new responses: going back to 1000000 is the combination `{}`
  // that was priced at the start, and the second 5000000 reuses its earlier price.
  post.mockResolvedValueOnce(priced(9_700)).mockResolvedValueOnce(priced(11_024.12));
  for (const amount of ['2500000', '5000000', '1000000', '5000000']) await choose(amount);
  expect(tariffs()).toEqual([{}, {TPPD: '2500000'}, {TPPD: '5000000'}]);

  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  // The premium rises, so the discount is negative: 10,000 − 11,024.12 = −1,024.12. The figures
  // are expected both on the plan itself and in its `data`.
  const figures = {amount_inc: 11_024.12, discount: -1024.12, protect3: '5000000', protect6: '200000'};
  expect(returnChoice).toHaveBeenCalledWith('CompareAuto', {
    flow: 'AUTO',
    answer,
    tariffList: {TPPD: '5000000'},
    driverList: [],
    state: expect.objectContaining({plan_uuid: 'P1', ...figures, data: expect.objectContaining(figures)}),
  });
});

// A refusal resolves with `success: false` and shows the server's own message, whereas a rejected
// request shows a general one.
test.each([
  [
    'is refused',
    () => post.mockResolvedValueOnce({...(priced(0, false) as OpenRecord), message: 'แผนหมดอายุ'} as never),
    'แผนหมดอายุ',
  ],
  ['fails', () => post.mockRejectedValueOnce({success: false, message: 'NETWORK_ERROR'}), 'ไม่สามารถคำนวณเบี้ยได้'],
])('keeps the previous cover if the price request for a new cover %s', async (_, fail, header) => {
  fail();
  await choose('5000000');
  expect(screen.getByRole('radio', {name: '1000000'})).toBeChecked();
  expect(openFlashMessage.mock.calls).toEqual([[{type: 'warn', header}]]);

  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  const [, sent] = jest.mocked(returnChoice).mock.calls[0] as [string, OpenRecord];
  // The plan goes back with the last cover and premium that belong together: no changed covers,
  // 1,000,000 and 9,400.
  expect([sent.tariffList, sent.state.data.protect3, sent.state.data.amount_inc]).toEqual([{}, 1_000_000, 9_400]);
});

test('preselects the covers from the previous customisation', async () => {
  // The earlier answers differ from the current ones on purpose: the covers are taken over from
  // `reshaped`, but `answer` must come from the route parameters.
  const reshaped = {answer: {gender: 'ชาย'}, tariffList: {TPPD: '5000000'}};
  mockParams = {flow: 'AUTO', state: {...plan, reshaped}, answer};
  post.mockRejectedValueOnce({success: false, message: 'NETWORK_ERROR'});
  render(<Customize />);
  await settle();
  expect(screen.getByRole('radio', {name: '5000000'})).toBeChecked();
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  // Without a first price the confirm button is disabled, so the press has no effect until the
  // retry succeeds.
  expect(returnChoice).not.toHaveBeenCalled();

  post.mockResolvedValueOnce(priced(9_900));
  fireEvent.press(screen.getByRole('button', {name: 'ลองอีกครั้ง'}));
  await settle();
  // 9,900 would give a discount of 100, but the notice stays closed because a changed cover
  // contributes to it.
  expect(screen.queryByText('จากการตอบคำถาม')).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  expect(jest.mocked(returnChoice).mock.calls).toMatchObject([
    ['CompareAuto', {answer, tariffList: {TPPD: '5000000'}}],
  ]);
});

test('keeps the covers of a plan whose original amounts are missing', async () => {
  // Without `specific_data` there is no selected amount for `TPPD`, so `protect3` has to come from
  // the plan's `data`.
  mockParams = {flow: 'AUTO', state: {...plan, specific_data: undefined}, answer};
  screen.unmount();
  post.mockResolvedValueOnce(priced(9_400));
  render(<Customize />);
  await settle();
  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  const data = expect.objectContaining({protect3: 1_000_000, amount_inc: 9_400});
  expect(returnChoice).toHaveBeenCalledWith(
    'CompareAuto',
    expect.objectContaining({state: expect.objectContaining({data})}),
  );
});

test('counts from the current premium if the plan has no premium before the customisation', async () => {
  // Leaves out the premium before the customisation, so `amount_inc` takes its place: 10,000 −
  // 9,400 = 600. The returned plan then stores 10,000 as the starting point for later changes.
  const {amount_inc_before_customize: _, ...data} = plan.data;
  mockParams = {flow: 'AUTO', state: {...plan, data}, answer};
  screen.unmount();
  post.mockResolvedValueOnce(priced(9_400));
  render(<Customize />);
  await settle();
  for (const text of ['เบี้ยเต็ม 10,000', 'เบี้ยสุทธิ 9,400']) expect(screen.getByText(text)).toBeTruthy();

  fireEvent.press(screen.getByRole('button', {name: 'ยืนยัน'}));
  const figures = {amount_inc_before_customize: 10_000, amount_inc: 9_400, discount: 600};
  expect(returnChoice).toHaveBeenCalledWith(
    'CompareAuto',
    expect.objectContaining({
      state: expect.objectContaining({data: expect.objectContaining(figures)}),
    }),
  );
});
