/*
 * Opens the motor and non-motor correction screens with a prepared answer for each request path,
 * operates them by their Thai labels, and checks the requests, messages and navigation that
 * follow. A test can replace an entry of `app.answers` while the screen is open, which is how it
 * simulates lost responses and corrections by another user. Such a change must come before the
 * press on the save button, because saving first reloads the job and then sends the merged
 * answers. Unsaved corrections outlive the screen, so several tests unmount it and open it again.
 */
import {openScreen} from '@test/openScreen';
import {postalTable, twoProvinces} from '@test/postalTable';
import {storedJob} from '@test/storedJob';
import {fireEvent, screen} from '@testing-library/react-native';
import {onPickerPicture} from '@/core/device/pictures';
import {onJobCorrected} from '@/core/lib/jobs/corrections';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import EditDetail from './EditDetail';
import EditDetailNon from './EditDetailNon';

// Jest hoists this call above the imports, so the screens get the mocks as well and no device
// picker opens. `replace` supplies the picked picture.
jest.mock('@/core/device/pictures', () => ({onPickerPicture: jest.fn(), onPickerCamera: jest.fn()}));

/**
 * These paths serve both as keys of the prepared answers and as filters for the recorded requests,
 * so they must equal the paths that the screens use.
 */
const DETAIL = '/payment/get_detail_edit';
const DETAIL_NON = '/payment/get_detail_edit_non';
const SAVE = '/system/edit-task-final';
const SAVE_NON = '/system/edit-task-final-non';
const PLACES = '/address/getProvinces';
const BUTTON = 'บันทึกข้อมูล';

const file = (name: string) => ({name, type: 'image/jpeg', uri: `https://kuv.test/${name}`});
/**
 * Has just enough files to enable the save button of a motor job: the ID card and the registration
 * book. The empty `carprovince` must not disable it.
 */
const stored = {
  ...storedJob,
  carprovince: '',
  img_idcard: file('id.jpg'),
  img_copy_car: file('book.jpg'),
};

/**
 * The answers with which a screen loads and saves successfully. The place table has a single row,
 * which is why tests that move an address pass `twoProvinces` instead.
 */
const known: OpenRecord = {
  [DETAIL]: stored,
  [PLACES]: {provinces: postalTable(['ก', 'สวน', 'บางนา', '10002'])},
  '/default/work1': {
    data_title: [
      {label: 'นาง', type: 'บุคคลทั่วไป'},
      {label: 'บริษัท', type: 'นิติบุคคล'},
    ],
  },
  [SAVE]: {},
  [SAVE_NON]: {},
};
/**
 * Entries in `answers` replace the whole answer for a path, so a changed job has to be passed as
 * `{...stored, ...}`.
 */
const open = (answers = {}, Screen = EditDetail) =>
  openScreen(Screen, {params: {quo_num: 'KV1'}, answers: {...known, ...answers}});

let visits = 0;
// Gives each test a user of its own. All tests open job KV1, so corrections left unsaved by one
// test could otherwise turn up in the next.
beforeEach(() => sessionStore.set({cuscode: `user ${++visits}`}));

async function replace(app: Awaited<ReturnType<typeof open>>, tile: string, name: string) {
  const picture = {name, file: 'image', type: 'image/jpeg', uri: `file:///${name}`};
  // Has to be set before the presses, as the last of them requests the picture. It applies to one
  // call only, so each replaced file needs its own `replace`.
  jest.mocked(onPickerPicture).mockImplementationOnce(async (info, onPicked) => onPicked?.(picture, info!));
  // The order follows the sheets: the tile opens the menu, the menu opens the picker, and the
  // picker asks for a picture.
  for (const target of [tile, 'เลือกรูปภาพ', 'เลือกภาพ']) await app.press(target);
}

test('saves a corrected job with its replaced files', async () => {
  const app = await open();
  // Letters are capitalised and spaces dropped, but the hyphen stays: "2kd -77 " is sent as
  // "2KD-77". The ID number below loses its hyphens, too.
  await app.type('เลขเครื่องยนต์', '2kd -77 ');
  await app.type('เลขบัตรประชาชน 13 หลัก', '1-1002-00300-40-5');
  await replace(app, 'สำเนารถ *', 'new.jpg');
  await replace(app, 'เลขไมล์', 'miles.jpg');
  const button = screen.getByRole('button', {name: BUTTON});
  fireEvent.press(button);
  // The second press comes before the first request has settled, and must not send the job twice.
  fireEvent.press(button);
  await app.settle();
  const sent = app.requests.filter(({path}) => path === SAVE);
  expect(sent).toHaveLength(1);
  // A document that the job already has and the user hasn't replaced is sent as an empty string,
  // while a replaced file is sent under its new name.
  expect(sent[0].body).toMatchObject({
    quo_num: 'KV1',
    id_motor1: '2KD-77',
    id_card: '1100200300405',
    img_idcard: '',
    img_copy_car: 'new.jpg',
    img_car9: 'miles.jpg',
  });
  // `toMatchObject` ignores additional keys, so the absence of a photo that the user hasn't picked
  // needs its own check.
  expect(sent[0].body).not.toHaveProperty('img_car1');
  expect(app.moves).toEqual([['goBack']]);
});

test.each([
  ['is refused', {success: false, message: 'งานนี้ไม่สามารถแก้ไขได้แล้ว'}, 'งานนี้ไม่สามารถแก้ไขได้แล้ว'],
  ['gets no response', 'NETWORK_ERROR', expect.any(String)],
])('keeps the input for another attempt if a correction %s', async (_, answer, message) => {
  const app = await open({[SAVE]: answer});
  await app.type('ชื่อ', 'สมศรี');
  await app.press(BUTTON);
  // Exactly one message and no navigation: the form stays open with the typed name, which the
  // second attempt below sends without typing it again.
  expect([app.messages, app.moves]).toEqual([[message], []]);
  app.answers[SAVE] = {};
  await app.press(BUTTON);
  expect(app.requests.at(-1)?.body).toMatchObject({name: 'สมศรี'});
  expect(app.moves).toEqual([['goBack']]);
});

test.each([
  [EditDetail, DETAIL, SAVE],
  [EditDetailNon, DETAIL_NON, SAVE_NON],
])('keeps unsaved corrections when the user leaves the form', async (Screen, detail, save) => {
  // Stands in for a listener such as the list of jobs. It must run once per saved correction, and
  // not after a failed attempt.
  const reload = jest.fn();
  const end = onJobCorrected(reload);
  const before = await open({[detail]: stored}, Screen);
  await before.type('ชื่อ', 'สมศรี');
  await replace(before, 'บัตรประชาชน *', 'new.jpg');
  // Leaves the form without saving. The typed name and the picked file must be there when the same
  // user opens the job again.
  before.unmount();

  // The last name has changed in the meantime, so the request must combine the kept name and file
  // with the newly loaded last name.
  const app = await open({[detail]: {...stored, lastname: 'มีนา'}, [save]: 'NETWORK_ERROR'}, Screen);
  await app.press(BUTTON);
  expect(reload).not.toHaveBeenCalled();
  // The correction is also saved if the user leaves before the response arrives.
  let answer = (_: object) => {};
  // Holds the response back until `answer` is called, which allows the screen to be unmounted
  // while the save is still pending.
  app.answers[save] = () => new Promise((resolve) => (answer = resolve));
  await app.press(BUTTON);
  app.unmount();
  answer({});
  await app.settle();
  expect(app.requests.at(-1)?.body).toMatchObject({name: 'สมศรี', lastname: 'มีนา', img_idcard: 'new.jpg'});
  expect(reload).toHaveBeenCalledTimes(1);
  end();

  // The job is loaded with its old data again. If the saved corrections had been kept, the old
  // name wouldn't be sent here, nor an empty `img_idcard`.
  const after = await open({[detail]: stored}, Screen);
  await after.type('นามสกุล', 'รักดี');
  await after.press(BUTTON);
  expect(after.requests.at(-1)?.body).toMatchObject({name: 'สมหญิง', lastname: 'รักดี', img_idcard: ''});
  after.unmount();
  // The last name typed before the previous save must be gone, so the field shows the one from the
  // loaded job.
  await open({[detail]: stored}, Screen);
  expect(screen.getByLabelText('นามสกุล')).toHaveDisplayValue('ใจดี');
});

/**
 * Differs from the stored address in every part, so a mixture of both addresses would show up in
 * the request.
 */
const elsewhere = {address: '7/7', province: 'ข', amphoe: 'เมือง', district: 'ท่าใหม่', zipcode: '20001'};
/**
 * The job is loaded with keys such as `address_new`, but saved with keys such as `addressnew`.
 */
const delivery = {name_new: 'มานี', tel_new: '0899999999', address_new: '8/8', zipcode_new: '20001'};
const company = {title: 'นิติบุคคล', name: 'บริษัท ก จำกัด', lastname: null, id_card: '0105500000001'};
/**
 * The year is in the Buddhist era: 2534 - 543 = 1991, so the request has to contain 1991-03-06.
 */
const born = {birth_day: '06', birth_month: '03', birth_year: '2534'};

describe.each([
  ['a motor job', EditDetail, DETAIL, SAVE],
  ['any other job', EditDetailNon, DETAIL_NON, SAVE_NON],
])('corrections of %s by two users', (_, Screen, detail, save) => {
  // Each row holds the other user's correction, the label and text of the field that this user
  // changes, and the expected part of the request. Answers that belong together are kept or
  // replaced as a group: typing only "5/5" also keeps the user's old district and postcode 10002,
  // although the other user has moved the address to 20001. In the same way, correcting the name
  // keeps the title, last name and ID number of the person.
  test.each<[string, OpenRecord, [string, string], OpenRecord]>([
    ["the other user's correction of the address", elsewhere, ['ชื่อ', 'สมศรี'], {name: 'สมศรี', ...elsewhere}],
    [
      "the user's own correction of the address",
      elsewhere,
      ['ที่อยู่', '5/5'],
      {address: '5/5', district: 'บางนา', zipcode: '10002'},
    ],
    [
      "the other user's separate delivery address",
      {sendtype: 'ที่อยู่ใหม่', ...delivery},
      ['ชื่อ', 'สมศรี'],
      {
        name: 'สมศรี',
        sendtype: 'ที่อยู่ใหม่',
        nameaddressnew: 'มานี',
        addressnew: '8/8',
        zipcodenew: '20001',
        telnew: '0899999999',
      },
    ],
    [
      "the other user's correction of the last name",
      {lastname: 'มีนา'},
      ['ชื่อ', 'สมศรี'],
      {name: 'สมศรี', lastname: 'มีนา'},
    ],
    ["the other user's correction of the birthday", born, ['ชื่อ', 'สมศรี'], {birthDate: '1991-03-06'}],
    [
      "the other user's change of the policyholder to a company",
      company,
      ['เบอร์โทรศัพท์ 10 หลัก', '0822222222'],
      {name: 'บริษัท ก จำกัด', lastname: '', birthDate: '', tel: '0822222222'},
    ],
    [
      "the user's own correction of the name",
      company,
      ['ชื่อ', 'สมศรี'],
      {title: 'นาง', name: 'สมศรี', lastname: 'ใจดี', id_card: storedJob.id_card},
    ],
  ])('if another user corrects the job at the same time, keeps %s', async (_, correction, [label, text], expected) => {
    const app = await open({[detail]: stored, [PLACES]: {provinces: twoProvinces}}, Screen);
    await app.type(label, text);
    // Set after the form has loaded, so only the reload during saving sees the other user's
    // correction.
    app.answers[detail] = {...stored, ...correction};
    await app.press(BUTTON);
    expect(app.requests.at(-1)).toMatchObject({path: save, body: expected});
  });
});

// The last row is a successful response without a job. It must count as a failure, too, or the
// corrections would be merged with nothing.
test.each([
  ['is refused', {success: false, message: 'ไม่พบข้อมูล'}],
  ['gets no response', 'NETWORK_ERROR'],
  ['returns no job', {success: true, result: null, message: ''}],
])('does not save a correction if the request for the latest job data %s', async (_, answer) => {
  const app = await open();
  await app.type('ชื่อ', 'สมศรี');
  // The form has already loaded by now, so only the reload before saving fails.
  app.answers[DETAIL] = answer;
  await app.press(BUTTON);
  // One message, no navigation, and no save request at all, not even before the message.
  expect([app.messages.length, app.moves, app.requests.some(({path}) => path === SAVE)]).toEqual([1, [], false]);
  app.answers[DETAIL] = stored;
  await app.press(BUTTON);
  expect(app.requests.at(-1)).toMatchObject({path: SAVE, body: {name: 'สมศรี'}});
});

test('lets the user undo a correction whose response was lost', async () => {
  const app = await open({[SAVE]: 'NETWORK_ERROR'});
  await app.type('ชื่อ', 'สมศรี');
  await app.press(BUTTON);
  // The server did save the name, though the response was lost.
  app.answers[DETAIL] = {...stored, name: 'สมศรี'};
  // The name now equals the one the form started with. Comparing it with the initial answers alone
  // would find no correction, and the server would keep the unwanted name.
  await app.type('ชื่อ', stored.name);
  await app.press(BUTTON);
  expect(app.requests.at(-1)?.body).toMatchObject({name: stored.name});
});

test('sends all parts of a corrected address', async () => {
  const before = await open({[PLACES]: {provinces: twoProvinces}});
  await before.type('ที่อยู่', '5/5');
  before.unmount();
  // Only the street line was typed before, but the job has since moved to another province. The
  // kept correction must bring its own province, district and postcode instead of joining "5/5" to
  // the new places.
  const app = await open({[DETAIL]: {...stored, ...elsewhere}, [PLACES]: {provinces: twoProvinces}});
  await app.press(BUTTON);
  expect(app.requests.at(-1)?.body).toMatchObject({address: '5/5', province: 'ก', district: 'บางนา', zipcode: '10002'});
});

// Each row changes the complete job in one respect. What is required depends on the other answers:
// a last name only for persons, and no documents for a renewal. The phone number in the table has
// 9 digits, one too few.
test.each([
  ['a complete job', {}, true],
  ['a job without the province of its licence plate', {carprovince: ''}, true],
  ['a person without a last name', {lastname: null}, false],
  ['a company', {title: 'นิติบุคคล', name: 'บริษัท ก จำกัด', lastname: null}, true],
  ['a job without a birthday', {birth_day: '', birth_month: '', birth_year: ''}, true],
  ['a short phone number', {tel: '081234567'}, false],
  ['a passport number', {id_card: 'AA1234567'}, true],
  ['a job without a copy of the registration book', {img_copy_car: null}, false],
  [
    'a job with the old policy instead of the registration book',
    {img_copy_car: null, img_old_ins: file('policy.jpg')},
    true,
  ],
  [
    'a code transfer with the old policy',
    {type_work: 'งานโอนโค้ด', img_copy_car: null, img_old_ins: file('policy.jpg')},
    true,
  ],
  ['a renewal without documents', {type_work: 'งานต่ออายุ', img_copy_car: null, img_idcard: null}, true],
  ['a delivery address without a phone number', {sendtype: 'ที่อยู่ใหม่', name_new: 'มานะ', address_new: '1'}, false],
])('enables the save button only if all required data is present (%s)', async (_, more, isWhole) => {
  await open({[DETAIL]: {...stored, ...more}});
  // A button without an accessibility state counts as enabled, hence the fallback to `false`.
  expect(screen.getByRole('button', {name: BUTTON}).props.accessibilityState?.disabled ?? false).toBe(!isWhole);
});

/**
 * The dashes stand for unknown places. They must not disable the save button when the form opens.
 */
const noPlaces = {zipcode: '-', province: '-', amphoe: '-', district: '-', sendtype: ''};
test.each<[string, OpenRecord, string, string]>([
  ['phone number', {tel: ''}, 'เบอร์โทรศัพท์ 10 หลัก', '0812'],
  // Travel insurance of a visitor from abroad.
  ['postcode', {flow: 'TRAVEL', address: '1 Main Street, Springfield', ...noPlaces}, 'รหัสไปรษณีย์', '1000'],
])('accepts an empty %s, but not an incomplete one', async (_, more, label, text) => {
  const app = await open({[DETAIL_NON]: {...stored, ...more}}, EditDetailNon);
  // Looks the button up again on each call, so that the check applies to the state after the
  // latest input.
  const button = () => screen.getByRole('button', {name: BUTTON});
  expect(button()).toBeEnabled();
  await app.type(label, text);
  expect(button()).toBeDisabled();
  await app.type(label, '');
  expect(button()).toBeEnabled();
});

test('asks a company for its tax number instead of an ID number', async () => {
  const company = {title: 'นิติบุคคล', name: 'บริษัท ก จำกัด', lastname: null, birth_year: ''};
  const app = await open({[DETAIL]: {...stored, ...company}});
  const taxNumber = 'เลขประจำตัวผู้เสียภาษี';
  const idNumber = 'เลขบัตรประชาชน 13 หลัก';
  // Returns those of the three labels that are on the screen, in this fixed order. One comparison
  // thus covers both the shown and the hidden fields.
  const asked = () => [taxNumber, idNumber, 'ปีเกิด'].filter((label) => screen.queryByLabelText(label));
  expect(asked()).toEqual([taxNumber]);
  await app.type(taxNumber, '0105500000001');
  await app.pick('คำนำหน้าชื่อ', 'นาง');
  expect(asked()).toEqual([idNumber, 'ปีเกิด']);
  // The tax number mustn't be taken over as the person's ID number.
  expect(screen.getByLabelText(idNumber)).toHaveDisplayValue('');
  await app.type(idNumber, '1101700203451');
  await app.type('ชื่อ', 'สมศรี');
  // Switching back and forth restores what was entered for each kind of policyholder, so a wrongly
  // picked title costs no input.
  await app.pick('คำนำหน้าชื่อ', 'บริษัท');
  expect(screen.getByLabelText('ชื่อบริษัท')).toHaveDisplayValue(company.name);
  expect(screen.getByLabelText(taxNumber)).toHaveDisplayValue('0105500000001');
  await app.pick('คำนำหน้าชื่อ', 'นาง');
  expect(screen.getByLabelText(idNumber)).toHaveDisplayValue('1101700203451');
  expect(screen.getByLabelText('ชื่อ')).toHaveDisplayValue('สมศรี');
});

/**
 * Both are the result of the same typed text. The digits-only field drops the letters and
 * punctuation and turns the Thai digit into 1, which leaves 13 digits. The passport field also
 * keeps the Latin letters A and B, but not the Thai one.
 */
const digits = '1234567890123';
const passport = 'AB1234567890123';
const firm = {title: 'นิติบุคคล', name: 'ABC', lastname: null};
test.each<[string, OpenRecord, string]>([
  ['a Thai', {}, digits],
  ['a company', firm, digits],
  ['a policyholder with a passport', {id_card: 'CD7654321'}, passport],
  ['a policyholder without a number', {id_card: null}, passport],
  ['a foreigner whose number was mistyped', {name: 'John', id_card: '7654321'}, passport],
])('the ID number field for %s accepts only valid characters', async (_, more, taken) => {
  const app = await open({[DETAIL]: {...stored, ...more}});
  // Compares by identity, so the row for the company has to pass `firm` itself and not a copy.
  const label = more === firm ? 'เลขประจำตัวผู้เสียภาษี' : 'เลขบัตรประชาชน 13 หลัก';
  const keyboard = taken === digits ? 'number-pad' : 'numbers-and-punctuation';
  expect(screen.getByLabelText(label).props.keyboardType).toBe(keyboard);
  await app.type(label, 'กAB-๑2 345678/90123');
  await app.press(BUTTON);
  expect(app.requests.at(-1)?.body).toMatchObject({id_card: taken});
});

const refusal = {success: false, result: null, message: 'ไม่พบข้อมูล'};
// The first three rows refuse one of the requests that the form needs, and show the server's
// message. The last one succeeds without a result and message, so a general text appears.
test.each([
  [DETAIL, refusal, 'ไม่พบข้อมูล'],
  [PLACES, refusal, 'ไม่พบข้อมูล'],
  ['/default/work1', refusal, 'ไม่พบข้อมูล'],
  [DETAIL, {...refusal, success: true}, 'โหลดข้อมูลไม่สำเร็จ'],
])('if %s returns no data, shows an error instead of the form', async (path, answer, message) => {
  const app = await open({[path]: answer});
  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.queryByText(BUTTON)).toBeNull();
  // Restores the answer without opening the screen again, so the retry button alone has to bring
  // up the form.
  app.answers[path] = known[path];
  await app.press('ลองอีกครั้ง');
  expect(screen.getByRole('button', {name: BUTTON})).toBeEnabled();
});

test.each([
  ['HOME', 'สถานที่ตั้ง ที่ทำประกัน', 'ที่อยู่ตามสถานที่ตั้ง', true],
  ['RISK', 'สถานที่ตั้ง ที่ทำประกัน', 'ที่อยู่ตามสถานที่ตั้ง', true],
  ['PA', 'ที่อยู่หน้ากรมธรรม์', 'ที่อยู่ตามกรมธรรม์', false],
])(
  'the correction form for %s has the card "%s" with the delivery option "%s"',
  async (flow, title, choice, hasHouse) => {
    // The job lacks an ID card picture, yet it can be saved below, as non-motor corrections
    // require no documents.
    const app = await open({[DETAIL_NON]: {...stored, flow, img_idcard: null}}, EditDetailNon);
    expect(screen.getByText(title)).toBeTruthy();
    expect(screen.getByRole('radio', {name: choice})).toBeChecked();
    expect(screen.queryByRole('button', {name: 'ทะเบียนบ้าน'}) !== null).toBe(hasHouse);
    for (const ofCars of ['ข้อมูลรถยนต์', 'รูปถ่ายรถยนต์']) expect(screen.queryByText(ofCars)).toBeNull();
    await replace(app, 'ใบคำขอ2', 'page2.jpg');
    await app.press(BUTTON);
    const {path, body} = app.requests.at(-1)!;
    expect(path).toBe(SAVE_NON);
    // Checks the order as well. The three documents are sent although none was replaced, whereas
    // `img_request2` follows them directly because page 1 has no new picture.
    expect(Object.keys(body).slice(0, 5)).toEqual([
      'quo_num',
      'img_home_regis',
      'img_idcard',
      'img_other',
      'img_request2',
    ]);
    expect(body).not.toHaveProperty('idcar');
  },
);

/**
 * The dashes are empty parts of the street line. They and the commas must survive when the places
 * after them are replaced.
 */
const street = 'เลขที่ 9/1, หมู่ -, หมู่บ้าน -, ซ.สุข, ถ.-';
// Each row holds the saved address, the postcode to type (empty for none) and the expected
// address. In the second row, the places in the text match those of the job, so they change with
// the postcode, which is typed in Thai digits. In the last row they differ from the job's, so the
// text stays as it is while the separate postcode still becomes 20001.
test.each([
  ['no correction', `${street},บางนา,สวน,ก,10002`, '', `${street},บางนา,สวน,ก,10002`],
  ['matching places', `${street},บางนา,สวน,ก,10002`, '๒๐๐๐๑', `${street},ท่าใหม่,เมือง,ข,20001`],
  ['no places in the address', '9/1 ซ.สุข  บางนา', '20001', '9/1 ซ.สุข  บางนา'],
  ['other places in the address', `${street},ในเมือง,เมือง,ก,10001`, '20001', `${street},ในเมือง,เมือง,ก,10001`],
])(
  'correcting the postcode updates the places in the saved address only if they match the job (%s)',
  async (_, address, zipcode, expected) => {
    const app = await open(
      {[DETAIL_NON]: {...stored, flow: 'PA', address}, [PLACES]: {provinces: twoProvinces}},
      EditDetailNon,
    );
    if (zipcode) await app.type('รหัสไปรษณีย์', zipcode);
    await app.press(BUTTON);
    expect(app.requests.at(-1)?.body).toMatchObject({address: expected, zipcode: zipcode ? '20001' : '10002'});
  },
);

test('opens a PDF outside the app', async () => {
  const openURL = jest.spyOn(require('react-native').Linking, 'openURL').mockResolvedValue(undefined);
  const uri = 'https://kuv.test/old.pdf';
  const app = await open({[DETAIL]: {...stored, img_old_ins: {name: 'old.pdf', type: 'application/pdf', uri}}});
  // The first tile has no file and leads to the only message. The second has a PDF, which is
  // handed to the system instead of the preview sheet.
  for (const tile of ['ส่วนลดกล้อง', 'กรมธรรม์เดิม']) {
    await app.press(tile);
    await app.press('ดูรูปภาพ');
  }
  expect(app.messages).toEqual(['ไม่มีรูปภาพ']);
  expect(openURL).toHaveBeenCalledWith(uri);
});
