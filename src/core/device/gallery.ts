import {saveToGallery} from '@/platform/gallery';

/** Like `saveToGallery`, but never rejects: resolves to `null` if the image can't be saved. */
export async function saveToCameraRoll(...picture: Parameters<typeof saveToGallery>): Promise<null | undefined> {
  try {
    await saveToGallery(...picture);
  } catch {
    return null;
  }
}
