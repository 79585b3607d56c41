/** A stamp for photos: a text at the bottom right and a logo at the top left. */
export interface Stamp {
  text: string;
  fontFamily: string;
  /** In pixels of the photo. */
  fontSize: number;
  color: string;
  logo: number;
  /** The logo's width and height in pixels of the photo. */
  logoSize: number;
}

/** Distance between the stamp and the edges of the photo, in pixels of the photo. */
export const MARGIN = 20;
