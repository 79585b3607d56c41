import {saveToGallery} from '@/platform/gallery';

/** Saves a picture into the device's gallery. Completes with null when it isn't there, and never fails. */
export async function saveToCameraRoll(...picture: Parameters<typeof saveToGallery>): Promise<null | undefined> {
  try {
    await saveToGallery(...picture);
  } catch {
    return null;
  }
}
