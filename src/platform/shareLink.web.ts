import type {SharedLink} from './shareLink';

/**
 * Opens the device's share sheet for a text or link. If the page can't open one, copies the text and the URL to the
 * clipboard and resolves to `true`.
 */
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
