/** An image from the camera or the photo library. */
export interface Picture {
  uri: string;
  /** MIME type. */
  type: string;
  name?: string;
  width: number;
  height: number;
}

const HEIC = /\bhei[cf]\b/i;

export const isHeic = ({type, name = ''}: {type: string; name?: string}) => HEIC.test(type) || HEIC.test(name);

/**
 * Returns how an image has to be converted, or `null` if it can stay as it is. No side may exceed `longest` pixels, and
 * HEIC is converted to JPEG, as the servers can't read it. If only the format changes, the quality is reduced: at full
 * quality, the JPEG file would be five times as large as the HEIC file.
 */
export function planConversion({type, name, width, height}: Omit<Picture, 'uri'>, longest = Number.POSITIVE_INFINITY) {
  const wasHeic = isHeic({type, name});
  const share = Math.min(1, longest / Math.max(width, height));
  if (share === 1 && !wasHeic) return null;
  return {
    type: wasHeic ? 'image/jpeg' : type,
    name: wasHeic ? name?.replace(/\.\w+$/, '.jpeg') : name,
    width: Math.round(width * share),
    height: Math.round(height * share),
    quality: share === 1 ? 0.9 : 1,
  };
}
