/*
 * Tests downloading, saving and sharing of files from the button press down to the platform calls.
 * Only the outermost layer is mocked: download, gallery, share sheet, permissions and server. The
 * code between them therefore runs for real, including how it turns failures into messages. By
 * default every mock succeeds, and each test overrides just the step it wants to fail or delay.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {checkPermission, isSavingRefused} from '@/core/device/permissions';
import {POST} from '@/core/net/request';
import {downloadFile} from '@/platform/downloadFile';
import {saveToGallery} from '@/platform/gallery';
import {shareFile} from '@/platform/shareFile';
import {ButtonQRsave} from './ButtonQRsave';
import {ButtonShareBlue} from './ButtonShareBlue';
import {checkPermissionSave} from './checkPermissionSave';
import {onDownloadFile} from './onDownloadFile';

jest.mock('@/platform/downloadFile', () => ({downloadFile: jest.fn()}));
jest.mock('@/platform/gallery', () => ({saveToGallery: jest.fn()}));
jest.mock('@/platform/shareFile', () => ({shareFile: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: jest.fn(), isSavingRefused: jest.fn()}));
jest.mock('@/core/net/request', () => ({POST: jest.fn()}));

const download = jest.mocked(downloadFile);
const gallery = jest.mocked(saveToGallery);
const share = jest.mocked(shareFile);
const saved = {type: 'success', header: 'ดาวน์โหลดรูปภาพสำเร็จ'};
const notSaved = {type: 'warn', header: 'บันทึกภาพไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};
const notShared = {type: 'warn', header: 'แชร์ไฟล์ไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'};
const failed = new Error('no room');

// `mockReset` removes implementations as well as recorded calls, so a failure set up in one test
// can't leak into the next.
beforeEach(() => {
  // Keeps the output quiet, as the failure paths log the error in development.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  download.mockReset().mockResolvedValue('/files/1.png');
  gallery.mockReset().mockResolvedValue();
  share.mockReset().mockResolvedValue();
  jest.mocked(checkPermission).mockReset().mockResolvedValue(true);
  jest.mocked(isSavingRefused).mockReset().mockResolvedValue(false);
  jest
    .mocked(POST)
    .mockReset()
    .mockResolvedValue({success: true, result: {url_download: 'https://a/1.png'}, message: ''});
});

/**
 * The async `act` also lets promises that are already settled run their follow-up steps, so a test
 * can check messages right after a press.
 */
const press = (title: string) => act(async () => void fireEvent.press(screen.getByRole('button', {name: title})));

describe('onDownloadFile', () => {
  // Resolves to the list of arguments that the callback received, so `[]` means that it was called
  // without a path.
  const end = (address?: string) => new Promise((resolve) => onDownloadFile(address, (...told) => resolve(told)));

  // Covers an upper-case scheme, a query that itself contains a slash and a dot, a path without a
  // dot, whose last segment serves as the extension, and a path that ends in a slash.
  test.each([
    ['HTTPS://a.b/x/policy.pdf?key=a/b.c', 'pdf'],
    ['http://a.b/policy', 'policy'],
    ['http://a.b/x/', ''],
  ])('saves %s with the file extension "%s"', async (address, type) => {
    expect(await end(address)).toEqual(['/files/1.png']);
    // The 13 digits are the time in milliseconds plus half the seconds, which adds at most 29.
    expect(download).toHaveBeenCalledWith(address, expect.stringMatching(new RegExp(`^kuv_\\d{13}\\.${type}$`)));
  });

  test.each([undefined, '', 'ftp://a.b/1.png', 'file:///1.png'])('ignores the URL %p', async (address) => {
    expect(await end(address)).toEqual([]);
    expect(download).not.toHaveBeenCalled();
  });

  test('reports a failed download', async () => {
    download.mockRejectedValue(failed);
    expect(await end('https://a.b/1.png')).toEqual(['error']);
    // Although the download would still fail, the result is no longer "error", because the
    // permission is checked first and the download never starts.
    jest.mocked(checkPermission).mockResolvedValue(false);
    expect(await end('https://a.b/1.png')).toEqual([]);
  });
});

// The last row has permission but a failing gallery. `toBe` keeps `false` (denied) apart from
// `undefined` (failed), which callers need to tell the user the right thing.
test.each([
  [true, undefined, true],
  [false, undefined, false],
  [undefined, undefined, undefined],
  [true, failed, undefined],
])('checkPermissionSave with permission %p and error %p resolves to %p', async (permission, failure, result) => {
  jest.mocked(checkPermission).mockResolvedValue(permission);
  if (failure) gallery.mockRejectedValue(failure);
  expect(await checkPermissionSave('/1.png')).toBe(result);
});

describe('ButtonShareBlue', () => {
  const show = (address: string) => {
    const openFlashMessage = jest.fn();
    render(<ButtonShareBlue getUri={() => address} openFlashMessage={openFlashMessage} />);
    return openFlashMessage;
  };

  test('reports a remote file as saved only after it is in the gallery', async () => {
    // The upper-case extension must still count as an image, as the check at the end expects no
    // conversion request.
    const told = show('https://a/1.JPG');
    let finish = () => {};
    // Holds the save open, so that the busy state can be observed until `finish` is called.
    gallery.mockReturnValue(
      new Promise((resolve) => {
        finish = resolve;
      }),
    );
    await press('บันทึกภาพ');
    expect(gallery).toHaveBeenCalledWith('/files/1.png', expect.anything());
    expect(told).not.toHaveBeenCalled();
    expect(screen.getByLabelText('กำลังโหลด')).toBeTruthy();
    // Neither press may start anything while the save is running, so the download count stays at
    // one.
    await press('แชร์');
    await press('บันทึกภาพ');
    expect(download).toHaveBeenCalledTimes(1);
    await act(async () => finish());
    expect(screen.queryByLabelText('กำลังโหลด')).toBeNull();
    expect(told.mock.calls).toEqual([[saved]]);
    expect(POST).not.toHaveBeenCalled();
  });

  // The failures are functions because the table is built before `beforeEach` resets the mocks.
  // The file is a PDF so that saving goes through the conversion. However deep the failure,
  // exactly one warning must appear.
  test.each([
    ['บันทึกภาพ', 'a download', () => download.mockRejectedValue(failed), notSaved],
    ['บันทึกภาพ', 'a save', () => gallery.mockRejectedValue(failed), notSaved],
    ['บันทึกภาพ', 'a conversion', () => jest.mocked(POST).mockRejectedValue(failed), notSaved],
    ['แชร์', 'a download', () => download.mockRejectedValue(failed), notShared],
    ['แชร์', 'a share', () => share.mockRejectedValue(failed), notShared],
  ])('shows a warning after a press on %s if %s fails', async (button, _, fail, message) => {
    fail();
    const told = show('https://a/1.pdf');
    await press(button);
    expect(told.mock.calls).toEqual([[message]]);
  });

  test('saves a remote PDF as an image, but shares it as a PDF', async () => {
    show('https://a/1.pdf');
    await press('บันทึกภาพ');
    expect(POST).toHaveBeenCalledWith('/pdf/convert_img', {url: 'https://a/1.pdf'});
    expect(download).toHaveBeenLastCalledWith('https://a/1.png', expect.any(String));

    await press('แชร์');
    // Sharing skips the conversion and downloads the original address, even after the same file
    // was saved as an image.
    expect(download).toHaveBeenLastCalledWith('https://a/1.pdf', expect.any(String));
    expect(share).toHaveBeenCalledWith({
      path: '/files/1.png',
      type: 'application/pdf',
      message: '📄 เอกสารกรมธรรม์',
    });
  });
});

test('reports a captured image as saved only if saving has succeeded', async () => {
  const told = jest.fn();
  const capture = jest.fn().mockResolvedValue('/qr.jpg');
  render(<ButtonQRsave capture={capture} openFlashMessage={told} />);
  await press('บันทึกภาพ');
  expect(told.mock.calls).toEqual([[saved]]);

  told.mockClear();
  // Each rejection applies to one call only. The first press fails in the gallery, the second
  // already while capturing, and both must give the same warning.
  gallery.mockRejectedValueOnce(failed);
  await press('บันทึกภาพ');
  capture.mockRejectedValueOnce(failed);
  await press('บันทึกภาพ');
  expect(told.mock.calls).toEqual([[notSaved], [notSaved]]);

  told.mockClear();
  // With saving refused, the share button asks for access and must not open the share sheet.
  jest.mocked(isSavingRefused).mockResolvedValue(true);
  await press('แชร์');
  expect(told.mock.calls).toEqual([[{type: 'warn', header: 'กรุณาอนุญาติการเข้าถึง'}]]);
  expect(share).not.toHaveBeenCalled();
});

// Both buttons wait on the same mocked download, so `finish` can complete it after the screen is
// gone. Nothing may be shared then, as the user no longer sees which file it is.
test.each([
  ['a remote file', <ButtonShareBlue key="file" getUri={() => 'https://a/1.pdf'} />],
  ['a captured image', <ButtonQRsave key="view" capture={() => downloadFile('', '')} />],
])('does not share %s after the user has left the screen', async (_, button) => {
  let finish = (_path: string) => {};
  download.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  const {unmount} = render(button);
  await press('แชร์');
  unmount();
  await act(async () => finish('/files/1.pdf'));
  expect(share).not.toHaveBeenCalled();
});
