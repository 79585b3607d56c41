import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {PdfViewProps} from './pdfTypes';

interface PdfPagesOptions<Document, Page> extends Pick<PdfViewProps, 'source' | 'page' | 'onPages'> {
  openDocument: (source: string) => Promise<Document>;
  closeDocument?: (document: Document) => void;
  /**
   * Renders a page, counted from 1. Resolves to the page and the number of pages in the document. If this function
   * changes, the pages are rendered again. While it is `undefined`, they aren't rendered.
   */
  renderPage?: (document: Document, number: number) => Promise<{page: Page; count: number}>;
  /** Called with a page that was no longer needed by the time it was rendered, to free its memory. */
  releasePage?: (page: Page) => void;
}

interface RenderedPages<Page> {
  pages: readonly Page[];
  isComplete: boolean;
}
const NOTHING = {pages: [], isComplete: false};

/**
 * Opens a document and renders its pages one after the other, or only `page`. Pass stable functions, as the document is
 * opened or rendered again when one of them changes.
 */
export function usePdfPages<Document, Page>(options: PdfPagesOptions<Document, Page>) {
  const {source, page: onlyPage, openDocument, closeDocument, renderPage, releasePage} = options;
  const [document, setDocument] = useState<Promise<Document>>();
  const [{pages, isComplete}, setRendered] = useState<RenderedPages<Page>>(NOTHING);
  const [isFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const rendering = useRef<Promise<readonly Page[]>>(undefined);
  const reportCount = useEffectEvent((count: number) => options.onPages?.(count));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `attempt` has to reopen the document
  useEffect(() => {
    const opening = openDocument(source);
    setDocument(opening);
    setRendered(NOTHING);
    setFailed(false);
    return () => {
      opening.then(closeDocument).catch(() => {});
    };
  }, [source, attempt, openDocument, closeDocument]);

  // If `page` changes, the previous pages remain visible until the first new page has been rendered.
  useEffect(() => {
    if (!document || !renderPage) return;
    let isCurrent = true;
    setRendered((previous) => ({...previous, isComplete: false}));
    setFailed(false);
    const renderPages = async () => {
      const opened = await document;
      const rendered: Page[] = [];
      for (let number = onlyPage ?? 1, last = number; number <= last; number++) {
        const {page, count} = await renderPage(opened, number);
        if (!isCurrent) {
          releasePage?.(page);
          throw new Error('The pages are no longer needed.');
        }
        if (!onlyPage) last = count;
        rendered.push(page);
        setRendered({pages: [...rendered], isComplete: number === last});
        reportCount(count);
      }
      return rendered;
    };
    rendering.current = renderPages();
    rendering.current.catch(() => {
      if (isCurrent) setFailed(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [document, onlyPage, renderPage, releasePage]);

  return {
    pages,
    /** Whether all pages have been rendered. */
    isComplete,
    /** A ref to a promise that resolves to all pages when they have been rendered. */
    rendering,
    isFailed,
    /** Reports that a rendered page can't be displayed. */
    fail: () => setFailed(true),
    retry: () => setAttempt((before) => before + 1),
  };
}
