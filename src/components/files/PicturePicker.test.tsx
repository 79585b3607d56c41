/*
 * Tests how image fields behave when several images load at once, fail, time out or outlive their
 * form. `choose` opens a mocked photo library and hands back the controls of its pending promise,
 * so each test decides the order in which images arrive. `sent` then presses the next button and
 * shows what the form would submit. The clock is fake, and `press` moves it forward before and
 * after each touch, so the time that presses take counts towards the time limits under test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ImagePickerResult, launchImageLibraryAsync} from 'expo-image-picker';
import {useRef, useState} from 'react';
import {NextButton} from '@/components/buttons/NextButton';
import {FileCustom} from '@/components/inputs/FileCustom';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {PickedFile} from '@/core/types/files';
import {handleAppTouch} from '@/platform/systemSheet';
import {PicturePicker, type PicturePickerHandle} from './PicturePicker';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));
jest.mock('expo-image-manipulator', () => ({SaveFormat: {}}));
// Permission is granted in every test, so no warning here comes from denied access.
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));

const READING = 'กำลังอ่านรูปภาพ';

beforeEach(() => {
  // Fake timers must be installed before a form renders, so that the timers it starts obey the
  // test's clock.
  jest.useFakeTimers();
  jest.mocked(openFlashMessage).mockClear();
});
afterEach(() => {
  // Closes a photo library that the test left open while the clock is still fake, so that its
  // state doesn't carry over into the next test.
  jest.advanceTimersByTime(3001);
  handleAppTouch();
  jest.useRealTimers();
});

const send = jest.fn();

/** A form with two image fields. */
function Form() {
  const picker = useRef<PicturePickerHandle>(null);
  const [files, setFiles] = useState<Record<string, PickedFile>>({});
  return (
    <>
      {['บัตร', 'รถ'].map((ref) => (
        <FileCustom
          key={ref}
          item={{ref, label: ref}}
          value={files[ref]}
          onPress={(item) => picker.current?.open(item)}
        />
      ))}
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => setFiles((before) => ({...before, [ref]: file}))} />
      <NextButton isComplete onNext={() => send(files)} showMissing={() => {}} />
    </>
  );
}

/**
 * The name must match in full, apart from an optional suffix for a field that already has a file.
 * A field can therefore be pressed again after its image has been attached.
 */
const press = (name: string) =>
  act(async () => {
    // A touch after three seconds tells the app that the photo library has closed, even if the image is still loading.
    await jest.advanceTimersByTimeAsync(3000);
    handleAppTouch();
    fireEvent.press(screen.getByRole('button', {name: new RegExp(`^${name}( แนบแล้ว)?$`)}));
    await jest.advanceTimersByTimeAsync(1000);
  });

/**
 * Opens the photo library for a field. The returned functions simulate the phone's response: the image has loaded
 * (`read`), it can't be loaded (`fail`), or the user has closed the library without picking one (`close`).
 */
async function choose(field: string) {
  // Placeholders that satisfy the compiler. The promise constructor runs its callback at once, so
  // both are replaced before the library opens.
  let answer: (result: ImagePickerResult) => void = () => {};
  let refuse: (reason: Error) => void = () => {};
  // Each call queues one promise for one opening of the library, so several images can be pending
  // and be settled in any order.
  jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(
    new Promise((resolve, reject) => {
      answer = resolve;
      refuse = reject;
    }),
  );
  await press(field);
  await press('เลือกภาพ');
  return {
    read: (name: string) =>
      act(async () => {
        // The name doubles as the URI, which lets `sent` show which image a field received.
        const asset = {uri: name, mimeType: 'image/png', fileName: name, width: 10, height: 10};
        answer({canceled: false, assets: [asset]});
      }),
    fail: () => act(async () => refuse(new Error('no line'))),
    close: () => act(async () => answer({canceled: true, assets: null})),
  };
}

/**
 * Returns one entry per call of `send`. `[]` means that the button didn't submit because an image
 * was still loading, while `[[]]` means that the form was submitted without images.
 */
async function sent() {
  send.mockClear();
  await press('ถัดไป');
  return send.mock.calls.map(([files]) => Object.entries<PickedFile>(files).map(([ref, {uri}]) => `${ref}: ${uri}`));
}

test('sends the image that was picked last, even if an earlier image loads more slowly', async () => {
  render(<Form />);
  const slow = await choose('บัตร');
  expect(screen.getAllByText(READING)).toHaveLength(1);
  expect(await sent()).toEqual([]);
  const other = await choose('รถ');
  // The second choice for the same field replaces `slow`, so the loading text disappears once
  // `quick` and `other` have arrived, although `slow` is still pending.
  const quick = await choose('บัตร');
  await quick.read('quick');
  await other.read('other');
  expect(screen.queryByText(READING)).toBeNull();
  expect(await sent()).toEqual([['บัตร: quick', 'รถ: other']]);
  await slow.read('slow');
  expect(await sent()).toEqual([['บัตร: quick', 'รถ: other']]);
});

test('keeps loading an image if the user reopens the photo library without picking another image', async () => {
  render(<Form />);
  const slow = await choose('บัตร');
  await (await choose('บัตร')).close();
  expect(screen.getAllByText(READING)).toHaveLength(1);
  expect(await sent()).toEqual([]);
  // This time the image arrives while the library is open again. Closing the library without a
  // choice must not discard it.
  const second = await choose('บัตร');
  await slow.read('slow');
  await second.close();
  expect(await sent()).toEqual([['บัตร: slow']]);

  const broken = await choose('บัตร');
  const third = await choose('บัตร');
  // The failure stays silent while the library is open, as the user may be about to pick a
  // replacement. Closing it without a choice brings up the warning, and the field keeps the image
  // it had.
  await broken.fail();
  expect(openFlashMessage).not.toHaveBeenCalled();
  await third.close();
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(await sent()).toEqual([['บัตร: slow']]);
});

test('keeps the previous image if a new image fails to load', async () => {
  render(<Form />);
  const first = await choose('บัตร');
  const broken = await choose('บัตร');
  const also = await choose('บัตร');
  // Of three pending images, the second fails first. A later one could still succeed, so the user
  // is warned only after that has failed too, and the field then falls back to `first`.
  await broken.fail();
  expect(openFlashMessage).not.toHaveBeenCalled();
  await also.fail();
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(screen.getAllByText(READING)).toHaveLength(1);
  await first.read('first');
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(READING)).toBeNull();
  expect(await sent()).toEqual([['บัตร: first']]);
});

test('stops waiting for an image a minute after the photo library has closed', async () => {
  render(<Form />);
  const lost = await choose('บัตร');
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  // Five minutes with the library open don't count, because the limit starts when it closes.
  await wait(300_000);
  // The touch in this press marks the library as closed, and one second passes after it. The next
  // 58 seconds make 59, just under the limit, and two more make 61, just over it.
  expect(await sent()).toEqual([]);
  await wait(58_000);
  expect(openFlashMessage).not.toHaveBeenCalled();
  await wait(2000);
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(await sent()).toEqual([[]]);
  // An image that arrives later is ignored, as the form may already have been sent without it.
  await lost.read('lost');
  expect(await sent()).toEqual([[]]);
});

test('an image that is still loading does not block the next form', async () => {
  const left = render(<Form />);
  const slow = await choose('บัตร');
  // Unmounting cancels the form's pending images. Otherwise the new form, whose fields have the
  // same names, would show the loading text and refuse to submit.
  left.unmount();
  render(<Form />);
  expect(screen.queryByText(READING)).toBeNull();
  await slow.read('slow');
  expect(await sent()).toEqual([[]]);
});
