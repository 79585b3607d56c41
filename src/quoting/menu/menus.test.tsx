/*
 * Renders the three quoting menus with a mocked route and a mocked navigation function, then
 * checks which tiles appear and where a press leads. The session store is the real one, so the
 * tests switch between kinds of user by changing it.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {route} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import CarIns from './CarIns';
import MenuCheck from './MenuCheck';
import NonMotor from './NonMotor';

/**
 * Jest moves the mocks above the imports and lets their factories use outer variables only if the
 * names start with "mock". The value is read when useRoute is called, so it has to be assigned
 * before rendering.
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'NonMotor', params: mockParams}),
}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
}));
const routes = () => jest.mocked(route).mock.calls;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
// The store outlives a test, so a member or rank left in it would change the next test's tiles.
afterEach(() => sessionStore.set({isMember: false, type_user: '', rank_type: false}));

const tiles = () => screen.queryAllByRole('button');
const openNonMotor = (flow?: string) => {
  mockParams = {flow};
  render(<NonMotor />);
};

test("opens the motor menu for agents, but refers members to the customers' app", () => {
  openNonMotor('AUTO');
  expect(tiles()).toHaveLength(7);
  fireEvent.press(screen.getByText('ประกันรถ'));
  expect(routes()).toEqual([['CarIns', {flow: 'AUTO', header: 'ประกันรถ'}]]);

  // The menu stays mounted while the session changes. The route count of 1 at the end proves that
  // the second press didn't navigate.
  act(() => sessionStore.set({isMember: true}));
  fireEvent.press(screen.getByText('ประกันรถ'));
  act(() => jest.advanceTimersByTime(600));
  expect(screen.getByText('กดเพื่อดาวน์โหลด')).toBeTruthy();
  expect(routes()).toHaveLength(1);
});

test.each([
  ['KEY', 9],
  [undefined, 0],
])('the menu for the flow %j has %i tiles', (flow, count) => {
  openNonMotor(flow);
  expect(tiles()).toHaveLength(count);
});

// The rank is given once as a number and once as a string.
test.each([
  [2, 0],
  ['3', 1],
])("a user of rank %j sees %i menu items for government officers' prices", (rank_type, count) => {
  sessionStore.set({rank_type});
  render(<CarIns />);
  expect(screen.queryAllByText('เช็คเบี้ย กบข.')).toHaveLength(count);
});

test.each([
  [{flow: 'PRB', header: 'แจ้งงานพรบ'}, ['เช็คเบี้ยในระบบ', 'งานคีย์มือ']],
  [{header: 'เช็คเบี้ยออโต้'}, ['เช็คเบี้ยในระบบ', 'Manual ดูไฟล์', 'งานคีย์มือ']],
])('opens the price search with the route parameters %j', (params, titles) => {
  render(<MenuCheck route={{key: '', name: 'MenuCheck', params}} />);
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(titles);
  fireEvent.press(screen.getByText('เช็คเบี้ยในระบบ'));
  expect(routes()).toEqual([['AutoScene', params]]);
});
