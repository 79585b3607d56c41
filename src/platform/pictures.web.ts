import {chooseFile, holdCopy} from './browserFiles';
import {decode, draw} from './browserPictures';
import {conversion, isHeic, type Picture} from './pictureTypes';

// Some systems don't count HEIC among the pictures.
const accept = 'image/*,.heic,.heif';

/** Opens the camera; a computer's browser offers its files in its place. Nothing when the user cancels. */
export const takePhoto = async (longest: number, onChosen?: () => void): Promise<Picture | null> =>
  fitted(await chooseFile({accept, capture: 'environment'}), longest, onChosen);

/** Opens the browser's file dialog. Nothing when the user cancels. */
export const choosePicture = async (longest?: number, onChosen?: () => void): Promise<Picture | null> =>
  fitted(await chooseFile({accept}), longest, onChosen);

async function fitted(file: File | null, longest?: number, onChosen?: () => void): Promise<Picture | null> {
  if (!file) return null;
  onChosen?.();
  const {type, name} = file;
  const image = await decode(file, isHeic(file));
  const picture = {type, name, width: image.width, height: image.height};
  const target = conversion(picture, longest);
  if (!target) return {...picture, uri: await holdCopy(file)};
  const uri = await draw(target, (canvas) => {
    canvas.imageSmoothingQuality = 'high';
    canvas.drawImage(image, 0, 0, target.width, target.height);
  });
  return {...target, uri};
}
