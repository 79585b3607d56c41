import type {PDFDocumentLoadingTask, PDFPageProxy} from 'pdfjs-dist';
import {useEffect, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';
import {createFileUrl} from './browserFiles';
import {encodeCanvas, releaseCanvas} from './browserPictures';
import {PdfError} from './PdfError';
import './pdfPolyfills';
import {PAPER_RATIO, type PdfViewProps} from './pdfTypes';
import {Spinner} from './Spinner';
import {usePdfPages} from './usePdfPages';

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
    const worker = new Worker(new URL('./pdfWorker', window.location.href));
    worker.addEventListener('message', () => resolve(worker), {once: true});
    worker.addEventListener('error', ({message}) => {
      pdfWorker = undefined;
      reject(new Error(`The PDF worker has failed: ${message}`));
    });
  });

/** Opens a document, and loads the PDF library if necessary. */
async function openDocument(source: string) {
  const {getDocument, PDFWorker, version} = await import('pdfjs-dist/legacy/build/pdf.mjs');
  pdfWorker ??= startWorker();
  // Downloads the document without the PDF library, as cancelling the library's download causes an error that can't be
  // caught. Doesn't use the browser's cache, as a document keeps its URL when it is signed, and as the next user of the
  // computer could find the cached copy.
  const [port, response] = await Promise.all([pdfWorker, fetch(source, {cache: 'no-store'})]);
  if (!response.ok) throw new Error(`Failed to fetch the document: ${response.status}`);
  const worker = PDFWorker.create({port} as object);
  return getDocument({
    data: new Uint8Array(await response.arrayBuffer()),
    worker,
    // The site's Content Security Policy blocks WebAssembly.
    useWasm: false,
    // Folder from which the worker loads a decoder once a document contains a JPEG 2000 image or a black-and-white
    // scan. In development, this is the package's own folder. `tools/web/build.mjs` copies the decoders for the site.
    wasmUrl: __DEV__ ? '/[metro-project]/node_modules/pdfjs-dist/wasm/' : `/assets/pdfjs-${version}/`,
  });
}

const closeDocument = (opening: PDFDocumentLoadingTask) => opening.destroy();

/** Labels a page with its text, as screen readers only see an image. Scanned pages without text keep their label. */
async function labelByText(page: PDFPageProxy, canvas: HTMLCanvasElement) {
  const {items} = await page.getTextContent();
  const text = items.map((item) => ('str' in item ? item.str + (item.hasEOL ? ' ' : '') : '')).join('');
  if (text.trim()) canvas.setAttribute('aria-label', text.trim());
}

async function renderPage(opening: PDFDocumentLoadingTask, number: number) {
  const pdf = await opening.promise;
  const page = await pdf.getPage(number);
  const width = Math.max(MIN_WIDTH, window.innerWidth * window.devicePixelRatio);
  const viewport = page.getViewport({scale: width / page.getViewport({scale: 1}).width});
  const canvas = Object.assign(document.createElement('canvas'), {width, height: Math.round(viewport.height)});
  canvas.style.cssText = 'display: block; width: 100%';
  canvas.setAttribute('role', 'img');
  canvas.setAttribute('aria-label', `เอกสารหน้า ${number}`);
  try {
    await page.render({canvas, viewport}).promise;
  } catch (failure) {
    // Rendering also fails if the user closes the document early, so the canvas has to be released here.
    releaseCanvas(canvas);
    throw failure;
  }
  // Frees the images that the page consists of, as long documents would otherwise need too much memory.
  page.cleanup();
  // Not awaited, so that the page appears immediately. Rejects if the document is closed early, which can be ignored.
  labelByText(page, canvas).catch(() => {});
  return {page: canvas, count: pdf.numPages};
}

/** Displays a rendered page, and frees its memory when the page is no longer displayed. */
function RenderedPage({canvas}: {canvas: HTMLCanvasElement}) {
  useEffect(
    () => () => {
      // In development, Fast Refresh also runs this function while the page is still displayed.
      if (!canvas.isConnected) releaseCanvas(canvas);
    },
    [canvas],
  );
  return <div ref={(container) => container?.replaceChildren(canvas)} />;
}

/** Displays the pages of a PDF one below the other, or a single page. */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const {pages, rendering, isFailed, retry} = usePdfPages({
    source,
    page,
    onPages,
    openDocument,
    closeDocument,
    renderPage,
    releasePage: releaseCanvas,
  });

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      const drawn = (await rendering.current) ?? [];
      const encode = (maxPixels?: number) => encodeCanvas(joinPages(drawn, maxPixels), 'image/jpeg', quality);
      // Scales the pages down if they are too large for a canvas in this browser.
      const picture = (await encode()) ?? (await encode(MAX_CANVAS_PIXELS));
      if (!picture) throw new Error('The pages are too large for a single image.');
      return createFileUrl(picture);
    },
  }));

  return (
    <View style={[styles.paper, !pages.length && {aspectRatio: PAPER_RATIO}, style]}>
      {isFailed && <PdfError onRetry={retry} />}
      {!pages.length && !isFailed && <Spinner size="large" color={color.red_main} />}
      {pages.map((canvas, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
        <RenderedPage key={index} canvas={canvas} />
      ))}
    </View>
  );
}

/** Joins several pages into one image, from top to bottom. Scales it down if it would have more than `maxPixels`. */
function joinPages(pages: readonly HTMLCanvasElement[], maxPixels = Number.POSITIVE_INFINITY) {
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
