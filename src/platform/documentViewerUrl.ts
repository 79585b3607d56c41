import {settings} from '@/core/config';

/**
 * Returns the URL of an online viewer that displays a document. The document's URL is part of the query, so its special
 * characters are encoded.
 */
export const documentViewerUrl = (documentUrl: string) =>
  settings.documentViewer + documentUrl.replace(/[%&#+\s]/g, encodeURIComponent);
