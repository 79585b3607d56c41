// Files in a browser: how they come from the user and how they get there. Only `.web` modules import this.

import {isChatBrowser} from './browserLimits';

interface Choice {
  accept: string;
  /** Opens the camera of a phone or tablet. */
  capture?: 'environment';
}

/** Opens the browser's file dialog, for one file. Nothing when the user cancels. */
export const chooseFile = (choice: Choice): Promise<File | null> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), {type: 'file', hidden: true, ...choice});
    const end = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });

/** The files that this page holds, by address, with the names that they got. */
const heldFileNames = new Map<string, string | undefined>();

export function createFileUrl(file: Blob, name?: string): string {
  const uri = URL.createObjectURL(file);
  heldFileNames.set(uri, name);
  return uri;
}

export const heldFileName = (uri: string) => heldFileNames.get(uri);

/**
 * Holds a copy of a file that was picked. The file itself lies with the user, and once it has been renamed, moved or
 * deleted there, it can't be read any more.
 */
export const createCopyUrl = async (file: File) =>
  createFileUrl(new Blob([await file.arrayBuffer()], {type: file.type}));

export const heldFileUrls = () => [...heldFileNames.keys()];

export function releaseFile(uri: string) {
  URL.revokeObjectURL(uri);
  heldFileNames.delete(uri);
  downloadedUrls.delete(uri);
}

/** The addresses of those that the user already has among the downloads. */
const downloadedUrls = new Set<string>();

/** Puts a file among the user's downloads and gives its address on this page. */
export function saveToDownloads(file: Blob, name: string): string {
  if (isChatBrowser()) throw new Error('This browser saves no files.');
  const uri = createFileUrl(file, name);
  const link = Object.assign(document.createElement('a'), {href: uri, download: name});
  link.click();
  downloadedUrls.add(uri);
  return uri;
}

/** Puts a file of this page among the downloads, unless it's there. */
export async function ensureDownloaded(uri: string) {
  if (downloadedUrls.has(uri)) return;
  const file = await readFile(uri);
  saveToDownloads(file, heldFileName(uri) ?? createFileName(file));
}

/** Reads a file of this page or of a server, of which nothing stays in the browser. */
export const readFile = async (uri: string): Promise<Blob> => (await fetch(uri, {cache: 'no-store'})).blob();

/** A name for a file that has only an address. */
export const createFileName = ({type}: Blob) => `kuv_${Date.now()}.${type.replace(/^.*\//, '').replace('jpeg', 'jpg')}`;

/**
 * Offers a file in the share sheet. Gives whether the user has chosen something there, and nothing where the page gets no
 * sheet.
 */
export async function openShareSheet(
  file: Blob,
  name = createFileName(file),
  text?: string,
): Promise<boolean | undefined> {
  const data = {files: [new File([file], name, {type: file.type})], ...(text && {text})};
  try {
    if (!navigator.canShare?.(data)) return undefined;
    await Promise.race([navigator.share(data), nextTouch()]);
    return true;
  } catch (failure) {
    return (failure as Error).name === 'AbortError' ? false : undefined;
  }
}

/** The sheet needs a moment to come, in which a second tap may still reach the page. */
const SHEET_DELAY_MS = 1000;

/** The page gets none as long as the sheet is open. iOS 15 tells nothing else once a picture was saved from there. */
const nextTouch = () =>
  new Promise((resolve) =>
    setTimeout(() => window.addEventListener('touchstart', resolve, {capture: true, once: true}), SHEET_DELAY_MS),
  );
