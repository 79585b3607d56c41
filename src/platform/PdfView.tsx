import {useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View, type ViewInstance} from 'react-native';
import Pdf from 'react-native-pdf';
import {captureRef} from 'react-native-view-shot';
import {color} from '@/core/theme/color';
import {PdfError} from './PdfError';
import {NOT_RENDERED, PAPER_RATIO, type PdfViewProps} from './pdfTypes';
import {Spinner} from './Spinner';

/** How long a loaded document is cached, in seconds. */
const DAY = 24 * 60 * 60;

/** Displays the pages of a PDF one below the other, or a single page. */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const sheet = useRef<ViewInstance>(null);
  const [{count, shape}, setDocument] = useState({count: 0, shape: PAPER_RATIO});
  const [isFailed, setFailed] = useState(false);
  const loaded = useRef(new Set<number>());

  // `singlePage` is off until the number of pages is known, as `Pdf` would otherwise report only one page on Android.
  const isCounted = count > 0;
  const pages = page ? [page] : Array.from({length: Math.max(count, 1)}, (_, index) => index + 1);

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      if (!pages.every((number) => loaded.current.has(number))) throw new Error(NOT_RENDERED);
      return captureRef(sheet, {format: 'jpg', quality});
    },
  }));

  if (isFailed)
    return (
      <View style={[styles.paper, {aspectRatio: PAPER_RATIO}, style]}>
        <PdfError onRetry={() => setFailed(false)} />
      </View>
    );
  return (
    <View ref={sheet} collapsable={false} style={[styles.paper, style]}>
      {pages.map((number, index) => (
        <Pdf
          key={isCounted ? number : 'whole'}
          source={{uri: source, cache: true, expiration: DAY}}
          page={number}
          singlePage={isCounted}
          fitPolicy={0}
          spacing={0}
          trustAllCerts={false}
          renderActivityIndicator={() => <Spinner size="large" color={color.red_main} />}
          onLoadComplete={(found, _path, {width, height}) => {
            if (isCounted) loaded.current.add(number);
            if (index) return;
            setDocument({count: count || found, shape: width / height});
            if (!count) onPages?.(found);
          }}
          onError={() => {
            loaded.current.clear();
            setFailed(true);
          }}
          style={[styles.page, {aspectRatio: shape}]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {width: '100%', justifyContent: 'center', backgroundColor: '#fff'},
  page: {width: '100%', backgroundColor: '#fff'},
});
