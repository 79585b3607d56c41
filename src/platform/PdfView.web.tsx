import type {PDFDocumentLoadingTask, PDFDocumentProxy} from 'pdfjs-dist';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';
import {createFileUrl} from './browserFiles';
import {PdfError} from './PdfError';
import {PAPER_RATIO, type PdfViewProps} from './pdfTypes';
import {Spinner} from './Spinner';

/** Pixels across a page at the least, so that a saved picture can be read. */
const SHARP_WIDTH = 1240;

/** As many pixels as a canvas holds in every browser. */
const SMALLEST_CANVAS = 4096 * 4096;

let reader: Promise<Worker> | undefined;

/** Starts what reads documents beside the page. It answers once it has loaded; the next document starts a failed one anew. */
const startReader = () =>
  new Promise<Worker>((resolve, reject) => {
    const worker = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
    worker.addEventListener('message', () => resolve(worker), {once: true});
    worker.addEventListener('error', ({message}) => {
      reader = undefined;
      reject(new Error(`The reader of documents has failed: ${message}`));
    });
  });

/** Starts to read a document. The reader itself loads with the first one. */
async function openDocument(source: string) {
  const {getDocument, PDFWorker} = await import('pdfjs-dist/legacy/build/pdf.mjs');
  reader ??= startReader();
  // Left to the reader, a download that is no longer wanted ends in an error that nobody can catch.
  // A document that has been signed keeps its address, and the browser's copy would outlive a sign-out.
  const [port, answer] = await Promise.all([reader, fetch(source, {cache: 'no-store'})]);
  if (!answer.ok) throw new Error(`The document can't be had: ${answer.status}`);
  const worker = PDFWorker.create({port} as object);
  return getDocument({data: new Uint8Array(await answer.arrayBuffer()), worker, isEvalSupported: false});
}

/** To a screen reader the pages are pictures. It reads out what stands on the paper, where that isn't a scan. */
async function labelPagesByText(paper: PDFDocumentProxy, pages: readonly HTMLCanvasElement[], first: number) {
  for (const [index, canvas] of pages.entries()) {
    const {items} = await (await paper.getPage(first + index)).getTextContent();
    const text = items.map((item) => ('str' in item ? item.str + (item.hasEOL ? ' ' : '') : '')).join('');
    if (text.trim()) canvas.setAttribute('aria-label', text.trim());
  }
}

/** Draws one page after the other, or only one; `show` gets those that are there, and how many the document has. */
async function renderPages(
  opening: Promise<PDFDocumentLoadingTask>,
  only: number | undefined,
  show: (pages: HTMLCanvasElement[], count: number) => void,
) {
  const paper = await (await opening).promise;
  const pages: HTMLCanvasElement[] = [];
  const first = only ?? 1;
  for (let number = first; number <= (only ?? paper.numPages); number++) {
    const page = await paper.getPage(number);
    const width = Math.max(SHARP_WIDTH, window.innerWidth * window.devicePixelRatio);
    const viewport = page.getViewport({scale: width / page.getViewport({scale: 1}).width});
    const canvas = Object.assign(document.createElement('canvas'), {width, height: Math.round(viewport.height)});
    canvas.style.cssText = 'display: block; width: 100%';
    canvas.setAttribute('role', 'img');
    canvas.setAttribute('aria-label', `เอกสารหน้า ${number}`);
    await page.render({canvas, viewport}).promise;
    pages.push(canvas);
    show([...pages], paper.numPages);
  }
  // No page waits for its text. Who leaves the document before ends this, too.
  labelPagesByText(paper, pages, first).catch(() => {});
  return pages;
}

/** The pages of a document, one under the other, or one of them. */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const [opening, setOpening] = useState<Promise<PDFDocumentLoadingTask>>();
  const [pages, setPages] = useState<HTMLCanvasElement[]>([]);
  const [isFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const drawing = useRef<Promise<HTMLCanvasElement[]>>(undefined);
  const reportCount = useEffectEvent((count: number) => onPages?.(count));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt opens the document anew
  useEffect(() => {
    const task = openDocument(source);
    setOpening(task);
    setPages([]);
    setFailed(false);
    return () => {
      task.then((opened) => opened.destroy()).catch(() => {});
    };
  }, [source, attempt]);

  // The page that is left stays until the next one is drawn.
  useEffect(() => {
    if (!opening) return;
    let isCurrent = true;
    drawing.current = renderPages(opening, page, (drawn, count) => {
      if (!isCurrent) return;
      setPages(drawn);
      reportCount(count);
    });
    drawing.current.catch(() => {
      if (isCurrent) setFailed(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [opening, page]);

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      const drawn = (await drawing.current) ?? [];
      const take = (sheet: HTMLCanvasElement) =>
        new Promise<Blob | null>((resolve) => sheet.toBlob(resolve, 'image/jpeg', quality));
      // Not every browser holds a long document at its full size.
      const picture = (await take(joinPages(drawn))) ?? (await take(joinPages(drawn, SMALLEST_CANVAS)));
      if (!picture) throw new Error('The pages are too large for one picture.');
      return createFileUrl(picture);
    },
  }));

  return (
    <View style={[styles.paper, !pages.length && {aspectRatio: PAPER_RATIO}, style]}>
      {isFailed && <PdfError onRetry={() => setAttempt((before) => before + 1)} />}
      {!pages.length && !isFailed && <Spinner size="large" color={color.red_main} />}
      {pages.map((canvas, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is its number
        <div key={index} ref={(place) => place?.replaceChildren(canvas)} />
      ))}
    </View>
  );
}

/** One picture of several, from top to bottom, made smaller where it takes too many pixels. */
function joinPages(pages: HTMLCanvasElement[], most = Number.POSITIVE_INFINITY) {
  const {width} = pages[0];
  const height = pages.reduce((sum, page) => sum + page.height, 0);
  const share = Math.min(1, Math.sqrt(most / (width * height)));
  const size = {width: Math.floor(width * share), height: Math.floor(height * share)};
  const sheet = Object.assign(document.createElement('canvas'), size);
  const pen = sheet.getContext('2d');
  pen?.scale(share, share);
  let top = 0;
  for (const page of pages) {
    pen?.drawImage(page, 0, top);
    top += page.height;
  }
  return sheet;
}

const styles = StyleSheet.create({
  paper: {width: '100%', justifyContent: 'center', backgroundColor: '#fff'},
});
