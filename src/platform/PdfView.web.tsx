import type {PDFDocumentLoadingTask, PDFDocumentProxy} from 'pdfjs-dist';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';
import {createFileUrl} from './browserFiles';
import {PdfError} from './PdfError';
import {PAPER_RATIO, type PdfViewProps} from './pdfTypes';
import {Spinner} from './Spinner';

/** Minimum width of a rendered page in pixels, so that a saved image is legible. */
const MIN_WIDTH = 1240;

/** Size of the largest canvas that all browsers support, in pixels. */
const MAX_CANVAS_PIXELS = 4096 * 4096;

let pdfWorker: Promise<Worker> | undefined;

/**
 * Starts the worker that reads PDFs. Resolves once the worker has loaded. If it fails, the next document starts a new
 * one.
 */
const startWorker = () =>
  new Promise<Worker>((resolve, reject) => {
    const worker = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
    worker.addEventListener('message', () => resolve(worker), {once: true});
    worker.addEventListener('error', ({message}) => {
      pdfWorker = undefined;
      reject(new Error(`The PDF worker has failed: ${message}`));
    });
  });

/** Opens a document, and loads the PDF library if necessary. */
async function openDocument(source: string) {
  const {getDocument, PDFWorker} = await import('pdfjs-dist/legacy/build/pdf.mjs');
  pdfWorker ??= startWorker();
  // Downloads the document without the PDF library, as cancelling the library's download causes an error that can't be
  // caught. Doesn't use the browser's cache, as a document keeps its URL when it is signed, and as the next user of the
  // computer could find the cached copy.
  const [port, response] = await Promise.all([pdfWorker, fetch(source, {cache: 'no-store'})]);
  if (!response.ok) throw new Error(`Failed to fetch the document: ${response.status}`);
  const worker = PDFWorker.create({port} as object);
  return getDocument({data: new Uint8Array(await response.arrayBuffer()), worker, isEvalSupported: false});
}

/**
 * Labels the pages with their text, as screen readers only see images. Scanned pages have no text, and keep the page
 * number as their label.
 */
async function labelPagesByText(pdf: PDFDocumentProxy, pages: readonly HTMLCanvasElement[], first: number) {
  for (const [index, canvas] of pages.entries()) {
    const {items} = await (await pdf.getPage(first + index)).getTextContent();
    const text = items.map((item) => ('str' in item ? item.str + (item.hasEOL ? ' ' : '') : '')).join('');
    if (text.trim()) canvas.setAttribute('aria-label', text.trim());
  }
}

/**
 * Renders `onlyPage`, or all pages one after the other. After each page, calls `show` with the pages rendered so far
 * and the number of pages in the document.
 */
async function renderPages(
  opening: Promise<PDFDocumentLoadingTask>,
  onlyPage: number | undefined,
  show: (pages: HTMLCanvasElement[], count: number) => void,
) {
  const pdf = await (await opening).promise;
  const pages: HTMLCanvasElement[] = [];
  const first = onlyPage ?? 1;
  for (let number = first; number <= (onlyPage ?? pdf.numPages); number++) {
    const page = await pdf.getPage(number);
    const width = Math.max(MIN_WIDTH, window.innerWidth * window.devicePixelRatio);
    const viewport = page.getViewport({scale: width / page.getViewport({scale: 1}).width});
    const canvas = Object.assign(document.createElement('canvas'), {width, height: Math.round(viewport.height)});
    canvas.style.cssText = 'display: block; width: 100%';
    canvas.setAttribute('role', 'img');
    canvas.setAttribute('aria-label', `เอกสารหน้า ${number}`);
    await page.render({canvas, viewport}).promise;
    pages.push(canvas);
    show([...pages], pdf.numPages);
  }
  // Not awaited, so that the pages can be captured immediately. Rejects if the document is closed early, which can be
  // ignored.
  labelPagesByText(pdf, pages, first).catch(() => {});
  return pages;
}

/** Displays the pages of a PDF one below the other, or a single page. */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const [opening, setOpening] = useState<Promise<PDFDocumentLoadingTask>>();
  const [pages, setPages] = useState<HTMLCanvasElement[]>([]);
  const [isFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const rendering = useRef<Promise<HTMLCanvasElement[]>>(undefined);
  const reportCount = useEffectEvent((count: number) => onPages?.(count));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `attempt` has to reopen the document
  useEffect(() => {
    const task = openDocument(source);
    setOpening(task);
    setPages([]);
    setFailed(false);
    return () => {
      task.then((opened) => opened.destroy()).catch(() => {});
    };
  }, [source, attempt]);

  // If `page` changes, the previous page remains visible until the new one has been rendered.
  useEffect(() => {
    if (!opening) return;
    let isCurrent = true;
    rendering.current = renderPages(opening, page, (drawn, count) => {
      if (!isCurrent) return;
      setPages(drawn);
      reportCount(count);
    });
    rendering.current.catch(() => {
      if (isCurrent) setFailed(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [opening, page]);

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      const drawn = (await rendering.current) ?? [];
      const encode = (sheet: HTMLCanvasElement) =>
        new Promise<Blob | null>((resolve) => sheet.toBlob(resolve, 'image/jpeg', quality));
      // Scales the pages down if they are too large for a canvas in this browser.
      const picture = (await encode(joinPages(drawn))) ?? (await encode(joinPages(drawn, MAX_CANVAS_PIXELS)));
      if (!picture) throw new Error('The pages are too large for a single image.');
      return createFileUrl(picture);
    },
  }));

  return (
    <View style={[styles.paper, !pages.length && {aspectRatio: PAPER_RATIO}, style]}>
      {isFailed && <PdfError onRetry={() => setAttempt((before) => before + 1)} />}
      {!pages.length && !isFailed && <Spinner size="large" color={color.red_main} />}
      {pages.map((canvas, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: `ref` sets the canvas of each element on every render
        <div key={index} ref={(container) => container?.replaceChildren(canvas)} />
      ))}
    </View>
  );
}

/** Joins several pages into one image, from top to bottom. Scales it down if it would have more than `maxPixels`. */
function joinPages(pages: HTMLCanvasElement[], maxPixels = Number.POSITIVE_INFINITY) {
  const {width} = pages[0];
  const height = pages.reduce((sum, page) => sum + page.height, 0);
  const scale = Math.min(1, Math.sqrt(maxPixels / (width * height)));
  const size = {width: Math.floor(width * scale), height: Math.floor(height * scale)};
  const sheet = Object.assign(document.createElement('canvas'), size);
  const context = sheet.getContext('2d');
  context?.scale(scale, scale);
  let top = 0;
  for (const page of pages) {
    context?.drawImage(page, 0, top);
    top += page.height;
  }
  return sheet;
}

const styles = StyleSheet.create({
  paper: {width: '100%', justifyContent: 'center', backgroundColor: '#fff'},
});
