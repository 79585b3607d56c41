import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {sessionStore} from '@/core/session/sessionStore';
import RequestForm from './RequestForm';

jest.mock('@/core/device/pictures', () => ({onPickerPicture: jest.fn(), onPickerCamera: jest.fn()}));

const FORM = '/code/getDataForm';
const KEY = '/default/key_scene';
const MODELS = '/car/get_series_by_id_year_key';
const ORDER = '/code/getOrdernum';
const LIST = '/code/getCheckprice';
const TRANSFER = '/api-system/api-saveformtranfer.php';
const NEW = '/api-system/api-saveformnew_new.php';
const SEND = 'ยืนยัน';

const lists = {
  companies: [{company_name: 'ภูผา'}, {company_name: 'ซมโปะ'}],
  address: [{province: 'ชลบุรี'}],
  group_sale: [{label: 'ทีมกรุงเทพ'}, {label: 'ทีมภูมิภาค'}],
  brands: [{brand: 'SIAMA'}, {brand: 'CASPIO'}],
  type: [{label: 'ชั้น 1'}, {label: 'ชั้น 2+'}],
};
const defaults = {
  idcar: [
    {label: '110 รถเก๋ง', value: '110'},
    {label: '320 กระบะ', value: '320'},
  ],
  special_car_g1: [{brand: 'CASPIO'}],
  enable_auto_check: true,
};

/** Opens the form for a route. */
async function open(name: 'CodeTranfer' | 'CodeNew', answers = {}) {
  let orders = 0;
  const app = await openScreen(RequestForm, {
    name,
    answers: {
      [FORM]: lists,
      [KEY]: defaults,
      [MODELS]: [{series: 'ARUNA'}],
      [ORDER]: () => ({order_num: `ORN${++orders}`}),
      [LIST]: {code_tran: [], code_new: []},
      [TRANSFER]: {status: 'success'},
      [NEW]: 'OK',
      ...answers,
    },
  });
  const attach = async (tile: string) => {
    const file = {name: `${tile}.jpg`, file: 'image', type: 'image/jpeg', uri: `file:///${tile}`};
    jest.mocked(onPickerPicture).mockImplementationOnce(async (info, onPicked) => onPicked?.(file, info!));
    await app.pick(tile, 'เลือกภาพ');
  };
  const fillCar = async (brand = 'SIAMA') => {
    await app.pick('ยี่ห้อรถยนต์', brand);
    await app.pick('รุ่นรถยนต์', 'ARUNA');
    await app.type('เลขทะเบียนรถ', 'กก-999');
    await app.pick('จังหวัดป้ายทะเบียน', 'ชลบุรี');
    await attach('แนบเอกสาร 1 *');
  };
  const sent = (path: string) => app.requests.filter((request) => request.path === path).map(({body}) => body);
  return {...app, attach, fillCar, sent};
}
const isSent = (order: string) => screen.queryByText(`ส่งเช็คเบี้ยสำเร็จ\nเลขใบเสนอราคา ${order}`) !== null;
const isReady = () => !screen.getByRole('button', {name: SEND}).props.accessibilityState?.disabled;

beforeEach(() => sessionStore.set({cuscode: 'KV10001'}));

async function openTransfer(answers = {}) {
  const app = await open('CodeTranfer', answers);
  await app.pick('เลือกบริษัทประกันที่ต้องการ', 'ภูผา');
  await app.fillCar();
  return app;
}

test('uploads the price check for a code transfer only once', async () => {
  const app = await openTransfer();
  await app.type('รายละเอียดเพิ่มเติม', 'ทุน 400,000-450,000');
  await app.pick('เลือกกลุ่มเซล', 'ทีมภูมิภาค');
  const button = screen.getByRole('button', {name: SEND});
  fireEvent.press(button);
  await app.press(SEND);
  expect(app.sent(TRANSFER)).toEqual([
    expect.objectContaining({
      company1: 'ภูผา',
      idcar: 'กก999',
      id_cus: 'KV10001',
      groupsale: 'ทีมภูมิภาค',
      ordernumber_final: 'ORN1',
      textdetail: 'ทุน 400,000-450,000',
      filUpload1: 'แนบเอกสาร 1 *.jpg',
    }),
  ]);
  expect(isSent('ORN1')).toBe(true);
});

test('uses a new order number when the user retries a refused price check', async () => {
  const app = await openTransfer({[TRANSFER]: {status: 'error', message: 'เอกสารไม่ชัดเจน'}});
  await app.press(SEND);
  expect([app.messages, isSent('ORN1')]).toEqual([['เอกสารไม่ชัดเจน'], false]);
  const number = app.answers[ORDER];
  app.answers[ORDER] = {success: true, result: null, message: 'สำเร็จ'};
  await app.press(SEND);
  expect([app.messages.at(-1), app.sent(TRANSFER).length]).toEqual(['ทำรายการไม่สำเร็จ กรุณาลองใหม่อีกครั้ง', 1]);
  app.answers[ORDER] = number;
  app.answers[TRANSFER] = {status: 'success'};
  await app.press(SEND);
  expect(isSent('ORN2')).toBe(true);
});

test.each([
  ['was lost', 'NETWORK_ERROR'],
  ['has no status', '<b>Warning</b>: mail() failed'],
])('if the response %s, checks whether the price check has arrived', async (_, answer) => {
  const app = await openTransfer({[TRANSFER]: answer, [LIST]: 'NETWORK_ERROR'});
  await app.press(SEND);
  // The price check may have arrived, but the list that would show it can't be loaded. So it isn't uploaded again.
  await app.press(SEND);
  expect([app.messages.length, app.sent(TRANSFER).length]).toEqual([2, 1]);
  app.answers[LIST] = {code_tran: [{order_run: 'ORN1'}], code_new: []};
  await app.press(SEND);
  expect([isSent('ORN1'), app.sent(TRANSFER).length]).toEqual([true, 1]);

  app.answers[TRANSFER] = {status: 'success'};
  await app.pick('เลือกบริษัทประกันที่ต้องการ', 'ซมโปะ');
  await app.press(SEND);
  expect(app.sent(TRANSFER).at(-1)).toMatchObject({company1: 'ซมโปะ', ordernumber_final: 'ORN2'});
});

async function openNew(brand: string, answers = {}) {
  const app = await open('CodeNew', answers);
  await app.pick('เลือกบริษัทประกัน1', 'ภูผา');
  fireEvent.press(screen.getAllByRole('button', {name: 'ประเภทประกันภัย'})[0]);
  await app.press('ชั้น 1');
  await app.fillCar(brand);
  await app.pick('รหัสรถ', '110 รถเก๋ง');
  return app;
}

test('requires only the photos for the selected options', async () => {
  const app = await openNew('CASPIO');
  expect(isReady()).toBe(true);
  await app.press('ระบุผู้ขับขี่');
  await app.press('มีกล้องหน้ารถ');
  await app.attach('แนบรูปถ่ายกล้องหน้ารถ');
  expect(isReady()).toBe(false);
  await app.attach('แนบใบขับขี่คนที่ 2');
  await app.type('รายละเอียดเพิ่มเติม', 'a-b');
  expect(isReady()).toBe(true);
  await app.pick('เลือกกลุ่มเซล', 'ทีมภูมิภาค');

  // Deselecting the dashcam removes its photo.
  await app.press('ไม่มีกล้องหน้ารถ');
  await app.press(SEND);
  const [body] = app.sent(NEW);
  expect(body).toMatchObject({nocar_n: '110', groupsale_n: 'ทีมภูมิภาค', type_camera_n: 'ไม่มีกล้องหน้ารถ'});
  expect(Object.keys(body).filter((part) => part.startsWith('filUpload'))).toEqual([
    'filUpload1_n',
    'filUpload_driver_2_n',
  ]);
  expect(isSent('ORN1')).toBe(true);
});

test('requires a class of cover for each selected insurer', async () => {
  const app = await openNew('CASPIO');
  const chooseClass = async (at: number) => {
    fireEvent.press(screen.getAllByRole('button', {name: 'ประเภทประกันภัย'})[at]);
    await app.press('ชั้น 2+');
  };
  await app.pick('เลือกบริษัทประกัน2', 'ซมโปะ');
  await app.pick('เลือกบริษัทประกัน4', 'ซมโปะ');
  await chooseClass(1);
  expect(isReady()).toBe(false);
  await chooseClass(3);
  expect(isReady()).toBe(true);
  await app.pick('เลือกบริษัทประกัน2', 'ไม่เลือก');
  await app.press(SEND);
  const [body] = app.sent(NEW);
  expect(Object.keys(body).filter((part) => /^(company|typeins)/.test(part))).toEqual([
    'company1_n',
    'company4_n',
    'typeins1_n',
    'typeins4_n',
  ]);
});

test('suggests the price search if the app can calculate the premium', async () => {
  const app = await openNew('SIAMA');
  await app.press(SEND);
  expect(screen.getByText('SIAMA สามารถเช็คเบี้ยได้ที่เมนู "เช็คเบี้ยออโต้"')).toBeTruthy();
  await app.press('เช็คเบี้ยออโต้');
  expect(app.moves).toEqual([['route', 'AutoScene', {flow: 'AUTO', header: 'เช็คเบี้ยออโต้'}]]);
  expect(app.sent(ORDER)).toEqual([]);
  await app.pick('รหัสรถ', '320 กระบะ');
  await app.press(SEND);
  expect(isSent('ORN1')).toBe(true);

  for (const enable_auto_check of [false, '0']) {
    const other = await openNew('SIAMA', {[KEY]: {...defaults, enable_auto_check}});
    await other.press(SEND);
    expect(other.sent(NEW)).toHaveLength(1);
    other.unmount();
  }
});

test('offers a retry if the option lists fail to load', async () => {
  const app = await open('CodeNew', {[KEY]: {success: false, message: 'ปิดปรับปรุงระบบ'}});
  expect(screen.getByText('ปิดปรับปรุงระบบ')).toBeTruthy();
  for (const answer of [{success: true, result: null}, defaults]) {
    app.answers[KEY] = answer;
    await app.press('ลองอีกครั้ง');
  }
  await app.press('รุ่นรถยนต์');
  await app.pick('ยี่ห้อรถยนต์', 'SIAMA');
  await app.pick('รุ่นรถยนต์', 'ARUNA');
  app.answers[MODELS] = {success: false, message: 'ระบบขัดข้อง'};
  for (const brand of ['CASPIO', 'SIAMA']) await app.pick('ยี่ห้อรถยนต์', brand);
  expect(app.messages).toEqual(['กรุณาเลือกยี่ห้อรถยนต์ก่อน', 'ระบบขัดข้อง']);
  expect(shownOf('SIAMA', 'ARUNA')).toEqual(['SIAMA', 'ARUNA']);
});
