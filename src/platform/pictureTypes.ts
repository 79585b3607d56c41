/** A picture from the camera or the library. */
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
 * How a picture leaves the picker: no side longer than allowed, and HEIC, which the servers can't read, as JPEG.
 * Nothing when it stays as it is. At full quality a photo that keeps its size would have five times the bytes that it had
 * as HEIC.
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
