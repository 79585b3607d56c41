/*
 * Renders the whole comparison screen with mocked navigation and requests, then checks what the
 * user sees and what is sent to the server. `POST` is answered from `responders` by path, and
 * `open` renders the screen with the route params of the test. `press` and `open` let the fake
 * timers run, so that replies have arrived before the next step. Mocks and session are set up
 * again before each test, but `mockParams` is only set by `open`, which therefore comes first.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import {dispatch, route} from '@/core/navigation/navigate';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import type {OpenRecord} from '@/core/types/records';
import CompareAuto from './CompareAuto';

/**
 * Jest moves `jest.mock` calls to the top of the module and only lets their factories use outer
 * variables whose names start with `mock`. `useRoute` reads the variable at each call, so new
 * params take effect on the next render.
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),

  useRoute: () => ({name: 'CompareAuto', params: mockParams}),
}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  route: jest.fn(),
  dispatch: jest.fn(),
}));
// Only the two request functions are replaced; the module's other exports stay real.
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn(), POST: jest.fn()}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const post = jest.mocked(POST);

/**
 * `data` is merged rather than replaced, so a test names only the fields that differ. The
 * `plan_uuid` joins insurer and premium, as in 'ค 12500', which lets tests tell apart two plans of
 * one insurer.
 */
const plan = (company_name: string, amount_inc: number, more: OpenRecord = {}) => ({
  company_name,
  plan_uuid: `${company_name} ${amount_inc}`,
  ...more,
  data: {
    no: String(amount_inc),
    assured_insurance_capital1: 450_000,
    amount_inc,
    amount_inc_before_customize: amount_inc,
    amount_prb: 645.21,
    coverage_id: `C${amount_inc}`,
    de_com: '0',
    ...more.data,
  },
});
/**
 * Two insurers have two plans each, and `amount_inc_gpf` occurs as a number, as '0.00' and not at
 * all.
 */
const plans = [
  plan('ก', 10_000, {customize_kpi: '0', customize_thanachart: '0', data: {amount_inc_gpf: 10_500}}),
  plan('ข', 11_000),
  plan('ค', 12_000, {customize_kpi: true, planType: 'customize_kpi', data: {amount_inc_gpf: '0.00'}}),
  plan('ค', 12_500, {customize_kpi: true, planType: 'customize_kpi'}),
  plan('ธนชาตประกันภัย', 13_000, {customize_thanachart: true}),
  // The server may omit the premium before the customisation.
  plan('ธนชาตประกันภัย', 20_000, {
    customize_thanachart: true,
    data: {amount_inc_gpf: 21_000, amount_inc_before_customize: undefined},
  }),
];
const item = {brand: 'SIAMA', idcar: '110', type: '1', cuscode: 'KV1', camera: 'no', selectprovince_car: 'ต่างจังหวัด'};
const titles = [
  {label: 'นาย', value: 'นาย', type: 'บุคคลทั่วไป'},
  {label: 'บริษัท', value: 'บริษัท', type: 'นิติบุคคล'},
];

type Responder = (body: OpenRecord) => unknown;
/**
 * Replies by path. A path without an entry still succeeds, but with an undefined `result`.
 */
const responders: Record<string, Responder> = {
  // The screen has to work even if logging fails.
  '/system/updateCustomerLogs': () => {
    // The mock that calls this is async, so the throw becomes a rejected request.
    throw {success: false, message: ''};
  },
  '/pricelist/get_price_auto': () => ({uuid: 'U1', items: plans}),
  '/pricelist/get_price_prb': () => ({uuid: 'U2', items: plans}),
  '/pricelist/cal_customize_thanachart': ({amount_inc}) => ({percent: 5, amount_inc: amount_inc * 0.9321}),
  '/quotation/generate_pdf_campaign': () => ({url: 'UERG', filename: 'q.pdf', price: 645.21, url_img: 'q.png'}),
  '/quotation/generate_pdf_prb': () => ({url: 'UERG', filename: 'q.pdf', url_img: 'q.png'}),
  '/system/save-plan-auto': () => ({quo_num: 'KV9'}),
  '/default/get_type_installment': ({no_car}) => ({
    data_type_installment: {
      ref: 'condition_install',
      type: 'RADIO',
      data: ['257502', '208002', '000002'].map((value) => ({label: value, value})),
    },
    ...(no_car === '730' ? {detail: 'T'} : {detail: 'A', type_pay_campaign: 8}),
  }),
};
/**
 * Advances the fake clock by 1.5 seconds and lets pending promises finish, inside `act` so that
 * React applies the state updates.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
const open = async (params: OpenRecord = {}) => {
  mockParams = {item, flow: 'AUTO', ...params};
  const {rerender} = render(<CompareAuto />);
  await settle();
  // The returned function merges new params into the current ones and renders the same mounted
  // screen again, so the screen keeps its state, as when the user comes back from another page.
  return async (more: OpenRecord) => {
    mockParams = {...mockParams, ...more};
    rerender(<CompareAuto />);
    await settle();
  };
};
/**
 * `place` picks one of several elements with the same name, for example 1 for the second plan of
 * an insurer.
 */
const press = async (role: 'checkbox' | 'button' | 'radio', name: string | RegExp, place = 0) => {
  fireEvent.press(screen.getAllByRole(role, {name})[place]);
  await settle();
};
/**
 * Lists every checked checkbox, including the one for government officers' prices. It throws if
 * none is checked.
 */
const chosen = () => screen.getAllByRole('checkbox', {checked: true}).map(({props}) => props.accessibilityLabel);
/**
 * Returns the bodies sent to one path, in the order of the calls.
 */
const sent = (path: string): OpenRecord[] =>
  post.mock.calls.filter(([to]) => to === path).map(([, body]) => body ?? {});
/**
 * Completes the customer form. The phone number and the plate are typed with hyphens, which the
 * form has to accept.
 */
const fill = async () => {
  await press('button', 'คำนำหน้าชื่อ');
  fireEvent.press(screen.getByText('นาย'));
  await settle();
  for (const [label, text] of [
    ['ชื่อ', 'มานี'],
    ['นามสกุล', 'มีนา'],
    ['เบอร์โทรศัพท์ 10 หลัก', '081-234-5678'],
    ['เลขทะเบียนรถ เช่น กก999', 'กก-999'],
  ])
    fireEvent.changeText(screen.getByLabelText(label), text);
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sessionStore.set({isMember: false, type_user: '', rank_type: 3});
  jest.mocked(GET).mockResolvedValue({success: true, message: '', result: {data_title: titles}});
  // `clearAllMocks` forgets the calls but keeps implementations, so setting this again also undoes
  // a reply that an earlier test put in place for all paths.
  post.mockImplementation((async (path: string, body: OpenRecord) => ({
    success: true,
    message: '',
    result: responders[path]?.(body),
  })) as never);
});

test('names the first missing answer when the disabled button is pressed', async () => {
  await open();
  // Presses the disabled button and returns its message, or undefined if the button is enabled.
  // The last message stays recorded, so the number of disabled areas decides. The first call needs
  // a disabled button, because there is no message to read before that.
  const named = () => {
    const greys = screen.UNSAFE_queryAllByType(DisabledButtonArea);
    greys[0]?.props.onPress();
    const [{header, desc = ''}] = openFlashMessage.mock.lastCall;
    return greys.length ? `${header} ${desc}`.trim() : undefined;
  };
  expect(named()).toBe('กรุณาเลือกแผนประกันที่ต้องการ');
  await press('checkbox', /^ก/);
  expect(named()).toBe('กรุณาเลือก คำนำหน้าชื่อ');
  await fill();
  expect(named()).toBeUndefined();
  await press('radio', 'แสดง');
  // Showing instalments adds a required answer, so the completed form is incomplete again.
  expect(named()).toBe('กรุณาเลือก เงื่อนไขการผ่อนค่างวด');
});

test('the user can select up to four plans', async () => {
  await open();
  for (const name of [/^ก/, /^ข/, /^ค 12,000/, /^ค 12,500/, /^ธนชาตประกันภัย 13/]) await press('checkbox', name);
  // The fifth press is ignored because four plans are already selected.
  expect(chosen()).toEqual(['ก 10,000 บาท', 'ข 11,000 บาท', 'ค 12,000 บาท', 'ค 12,500 บาท']);
  // Deselecting one plan makes room for the fifth, so the count stays at four.
  await press('checkbox', /^ก/);
  await press('checkbox', /^ธนชาตประกันภัย 13/);
  expect(chosen()).toHaveLength(4);

  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  // The checkbox loads the prices again with the flag set to 1. The new list starts without a
  // selection, so only the checkbox itself is checked.
  expect(sent('/pricelist/get_price_auto').map((body) => body.is_government_officer)).toEqual([0, 1]);
  expect(chosen()).toEqual(['ใช้สิทธิข้าราชการ']);

  // Rejects only the next request. The checkbox must then keep its state, because the prices on
  // the screen haven't changed.
  post.mockRejectedValueOnce({success: false, message: ''});
  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  expect(chosen()).toEqual(['ใช้สิทธิข้าราชการ']);
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
});

test("keeps the choice of government officers' prices when the prices of the same car are reopened", async () => {
  // The same object is passed each time the screen is opened, so it can carry the user's choice
  // from one opening to the next.
  const typedCustomer = {current: {}};
  const reopen = async (is_government_officer: number) => {
    screen.unmount();
    await open({typedCustomer, is_government_officer});
    // Earlier openings stay recorded, so the last request is the one that counts.
    return sent('/pricelist/get_price_auto').at(-1)?.is_government_officer;
  };
  await open({typedCustomer});
  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  // The user's earlier choice overrides the route param: 0 is passed, but 1 is sent. Below, it is
  // the other way round.
  expect(await reopen(0)).toBe(1);
  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  expect(await reopen(1)).toBe(0);
});

test.each([
  ['agents', {}, {}, ['ใช้สิทธิข้าราชการ', 'ย้อนกลับ']],
  ['agents with an electric car', {}, {type_car: 'EV'}, ['ย้อนกลับ']],
  ['agents with compulsory cover', {}, {flow: 'PRB'}, ['ย้อนกลับ']],
  ['members', {isMember: true}, {}, ['ย้อนกลับ']],
  ['general users', {type_user: 'client', rank_type: 1}, {}, ['กลับหน้าหลัก']],
])('shows a back button instead of the form if there are no prices for %s', async (_, user, params, ways) => {
  sessionStore.set(user);
  // Replaces the replies for all paths, with null in place of the list of plans.
  post.mockResolvedValue({success: true, message: '', result: {uuid: 'U', items: null}} as never);
  await open(params);
  expect(screen.getByText('ไม่พบข้อมูลแคมเปญ')).toHaveStyle({color: color.red_main});
  // Comparing all checkboxes and buttons at once also proves that the form and its submit button
  // are absent.
  const pressable = [...screen.queryAllByRole('checkbox'), ...screen.queryAllByRole('button')];
  expect(pressable.map(({props}) => props.accessibilityLabel)).toEqual(ways);
  expect(screen.queryAllByRole('radio')).toEqual([]);
});

test.each([
  ['sellers', '', 1],
  ['general users', 'client', 0],
])('shows the extra commission only to sellers (%s)', async (_, type_user, count) => {
  sessionStore.set({type_user});
  const special = plan('ก', 10_000, {data: {com_sp: 2, text_com: 'คอมพิเศษ +2%'}});
  post.mockResolvedValue({success: true, message: '', result: {uuid: 'U', items: [special]}} as never);
  await open();
  // Proves that the plan is shown, so that a count of 0 means a hidden commission and not an empty
  // list.
  expect(screen.getAllByRole('checkbox', {name: /^ก/})).toHaveLength(1);
  expect(screen.queryAllByText('คอมพิเศษ +2%')).toHaveLength(count);
});

test('lets the user retry if the customer form fails to load', async () => {
  // Only the first load fails. The retry gets the normal reply from `beforeEach`.
  jest.mocked(GET).mockResolvedValueOnce({success: false, message: 'ปิดปรับปรุง', result: {}});
  await open();
  expect(openFlashMessage.mock.calls).toEqual([[{type: 'warn', header: 'ปิดปรับปรุง'}]]);
  expect(screen.queryByText('คำนำหน้าชื่อ')).toBeNull();
  await press('button', 'ลองอีกครั้ง');
  // Works as the final check, because it throws if the form's fields are missing.
  await fill();
});

test.each([
  ['/default/get_type_installment', () => press('radio', 'แสดง')],
  [
    '/pricelist/cal_customize_thanachart',
    async () => {
      await press('button', 'กดรับส่วนลด ธนชาตประกันภัย', 0);
      await press('radio', 'ชาย / สมรส');
      // Four more questions follow, and each may offer either to skip or to continue.
      for (let i = 0; i < 4; i++) await press('button', /^(ข้าม|ถัดไป)$/);
      await press('button', 'คำนวณส่วนลด');
    },
  ],
])('shows the message of the server if it rejects the request to %s', async (refused, ask) => {
  await open();
  // Keeps the normal replies, so that only the path under test is refused.
  const answer = post.getMockImplementation() as (path: string, body: OpenRecord) => never;
  post.mockImplementation((path, body) =>
    path === refused
      ? (Promise.resolve({success: false, message: 'ระบบปิดปรับปรุง'}) as never)
      : answer(path, body as OpenRecord),
  );
  await ask();
  expect(openFlashMessage.mock.calls).toEqual([[{type: 'warn', header: 'ระบบปิดปรับปรุง'}]]);
  expect(screen.queryByText('รูปแบบการจ่าย / งวด')).toBeNull();
  // The refused discount must leave the premium at 13,000.
  expect(screen.getByRole('checkbox', {name: 'ธนชาตประกันภัย 13,000 บาท'})).toBeTruthy();
});

test('requests a quotation for the selected plans', async () => {
  await open({is_government_officer: 1});
  const quote = () => screen.getByRole('button', {name: 'ออกใบเสนอราคา'});
  await fill();
  // The form is complete, but no plan is selected yet.
  expect(quote()).toBeDisabled();
  // Selected in reverse order, to show that the request lists the plans in the order of the price
  // list.
  await press('checkbox', /^ค 12,000/);
  await press('checkbox', /^ก/);
  // Nine digits are too few, so the button is disabled again.
  fireEvent.changeText(screen.getByLabelText('เบอร์โทรศัพท์ 10 หลัก'), '081234567');
  expect(quote()).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('เบอร์โทรศัพท์ 10 หลัก'), '0812345678');
  await press('button', 'ออกใบเสนอราคา');

  const [body] = sent('/quotation/generate_pdf_campaign');
  // The second plan has an `amount_inc_gpf` of '0.00', so its own premium of 12000 is sent in that
  // place. Its entry ends in its `planType` instead of its coverage id. The mark '0' of the first
  // plan is sent as `false`.
  expect(body).toMatchObject({
    no: ['10000,ก,450000,10500,0,C10000', '12000,ค,450000,12000,0,customize_kpi'],
    package_chosse: [{amount_inc: 10_000, amount_inc_gpf: 10_500, customize_kpi: false}, {driverList: []}],
    title: 'นาย',
    name: 'มานี',
    lastname: 'มีนา',
    tel: '0812345678',
    number_car: 'กก999',
    brands: 'SIAMA',
    no_car: '110',
    prb: 'no',
    type_pay: 0,
    is_government_officer: 1,
  });
  // The request to log the selection is rejected, yet the quotation page must still open.
  expect(sent('/system/updateCustomerLogs')).toEqual([{uuid: 'U1', selected: [expect.anything(), expect.anything()]}]);
  const quotation = {...body, quo_url: 'UERG', amount_prb: 645.21, flow: 'AUTO', uuid: 'U1', camera: 'no'};
  expect(route).toHaveBeenCalledWith('Quotation', {header: 'งานออโต้', item: expect.objectContaining(quotation)});
});

test("hides the discount field while government officers' prices are shown", async () => {
  await open();
  await fill();
  fireEvent.changeText(screen.getByLabelText('ส่วนลดเพิ่มเติม'), '800');
  await press('checkbox', /^ก/);
  await press('button', 'ออกใบเสนอราคา');
  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  expect(screen.queryByLabelText('ส่วนลดเพิ่มเติม')).toBeNull();
  // The new prices arrive without a selection, so the plan has to be selected again.
  await press('checkbox', /^ก/);
  await press('button', 'ออกใบเสนอราคา');
  // The 800 typed earlier is sent only while its field is visible.
  expect(sent('/quotation/generate_pdf_campaign').map(({discount}) => discount)).toEqual(['800', '']);
});

test('requires the user to select a condition for instalments', async () => {
  await open();
  await fill();
  await press('checkbox', /^ก/);
  const isReady = () => !screen.getByRole('button', {name: 'ออกใบเสนอราคา'}).props.accessibilityState.disabled;
  await press('radio', 'แสดง');
  // Showing instalments requires a condition, and none is selected yet.
  expect(isReady()).toBe(false);
  await press('radio', /^หารค่างวดเท่ากันทุกงวด/);
  expect(isReady()).toBe(true);

  await press('button', 'รูปแบบการจ่าย / งวด');
  fireEvent.press(screen.getByText('10 งวด'));
  await settle();
  // The reply sets `type_pay_campaign` to 8, so choosing 10 instalments gives a warning and falls
  // back to 8.
  expect(openFlashMessage).toHaveBeenCalledWith({type: 'warn', header: 'ผ่อนได้สูงสุด 8 งวด'});
  expect(screen.getByRole('button', {name: 'รูปแบบการจ่าย / งวด'})).toHaveAccessibilityValue({text: '8 งวด'});
  // Changing the number of instalments discards the selected condition.
  expect(isReady()).toBe(false);
  await press('radio', 'งวดแรก25%');
  // Selecting the same options again changes nothing.
  for (const chosen of ['บุคคลทั่วไป', 'แสดง']) await press('radio', chosen);
  expect(isReady()).toBe(true);
  await press('radio', 'ไม่แสดง');
  // Hiding the instalments removes the conditions and no longer requires one.
  expect([isReady(), screen.queryByRole('radio', {name: 'งวดแรก25%'})]).toEqual([true, null]);

  await press('radio', 'แสดง');
  await press('radio', /^หารค่างวดเท่ากันทุกงวด/);
  // Loading other prices also hides the instalments.
  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  await press('checkbox', /^ก/);
  await press('button', 'ออกใบเสนอราคา');
  const hidden = {show_ins: 'no', type_pay: 0, condition_install: ''};
  // The condition selected before the prices were reloaded must not reach the quotation.
  expect(sent('/quotation/generate_pdf_campaign')).toEqual([expect.objectContaining(hidden)]);
});

test("shows a taxi's first instalment as an amount in baht", async () => {
  // For this car code, the mocked reply has the `detail` 'T' and no `type_pay_campaign`. The
  // options are the same as for other cars, but the first instalment is labelled in baht instead
  // of as a percentage.
  await open({item: {...item, idcar: '730'}});
  await press('radio', 'แสดง');
  await press('button', 'รูปแบบการจ่าย / งวด');
  fireEvent.press(screen.getByText('10 งวด'));
  await settle();
  expect(screen.getByRole('radio', {name: 'งวดแรก 2,500 บาท'})).toBeTruthy();
});

test('updates the discounts of all plans of an insurer after the driver questions are answered', async () => {
  await open({is_government_officer: 1});
  await press('button', 'กดรับส่วนลด ธนชาตประกันภัย', 0);
  await press('radio', 'ชาย / สมรส');
  for (let i = 0; i < 4; i++) await press('button', /^(ข้าม|ถัดไป)$/);
  await press('button', 'คำนวณส่วนลด');

  const nonTariffList = {gender: 'ชาย', marital: 'สมรส'};
  // Pressing the link of one plan asks for the discount of both plans of the insurer, each with
  // its own premium. The second plan has no premium from before the customisation, so its
  // `amount_inc` is sent.
  expect(sent('/pricelist/cal_customize_thanachart')).toEqual([
    {amount_inc: 13_000, nonTariffList},
    {amount_inc: 20_000, nonTariffList},
  ]);
  // The mocked reply is 13000 × 0.9321 = 12117.30, which leaves a discount of 882.70. For the
  // other plan, 20000 × 0.9321 gives 18642.
  expect(screen.getByText('882.70')).toBeTruthy();
  expect(screen.getAllByRole('checkbox', {name: /^ธนชาต/}).map(({props}) => props.accessibilityLabel)).toEqual([
    'ธนชาตประกันภัย 12,117.30 บาท',
    'ธนชาตประกันภัย 18,642 บาท',
  ]);
  await fill();
  await press('checkbox', /^ธนชาตประกันภัย 12/);
  await press('button', 'ออกใบเสนอราคา');
  expect(sent('/quotation/generate_pdf_campaign')[0].package_chosse).toMatchObject([{discount_customize: 882.7}]);
});

test('shows the new price of a plan after the user has customised it', async () => {
  const change = await open();
  await press('button', 'กดรับส่วนลด ค', 1);
  await press('radio', 'หญิง / โสด');
  for (let i = 0; i < 4; i++) await press('button', /^(ข้าม|ถัดไป)$/);
  await press('button', 'คำนวณส่วนลด');
  // The discount link of this insurer leads to another page, which receives the plan together with
  // the car's fields.
  const [, {state, answer}] = jest.mocked(route).mock.calls[0] as [string, OpenRecord];
  // The province isn't asked for here; it comes from the car's `selectprovince_car`.
  expect(answer).toEqual({gender: 'หญิง', marital: 'โสด', province: 'ต่างจังหวัด'});
  expect(state).toMatchObject({brand: 'SIAMA', plan_uuid: 'ค 12500'});

  // Acts as the return from customising with a new premium. Only the plan with the same
  // `plan_uuid` may change, although the insurer has another one.
  await change({state: {...state, data: {...state.data, amount_inc: 11_800}}, answer, tariffList: {TPPD: '1'}});
  const prices = () => screen.getAllByRole('checkbox', {name: /^ค/}).map(({props}) => props.accessibilityLabel);
  expect(prices()).toEqual(['ค 12,000 บาท', 'ค 11,800 บาท']);

  // Answers for another plan aren't sent with this plan, whether or not the user finishes customising the other plan.
  await press('button', 'กดรับส่วนลด ค', 0);
  await press('radio', 'ชาย / โสด');
  for (let i = 0; i < 4; i++) await press('button', /^(ข้าม|ถัดไป)$/);
  await press('button', 'คำนวณส่วนลด');
  await fill();
  await press('checkbox', /^ค 11,800/);
  // The other plan's questions are answered, but its customisation isn't finished yet.
  await press('button', 'ออกใบเสนอราคา');
  // Call 1 is the second visit to the customising page. The quotation came after it.
  const [, other] = jest.mocked(route).mock.calls[1] as [string, OpenRecord];
  await change({...other, tariffList: {MV01: '2'}});
  await press('button', 'ออกใบเสนอราคา');
  // Deselects this plan, so that the last quotation contains only the other one.
  await press('checkbox', /^ค 11,800/);
  await press('checkbox', /^ค 12,000/);
  await press('button', 'ออกใบเสนอราคา');
  const own = {answer, tariffList: {TPPD: '1'}};
  // The first two quotations are for the same plan, before and after the other plan is finished,
  // and must carry the same answers.
  expect(sent('/quotation/generate_pdf_campaign')).toMatchObject([
    own,
    own,
    {answer: {gender: 'ชาย', marital: 'โสด'}, tariffList: {MV01: '2'}},
  ]);

  // Customising the plan again starts with the previous selection.
  await press('button', 'กดรับส่วนลด ค', 1);
  await press('radio', 'หญิง / โสด');
  for (let i = 0; i < 4; i++) await press('button', /^(ข้าม|ถัดไป)$/);
  await press('button', 'คำนวณส่วนลด');
  expect(jest.mocked(route).mock.lastCall).toMatchObject(['Customize', {state: {reshaped: own}}]);

  await press('checkbox', 'ใช้สิทธิข้าราชการ');
  // Loading other prices replaces the list, so the customised 11,800 is 12,500 again.
  expect(prices()).toEqual(['ค 12,000 บาท', 'ค 12,500 บาท']);
});

test('if an insurer offers several plans, requests a quotation for the selected one', async () => {
  await open({flow: 'PRB'});
  await fill();
  await press('button', 'เลือกบริษัทที่ต้องการ');
  // All plans have the same price for compulsory cover, so the text can't tell them apart. Index 3
  // is the fourth plan, the second one of its insurer.
  fireEvent.press(screen.getAllByText('645.21 บาท')[3]);
  await settle();
  await press('button', 'ออกใบเสนอราคา');
  const [{no, prb}] = sent('/quotation/generate_pdf_prb');
  expect([prb, no.map((picked: OpenRecord) => picked.plan_uuid)]).toEqual(['yeson', ['ค 12500']]);
});

test('lets members save or buy a plan even if logging fails', async () => {
  sessionStore.set({isMember: true});
  await open();
  await press('radio', 'ซื้อประกัน+พรบ');
  await press('button', /^เก็บแผนของ ก/);
  expect(openFlashMessage).toHaveBeenCalledWith(expect.objectContaining({type: 'success', header: 'เพิ่มรายการสำเร็จ'}));
  // Saving a plan keeps the user on the screen, whereas buying one below leads to the payment
  // page.
  expect(dispatch).not.toHaveBeenCalled();
  await press('button', 'ซื้อเลย ข');
  // Saving and buying send the same kind of request, so the purchase is the second one. The plan
  // has no `amount_inc_gpf`, and its premium of 11000 is sent in that place.
  expect(sent('/system/save-plan-auto')[1]).toMatchObject({
    plans: ['11000,ข,450000,11000,0,C11000'],
    selectprb: 'yes',
    type_status: 'auto',
  });
  expect(dispatch).toHaveBeenCalledWith('PaymentMem', {item: {quo_num: 'KV9'}, flow: 'AUTO'}, true);
});
