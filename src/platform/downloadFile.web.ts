import {holdFile, saveFile} from './browserFiles';
import {isApplePhone, isInChat} from './browserLimits';
import {watchSilence} from './silence';

/**
 * Puts a file among the user's downloads and gives its address on this page. On iPhones and within chats it is only held:
 * the share sheet follows, and what that doesn't take is saved then.
 */
export async function downloadFile(url: string, name: string): Promise<string> {
  const control = new AbortController();
  const silence = watchSilence(() => control.abort());
  try {
    const answer = await fetch(url, {cache: 'no-store', signal: control.signal});
    if (!answer.ok || !answer.body) throw new Error(`The file can't be had: ${answer.status}`);
    const parts: BlobPart[] = [];
    const reader = answer.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      silence.heard();
      parts.push(part.value);
    }
    const file = new Blob(parts, {type: answer.headers.get('Content-Type') ?? ''});
    return isApplePhone() || isInChat() ? holdFile(file, name) : saveFile(file, name);
  } finally {
    silence.end();
  }
}
