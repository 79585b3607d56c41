import type {PDFPageProxy, PDFWorker} from 'pdfjs-dist';
import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {NOTHING_DRAWN, PAPER, PDF_FAILED, type PdfViewProps} from './pdfTypes';
import {Text} from './Text';

/** Pixels across a page at the least, so that a saved picture can be read. */
const SHARP_WIDTH = 1240;

let worker: PDFWorker | undefined;

/** Starts to read a document. The reader itself loads with the first one and works beside the page. */
async function open(source: string) {
  const {getDocument, PDFWorker} = await import('pdfjs-dist/legacy/build/pdf.mjs');
  const port = () => new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
  worker ??= new PDFWorker({port: port()} as object);
  const [, base64] = source.match(/^data:[^,]*;base64,(.*)$/s) ?? [];
  const content = base64 ? {data: Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0))} : {url: source};
  return getDocument({...content, worker, isEvalSupported: false});
}

function Page({page, onDrawn}: {page: PDFPageProxy; onDrawn: (canvas: HTMLCanvasElement) => void}) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const drawn = useRef(onDrawn);
  drawn.current = onDrawn;

  useEffect(() => {
    const place = canvas.current;
    if (!place) return;
    const width = Math.max(SHARP_WIDTH, place.clientWidth * window.devicePixelRatio);
    const viewport = page.getViewport({scale: width / page.getViewport({scale: 1}).width});
    place.width = viewport.width;
    place.height = viewport.height;
    const drawing = page.render({canvas: place, viewport});
    drawing.promise.then(
      () => drawn.current(place),
      () => {}, // It has left before it was drawn.
    );
    return () => drawing.cancel();
  }, [page]);

  return <canvas ref={canvas} style={{display: 'block', width: '100%'}} />;
}

/** The pages of a document, one under the other. */
export function PdfView({source, isShort = false, style, ref}: PdfViewProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>();
  const [isFailed, setFailed] = useState(false);
  const canvases = useRef<HTMLCanvasElement[]>([]);

  useEffect(() => {
    let isCurrent = true;
    canvases.current = [];
    setPages(undefined);
    setFailed(false);
    const opening = open(source);
    opening
      .then(async (task) => {
        const document = await task.promise;
        const count = isShort ? 1 : document.numPages;
        return Promise.all(Array.from({length: count}, (_, index) => document.getPage(index + 1)));
      })
      .then(
        (read) => isCurrent && setPages(read),
        () => isCurrent && setFailed(true),
      );
    return () => {
      isCurrent = false;
      void opening.then((task) => task.destroy()).catch(() => {});
    };
  }, [source, isShort]);

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      const drawn = canvases.current.filter(Boolean);
      if (!pages || drawn.length < pages.length) throw new Error(NOTHING_DRAWN);
      const picture = await new Promise<Blob | null>((resolve) => joined(drawn).toBlob(resolve, 'image/jpeg', quality));
      if (!picture) throw new Error('The pages are too large for one picture.');
      return URL.createObjectURL(picture);
    },
  }));

  return (
    <View style={[styles.paper, !pages && {aspectRatio: PAPER}, style]}>
      {isFailed && <Text style={styles.note}>{PDF_FAILED}</Text>}
      {!pages && !isFailed && <ActivityIndicator size="large" color={color.red_main} />}
      {pages?.map((page, index) => (
        <Page
          key={page.pageNumber}
          page={page}
          onDrawn={(canvas) => {
            canvases.current[index] = canvas;
          }}
        />
      ))}
    </View>
  );
}

/** One picture of several, from top to bottom. */
function joined(canvases: HTMLCanvasElement[]) {
  const sheet = document.createElement('canvas');
  sheet.width = Math.max(...canvases.map(({width}) => width));
  sheet.height = canvases.reduce((sum, {height}) => sum + height, 0);
  const pen = sheet.getContext('2d');
  let top = 0;
  for (const canvas of canvases) {
    pen?.drawImage(canvas, 0, top);
    top += canvas.height;
  }
  return sheet;
}

const styles = StyleSheet.create({
  paper: {width: '100%', justifyContent: 'center', backgroundColor: '#fff'},
  note: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
});
