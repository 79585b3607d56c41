import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {choosePicture, takePhoto} from '@/platform/pictures';
import type {Picture} from '@/platform/pictureTypes';
import {checkPermission, checkPermissionCamera} from './permissions';

/** What a picture is for, usually the form field. `take` asks for a larger one. */
export type PickerInfo = OpenRecord;

/** The record that the camera was opened with, and the size of the photo in pixels. */
export type PhotoInfo<Info> = Info & {realWidth: number; realHeiight: number};

const FORMATS = ['png', 'jpg', 'jpeg'];
const LARGE = 2048;

/**
 * Takes a photo. When the user cancels, neither `onPicked` nor `onRejected` is called. `onChosen` is called when there is
 * a photo, which then has to be read. It ends with what was called.
 */
export async function onPickerCamera<Info extends PickerInfo>(
  info: Info,
  onPicked: (file: PickedFile, info: PhotoInfo<Info>) => void = () => {},
  onRejected: (isForbidden: boolean) => void = () => {},
  small = false,
  onChosen?: () => void,
) {
  const usual = info.take ? LARGE : 1000;
  const longest = small ? 700 : usual;
  const photo = await pickIfAllowed(checkPermissionCamera, () => takePhoto(longest, onChosen));
  if (photo === null) return;
  const file = photo && toPickedFile(photo);
  if (file) await onPicked(file, {...info, realWidth: photo.width, realHeiight: photo.height});
  else await onRejected(photo === false);
}

/**
 * Lets the user pick a picture from the library. What is called when is the same, but that a phone calls `onChosen` when
 * the library opens.
 */
export async function onPickerPicture<Info extends PickerInfo>(
  info: Info = {} as Info,
  onPicked: (file: PickedFile, info: Info) => void = () => {},
  onRejected: (isForbidden: boolean) => void = () => {},
  small = false,
  onChosen?: () => void,
) {
  const usual = info.take ? LARGE : 800;
  const longest = small ? undefined : usual;
  const picture = await pickIfAllowed(checkPermission, () => choosePicture(longest, onChosen));
  if (picture === null) return;
  const file = picture && toPickedFile(picture);
  if (file) await onPicked(file, info);
  else await onRejected(picture === false);
}

/** Null when the user closes the camera or the library, false when they forbid it, nothing when it fails. */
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
