import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import {delay} from '@/core/clock';
import {moveToLastingFolder} from './moveToLastingFolder';
import {type Picture, planConversion} from './pictureTypes';
import {withSystemSheet} from './systemSheet';

const options: ImagePickerOptions = {mediaTypes: ['images'], quality: 1};

/**
 * Takes a photo, no side of it longer than `longest` pixels. Null when the user cancels, false when they forbid it.
 * `onChosen` is called when there is one, before it is read.
 */
export async function takePhoto(longest: number, onChosen?: () => void): Promise<Picture | null | false> {
  const {granted} = await requestCameraPermissionsAsync();
  return granted && prepareFirst(await withSystemSheet(() => launchCameraAsync(options)), longest, onChosen);
}

/** For so many seconds the app waits for a photo from the cloud, which may never come. */
const PATIENCE = 60;

/**
 * Opens the device's photo library, for one picture. Nothing when the user cancels.
 * `onChosen` is called when it opens: the system tells that there is a picture only when it has that from the cloud.
 */
export async function choosePicture(longest?: number, onChosen?: () => void): Promise<Picture | null> {
  const launch = () => {
    onChosen?.();
    return launchImageLibraryAsync(options);
  };
  const picked = await new Promise<ImagePickerResult | undefined>((resolve, reject) => {
    const giveUp = async () => {
      // Time that the app spends in the background doesn't count: an iPhone halts it there.
      for (let second = 0; second < PATIENCE; second++) await delay(1000);
      reject(new Error('The picture takes too long.'));
    };
    withSystemSheet(launch, giveUp).then(resolve, reject);
  });
  return prepareFirst(picked, longest);
}

async function prepareFirst(
  picked?: ImagePickerResult,
  longest?: number,
  onChosen?: () => void,
): Promise<Picture | null> {
  if (!picked?.assets?.length) return null;
  onChosen?.();
  const [{uri, mimeType, fileName, width, height}] = picked.assets;
  const picture = {uri, type: mimeType ?? 'image/jpeg', name: fileName ?? undefined, width, height};
  const target = planConversion(picture, longest);
  if (!target) return {...picture, uri: await moveToLastingFolder(uri)};

  // Read at its full size, a picture of 50 megapixels takes 200 MB of memory.
  const changed = await ImageManipulator.manipulate(uri, {maxWidth: target.width, maxHeight: target.height})
    .resize({width: target.width, height: target.height})
    .renderAsync();
  const format = target.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await changed.saveAsync({format, compress: target.quality});
  return {...target, uri: await moveToLastingFolder(saved.uri)};
}
