import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import {delay} from '@/core/clock';
import {moveOutOfCacheOnAndroid} from './moveOutOfCacheOnAndroid';
import {type Picture, planConversion} from './pictureTypes';
import {openUnlessSystemSheetIsOpen} from './systemSheet';

const options: ImagePickerOptions = {mediaTypes: ['images'], quality: 1};

/**
 * Takes a photo, and reduces it so that no side exceeds `longest` pixels. Resolves to `null` if none was taken, and to
 * `false` if the user denies access to the camera. `onChosen` is called when a photo was taken, before it is processed.
 */
export async function takePhotoIfAllowed(longest: number, onChosen?: () => void): Promise<Picture | null | false> {
  const {granted} = await requestCameraPermissionsAsync();
  return (
    granted && prepareFirst(await openUnlessSystemSheetIsOpen(() => launchCameraAsync(options)), longest, onChosen)
  );
}

/** Number of seconds to wait for a photo from the cloud, which may never arrive. */
const PATIENCE = 60;

/**
 * Lets the user pick an image from the device's photo library. Resolves to `null` if none was picked. `onChosen` is
 * already called when the library opens, because the OS only reports a picked image after downloading it from the
 * cloud.
 */
export async function choosePicture(longest?: number, onChosen?: () => void): Promise<Picture | null> {
  const launch = () => {
    onChosen?.();
    return launchImageLibraryAsync(options);
  };
  const picked = await new Promise<ImagePickerResult | undefined>((resolve, reject) => {
    const giveUp = async () => {
      // Waits second by second, so that the time during which an iPhone suspends the app isn't counted.
      for (let second = 0; second < PATIENCE; second++) await delay(1000);
      reject(new Error('The image did not arrive in time.'));
    };
    openUnlessSystemSheetIsOpen(launch, giveUp).then(resolve, reject);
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
  if (!target) return {...picture, uri: await moveOutOfCacheOnAndroid(uri)};

  // Limits the size during decoding. At its full size, an image of 50 megapixels would take up 200 MB of memory.
  const changed = await ImageManipulator.manipulate(uri, {maxWidth: target.width, maxHeight: target.height})
    .resize({width: target.width, height: target.height})
    .renderAsync();
  const format = target.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const saved = await changed.saveAsync({format, compress: target.quality});
  return {...target, uri: await moveOutOfCacheOnAndroid(saved.uri)};
}
