/*
 * Shows a PDF inside a scroll area of fixed height, passing everything except `style` on to
 * `PdfView`.
 */
import {ScrollView, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {PdfView} from '@/platform/PdfView';
import type {PdfViewProps} from '@/platform/pdfTypes';

interface PdfScrollProps extends Pick<PdfViewProps, 'source' | 'page'> {
  /**
   * Applied after the default window style, so a `height` given here replaces the scaled 500.
   */
  style?: StyleProp<ViewStyle>;
}

/** A scrolling PDF of limited height, for use on a card. */
export const PdfScroll = ({style, ...document}: PdfScrollProps) => (
  <ScrollView nestedScrollEnabled style={[styles.window, style]} contentContainerStyle={styles.pages}>
    <PdfView {...document} />
  </ScrollView>
);

const styles = StyleSheet.create({
  window: {height: normalize(500)},
  pages: {flexGrow: 1, justifyContent: 'center'},
});
