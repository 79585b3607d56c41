import {createFileUrl, saveToDownloads} from './browserFiles';
import {isApplePhone, isChatBrowser} from './browserLimits';
import {watchForSilence} from './silence';

/**
 * Puts a file among the user's downloads and gives its address on this page. On iPhones and within chats it is only held:
 * the share sheet follows, and what that doesn't take is saved then.
 */
export async function downloadFile(url: string, name: string): Promise<string> {
  const control = new AbortController();
  const silence = watchForSilence(() => control.abort());
  try {
    const answer = await fetch(url, {cache: 'no-store', signal: control.signal});
    if (!answer.ok || !answer.body) throw new Error(`The file can't be had: ${answer.status}`);
    const parts: BlobPart[] = [];
    const reader = answer.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      silence.reset();
      parts.push(part.value);
    }
    const file = new Blob(parts, {type: answer.headers.get('Content-Type') ?? ''});
    return isApplePhone() || isChatBrowser() ? createFileUrl(file, name) : saveToDownloads(file, name);
  } finally {
    silence.end();
  }
}
