/*
 * Runs the whole car form against simulated server responses and checks which requests it sends
 * and what it passes on to the price comparison. A test calls `open` with route parameters, then
 * `press` with the names of buttons and options, and reads the result from the screen or from the
 * mocks. The network, the navigation and the flash messages are replaced, and time is simulated,
 * so every step has to wait with `settle`. The mocks are shared by the tests and prepared again
 * before each one.
 */
import {shownOf} from '@test/shownOf';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {route} from '@/core/navigation/navigate';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import AutoScene from './AutoScene';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use only outer variables
 * whose names begin with `mock`. `useRoute` reads the variable when the scene renders, so each
 * test can set its own parameters.
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'AutoScene', params: mockParams}),
  // The scene is rendered without a navigator, which the real hook would need.
  useFocusEffect: () => {},
}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn(), POST: jest.fn()}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const get = jest.mocked(GET);
const post = jest.mocked(POST);
const respondWith = (result: unknown, success = true) => Promise.resolve({result, success, message: ''}) as never;
const option = (value: string, label = value) => ({value, label});

/**
 * Covers `type_check` as the text '0', as missing and as `true`. Only the last keeps the user from
 * selecting the brand.
 */
const brands = [
  {no: 1, brand: 'SIAMA', type_check: '0'},
  {no: 2, brand: 'NAKARA'},
  {no: 7, brand: 'CASPIO', type_check: true},
];
const defaults = {
  type: [option('T1', 'ชั้น 1 ซ่อมห้าง'), option('T3', 'ชั้น 3+ ซ่อมอู่'), option('PRB', 'พรบอย่างเดียว')],
  idcar: [option('110', '110 รถเก๋ง'), option('730', '730 แท็กซี่')],
  addon: [option('ไม่มี')],
  noAdd: [option('ไม่มี')],
  addTaxi: [option('แท็กซี่บุคคล')],
  chanel_buy: [],
};
/**
 * Responses by path, without the query. A path that isn't listed, such as `/default/work1`,
 * succeeds with the result `undefined`.
 */
const lists: Record<string, unknown> = {
  '/car/get_brands_all': brands,
  '/car/get_year_by_id_brand': [
    {id_year: 'y23', year: '2023'},
    {id_year: 'y24', year: '2024'},
  ],
  '/car/get_series_by_id_year': [{id_series: 's1', series: 'ARUNA'}],
  '/car/get_subseries_by_id_subseries': [
    {id_subseries: 'u1', sub_series: '1.5 S'},
    {id_subseries: 'u2', sub_series: '1.8 G'},
  ],
  '/default/auto_scene': defaults,
};

/**
 * Lets pending promises and timers of up to 500 ms finish inside `act`, so that React has applied
 * their updates before the next step.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
const open = async (params: object = {flow: 'AUTO'}) => {
  mockParams = params;
  render(<AutoScene />);
  await settle();
};
/**
 * Prefers a radio button to a button of the same name, and throws if there is neither. Waits after
 * each press, as the next name may only appear once a response has arrived.
 */
const press = async (...names: string[]) => {
  for (const name of names) {
    fireEvent.press(screen.queryByRole('radio', {name}) ?? screen.getByRole('button', {name}));
    await settle();
  }
};
/**
 * Tells two cases apart: an empty text if the field is shown without a selection, `undefined` if
 * it isn't shown.
 */
const field = (name: string) => screen.queryByRole('button', {name})?.props.accessibilityValue.text;
/**
 * The order matters, as each list is requested with the ID selected before it: brand 1, year y23,
 * series s1, then sub-series u2.
 */
const pickCar = () => press('SIAMA', 'เลือกปี', '2023', 'เลือกรุ่นรถยนต์', 'ARUNA', 'เลือกรายละเอียดรุ่นรถ', '1.8 G');
const sum = () => screen.getByLabelText('ทุนประกันใหม่ (เพิ่ม/ลด ตามที่ต้องการ)');

// `clearAllMocks` forgets the calls but keeps the implementations, so these are set anew in case a
// test has replaced them.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sessionStore.set({cuscode: 'KV1'});
  get.mockImplementation((path) => respondWith(lists[path.split('?')[0]]));
  // '110' is the usage code of an ordinary car in `defaults`. Other paths return the car's
  // details, whose price of 300,000 is the sum insured that the first type of cover starts with.
  post.mockImplementation((path) =>
    respondWith(path === '/car/find_nocar' ? '110' : [{}, {price: 300_000, typecar: 'เก๋ง'}]),
  );
});

test.each([
  [{flow: 'AUTO'}, 'Engine', ''],
  [{flow: 'AUTO', type_car: 'EV'}, 'EV', 'EV'],
])('with the route parameters %j, loads brands for the engine type "%s"', async (params, power, laterPower) => {
  await open(params);
  await pickCar();
  // Compares the complete list, so a repeated request or a different order fails too. Without
  // `type_car`, only the brands are requested with `Engine`; the later requests leave `power`
  // empty.
  expect(get.mock.calls.map(([path]) => path)).toEqual([
    `/car/get_brands_all?power=${power}`,
    '/default/work1?company=',
    `/car/get_year_by_id_brand?id_brand=1&power=${laterPower}`,
    `/car/get_series_by_id_year?id_year=y23&power=${laterPower}`,
    `/car/get_subseries_by_id_subseries?id_series=s1&power=${laterPower}`,
    '/default/auto_scene',
  ]);
  expect(post.mock.calls).toEqual([
    ['/car/find_nocar', {brands: 'SIAMA', series: 'ARUNA', sub_series: '1.8 G', year: '2023'}],
    ['/car/find_detail_car', {id_brand: 1, id_series: 's1', id_subseries: 'u2', id_year: 'y23'}],
  ]);
});

test('opens the price comparison with the selected car and cover', async () => {
  await open({flow: 'AUTO', type_page: 'customize', is_government_officer: 1});
  await pickCar();
  // No type of cover is selected yet, so this press must not open the comparison.
  await press('เช็คเบี้ย');
  expect(route).not.toHaveBeenCalled();
  await press('ประเภทประกัน', 'ชั้น 1 ซ่อมห้าง', 'เช็คเบี้ย');
  // The option's value is `T1`, but the comparison gets the type '1', and the sum insured as text
  // without separators.
  const item = expect.objectContaining({
    subseries: '1.8 G',
    type: '1',
    assured_insurance_capital1: '300000',
    cuscode: 'KV1',
  });
  const typedCustomer = {current: {}};
  const rest = {flow: 'AUTO', header: '', is_government_officer: 1, type_car: undefined, type_page: 'customize'};
  expect(jest.mocked(route).mock.calls).toEqual([['CompareAuto', {item, ...rest, typedCustomer}]]);
});

test('resets the add-on of a taxi when another kind of car is selected', async () => {
  await open();
  await pickCar();
  await press('รหัสรถ', '730 แท็กซี่', 'ประเภทรถแท็กซี่', 'แท็กซี่บุคคล');
  // The other sub-series makes the app look up the usage code again. The response '110' replaces
  // '730', so the taxi's add-on has to give way to the one for other cars.
  await press('เลือกรายละเอียดรุ่นรถ', '1.5 S', 'ประเภทประกัน', 'ชั้น 1 ซ่อมห้าง', 'เช็คเบี้ย');
  expect(jest.mocked(route).mock.calls[0][1]).toMatchObject({item: {idcar: '110', addon: 'ไม่มี'}});
});

test('clears the selected series and sub-series when the year changes', async () => {
  await open();
  await pickCar();
  await press('เลือกปี', '2024');
  // The series can be selected again and is empty, whereas the sub-series isn't shown until there
  // is a series.
  expect([field('เลือกปี'), field('เลือกรุ่นรถยนต์'), field('เลือกรายละเอียดรุ่นรถ')]).toEqual(['2024', '', undefined]);
  expect(screen.queryByText('ข้อมูลรถยนต์')).toBeNull();
  get.mockClear();
  // Even pressing the brand that is already selected clears the year and requests the years again,
  // but nothing else.
  await press('SIAMA');
  expect(field('เลือกปี')).toBe('');
  expect(get.mock.calls).toEqual([['/car/get_year_by_id_brand?id_brand=1&power=']]);
});

test.each([
  ['the retry button', 'ลองอีกครั้ง'],
  ['the brand', 'SIAMA'],
])('reloads the list of years after a failure when the user presses %s', async (_, again) => {
  await open();
  // Set after `open`, so that the failure hits the request for the years and not the one for the
  // brands. It applies once, so the next attempt succeeds.
  get.mockRejectedValueOnce({success: false, message: 'NETWORK_ERROR'});
  await press('SIAMA');
  expect(screen.getByText('โหลดข้อมูลไม่สำเร็จ')).toBeTruthy();
  await press(again);
  expect([shownOf('โหลดข้อมูลไม่สำเร็จ'), field('เลือกปี')]).toEqual([[], '']);
});

test("refers the user to the staff for a brand that the app can't price", async () => {
  await open();
  await press('CASPIO');
  expect(screen.getByText('กรุณาติดต่อขอใบเสนอราคากับเจ้าหน้าที่คูฟ')).toBeTruthy();
  expect(screen.getByRole('radio', {name: 'CASPIO'})).not.toBeChecked();
  expect(field('เลือกปี')).toBeUndefined();
});

test('ignores a late response with the years of the previous brand', async () => {
  await open();
  let late = (_: unknown) => {};
  // Keeps the first request for years, that of SIAMA, open until `late` is called. NAKARA already
  // gets the usual response.
  get.mockImplementationOnce(() => new Promise((resolve) => (late = resolve)) as never);
  await press('SIAMA', 'NAKARA');
  late(await respondWith([{id_year: 'old', year: '1999'}]));
  await settle();
  await press('เลือกปี');
  expect(shownOf('1999', '2023')).toEqual(['2023']);
});

test("doesn't select a sub-series if its usage code fails to load", async () => {
  await open();
  // The first POST request after a sub-series is selected asks for its usage code, so this is the
  // one that fails.
  post.mockRejectedValueOnce({message: 'NETWORK_ERROR'});
  await pickCar();
  expect([field('เลือกรายละเอียดรุ่นรถ'), shownOf('ข้อมูลรถยนต์')]).toEqual(['', []]);
  await press('เลือกรายละเอียดรุ่นรถ', '1.8 G');
  expect(screen.getByText('ข้อมูลรถยนต์')).toBeTruthy();
});

test('hides the cover form if the details of a sub-series fail to load', async () => {
  await open();
  await pickCar();
  await press('มีกล้อง', 'ประเภทประกัน', 'ชั้น 1 ซ่อมห้าง');
  // Kept so that the retry can succeed. Until then, the usage code still loads, while the details
  // come back with `success` set to `false`.
  const details = post.getMockImplementation();
  post.mockImplementation((path) => (path === '/car/find_nocar' ? respondWith('110') : respondWith([], false)));
  await press('เลือกรายละเอียดรุ่นรถ', '1.5 S', 'เช็คเบี้ย');
  expect([field('ประเภทประกัน'), jest.mocked(route).mock.calls]).toEqual([undefined, []]);
  post.mockImplementation(details);
  await press('ลองอีกครั้ง');
  // The type of cover has to be selected again, but the answer about the camera is kept.
  expect(field('ประเภทประกัน')).toBe('');
  expect(screen.getByRole('radio', {name: 'มีกล้อง'})).toBeChecked();
});

test('restores the previous sum insured if the new sum is outside the limits', async () => {
  await open();
  await pickCar();
  await press('ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  // The first two texts are below the minimum of 100,000 and must not be corrected while the user
  // is still typing.
  for (const text of ['2', '25', '250000']) fireEvent.changeText(sum(), text);
  fireEvent(sum(), 'blur');
  expect(sum().props.value).toBe('250,000');
  fireEvent.changeText(sum(), '900000');
  expect(sum().props.value).toBe('900,000');
  // Pressing the button checks the sum without a `blur` event: 900,000 exceeds 500,000, so the
  // last valid sum returns and the comparison stays closed.
  await press('เช็คเบี้ย');
  expect(route).not.toHaveBeenCalled();
  expect(sum().props.value).toBe('250,000');
  expect(openFlashMessage.mock.calls).toEqual([[{type: 'warn', header: 'กรุณาระบุทุนประกัน 100,000 - 500,000 บาท'}]]);
});

test('resets the sum insured when the user selects another car', async () => {
  await open();
  await pickCar();
  await press('ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  fireEvent.changeText(sum(), '250000');
  // Switching to another type of cover and back keeps the typed sum. Only the other car below
  // resets it to the minimum.
  await press('ประเภทประกัน', 'ชั้น 1 ซ่อมห้าง', 'ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  expect(sum().props.value).toBe('250,000');
  await press('เลือกรายละเอียดรุ่นรถ', '1.5 S', 'ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  expect(sum().props.value).toBe('100,000');
});

test("accepts a sum insured below the minimum if it is derived from last year's sum", async () => {
  await open();
  await pickCar();
  await press('ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  fireEvent.changeText(screen.getByLabelText('กรอกทุนประกันเดิม (ถ้ามีกรมเดิม)'), '100000');
  // 90 % of last year's 100,000, which is less than the minimum of 100,000 for a typed sum.
  expect(sum().props.value).toBe('90,000');
  fireEvent(sum(), 'blur');
  await press('เช็คเบี้ย');
  expect(openFlashMessage).not.toHaveBeenCalled();
  const item = expect.objectContaining({assured_insurance_capital1: '90000'});
  expect(route).toHaveBeenCalledWith('CompareAuto', expect.objectContaining({item}));
  // Unlike a typed sum, one derived from last year's sum outlasts the change of car.
  await press('เลือกรายละเอียดรุ่นรถ', '1.5 S');
  expect(sum().props.value).toBe('90,000');
});

test('warns the user after five raises of the sum insured in a row', async () => {
  await open();
  await pickCar();
  await press('ประเภทประกัน', 'ชั้น 3+ ซ่อมอู่');
  const less = 'ลด ทุนประกันใหม่ (เพิ่ม/ลด ตามที่ต้องการ)';
  const more = 'เพิ่ม ทุนประกันใหม่ (เพิ่ม/ลด ตามที่ต้องการ)';
  // The sum starts at the minimum of 100,000, so the first press can't lower it. Five raises of
  // 50,000 then lead to 350,000, still within the limit of 500,000.
  await press(less, more, more, more, more);
  expect(openFlashMessage).not.toHaveBeenCalled();
  await press(more);
  expect(sum().props.value).toBe('350,000');
  await press(more);
  expect(openFlashMessage.mock.calls).toEqual([[{type: 'warn', header: 'ทุนประกันอาจจะสูงเกินจริง'}]]);
});
