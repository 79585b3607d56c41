/*
 * These tests run the address dialog on a minimal screen with a single button, against replaceable
 * answers for the job history, the postcode table and the address request. They cover incomplete
 * loading, validation, retries and the way the recipient's name is derived. The usual path is to
 * open the dialog, change fields by their labels, confirm, and then compare the sent bodies and
 * the moves. The order of the tests matters, because the postcode table stays loaded once a test
 * has received it.
 */
import {openScreen} from '@test/openScreen';
import {postalTable} from '@test/postalTable';
import {act, screen} from '@testing-library/react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {sessionStore} from '@/core/session/sessionStore';
import {addressConfirmWrapper} from './addressConfirmWrapper';

const ADDRESS = '/system/edit-address-send';
const HISTORY = '/system/get_detailhistory_all';
const TABLE = '/covid/getDefault';

/**
 * Opens the dialog without a payment, so a confirmed address ends in `goBack` rather than in the
 * contract.
 */
const Contract = screenWrapper()(
  addressConfirmWrapper()(({openModal}) => <ButtonMain title="แก้ไขที่อยู่จัดส่ง" onPress={() => openModal()} />),
);

/**
 * Postcode 10001 covers places in two districts, so it leaves a choice open, while 20001 belongs
 * to a single place and settles all fields at once.
 */
const address = postalTable(
  ['ก', 'เมือง', 'ในเมือง', '10001'],
  ['ก', 'สวน', 'บางนา', '10001'],
  ['ก', 'สวน', 'บางใหญ่', '10002'],
  ['ข', 'เมือง', 'ท่าใหม่', '20001'],
);
const place = {province_new: 'ก', amphoe_new: 'สวน', district_new: 'บางนา', zipcode_new: '10001'};
const customer = {name: 'มานี รักดี มีนา', lastname: 'มีนา', tel: '0812345678'};
/**
 * `telnew` is the customer's `tel` with hyphens, so the customer counts as the recipient. The last
 * name is also contained at the end of `name` and must not be sent twice.
 */
const job = {...customer, telnew: '081-234-5678', address_new: '9/1', ...place};

async function open(answers: Record<string, unknown> = {}) {
  const part = await openScreen(Contract, {
    params: {item: {quo_num: 'KV26-1'}},
    answers: {[HISTORY]: [job], [TABLE]: {address}, [ADDRESS]: {}, ...answers},
  });
  return {
    ...part,
    // Looks up the confirm button, which exists only once the data has loaded; before that, the
    // query throws.
    isReady: () => !screen.getByRole('button', {name: 'ยืนยัน'}).props.accessibilityState?.disabled,
    sent: () => part.requests.filter(({path}) => path === ADDRESS).map(({body}) => body),
    edit: () => part.press('แก้ไขที่อยู่จัดส่ง'),
  };
}

// The postcode table is loaded once for all screens, so this test has to be the first.
test('lets the user continue if some address data fails to load', async () => {
  const part = await open({[HISTORY]: 'NETWORK_ERROR', [TABLE]: 'NETWORK_ERROR'});
  const asked = () => part.requests.filter(({path}) => path === TABLE).length;
  // The dialog's data must not be requested before it is opened.
  expect(part.requests).toEqual([]);
  await part.edit();
  expect(screen.getByRole('button', {name: 'ลองอีกครั้ง'})).toBeTruthy();
  await part.press('ปิด');
  // The table still fails, but this job has all four places, so the form can be shown. Its phone
  // number isn't the customer's, so the recipient's name starts empty and has to be typed.
  part.answers[HISTORY] = [{...job, name: 'บริษัท รุ่งเรือง จำกัด', lastname: null, telnew: '0830000003'}];
  await part.edit();
  await part.type('ชื่อ', 'ฝ่ายบัญชี');
  expect(part.isReady()).toBe(true);

  await part.type('ที่อยู่', '10/2');
  await part.press('ปิด');
  await part.edit();
  // One request for the table per opening, three in all, as it was still missing each time.
  expect(asked()).toBe(3);
  await part.press('แขวง/ตำบล');
  expect(part.messages).toEqual(['โหลดรายการรหัสไปรษณีย์ไม่สำเร็จ']);
  // The recipient stays known, even if the job history can't be reloaded.
  Object.assign(part.answers, {[HISTORY]: 'NETWORK_ERROR', [TABLE]: {address}});
  await part.press('ลองอีกครั้ง');
  expect(screen.queryByRole('button', {name: 'ลองอีกครั้ง'})).toBeNull();
  // Within this province and postcode, the chosen district has one sub-district, which is filled
  // in without being picked. The typed name and house number must survive the reload.
  await part.pick('เขต/อำเภอ', 'เมือง');
  await part.press('ยืนยัน');
  expect(part.sent()).toMatchObject([{address_new: '10/2', district_new: 'ในเมือง', name: 'ฝ่ายบัญชี', lastname: ''}]);
});

test('sends an address only after the user has entered a valid postcode', async () => {
  const part = await open();
  await part.edit();
  expect(part.isReady()).toBe(true);
  // Four digits match no postcode, so the address becomes incomplete.
  await part.type('รหัสไปรษณีย์', '1000');
  expect(part.isReady()).toBe(false);
  await part.press('เขต/อำเภอ');
  // The same message is expected twice: once from the district field, which has no options, and
  // once from pressing the area over the disabled confirm button.
  await act(async () => screen.UNSAFE_getByType(DisabledButtonArea).props.onPress());
  expect(part.messages).toEqual(Array(2).fill('กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'));
  await part.type('รหัสไปรษณีย์', '20001');
  await part.press('ยืนยัน');
  expect(part.sent()).toEqual([
    {
      quo_num: 'KV26-1',
      name: 'มานี รักดี',
      lastname: 'มีนา',
      tel: '0812345678',
      address_new: '9/1',
      province_new: 'ข',
      amphoe_new: 'เมือง',
      district_new: 'ท่าใหม่',
      zipcode_new: '20001',
    },
  ]);
  expect(part.moves).toEqual([['goBack']]);
});

// Whether the server refuses or the connection fails, the dialog stays open with the typed
// address. The second confirmation sends 10/2 again and only then leaves the screen.
test.each([
  ['refused', {success: false, message: 'ไม่พบใบเสนอราคา'}, 'ไม่พบใบเสนอราคา'],
  ['lost', 'NETWORK_ERROR', 'เชื่อมต่อระบบไม่ได้ กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'],
])('lets the user send an address again if the request was %s', async (_, response, message) => {
  const part = await open({[ADDRESS]: response});
  await part.edit();
  await part.type('ที่อยู่', '10/2');
  await part.press('ยืนยัน');
  expect([part.messages, part.moves]).toEqual([[message], []]);
  part.answers[ADDRESS] = {};
  await part.press('ยืนยัน');
  expect(part.sent().map(({address_new}) => address_new)).toEqual(['10/2', '10/2']);
  expect(part.moves).toEqual([['goBack']]);
});

test.each([
  ['the user', '082-000-0002', 'สมชาย', 'ณ อยุธยา'],
  ['an unknown person', '0830000003', '', ''],
])(
  "fills in the address, and the recipient's name if it is known (recipient: %s)",
  async (_, telnew, name, lastname) => {
    // The session's phone number matches the first case once the hyphens are ignored, so the full
    // name is split at its first space and the last name keeps its own space. The second number
    // matches nobody, which leaves both names empty and the form incomplete.
    sessionStore.set({fullname: 'สมชาย ณ อยุธยา', tel: '0820000002'});
    const part = await open({[HISTORY]: [{...job, telnew}]});
    await part.edit();
    const shown = ['ชื่อ', 'นามสกุล', 'ที่อยู่'].map((label) => screen.getByLabelText(label).props.value);
    expect([shown, part.isReady()]).toEqual([[name, lastname, '9/1'], name !== '']);
  },
);

test('requires no last name for a company', async () => {
  // The null last name is sent as an empty string and doesn't block the confirm button.
  const part = await open({[HISTORY]: [{...job, name: 'บริษัท รุ่งเรือง จำกัด', lastname: null}]});
  await part.edit();
  await part.press('ยืนยัน');
  expect(part.sent()).toMatchObject([{name: 'บริษัท รุ่งเรือง จำกัด', lastname: ''}]);
});
