/*
 * Draws a photo, a logo at the top left and a text at the bottom right onto one canvas, in that
 * order, so the stamp covers the photo. Both pictures and the font load in parallel first.
 */
import {Asset} from 'expo-asset';
import {readFile} from './browserFiles';
import {createImage, decodeImage} from './browserPictures';
import {MARGIN, type Stamp} from './stampTypes';

/** Adds a stamp to a copy of an image and returns the URL of the copy. */
export async function stampPicture(uri: string, stamp: Stamp): Promise<string> {
  const {text, fontFamily, fontSize, color, logo, logoSize} = stamp;
  const font = `${fontSize}px "${fontFamily}"`;
  const file = await readFile(uri);
  const [photo, logoImage] = await Promise.all([
    decodeImage(file),
    fetch(Asset.fromModule(logo).uri).then(async (answer) => decodeImage(await answer.blob())),
    document.fonts.load(font, text),
  ]);
  // Read before `photo.close()`, which sets an image bitmap's dimensions to 0, while the text's
  // position still needs them.
  const {width, height} = photo;
  return createImage({width, height, type: file.type}, (canvas) => {
    canvas.drawImage(photo, 0, 0);
    photo.close();
    canvas.drawImage(logoImage, MARGIN, MARGIN, logoSize, logoSize);
    logoImage.close();
    Object.assign(canvas, {font, fillStyle: color, textAlign: 'right', textBaseline: 'bottom'});
    canvas.fillText(text, width - MARGIN, height - MARGIN);
  });
}
