import {chooseFile, createCopyUrl} from './browserFiles';
import {createImage, decodeImage} from './browserPictures';
import {isHeic, type Picture, planConversion} from './pictureTypes';

// Lists HEIC separately, as some systems don't include it in `image/*`.
const accept = 'image/*,.heic,.heif';

/** Opens the camera, or the file dialog on a computer. Resolves to `null` if the user cancels. */
export const takePhotoIfAllowed = async (longest: number, onChosen?: () => void): Promise<Picture | null> =>
  prepareImage(await chooseFile({accept, capture: 'environment'}), longest, onChosen);

/** Opens the browser's file dialog. Resolves to `null` if the user cancels. */
export const choosePicture = async (longest?: number, onChosen?: () => void): Promise<Picture | null> =>
  prepareImage(await chooseFile({accept}), longest, onChosen);

async function prepareImage(file: File | null, longest?: number, onChosen?: () => void): Promise<Picture | null> {
  if (!file) return null;
  onChosen?.();
  const {type, name} = file;
  const image = await decodeImage(file, isHeic(file));
  const picture = {type, name, width: image.width, height: image.height};
  const target = planConversion(picture, longest);
  if (!target) {
    image.close();
    return {...picture, uri: await createCopyUrl(file)};
  }
  const uri = await createImage(target, (canvas) => {
    canvas.imageSmoothingQuality = 'high';
    canvas.drawImage(image, 0, 0, target.width, target.height);
    image.close();
  });
  return {...target, uri};
}
