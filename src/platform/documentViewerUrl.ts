import {settings} from '@/core/config';

/** The page that shows a document. It reads the document's address out of its own, so nothing there may end or change it. */
export const documentViewerUrl = (document: string) =>
  settings.documentViewer + document.replace(/[%&#+\s]/g, encodeURIComponent);
