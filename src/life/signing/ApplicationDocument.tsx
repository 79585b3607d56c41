/*
 * Shows a PDF one page at a time above the page buttons and a zoom button. The page number and
 * count are shared: the viewer reports the count, and the buttons choose the page that the viewer
 * shows next.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {AntButton} from '@/components/buttons/ButtonDownload';
import {ButtonPage} from '@/components/buttons/ButtonPage';
import {CardForm, Row} from '@/components/layout';
import {PdfView} from '@/platform/PdfView';

/** The application to be signed, page by page. The user can enlarge it. */
export function ApplicationDocument({source}: {source: string}) {
  // Kept outside the viewer, which is remounted for each new `source`, so the reader's place
  // survives. A reported count limits it: on page 5, a document with 3 pages leads to page 3.
  const [{page, count}, setPages] = useState({page: 1, count: 1});
  const [isLarge, setLarge] = useState(false);
  return (
    <>
      <CardForm padding={0} viewStyle={styles.paper}>
        <ScrollView horizontal contentContainerStyle={isLarge ? styles.large : styles.whole}>
          <PdfView
            key={source}
            source={source}
            page={page}
            onPages={(pageCount) => setPages((before) => ({page: Math.min(before.page, pageCount), count: pageCount}))}
          />
        </ScrollView>
      </CardForm>
      <Row>
        <ButtonPage page={page} maxPage={count} onChangePage={(next) => setPages({page: next, count})} />
        <AntButton
          title={isLarge ? 'ย่อเอกสาร' : 'ขยายเอกสาร'}
          icon={isLarge ? 'zoom-out' : 'zoom-in'}
          onPress={() => setLarge(!isLarge)}
        />
      </Row>
    </>
  );
}

/**
 * Enlarging doubles the width of the scrolled content, which the horizontal `ScrollView` then lets
 * the user move sideways.
 */
const styles = StyleSheet.create({
  paper: {overflow: 'hidden'},
  whole: {width: '100%'},
  large: {width: '200%'},
});
