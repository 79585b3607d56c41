import {settings} from '@/core/config';

/**
 * Returns the URL of a page that displays a document. The page reads the document's URL from its own query, so
 * characters with a special meaning in queries are encoded.
 */
export const documentViewerUrl = (documentUrl: string) =>
  settings.documentViewer + documentUrl.replace(/[%&#+\s]/g, encodeURIComponent);
