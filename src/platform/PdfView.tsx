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

/**
 * Displays the pages of a PDF one below the other, or a single page. Only used on iOS, as `Pdf` crashes Android apps if
 * it is closed while it is drawing.
 */
export function PdfView({source, page, onPages, style, ref}: PdfViewProps) {
  const sheet = useRef<ViewInstance>(null);
  const [{count, shape}, setDocument] = useState({count: 1, shape: PAPER_RATIO});
  const [isFailed, setFailed] = useState(false);
  const [isRetry, setRetry] = useState(false);
  const loaded = useRef(new Set<number>());
  const pages = page ? [page] : Array.from({length: count}, (_, index) => index + 1);

  useImperativeHandle(ref, () => ({
    async capture(quality) {
      if (!pages.every((number) => loaded.current.has(number))) throw new Error(NOT_RENDERED);
      return captureRef(sheet, {format: 'jpg', quality});
    },
  }));

  const retry = () => {
    setFailed(false);
    setRetry(true);
    // Only the first page downloads the document. The others then find it in the cache.
    setDocument({count: 1, shape});
  };

  if (isFailed)
    return (
      <View style={[styles.paper, {aspectRatio: PAPER_RATIO}, style]}>
        <PdfError onRetry={retry} />
      </View>
    );
  return (
    <View ref={sheet} collapsable={false} style={[styles.paper, style]}>
      {pages.map((number, index) => (
        <Pdf
          key={number}
          // A retry downloads the document again, as an error page with status 200 is cached, too.
          source={{uri: source, cache: !isRetry || index > 0, expiration: DAY}}
          page={number}
          singlePage
          fitPolicy={0}
          spacing={0}
          trustAllCerts={false}
          renderActivityIndicator={() => <Spinner size="large" color={color.red_main} />}
          onLoadComplete={(found, _path, {width, height}) => {
            loaded.current.add(number);
            if (index) return;
            // Ignores slight differences in shape, as `Pdf` opens the document again whenever its style changes.
            const hasSameShape = Math.abs(width / height - shape) < 0.01;
            setDocument({count: found, shape: hasSameShape ? shape : width / height});
            onPages?.(found);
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
