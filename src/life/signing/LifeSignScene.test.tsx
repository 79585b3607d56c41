/*
 * Tests the signing screen as a user sees it, with a fake server, socket and signature pad. `open`
 * starts the screen with a record and returns helpers for signing, reading requests and returning
 * to the app. A test changes what the server holds by replacing an entry of `app.answers` before
 * the action that makes the screen load it again. The expectations then compare the messages, the
 * request bodies and the moves to other screens.
 */
import {openScreen} from '@test/openScreen';
import {shownOf} from '@test/shownOf';
import {scrawl} from '@test/signaturePad';
import {comes} from '@test/socket';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';
import {dropDownHolder} from '@/core/alert/dropDownHolder';
import type {LifeSigningRecord} from '@/core/records/life';
import {clearBegunForms} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import {PdfView} from '@/platform/PdfView';
import {shareLink} from '@/platform/shareLink';
import LifeSignScene from './LifeSignScene';

// Jest moves these calls above the imports, so the factories load their helpers with `require`
// instead of using imported names.
jest.mock('socket.io-client', () => require('@test/socket').sockets);
jest.mock('react-native-svg', () => require('@test/signaturePad').svg);
jest.mock('@/platform/pngFile', () => ({writePng: async (name: string) => `file:///${name}`}));
// Draws nothing, but stays in the component tree, where `document` reads its `source`.
jest.mock('@/platform/PdfView', () => ({PdfView: () => null}));
jest.mock('@/platform/shareLink', () => ({shareLink: jest.fn(async () => false)}));

const RECORD = '/life/get-life-applicant';
const METHOD = '/life/update-sign-method';
const SIGN = '/life/sign-applicant';
const LINK = '/life/get-sign-url';
const SAVE = '/life/save-sign-applicant';
const INFORMATION = '/system/get_information_life_by_quonum';
const PLACE = 'เขียนที่';
const CONFIRM = 'ยืนยัน';
/**
 * The starting point of most tests: signing offline, nobody has signed and no payer is required.
 * The place is the text 'null', which the screen has to treat as empty; the first test checks
 * this.
 */
const unsigned: LifeSigningRecord = {
  applicant: 'https://a/1.pdf',
  require_payer: false,
  is_sign: false,
  sign_method: 'offline',
  is_main_sign: false,
  is_payer_sign: false,
  is_agent_sign: false,
  location: 'null',
  status: 'sign',
};
/**
 * The record after the insured has signed. As no payer is required, it is complete.
 */
const signed = {...unsigned, is_main_sign: true, is_sign: true, location: 'บ้าน'};

// The session and the mock's calls outlive a test. Some tests log in as a member or remove the
// licence, and one counts the shared links, so each test has to start from the same state.
beforeEach(() => {
  clearBegunForms();
  sessionStore.set({card_ins_type_life: 'A', isMember: false});
  jest.mocked(shareLink).mockClear();
});

/**
 * `record` changes single fields of the unsigned application. `answers` is spread last, so it can
 * replace a whole answer, even that of the record, for example with a network error.
 */
async function open(record: Partial<LifeSigningRecord>, answers = {}) {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const app = await openScreen(LifeSignScene, {
    params: {item: {quo_num: 'KV1'}, header: 'ลงลายมือชื่อ'},
    answers: {
      [RECORD]: {...unsigned, ...record},
      [METHOD]: {},
      [SIGN]: {},
      [SAVE]: {},
      [LINK]: {url: 'https://a/sign'},
      [INFORMATION]: {quo_num: 'KV1', name: 'มานี', lastname: 'ใจดี'},
      ...answers,
    },
  });
  // The helpers query the screen at the moment of the call, so they reflect the state after the
  // latest action.
  return {
    ...app,
    sign: async () => {
      await app.press('ลงลายมือชื่อ');
      scrawl();
      // The first button belongs to the signature pad, the second one to the screen.
      fireEvent.press(screen.getAllByRole('button', {name: CONFIRM})[0]);
      await app.settle();
    },
    // `getByRole` throws if two buttons match, so this also fails if the pad's button with the
    // same name is still shown.
    canConfirm: () => !screen.getByRole('button', {name: CONFIRM}).props.accessibilityState?.disabled,
    // In the order of sending, so `[0]` is the first request to that path and `.at(-1)` the
    // latest.
    bodies: (path: string) => app.requests.filter((request) => request.path === path).map(({body}) => body),
    document: () => screen.UNSAFE_getByType(PdfView).props.source,
    // Calls the listener that was registered last, first with 'background' and then with 'active',
    // like a phone does when the user leaves the app and returns. The spy has to exist before the
    // screen opens, or it would miss the registration.
    async comeBackToApp() {
      const [, change] = listen.mock.calls.at(-1)!;
      for (const state of ['background', 'active'] as const) act(() => change(state));
      await app.settle();
    },
  };
}
const isWaiting = () => screen.queryByText('กรุณารอสักครู่') !== null;

// Goes through three states: the record can't be loaded, it has no signing method yet, and the
// server first refuses and then accepts the chosen method.
test('offers the signing methods after a successful retry', async () => {
  const app = await open({}, {[RECORD]: 'NETWORK_ERROR'});
  expect(screen.queryByText('เซ็นออฟไลน์')).toBeNull();
  app.answers[RECORD] = {...unsigned, sign_method: null};
  await app.press('ลองอีกครั้ง');
  app.answers[METHOD] = {success: false, message: 'ระบบปิดปรับปรุง'};
  await app.press('เซ็นออฟไลน์');
  expect(app.messages).toEqual(['ระบบปิดปรับปรุง']);
  app.answers[METHOD] = {};
  // From here on the server's record has a signing method, so the next load shows the form with
  // the place.
  app.answers[RECORD] = unsigned;
  await app.press('เซ็นออฟไลน์');
  expect(app.bodies(METHOD).at(-1)).toEqual({quo_num: 'KV1', sign_method: 'offline'});
  expect(screen.getByLabelText(PLACE).props.value).toBe('');
});

test.each([
  ['offline', 'กรุณาลงลายมือชื่อให้ครบถ้วน'],
  ['online', 'กำลังรอดำเนินการออนไลน์..'],
] as const)(
  'asks for the place of signing before the signatures (signing method: %s)',
  async (sign_method, missingSignature) => {
    const app = await open({sign_method});
    // Collects the hints instead of showing them. Some have only a header, hence the fallback.
    const warnings: (string | undefined)[] = [];
    dropDownHolder.setDropDown(({header, desc}) => warnings.push(desc ?? header));
    await app.press('ดูว่ายังขาดอะไร');
    await app.type(PLACE, 'บ้าน');
    await app.press('ดูว่ายังขาดอะไร');
    expect(warnings).toEqual([PLACE, missingSignature]);
  },
);

// The place alone must not enable the confirmation. The record is replaced before signing, so that
// the load after the upload finds the signature.
test('sends the place of signing with a signature', async () => {
  const app = await open({});
  expect(screen.queryByText('ลงลายมือชื่อ')).toBeNull();
  await app.type(PLACE, '12/3, บ้าน');
  expect(app.canConfirm()).toBe(false);
  const before = app.document();
  app.answers[RECORD] = signed;
  await app.sign();
  expect(app.bodies(SIGN)).toEqual([{quo_num: 'KV1', location: '12/3, บ้าน', img_sign: 'signature_beneficiary.png'}]);
  expect(app.messages).toEqual(['ลงลายมือชื่อสำเร็จ']);
  const after = app.document();
  expect([after === before, isWaiting(), app.canConfirm()]).toEqual([false, false, true]);
  // The URL changes with each signature, and also on the next visit, as phones cache documents by URL.
  await app.sign();
  // Collected before unmounting, as the document can't be read from a closed screen. The set has
  // three entries only if all three URLs differ.
  const again = app.document();
  app.unmount();
  const addresses = [after, again, (await open(signed)).document()];
  expect(new Set(addresses).size).toBe(3);
});

// The insured has signed already, so only the payer is missing. The signature therefore has to be
// sent as `img_sign_payer`, not as `img_sign`.
test('shows an error if the server rejects a signature', async () => {
  const app = await open({location: 'บ้าน', require_payer: true, is_main_sign: true});
  app.answers[SIGN] = {success: false, message: 'ไฟล์ไม่ถูกต้อง'};
  await app.press('ผู้ชำระเบี้ยประกันภัย');
  await app.sign();
  expect(Object.keys(app.bodies(SIGN)[0])).toEqual(['quo_num', 'location', 'img_sign_payer']);
  expect(app.messages).toEqual(['ไฟล์ไม่ถูกต้อง']);
  // A signed tab would have a longer label, so finding the plain title shows that the payer still
  // counts as unsigned.
  expect(screen.getByRole('tab', {name: 'ผู้ชำระเบี้ยประกันภัย'})).toBeTruthy();
  expect(isWaiting()).toBe(false);
  // The drawing is kept and can be sent again.
  app.answers[SIGN] = {};
  // Presses the button directly, since `sign` would first open the pad and draw again.
  fireEvent.press(screen.getAllByRole('button', {name: CONFIRM})[0]);
  await app.settle();
  expect(app.bodies(SIGN)).toHaveLength(2);
  // The upload succeeds this time, but the record still lacks the payer's signature, and the
  // record decides.
  expect(app.canConfirm()).toBe(false);
});

// Both requests fail for the app although the server has carried them out. The two messages report
// the failures, while the reloaded record moves the screen on each time.
test('shows a signature that the server has received although its response was lost', async () => {
  const app = await open({sign_method: null}, {[METHOD]: 'NETWORK_ERROR', [SIGN]: 'NETWORK_ERROR'});
  app.answers[RECORD] = {...unsigned, location: 'บ้าน'};
  await app.press('เซ็นออฟไลน์');
  app.answers[RECORD] = signed;
  await app.sign();
  expect([app.messages.length, app.canConfirm()]).toEqual([2, true]);
});

// Returning loads the record once more. It still has no place, which must not overwrite what the
// user has typed.
test('keeps the entered place of signing when the user returns to the app', async () => {
  const app = await open({});
  await app.type(PLACE, 'บ้าน');
  const loads = app.bodies(RECORD).length;
  await app.comeBackToApp();
  expect(app.bodies(RECORD).length).toBe(loads + 1);
  expect(screen.getByLabelText(PLACE).props.value).toBe('บ้าน');
});

// The first attempt saves the application but can't load the data for the payment, so the screen
// stays open. The second attempt only has to repeat the loading.
test.each([
  [false, 'PaymentLifeScene'],
  [true, 'PaymentMemberLifeScene'],
])(
  'opens the payment screen for agents or members after the confirmation (member: %p)',
  async (isMember, screenName) => {
    sessionStore.set({isMember});
    const app = await open(signed, {[INFORMATION]: 'NETWORK_ERROR'});
    await app.press(CONFIRM);
    expect([app.messages, app.moves]).toEqual([['ส่งข้อมูลสำเร็จ', 'ดึงข้อมูลไม่สำเร็จ'], []]);
    app.answers[INFORMATION] = {quo_num: 'KV1', name: 'มานี', lastname: 'ใจดี'};
    await app.press(CONFIRM);
    // An application that was already saved isn't sent again.
    expect(app.bodies(SAVE)).toEqual([{quo_num: 'KV1'}]);
    const item = expect.objectContaining({quo_num: 'KV1', fullName: 'มานี ใจดี'});
    expect(app.moves).toEqual([['route', screenName, {item, flow: 'LIFE', header: 'ชำระเงิน', backTo: 'Home'}]]);
  },
);

// The flags can also arrive as the strings '0' and '1'. As '0' is truthy in JavaScript, a plain
// truth check would take it for a signature. In the third case the required payer has '0', so the
// confirmation stays disabled.
test.each<[Partial<LifeSigningRecord>, boolean]>([
  [{is_main_sign: '0'}, false],
  [{is_main_sign: '1', require_payer: '0', is_payer_sign: '0'}, true],
  [{is_main_sign: '1', require_payer: '1', is_payer_sign: '0'}, false],
  [{is_main_sign: '1', require_payer: '1', is_payer_sign: '1'}, true],
])('the user can confirm an application only with all required signatures (%j)', async (signatures, isComplete) => {
  const app = await open({location: 'บ้าน', ...signatures});
  expect(app.canConfirm()).toBe(isComplete);
});

// The insured's own flag is set, so the button is enabled, but `is_sign` denies that the
// application is complete. Pressing the button then warns and saves nothing.
test.each([false, '0'])('warns the user if a signature is missing on the server (is_sign: %j)', async (is_sign) => {
  const app = await open({...signed, is_sign});
  await app.press(CONFIRM);
  expect(app.messages).toEqual(['ลายมือชื่อยังไม่ครบ กรุณาตรวจสอบอีกครั้ง']);
  expect(app.bodies(SAVE)).toEqual([]);
});

// Giving up paper has to withdraw the consent. That is why the box is ticked a second time after
// the choice of paper is restored.
test("requires the place of signing and the user's consent for a signature on paper", async () => {
  const app = await open({});
  await app.type(PLACE, 'บ้าน');
  await app.press('ลงลายมือชื่อบนเอกสารจริง');
  expect(app.canConfirm()).toBe(false);
  await app.press('ข้าพเจ้า รับทราบและยินยอมเงื่อนไข');
  await app.press('ลงลายมือชื่อบนเอกสารจริง');
  expect(app.canConfirm()).toBe(false);
  await app.press('ลงลายมือชื่อบนเอกสารจริง');
  await app.press('ข้าพเจ้า รับทราบและยินยอมเงื่อนไข');
  await app.press(CONFIRM);
  // An empty image tells the server that the signature is on paper. It is sent only on
  // confirmation, not when the boxes are ticked.
  expect(app.bodies(SIGN)).toEqual([{quo_num: 'KV1', location: 'บ้าน', img_sign: ''}]);
  expect(app.moves.map(([, name]) => name)).toEqual(['PaymentLifeScene']);
});

test('updates the screen when the customer has signed online', async () => {
  sessionStore.set({card_ins_type_life: ''});
  const app = await open({sign_method: 'online'});
  expect(screen.queryByLabelText(PLACE)).toBeNull();
  // Shares twice, but the link is requested only once, as the expectations below show.
  for (let time = 0; time < 2; time++) await app.press(/^แชร์ลิ้งค์เซ็นออนไลน์/);
  expect(jest.mocked(shareLink).mock.calls).toEqual([[{message: 'https://a/sign'}], [{message: 'https://a/sign'}]]);
  expect(app.bodies(LINK)).toHaveLength(1);

  // The signed record is available before the first event. If the screen reacted to the event for
  // KV2, it would therefore show the signature too early.
  app.answers[RECORD] = {...signed, sign_method: 'online', status: 'sign-succ'};
  await comes('onSignSuccess', {quo_num: 'KV2'});
  await app.settle();
  expect([shownOf('กำลังรอลงลายมือชื่อ'), app.canConfirm()]).toEqual([['กำลังรอลงลายมือชื่อ'], false]);
  await comes('onSignSuccess', {quo_num: 'KV1'});
  await app.settle();
  expect(app.messages).toEqual(['ดำเนินการออนไลน์เรียบร้อย']);
  expect([shownOf('ลงลายมือชื่อเรียบร้อยแล้ว'), app.canConfirm()]).toEqual([['ลงลายมือชื่อเรียบร้อยแล้ว'], true]);
});
