/*
 * Checks that chosen, resized and stamped pictures, chosen documents and written PNG files end up
 * in Android's document folder instead of the cache. The mocked pickers and image libraries return
 * fixed cache paths. The mocked file system only rewrites URIs, so a returned address shows
 * whether its file was moved.
 */
import {getDocumentAsync} from 'expo-document-picker';
import {ImageManipulator} from 'expo-image-manipulator';
import {launchImageLibraryAsync} from 'expo-image-picker';
import {chooseDocument} from './documents';
import {choosePicture} from './pictures';
import {writePng} from './pngFile';
import {stampPicture} from './stampPicture';

/**
 * Jest lifts `jest.mock` calls above the imports, and their factories may only use outside
 * variables whose names start with `mock`. This one is first read when `renderAsync` runs, after
 * it has been set.
 */
const mockResized = {saveAsync: async () => ({uri: 'file:///cache/ImageManipulator/2.jpg'})};
jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {manipulate: jest.fn(() => ({resize: () => ({renderAsync: async () => mockResized})}))},
  SaveFormat: {},
}));
jest.mock('expo-document-picker', () => ({getDocumentAsync: jest.fn()}));
jest.mock('react-native-image-marker', () => ({
  __esModule: true,
  default: {getImageInfo: async () => ({}), mark: async () => ({uri: '/cache/3_image_marker.jpg'})},
  ImageFormat: {},
  Position: {},
}));
const mockMove = jest.fn();
jest.mock('expo-file-system', () => {
  class Place {
    uri: string;
    constructor(...parts: (string | Place)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {}
    async write() {}
    async move(folder: Place) {
      mockMove();
      this.uri = `${folder.uri}/${this.uri.split('/').pop()}`;
    }
  }
  return {Directory: Place, File: Place, Paths: {cache: 'file:///cache', document: 'file:///files'}};
});

const pick = (width: number) => {
  const asset = {uri: 'file:///cache/ImagePicker/1.jpg', mimeType: 'image/jpeg', width, height: width / 2};
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({assets: [asset]} as never);
  return choosePicture(800);
};
const pickDocument = () => {
  const asset = {uri: 'file:///cache/DocumentPicker/4.pdf', name: '4.pdf'};
  jest.mocked(getDocumentAsync).mockResolvedValue({assets: [asset]} as never);
  return chooseDocument('application/pdf');
};

test('stores the files of a form where Android does not delete them', async () => {
  expect(await pick(800)).toHaveProperty('uri', 'file:///files/copies/1.jpg');
  // A width of 8000 exceeds the limit of 800, so the resized `2.jpg` is expected. The height of
  // 4000 shrinks in proportion, to 400.
  expect(await pick(8000)).toHaveProperty('uri', 'file:///files/copies/2.jpg');
  expect(ImageManipulator.manipulate).toHaveBeenCalledWith(expect.anything(), {maxWidth: 800, maxHeight: 400});
  expect(await stampPicture('file:///1.jpg', {logo: 1} as never)).toBe('file:///files/copies/3_image_marker.jpg');
  expect(await pickDocument()).toHaveProperty('uri', 'file:///files/copies/4.pdf');
  expect(await writePng('sign.png', 'AAAA')).toMatch(/^file:\/\/\/files\/png\/\d+\/sign\.png$/);

  // Only the next move fails. The document must still be returned, with its address in the cache.
  mockMove.mockImplementationOnce(() => {
    throw new Error('no room');
  });
  expect(await pickDocument()).toHaveProperty('uri', 'file:///cache/DocumentPicker/4.pdf');
});
