// Functions that pick, store, download and share files in a browser. Only browsers load this file.

import {isLimitedBrowser} from './browserLimits';

interface FileDialogOptions {
  accept: string;
  /** If set, phones and tablets open the camera instead of a file dialog. */
  capture?: 'environment';
}

/** Lets the user choose a file or take a photo. Resolves to `null` if the user cancels. */
export const chooseFile = (options: FileDialogOptions): Promise<File | null> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), {type: 'file', hidden: true, ...options});
    const finish = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });

/** Names of the files that this page holds in memory, keyed by URL; `undefined` for files without a name. */
const heldFileNames = new Map<string, string | undefined>();

export function createFileUrl(file: Blob, name?: string): string {
  const uri = URL.createObjectURL(file);
  heldFileNames.set(uri, name);
  return uri;
}

export const heldFileName = (uri: string) => heldFileNames.get(uri);

/**
 * Copies a picked file into memory and returns the URL of the copy. The original can't be read any more once the user
 * has renamed, moved or deleted it.
 */
export const createCopyUrl = async (file: File) =>
  createFileUrl(new Blob([await file.arrayBuffer()], {type: file.type}));

export const heldFileUrls = () => [...heldFileNames.keys()];

export function releaseFile(uri: string) {
  URL.revokeObjectURL(uri);
  heldFileNames.delete(uri);
  downloadedUrls.delete(uri);
}

/** URLs that `saveToDownloads` has returned. */
const downloadedUrls = new Set<string>();

/** Saves a file to the user's downloads and returns its `blob:` URL. Throws if the browser can't save files. */
export function saveToDownloads(file: Blob, name: string): string {
  if (isLimitedBrowser()) throw new Error('This browser is unable to save files.');
  const uri = createFileUrl(file, name);
  const link = Object.assign(document.createElement('a'), {href: uri, download: name});
  link.click();
  downloadedUrls.add(uri);
  return uri;
}

/** Saves a file to the user's downloads, unless its URL comes from `saveToDownloads`, which has already saved it. */
export async function ensureDownloaded(uri: string) {
  if (downloadedUrls.has(uri)) return;
  const file = await readFile(uri);
  saveToDownloads(file, heldFileName(uri) ?? createFileName(file));
}

/** Reads the file at a URL, without caching it in the browser. */
export const readFile = async (uri: string): Promise<Blob> => (await fetch(uri, {cache: 'no-store'})).blob();

/** Creates a file name from the current time and the file's type. */
export const createFileName = ({type}: Blob) => `kuv_${Date.now()}.${type.replace(/^.*\//, '').replace('jpeg', 'jpg')}`;

/**
 * Opens the share sheet for a file. Resolves to `false` if the user cancels, to `undefined` if the page can't open a
 * share sheet, and to `true` otherwise.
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

/** Time that the share sheet needs to open. Until then, a second tap may still reach the page. */
const SHEET_DELAY_MS = 1000;

/**
 * Resolves when the user touches the page again, so the share sheet must have closed. Needed on iOS 15, where
 * `navigator.share` doesn't resolve after an image was saved from the sheet.
 */
const nextTouch = () =>
  new Promise((resolve) =>
    setTimeout(() => window.addEventListener('touchstart', resolve, {capture: true, once: true}), SHEET_DELAY_MS),
  );
