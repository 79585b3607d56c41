import type {SharedLink} from './shareLink';

/** Opens the device's share sheet. Where a page has none, the user gets the text on the clipboard, to send it on. */
export async function shareLink({url = '', message}: SharedLink): Promise<boolean> {
  try {
    if (navigator.share) {
      await navigator.share({text: message, ...(url && {url})});
      return false;
    }
  } catch (failure) {
    if ((failure as Error).name === 'AbortError') return false;
  }
  await navigator.clipboard.writeText(message + url);
  return true;
}
