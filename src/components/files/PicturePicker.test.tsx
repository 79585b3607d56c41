import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useRef, useState} from 'react';
import {NextButton} from '@/components/buttons/NextButton';
import {FileCustom} from '@/components/inputs/FileCustom';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {PickedFile} from '@/core/types/files';
import {choosePicture} from '@/platform/pictures';
import type {Picture} from '@/platform/pictureTypes';
import {PicturePicker, type PicturePickerHandle} from './PicturePicker';

jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn()}));
jest.mock('@/core/device/permissions', () => ({checkPermission: async () => true}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));

const READING = 'กำลังอ่านรูปภาพ';

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openFlashMessage).mockClear();
});
afterEach(() => jest.useRealTimers());

const send = jest.fn();

/** A form with two pictures. */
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

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', {name}));
    await jest.advanceTimersByTimeAsync(1000);
  });

/** Chooses a picture, which takes until it is told how that ends; without a name the user closes the library. */
async function choose(field: string, name?: string) {
  let end: {read: (picture: Picture | null) => void; fail: (reason: Error) => void} | undefined;
  jest.mocked(choosePicture).mockImplementationOnce((_, onChosen) => {
    if (name) onChosen?.();
    return new Promise((read, fail) => {
      end = {read, fail};
      if (!name) read(null);
    });
  });
  await press(field);
  await press('เลือกภาพ');
  return {
    read: () => act(async () => end?.read({uri: name!, type: 'image/png', name, width: 10, height: 10})),
    fail: () => act(async () => end?.fail(new Error('no picture'))),
  };
}

async function sent() {
  send.mockClear();
  await press('ถัดไป');
  return send.mock.calls.map(([files]) => Object.entries<PickedFile>(files).map(([ref, {uri}]) => `${ref}: ${uri}`));
}

test('the picture that was chosen last is sent, however long the one before it takes', async () => {
  render(<Form />);
  const slow = await choose('บัตร', 'slow');
  expect(screen.getAllByText(READING)).toHaveLength(1);
  expect(await sent()).toEqual([]);
  // Who looks again and changes nothing keeps it.
  await choose('บัตร');
  const other = await choose('รถ', 'other');
  const quick = await choose('บัตร', 'quick');
  await quick.read();
  await other.read();
  expect(screen.queryByText(READING)).toBeNull();
  expect(await sent()).toEqual([['บัตร: quick', 'รถ: other']]);
  await slow.read();
  expect(await sent()).toEqual([['บัตร: quick', 'รถ: other']]);
});

test('one that cannot be read leaves the picture before it, and is told unless another was chosen since', async () => {
  render(<Form />);
  await (await choose('บัตร', 'first')).read();
  const [broken, also] = [await choose('บัตร', 'broken'), await choose('บัตร', 'also broken')];
  await broken.fail();
  expect(openFlashMessage).not.toHaveBeenCalled();
  expect(screen.getAllByText(READING)).toHaveLength(1);
  await also.fail();
  expect(openFlashMessage).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(READING)).toBeNull();
  expect(await sent()).toEqual([['บัตร: first']]);
});

test('a form that was left no longer holds up the next one', async () => {
  const left = render(<Form />);
  await choose('บัตร', 'slow');
  left.unmount();
  render(<Form />);
  expect(screen.queryByText(READING)).toBeNull();
  expect(await sent()).toEqual([[]]);
});
