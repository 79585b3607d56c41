// Pictures on a browser's canvas. Only `.web` modules import this.

import {createFileUrl} from './browserFiles';

/** Reads a picture. No browser but Safari knows HEIC, so its reader, a large one, loads when it is needed. */
export async function decodeImage(file: Blob, wasHeic = false): Promise<ImageBitmap> {
  try {
    return await createImageBitmap(file);
  } catch (failure) {
    if (!wasHeic) throw failure;
    const {heicTo} = await import('heic-to/csp');
    return heicTo({blob: file, type: 'bitmap'});
  }
}

interface Drawing {
  width: number;
  height: number;
  type: string;
  quality?: number;
}

/** Gives the address of a new picture. */
export async function createImage(
  {width, height, type, quality = 1}: Drawing,
  paint: (canvas: CanvasRenderingContext2D) => void,
) {
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  const context = canvas.getContext('2d');
  if (!context) throw new Error('There is no canvas to draw on.');
  paint(context);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  if (!file) throw new Error(`The picture of ${width} by ${height} pixels is too large.`);
  return createFileUrl(file);
}
