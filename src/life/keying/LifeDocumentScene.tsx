/*
 * Shows the logos of the life insurers and, below them, the files of the selected one, each with a
 * button that opens its path. Insurers and document sets arrive in one load, and until that has
 * succeeded `LoadState` takes the place of the whole content. Selecting an insurer sends no
 * request: the files are looked up by company name in the loaded sets on every render.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonDownload} from '@/components/buttons/ButtonDownload';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, Row} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {toList} from '@/core/forms/given';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_LIFE_DOCUMENT_FILES} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {height, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {fetchWithInsurers} from './fetchWithInsurers';
import {InsurerGrid} from './InsurerGrid';

/** The screen with the documents of the life insurers. */
const LifeDocumentScene = () => {
  // One load covers both requests, so the page never shows insurers whose documents are still on
  // their way, and a retry repeats both.
  const {result, load, ...loading} = useLoad(() => fetchWithInsurers(GET(GET_LIFE_DOCUMENT_FILES)));
  const {insurers = [], data: documentSets} = result ?? {};
  const [selected, setSelected] = useState<string>();
  // The first insurer counts as selected until the user presses one. Deriving this on each render
  // means that nothing has to be stored when the load finishes.
  const insurer = selected ?? insurers[0]?.company ?? '';
  // Also runs before anything is loaded, when `documentSets` is undefined, hence the inner
  // `toList`. The outer one covers an insurer without a set. `find` stops at the first match, so a
  // second set for the same company isn't shown.
  const files = toList(toList(documentSets).find(({company}) => company === insurer)?.files);

  const selectInsurer = (company: string) => {
    // Comes before the state change, so that the animation is set up when the list of files is
    // replaced.
    animationSlide();
    setSelected(company);
  };

  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      {result ? (
        <>
          <CardForm viewStyle={styles.insurers}>
            <HeadLine title="บริษัทประกันชีวิต" followText />
            <FadingScroll nestedScrollEnabled>
              <InsurerGrid
                insurers={insurers}
                selected={insurer}
                onSelect={selectInsurer}
                columns={3}
                dimmedOpacity={0.25}
              />
            </FadingScroll>
          </CardForm>
          <HeadLine title={`เอกสารของ${insurer}`} followText />
          {files.map(({filename, path}) => (
            <CardForm key={`${filename} ${path}`} padding={8}>
              <Row style={styles.row}>
                <Text style={styles.name}>{filename}</Text>
                <ButtonDownload aria-label={`ดาวน์โหลด ${filename}`} onPress={() => openLink(path)} />
              </Row>
            </CardForm>
          ))}
          {files.length === 0 && <EmptyComponent label="ไม่มีข้อมูลไฟล์" />}
        </>
      ) : (
        <LoadState {...loading} onRetry={load} />
      )}
    </ContentScrollView>
  );
};

export default screenWrapper()(LifeDocumentScene);

/**
 * The insurer card takes up at most half of `height`, which leaves room for the documents under a
 * long list of logos. The grid scrolls inside that card, and `nestedScrollEnabled` lets it do so
 * on Android within the scrolling page.
 */
const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  insurers: {maxHeight: height / 2, gap: normalize(8)},
  row: {gap: normalize(10)},
  name: {...fontStyle.Medium18, flex: 1, color: color.gray_input},
});
