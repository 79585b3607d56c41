// Functions that read and draw images in a browser. Only `.web` modules import this file.

import {createFileUrl} from './browserFiles';

/**
 * Decodes an image. If the browser doesn't support HEIC, loads a library for it. Call `close` on the result as soon as
 * it has been drawn, as browsers free its memory late.
 */
export async function decodeImage(file: Blob, wasHeic = false): Promise<ImageBitmap> {
  try {
    return await createImageBitmap(file);
  } catch (failure) {
    if (!wasHeic) throw failure;
    const {heicTo} = await import('heic-to/csp');
    return heicTo({blob: file, type: 'bitmap'});
  }
}

/**
 * Frees the memory of a canvas that is no longer needed. Safari would otherwise keep it for a long time, and reload the
 * page once too much memory is in use.
 */
export const releaseCanvas = (canvas: HTMLCanvasElement) => {
  canvas.width = 0;
};

/**
 * Converts a canvas to an image file and releases the canvas. Resolves to `null` if the canvas is too large for this
 * browser.
 */
export async function encodeCanvas(canvas: HTMLCanvasElement, type: string, quality?: number): Promise<Blob | null> {
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  releaseCanvas(canvas);
  return file;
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
  const file = await encodeCanvas(canvas, type, quality);
  if (!file) throw new Error(`An image of ${width} by ${height} pixels is too large.`);
  return createFileUrl(file);
}
