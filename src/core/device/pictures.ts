import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import {choosePicture, takePhoto} from '@/platform/pictures';
import type {Picture} from '@/platform/pictureTypes';
import {checkPermission, checkPermissionCamera} from './permissions';

/** What a picture is for, usually the form field. `take` asks for a larger one. */
export type PickerInfo = OpenRecord;

/** The record that the camera was opened with, and the size of the photo in pixels. */
export type PhotoInfo<Info> = Info & {realWidth: number; realHeiight: number};

const KINDS = ['png', 'jpg', 'jpeg'];
const LARGE = 2048;

/** Takes a photo. Nothing is called when the user cancels or forbids the camera. */
export async function onPickerCamera<Info extends PickerInfo>(
  info: Info,
  onPicked: (file: PickedFile, info: PhotoInfo<Info>) => void = () => {},
  onRejected: () => void = () => {},
  small = false,
) {
  const longest = small ? 700 : info.take ? LARGE : 1000;
  const photo = (await checkPermissionCamera()) && (await unlessFailed(takePhoto(longest)));
  if (!photo) return;
  const file = asFile(photo);
  if (file) onPicked(file, {...info, realWidth: photo.width, realHeiight: photo.height});
  else onRejected();
}

/** Lets the user pick a picture from the library. Nothing is called when they cancel. */
export async function onPickerPicture<Info extends PickerInfo>(
  info: Info = {} as Info,
  onPicked: (file: PickedFile, info: Info) => void = () => {},
  onRejected: () => void = () => {},
  small = false,
) {
  const longest = small ? undefined : info.take ? LARGE : 800;
  const picture = (await checkPermission()) && (await unlessFailed(choosePicture(longest)));
  if (!picture) return;
  const file = asFile(picture);
  if (file) onPicked(file, info);
  else onRejected();
}

/** A camera that fails gives no picture, as one that the user closes. */
const unlessFailed = (picked: Promise<Picture | null>) => picked.catch(() => null);

function asFile({uri, type, name}: Picture): PickedFile | null {
  const kind = type.toLowerCase().replace('image/', '');
  if (!KINDS.includes(kind)) return null;
  const base = name || String(Math.floor(Math.random() * 100_000));
  return {name: `${base.toLowerCase().replace(/\.(jpg|png|jpeg)/g, '')}.${kind}`, file: 'image', type, uri};
}
