/*
 * Shows a document from a URL in a card with a heading. The result of `isPdf` for that URL picks
 * the viewer: a PDF scroller or an image of fixed size.
 */
import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {PdfScroll} from '@/components/files/PdfScroll';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import {isPdf} from '@/core/lib/files';
import {normalize} from '@/core/scaling';

/**
 * Used twice, as the heading and as the alternative text of the image.
 */
const TITLE = 'เอกสารต่ออายุ';

/** The insurer's renewal notice for an expiring policy, as a PDF or an image. */
export const RenewalDocument = ({url}: {url: string}) => (
  <CardForm>
    <HeadLine title={TITLE} />
    {isPdf(url) ? (
      <PdfScroll source={url} style={styles.pages} />
    ) : (
      <ImageComponent source={{uri: url}} style={styles.picture} alt={TITLE} />
    )}
  </CardForm>
);

const styles = StyleSheet.create({
  pages: {marginTop: normalize(8)},
  picture: {alignSelf: 'center', width: normalize(310), height: normalize(370), marginTop: normalize(8)},
});
