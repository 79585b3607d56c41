import {ScrollView} from 'react-native';
import type {PdfFrameProps} from './PdfFrame';
import {PdfView} from './PdfView';

/**
 * A frame in which a PDF of any length can be scrolled. Renders the pages itself, as not every browser can embed PDFs.
 */
export const PdfFrame = ({source, style}: PdfFrameProps) => (
  <ScrollView style={style}>
    <PdfView source={source} />
  </ScrollView>
);
