import {createFileUrl, saveToDownloads} from './browserFiles';
import {isIphoneOrIpad, isLimitedBrowser} from './browserLimits';
import {watchForSilence} from './silence';

/**
 * Downloads a file and returns its `blob:` URL. Also saves the file to the user's downloads, except on iPhones, iPads
 * and in chat apps. There, the user only gets the file through `saveToGallery` or `shareFile`.
 */
export async function downloadFile(url: string, name: string): Promise<string> {
  const control = new AbortController();
  const silence = watchForSilence(() => control.abort());
  try {
    const answer = await fetch(url, {cache: 'no-store', signal: control.signal});
    if (!answer.ok || !answer.body) throw new Error(`Failed to download the file: ${answer.status}`);
    const parts: BlobPart[] = [];
    const reader = answer.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      silence.reset();
      parts.push(part.value);
    }
    const file = new Blob(parts, {type: answer.headers.get('Content-Type') ?? ''});
    return isIphoneOrIpad() || isLimitedBrowser() ? createFileUrl(file, name) : saveToDownloads(file, name);
  } finally {
    silence.end();
  }
}
