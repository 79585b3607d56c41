import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {choosePicture, takePhotoIfAllowed} from '@/platform/pictures';
import type {Picture} from '@/platform/pictureTypes';
import {checkPermission, checkPermissionCamera} from './permissions';

/**
 * The record that `onPicked` receives together with an image, usually the image's form field. If its property `take` is
 * set, the image can be larger.
 */
export type PickerInfo = OpenRecord;

/** The record that was passed to `onPickerCamera`, with the size of the photo in pixels. */
export type PhotoInfo<Info> = Info & {realWidth: number; realHeiight: number};

const FORMATS = ['png', 'jpg', 'jpeg'];
/** Maximum width and height of an image in pixels if `take` is set. */
const LARGE_SIDE = 2048;

/**
 * Takes a photo and calls `onPicked` with it. Calls `onRejected` if there is no usable photo; `isForbidden` is `true`
 * if the app has no access to the camera. Calls neither if the user cancels. `onChosen` is called as soon as the photo
 * has been taken, before it is processed. Resolves when the callbacks have finished.
 * @param small reduces the photo to at most 700 pixels in width and height
 */
export async function onPickerCamera<Info extends PickerInfo>(
  info: Info,
  onPicked: (file: PickedFile, info: PhotoInfo<Info>) => void = () => {},
  onRejected: (isForbidden: boolean) => void = () => {},
  small = false,
  onChosen?: () => void,
) {
  const defaultMaxSide = info.take ? LARGE_SIDE : 1000;
  const maxSide = small ? 700 : defaultMaxSide;
  const photo = await pickIfAllowed(checkPermissionCamera, () => takePhotoIfAllowed(maxSide, onChosen));
  if (photo === null) return;
  const file = photo && toPickedFile(photo);
  if (file) await onPicked(file, {...info, realWidth: photo.width, realHeiight: photo.height});
  else await onRejected(photo === false);
}

/**
 * Lets the user pick an image from the photo library. Has the same callbacks as `onPickerCamera`. On phones, `onChosen`
 * is already called when the library opens, as the OS only reports an image after downloading it from the cloud.
 * @param small leaves the image at its original size, unlike in `onPickerCamera`
 */
export async function onPickerPicture<Info extends PickerInfo>(
  info: Info = {} as Info,
  onPicked: (file: PickedFile, info: Info) => void = () => {},
  onRejected: (isForbidden: boolean) => void = () => {},
  small = false,
  onChosen?: () => void,
) {
  const defaultMaxSide = info.take ? LARGE_SIDE : 800;
  const maxSide = small ? undefined : defaultMaxSide;
  const picture = await pickIfAllowed(checkPermission, () => choosePicture(maxSide, onChosen));
  if (picture === null) return;
  const file = picture && toPickedFile(picture);
  if (file) await onPicked(file, info);
  else await onRejected(picture === false);
}

/**
 * Lets the user take or pick an image. Resolves to `null` if they close the camera or the photo library without an
 * image, to `false` if the app gets no access, and to `undefined` if there is another error.
 */
const pickIfAllowed = async (
  isAllowed: () => Promise<boolean | undefined>,
  pick: () => Promise<Picture | null | false>,
) => ((await isAllowed()) ? pick().catch(() => undefined) : false);

function toPickedFile({uri, type, name}: Picture): PickedFile | null {
  const format = type.toLowerCase().replace('image/', '');
  if (!FORMATS.includes(format)) return null;
  const base = name || String(Math.floor(Math.random() * 100_000));
  return {name: `${base.toLowerCase().replace(/\.(jpg|png|jpeg)/g, '')}.${format}`, file: 'image', type, uri};
}
