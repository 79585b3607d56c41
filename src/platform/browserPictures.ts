// Functions that read and draw images in a browser. Only `.web` modules import this file.

import {createFileUrl} from './browserFiles';

/** Decodes an image. If the browser doesn't support HEIC, loads a library for it. */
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

/** Draws an image and returns its URL. */
export async function createImage(
  {width, height, type, quality = 1}: Drawing,
  paint: (canvas: CanvasRenderingContext2D) => void,
) {
  const canvas = Object.assign(document.createElement('canvas'), {width, height});
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no 2D canvas.');
  paint(context);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  if (!file) throw new Error(`An image of ${width} by ${height} pixels is too large.`);
  return createFileUrl(file);
}
