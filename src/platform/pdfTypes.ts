import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface PdfViewHandle {
  /** Completes with the address of a JPEG picture of the pages, once they are drawn. */
  capture(quality: number): Promise<string>;
}

export interface PdfViewProps {
  /** A web address, or the document itself as a `data:` address. */
  source: string;
  /** Shows this page alone; the first one is 1. */
  page?: number;
  /** Gets the number of pages, once it is known. */
  onPages?: (count: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PdfViewHandle>;
}

/** Width to height of a sheet of paper, until the document tells its own. */
export const PAPER_RATIO = 210 / 297;

export const NOT_RENDERED = 'Not all pages are drawn yet.';
