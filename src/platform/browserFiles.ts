// Files in a browser: how they come from the user and how they get there. Only `.web` modules import this.

import {isInChat} from './browserLimits';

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
const held = new Map<string, string | undefined>();

export function holdFile(file: Blob, name?: string): string {
  const uri = URL.createObjectURL(file);
  held.set(uri, name);
  return uri;
}

export const heldName = (uri: string) => held.get(uri);

/**
 * Holds a copy of a file that was picked. The file itself lies with the user, and once it has been renamed, moved or
 * deleted there, it can't be read any more.
 */
export const holdCopy = async (file: File) => holdFile(new Blob([await file.arrayBuffer()], {type: file.type}));

export const heldFiles = () => [...held.keys()];

export function dropFile(uri: string) {
  URL.revokeObjectURL(uri);
  held.delete(uri);
  saved.delete(uri);
}

/** The addresses of those that the user already has among the downloads. */
const saved = new Set<string>();

/** Puts a file among the user's downloads and gives its address on this page. */
export function saveFile(file: Blob, name: string): string {
  if (isInChat()) throw new Error('This browser saves no files.');
  const uri = holdFile(file, name);
  const link = Object.assign(document.createElement('a'), {href: uri, download: name});
  link.click();
  saved.add(uri);
  return uri;
}

/** Puts a file of this page among the downloads, unless it's there. */
export async function keepFile(uri: string) {
  if (saved.has(uri)) return;
  const file = await readFile(uri);
  saveFile(file, heldName(uri) ?? nameFor(file));
}

/** Reads a file of this page or of a server, of which nothing stays in the browser. */
export const readFile = async (uri: string): Promise<Blob> => (await fetch(uri, {cache: 'no-store'})).blob();

/** A name for a file that has only an address. */
export const nameFor = ({type}: Blob) => `kuv_${Date.now()}.${type.replace(/^.*\//, '').replace('jpeg', 'jpg')}`;

/**
 * Offers a file in the share sheet. Gives whether the user has chosen something there, and nothing where the page gets no
 * sheet.
 */
export async function offerFile(file: Blob, name = nameFor(file), text?: string): Promise<boolean | undefined> {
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
const COMING = 1000;

/** The page gets none as long as the sheet is open. iOS 15 tells nothing else once a picture was saved from there. */
const nextTouch = () =>
  new Promise((resolve) =>
    setTimeout(() => window.addEventListener('touchstart', resolve, {capture: true, once: true}), COMING),
  );
