import {ScrollView} from 'react-native';
import type {PdfFrameProps} from './PdfFrame';
import {PdfView} from './PdfView';

/** A document of any length in a frame of its own, where it is scrolled. Not every browser shows one in a page. */
export const PdfFrame = ({source, style}: PdfFrameProps) => (
  <ScrollView style={style}>
    <PdfView source={source} />
  </ScrollView>
);
