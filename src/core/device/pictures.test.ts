import {choosePicture, takePhotoIfAllowed} from '@/platform/pictures';
import type {Picture} from '@/platform/pictureTypes';
import {checkPermissionCamera} from './permissions';
import {onPickerCamera, onPickerPicture} from './pictures';

jest.mock('@/platform/pictures', () => ({choosePicture: jest.fn(), takePhotoIfAllowed: jest.fn()}));
jest.mock('./permissions', () => ({checkPermission: async () => true, checkPermissionCamera: jest.fn()}));
const camera = jest.mocked(takePhotoIfAllowed);
const library = jest.mocked(choosePicture);
const field = {ref: 'img_idcard', take: true};
const photo: Picture = {uri: 'file:///1.jpg', type: 'image/jpeg', name: 'IMG_1234.JPG', width: 1536, height: 2048};

beforeEach(() => {
  camera.mockReset().mockResolvedValue(photo);
  library.mockReset().mockResolvedValue(photo);
  jest.mocked(checkPermissionCamera).mockResolvedValue(true);
});

test('returns the pixel size of a photo from the camera', async () => {
  const picked = jest.fn();
  const file = {name: 'img_1234.jpeg', file: 'image', type: 'image/jpeg', uri: 'file:///1.jpg'};
  await onPickerCamera(field, picked);
  expect(picked).toHaveBeenLastCalledWith(file, {...field, realWidth: 1536, realHeiight: 2048});
  await onPickerPicture(field, picked);
  expect(picked).toHaveBeenLastCalledWith(file, field);
});

test.each([
  [{}, false, 1000, 800],
  [{take: true}, false, 2048, 2048],
  [{take: true}, true, 700, undefined],
])(
  'with the options %p and small=%p, limits a photo to %p pixels and a library image to %p',
  async (info, small, photoSide, pictureSide) => {
    await onPickerCamera(info, undefined, undefined, small);
    expect(camera).toHaveBeenCalledWith(photoSide, undefined);
    await onPickerPicture(info, undefined, undefined, small);
    expect(library).toHaveBeenCalledWith(pictureSide, undefined);
  },
);

test('uses a random number as the name of an unnamed image', async () => {
  library.mockResolvedValue({...photo, name: undefined, type: 'image/png'});
  const picked = jest.fn();
  await onPickerPicture({}, picked);
  expect(picked.mock.calls[0][0].name).toMatch(/^\d{1,5}\.png$/);
});

test.each<[how: string, end: () => unknown, rejections: boolean[]]>([
  ['the user closes the camera', () => camera.mockResolvedValue(null), []],
  ['its format is not supported', () => camera.mockResolvedValue({...photo, type: 'image/gif'}), [false]],
  ['the camera fails', () => camera.mockRejectedValue(new Error('no camera')), [false]],
  ['the user denies access', () => camera.mockResolvedValue(false), [true]],
  ['the user has denied access before', () => jest.mocked(checkPermissionCamera).mockResolvedValue(false), [true]],
])('does not pick a photo if %s', async (_, end, rejections) => {
  end();
  const picked = jest.fn();
  const rejected: boolean[] = [];
  await onPickerCamera({}, picked, (isForbidden) => rejected.push(isForbidden));
  expect(rejected).toEqual(rejections);
  expect(picked).not.toHaveBeenCalled();
});
