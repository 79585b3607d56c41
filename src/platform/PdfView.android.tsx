import {requireNativeModule} from 'expo';
import {useImperativeHandle, useMemo, useRef, useState} from 'react';
import {Image, PixelRatio, StyleSheet, View, type ViewInstance} from 'react-native';
import BlobUtil from 'react-native-blob-util';
import {captureRef} from 'react-native-view-shot';
import {color} from '@/core/theme/color';
import {fetchFile} from './downloadFile';
import {PdfError} from './PdfError';
import {NOT_RENDERED, PAPER_RATIO, type PdfViewProps} from './pdfTypes';
import {Spinner} from './Spinner';
import {usePdfPages} from './usePdfPages';

interface PageImage {
  uri: string;
  /** Ratio of width to height. */
  shape: number;
}

/** The native module in `modules/pdf-pages`. */
const PdfPages = requireNativeModule<{
  /**
   * Draws a page, counted from 1, at most `maxWidth` pixels wide. `isAlone` is whether no other pages are displayed.
   * `count` is the number of pages in the document.
   */
  draw(path: string, number: number, maxWidth: number, isAlone: boolean): Promise<PageImage & {count: number}>;
}>('PdfPages');

/** Saves a document in the cache folder and returns its path. */
async function saveDocument(source: string): Promise<string> {
  const path = `${BlobUtil.fs.dirs.CacheDir}/${Math.random()}.pdf`;
  // Closes the connection afterwards. `BlobUtil` would reuse it for 5 minutes, even if it broke without notice when the
  // phone changed to another network.
  if (!source.startsWith('data:')) return fetchFile(source, {path}, {Connection: 'close'});
  await BlobUtil.fs.writeFile(path, source.slice(source.indexOf(',') + 1), 'base64');
  return path;
}

/** Displays the pages of a PDF one below the other, or a single page. */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const sheet = useRef<ViewInstance>(null);
  const [width, setWidth] = useState(0);
  const loadedImages = useRef(new Set<string>());
  const isAlone = page !== undefined;
  const renderPage = useMemo(() => {
    if (!width) return;
    const maxWidth = PixelRatio.getPixelSizeForLayoutSize(width);
    return async (path: string, number: number) => {
      const {count, ...image} = await PdfPages.draw(path, number, maxWidth, isAlone);
      return {page: image, count};
    };
  }, [width, isAlone]);
  const {pages, isComplete, isFailed, fail, retry} = usePdfPages({
    source,
    page,
    onPages,
    openDocument: saveDocument,
    renderPage,
  });

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      if (!isComplete || !pages.every(({uri}) => loadedImages.current.has(uri))) throw new Error(NOT_RENDERED);
      return captureRef(sheet, {format: 'jpg', quality});
    },
  }));

  return (
    <View
      ref={sheet}
      collapsable={false}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      style={[styles.paper, !pages.length && {aspectRatio: PAPER_RATIO}, style]}
    >
      {isFailed && <PdfError onRetry={retry} />}
      {!pages.length && !isFailed && <Spinner size="large" color={color.red_main} />}
      {pages.map(({uri, shape}, index) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
          key={index}
          source={{uri}}
          alt={`เอกสารหน้า ${(page ?? 1) + index}`}
          // By default, Android reduces the resolution of large images.
          resizeMethod="none"
          // By default, Android fades images in, so a captured image could be too light.
          fadeDuration={0}
          onLoad={() => loadedImages.current.add(uri)}
          onError={fail}
          style={{width: '100%', aspectRatio: shape}}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {width: '100%', justifyContent: 'center', backgroundColor: '#fff'},
});
