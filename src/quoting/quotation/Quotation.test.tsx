/*
 * Tests the quotation screen as a user meets it: each test renders it with route params, presses
 * buttons by their Thai labels and checks what leaves the screen. Requests, downloads, sharing,
 * the gallery, flash messages and navigation are replaced by mocks, while the code that builds
 * request bodies and picks routes runs for real. `open` must come before `press`, because it fills
 * `mockParams`, which the mocked `useRoute` reads on render. `press` also lets the timers and
 * promises behind a button finish, so assertions can follow it directly.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {dispatch} from '@/core/navigation/navigate';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {downloadFile} from '@/platform/downloadFile';
import {saveToGallery} from '@/platform/gallery';
import type {PdfViewProps} from '@/platform/pdfTypes';
import {permissions} from '@/platform/permissions';
import {shareFile} from '@/platform/shareFile';
import Quotation from './Quotation';

/**
 * Jest hoists the `jest.mock` calls above this line and lets a factory refer to an outer variable
 * only if its name starts with `mock`. The value is read when the screen renders, so `open` can
 * still change it.
 */
let mockParams: object = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'Quotation', params: mockParams}),
}));
// Draws nothing, but offers the `capture` handle that the screen calls. The returned path contains
// the source, so a test can tell which document was captured.
jest.mock('@/platform/PdfView', () => ({
  PdfView: ({ref, source}: PdfViewProps) => {
    jest.requireActual('react').useImperativeHandle(ref, () => ({capture: async () => `file:///picture of ${source}`}));
    return null;
  },
}));
jest.mock('@/platform/downloadFile', () => ({
  downloadFile: jest.fn(async (url: string) => url.replace('https:', 'file:')),
}));
jest.mock('@/platform/gallery', () => ({saveToGallery: jest.fn()}));
jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
// Only `dispatch` is replaced. The screen still reads its params through the real `getParams`.
jest.mock('@/core/navigation/navigate', () => ({
  ...jest.requireActual('@/core/navigation/navigate'),
  dispatch: jest.fn(),
}));
jest.mock('@/core/net/request', () => ({...jest.requireActual('@/core/net/request'), GET: jest.fn(), POST: jest.fn()}));

const {openFlashMessage} = jest.requireMock('@/core/alert/dropDownHolder');
const post = jest.mocked(POST);

/**
 * Pending promises settle along with the timers, and `act` applies the resulting state updates
 * before the next assertion.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(600));
/**
 * `item` overrides the default fields of the quotation; `more` adds params next to it, such as
 * `files` and `all_quo`. The fixed metrics give the safe area provider its insets without a native
 * measurement.
 */
const open = (item: OpenRecord, more: OpenRecord = {}) => {
  mockParams = {item: {quo_url: 'UERG', name: 'มานี', ...item}, ...more};
  render(
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, left: 0, right: 0, bottom: 0}}}
    >
      <Quotation />
    </SafeAreaProvider>,
  );
};
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', {name}));
  await settle();
};

// `clearAllMocks` forgets recorded calls but keeps implementations, so the default replies are set
// again here for tests that changed them.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  sessionStore.set({isMember: false});
  jest.mocked(GET).mockResolvedValue({success: true, message: '', result: []});
  post.mockResolvedValue({success: true, message: '', result: {quo_num: 'KV9'}});
});

const auto = {flow: 'AUTO', uuid: 'U1', no: ['a'], number_car: 'กก-999'};
// Each row holds the item, the endpoint, a part of the body and the next screen. One plan leads to
// `Payment` and two lead to `DetailWait`; `number_car` loses its hyphen on the way to `idcar`. In
// the last row, `jobType` selects both the other endpoint and the other route.
test.each<[OpenRecord, string, OpenRecord, string]>([
  [auto, '/system/save-plan-auto', {uuid: 'U1', plans: ['a'], idcar: 'กก999', type_status: 'auto'}, 'Payment'],
  [{...auto, no: ['a', 'b']}, '/system/save-plan-auto', {plans: ['a', 'b']}, 'DetailWait'],
  [{flow: 'PRB', prb: 'yeson', no: [{company_name: 'ก'}]}, '/system/save-plan-auto', {plans: ['ก']}, 'Payment'],
  [{flow: 'KEY', company: 'ก', company_prb: 'ข'}, '/system/save-plan-key', {type_status: 'key'}, 'Wait'],
  [{flow: 'HEALTH', no: ['a']}, '/system/save-plan-health', {type_status: 'auto', plans: ['a']}, 'PaymentNon'],
  [{flow: 'HOME', no: ['a', 'b']}, '/system/save-plan-home', {plans: ['a', 'b']}, 'DetailWaitNon'],
  [{flow: 'PA', jobType: 'key'}, '/system/save-plan-key-non', {type_status: 'key'}, 'PaymentNon'],
])('saves the quotation %j with a request to %s', async (item, path, body, next) => {
  open(item);
  // Compares two booleans: the button for the waiting list is missing exactly when `prb` is
  // `yeson`.
  expect(screen.queryByRole('button', {name: 'บันทึกรายการ'}) === null).toBe(item.prb === 'yeson');
  await press('ทำรายการต่อ');
  expect(post).toHaveBeenCalledWith(path, expect.objectContaining(body));
  const saved = expect.objectContaining({...item, quo_num: 'KV9'});
  expect(dispatch).toHaveBeenCalledWith(next, {item: saved, flow: item.flow}, true);
});

test('opens the waiting list after saving a quotation', async () => {
  open(auto);
  // Applies to the first press only. The second press gets the default reply with `KV9`, which
  // also shows that the user can retry after a refusal.
  post.mockResolvedValueOnce({success: false, message: '', result: {}});
  await press('บันทึกรายการ');
  expect(dispatch).not.toHaveBeenCalled();
  await press('บันทึกรายการ');
  const item = expect.objectContaining({quo_num: 'KV9'});
  expect(dispatch).toHaveBeenCalledWith('Wait', {header: 'รอแจ้งงาน', item, flow: 'AUTO'}, true);
});

test('shares the quotation as a PDF or as an image', async () => {
  const source = 'data:application/pdf;base64,UERG';
  const message = '📄 ใบเสนอราคา คุณ มานี';
  open(auto);
  await press('แชร์เพื่อส่งต่อ');
  await press('ไฟล์เอกสาร');
  await press('ไฟล์รูปภาพ');
  // The PDF is already a data URL, so it is shared without a download. The item has no image URL
  // in this flow, so the image is a capture of the PDF, sent as a JPEG.
  expect(jest.mocked(shareFile).mock.calls).toEqual([
    [{path: source, type: 'application/pdf', message}],
    [{path: `file:///picture of ${source}`, type: 'image/jpeg', message}],
  ]);

  await press('บันทึกรูปภาพ');
  expect(saveToGallery).toHaveBeenCalledWith(`file:///picture of ${source}`);
  expect(openFlashMessage).toHaveBeenLastCalledWith({type: 'success', header: 'ดาวน์โหลดรูปภาพสำเร็จ'});
  jest.mocked(saveToGallery).mockRejectedValueOnce(new Error('The share sheet was closed.'));
  await press('บันทึกรูปภาพ');
  expect(openFlashMessage).toHaveBeenLastCalledWith({type: 'warn', header: expect.stringMatching(/^บันทึกภาพไม่สำเร็จ/)});
});

test.each(['NEW', 'CODE'])('shares the displayed quotation if there are several (%s)', async (flow) => {
  // The second quotation has no customer name, so the message expected below ends after the title.
  const all_quo = ['ก', 'ข'].map((company) => ({
    flow,
    company,
    name: company === 'ก' ? 'มานี' : null,
    quo_url: `https://a.b/${company}.pdf`,
    quo_img_s: `https://a.b/${company}.png`,
  }));
  open(all_quo[0], {all_quo, files: all_quo.map(({quo_url}) => quo_url)});
  // Turning the page makes the second quotation the current item. Everything after this must use
  // `ข`, although the screen was opened with `ก`.
  await press('ไฟล์ที่ 2 จาก 2');
  await press('แชร์เพื่อส่งต่อ');
  await press('ไฟล์เอกสาร');
  expect(shareFile).toHaveBeenCalledWith({
    path: 'file://a.b/ข.pdf',
    type: 'application/pdf',
    message: '📄 ใบเสนอราคา',
  });
  await press('ไฟล์รูปภาพ');
  const picture = {path: 'file://a.b/ข.png', type: 'image/png'};
  expect(shareFile).toHaveBeenLastCalledWith(expect.objectContaining(picture));
  await press('บันทึกรูปภาพ');
  expect(saveToGallery).toHaveBeenCalledWith('file://a.b/ข.png');
  // The failed download leaves no image path, which ends in the same warning as a failed save.
  jest.mocked(downloadFile).mockRejectedValueOnce(new Error('offline'));
  await press('บันทึกรูปภาพ');
  expect(openFlashMessage).toHaveBeenLastCalledWith({type: 'warn', header: expect.stringMatching(/^บันทึกภาพไม่สำเร็จ/)});
  // An older Android version on which the user has denied access to files.
  const before = {...permissions};
  Object.assign(permissions, {level: 30, isHeld: async () => false, request: async () => 'denied'});
  await press('บันทึกรูปภาพ');
  // `permissions` is a shared object, so it is restored before the assertion. Otherwise a failure
  // there would leave access denied for the next row.
  Object.assign(permissions, before);
  expect(openFlashMessage).toHaveBeenLastCalledWith({type: 'warn', header: 'กรุณาอนุญาตให้เข้าถึงไฟล์'});
  await press('บันทึกรายการ');
  const body = expect.objectContaining({company: 'ข', type_status: flow.toLowerCase()});
  expect(post).toHaveBeenCalledWith('/system/save-plan-key', body);
});
