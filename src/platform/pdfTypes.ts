import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface PdfViewHandle {
  /**
   * Resolves to the URI of a JPEG image of the pages. If some pages haven't been rendered yet, waits for them in
   * browsers, and rejects in the phone apps.
   */
  capture(quality: number): Promise<string>;
}

export interface PdfViewProps {
  /** URL of the document, which may be a `data:` URL. */
  source: string;
  /** The only page to display, counted from 1. By default, all pages are displayed. */
  page?: number;
  /** Called with the number of pages in the document, possibly more than once. */
  onPages?: (count: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PdfViewHandle>;
}

/** Ratio of width to height of a sheet of paper, used while no page is displayed. */
export const PAPER_RATIO = 210 / 297;

export const NOT_RENDERED = 'Not all pages have been rendered yet.';
