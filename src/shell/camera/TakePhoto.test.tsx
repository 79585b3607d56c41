/*
 * Takes four photos in a row with a mocked camera, watermark and gallery. The first two succeed,
 * the third fails at the watermark and the fourth at saving. The order matters, as the last check
 * covers the messages of all four.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {onPickerCamera} from '@/core/device/pictures';
import {onStampWaterMark} from '@/core/device/watermark';
import {saveToGallery} from '@/platform/gallery';
import TakePhoto from './TakePhoto';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({name: 'TakePhoto'}),
}));
jest.mock('@/core/alert/dropDownHolder', () => ({openFlashMessage: jest.fn()}));
jest.mock('@/core/device/pictures', () => ({onPickerCamera: jest.fn()}));
jest.mock('@/core/device/watermark', () => ({onStampWaterMark: jest.fn()}));
jest.mock('@/platform/gallery', () => ({saveToGallery: jest.fn()}));

const frame = {x: 0, y: 0, width: 375, height: 812};
const insets = {top: 0, right: 0, bottom: 0, left: 0};

/**
 * Simulates a photo with the given `uri`, which identifies it in the later checks.
 */
const take = async (uri: string) => {
  jest.mocked(onPickerCamera).mockImplementation(async (info, onPicked) => {
    onPicked?.({name: 'a.jpeg', type: 'image/jpeg', uri}, {...info, realWidth: 2048, realHeiight: 1000});
  });
  // The asynchronous `act` lets the promises of the mocks settle before the test goes on.
  await act(async () => void fireEvent.press(screen.getByRole('button', {name: 'ถ่ายรูป'})));
};
const lastPhoto = () => screen.getByLabelText('ภาพถ่ายล่าสุด').props.source.uri;

test('shows a photo after adding the watermark', async () => {
  jest.mocked(onStampWaterMark).mockImplementation(async (uri) => `${uri}-stamped`);
  // Without initial metrics, the provider would wait for native measurements and render no
  // children.
  render(
    <SafeAreaProvider initialMetrics={{frame, insets}}>
      <TakePhoto />
    </SafeAreaProvider>,
  );
  await take('1');
  await take('2');
  // The gallery must receive the stamped picture, not the one from the camera.
  expect(jest.mocked(saveToGallery).mock.calls.map(([uri]) => uri)).toEqual(['1-stamped', '2-stamped']);
  expect(lastPhoto()).toBe('2-stamped');

  // Applies to one call only, so the fourth photo gets its watermark again and fails later, in the
  // gallery.
  jest.mocked(onStampWaterMark).mockRejectedValueOnce(new Error('no room'));
  await take('3');
  jest.mocked(saveToGallery).mockRejectedValueOnce(new Error('forbidden'));
  await take('4');
  // A failed photo must not replace the last one that was saved.
  expect(lastPhoto()).toBe('2-stamped');
  expect(jest.mocked(openFlashMessage).mock.calls.map(([{type}]) => type)).toEqual([
    'success',
    'success',
    'warn',
    'warn',
  ]);
  // The waiting message must be gone after failures too.
  expect(screen.queryByText('กรุณารอสักครู่')).toBeNull();
});
