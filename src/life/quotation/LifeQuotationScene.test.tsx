/*
 * Runs the screen of an issued quotation with the PDF view, download, sharing and permission
 * modules mocked. The first tests press the two buttons for going on and check that the plan is
 * saved before the screen changes, unless a saved plan turns out to be paid. The last ones check
 * the share sheet, including downloads that end after it was closed or while the screen is
 * covered.
 */
import {openScreen} from '@test/openScreen';
import {screen} from '@testing-library/react-native';
import type {OpenRecord} from '@/core/types/records';
import type {PdfViewProps} from '@/platform/pdfTypes';
import {shareFile} from '@/platform/shareFile';
import {recordSavedPlan, resetSavedPlans} from '../application/savedPlans';
import LifeQuotationScene from './LifeQuotationScene';

jest.mock('@/platform/PdfView', () => {
  // Jest moves mock factories above the imports, so the component has to be loaded inside the
  // factory. Showing the source as text lets the tests find the address of the PDF.
  const {Text} = jest.requireActual('react-native');
  return {PdfView: ({source}: PdfViewProps) => <Text>{source}</Text>};
});
jest.mock('@/platform/downloadFile', () => ({downloadFile: jest.fn(async () => 'file:///q.pdf')}));
jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));
/**
 * Gives access to the mock function itself, so that single tests can change its result.
 */
const {downloadFile} = jest.requireMock('@/platform/downloadFile');

const SAVE = '/system/save-plan-life';
const DETAIL = '/system/get_detailplan_life_by_quonum';
const item = {quo_url: 'https://a.b/q.pdf', quo_num: 'KV1', name: 'มานี', SaveOBJ: {quo_num: 'KV1', name: 'มานี'}};
const open = (answers: OpenRecord = {[SAVE]: {quo_num: 'KV1'}}) =>
  openScreen(LifeQuotationScene, {params: {flow: 'LIFE', item, header: 'ใบเสนอราคา'}, answers});

test.each([
  ['บันทึกรายการ', ['dispatch', 'Wait', {item, flow: 'LIFE'}]],
  ['ทำรายการต่อ', ['route', 'LifePersonalInfoScene', {item, header: 'กรอกรายละเอียด'}]],
])('the button "%s" saves the plan before it opens the next screen', async (button, move) => {
  // The first save fails without a message, so the fallback text is shown and no screen opens.
  const {answers, press, requests, moves, messages} = await open({[SAVE]: {success: false, result: null, message: ''}});
  expect(screen.getByText(item.quo_url)).toBeTruthy();
  await press(button);
  expect([messages, moves]).toEqual([['กรุณาลองอีกครั้ง'], []]);
  answers[SAVE] = {quo_num: 'KV1'};
  await press(button);
  // Both presses send the same body, and no other request is made.
  expect(requests).toEqual([SAVE, SAVE].map((path) => ({path, body: item.SaveOBJ})));
  expect(moves).toEqual([move]);
});

/** Mocks the payment status: paid for the given quotation, unpaid for all others. */
const paid = (quo_num: string) => (_: object, path: string) => ({
  status: path.endsWith(quo_num) ? 'tran-succ' : 'wait-info',
});

test('opens the payment of a plan that is already paid', async () => {
  resetSavedPlans();
  // Two plans are recorded for the same name, so there is an older one, KV0, besides the quotation
  // on the screen.
  for (const quo_num of ['KV0', 'KV1']) recordSavedPlan(quo_num, {name: 'มานี'});
  const life = {quo_num: 'KV1', name: 'มานี', lastname: 'ใจดี'};
  const {press, requests, moves} = await open({[DETAIL]: paid('KV1'), '/system/get_information_life_by_quonum': life});
  // The second press must lead to the payment again, and neither may save the plan.
  for (const _ of [1, 2]) await press('ทำรายการต่อ');
  const payment = [
    'route',
    'PaymentLifeScene',
    expect.objectContaining({item: expect.objectContaining({quo_num: 'KV1'})}),
  ];
  expect(moves).toEqual([payment, payment]);
  expect(requests.map(({path}) => path)).not.toContain(SAVE);
});

test('warns the user that the old plan is paid before saving the corrected plan on the second press', async () => {
  resetSavedPlans();
  for (const quo_num of ['KV0', 'KV1']) recordSavedPlan(quo_num, {name: 'มานี'});
  const {press, requests, moves} = await open({[SAVE]: {quo_num: 'KV1'}, [DETAIL]: paid('KV0')});
  await press('ทำรายการต่อ');
  expect(screen.getByText(/KV0/)).toBeTruthy();
  // Both recorded plans are looked up, the older one first. As KV0 is paid, the first press ends
  // with a warning: nothing is saved and no screen opens.
  expect([requests.map(({path}) => path), moves]).toEqual([
    ['KV0', 'KV1'].map((sale) => `${DETAIL}?quo_num=${sale}`),
    [],
  ]);
  await press('ปิด');
  await press('ทำรายการต่อ');
  expect(moves).toEqual([['route', 'LifePersonalInfoScene', expect.anything()]]);
});

test('shares the quotation as a PDF', async () => {
  const {press, messages} = await open();
  await press('แชร์');
  await press('ไฟล์เอกสาร');
  const message = '📄 ใบเสนอราคา คุณ มานี';
  expect(shareFile).toHaveBeenCalledWith({path: 'file:///q.pdf', type: 'application/pdf', message});
  // Keeps an expected warning about the failed download out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  // Fails a single download. The sheet is still open after the first share, so the button can be
  // pressed again.
  downloadFile.mockRejectedValueOnce(new Error('offline'));
  await press('ไฟล์เอกสาร');
  expect(messages).toEqual(['แชร์ไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง']);
  await press('ไฟล์รูปภาพ');
  expect(screen.getByRole('button', {name: 'ถ่ายภาพ'})).toBeTruthy();
  // The PDF is now drawn twice: on the screen and in the view for taking the picture.
  expect(screen.getAllByText(item.quo_url)).toHaveLength(2);
});

test('does not share the quotation if the user closes the sheet during the download', async () => {
  const {press, settle, cover, comeBack} = await open();
  // Holds one function per download, so the test decides when each of them ends. A download
  // resolves to the file name it was given, which tells the two apart.
  const ends: (() => void)[] = [];
  downloadFile.mockImplementation((_: string, name: string) => new Promise((done) => ends.push(() => done(name))));
  // The array must be taken after `mockClear`, which starts a new one. It then fills up as files
  // are shared.
  const shared = jest.mocked(shareFile).mockClear().mock.calls;
  await press('แชร์');
  await press('ไฟล์เอกสาร');
  await press('ปิด');
  await press('แชร์');
  await press('ไฟล์เอกสาร');
  // The first download ends after its sheet was closed, so it must not be shared, even though a
  // new sheet is open.
  ends[0]();
  await cover();
  // The second one ends while another screen covers this one. Sharing has to wait until the user
  // comes back.
  ends[1]();
  await settle();
  expect(shared).toEqual([]);
  comeBack();
  await settle();
  // The single shared path is that of the last download, so the cancelled one was dropped for
  // good.
  expect(shared).toEqual([[expect.objectContaining({path: downloadFile.mock.lastCall[1]})]]);
});
