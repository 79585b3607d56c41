import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {headTextStyle} from '@/components/display/textStyles';
import {ButtonShare} from '@/components/files/ButtonShare';
import {ButtonShareBlue} from '@/components/files/ButtonShareBlue';
import {PdfScroll} from '@/components/files/PdfScroll';
import {CardForm, Row, Touchable} from '@/components/layout';
import {Pager} from '@/components/pickers/Pager';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {isPdf} from '@/core/lib/files';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';

interface CardInsurerFilesProps {
  /** URLs of the files, which may be data URLs. */
  files?: readonly string[];
  flow?: string;
  /** Adds a share button next to the save button. Quotations (`flow` "NEW" or "CODE") have neither. */
  shared?: boolean;
  /** Called with the index of the quotation that the user turns to. Not called for other files. */
  getIndex?: (page: number) => void;
}

interface FileDotsProps {
  count: number;
  current: number;
  onPress: (index: number) => void;
}

/** One dot per file. Pressing a dot shows its file. */
const FileDots = ({count, current, onPress}: FileDotsProps) => (
  <Row style={styles.dots}>
    {Array.from({length: count}, (_, index) => (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is identified by its index
        key={index}
        aria-label={`ไฟล์ที่ ${index + 1} จาก ${count}`}
        {...ariaCurrent(index === current)}
        onPress={() => onPress(index)}
        style={styles.dotArea}
      >
        <View style={[styles.dot, index === current && styles.active]} />
      </Touchable>
    ))}
  </Row>
);

/** An image or a PDF. If a PDF isn't in view, only its first page is rendered. */
const InsurerFile = ({uri, isInView}: {uri: string; isInView: boolean}) =>
  isPdf(uri) ? (
    <PdfScroll source={uri} page={isInView ? undefined : 1} />
  ) : (
    <ImageComponent source={{uri}} style={styles.picture} />
  );

/** A card that shows quotations or files from insurers, one per page. */
export const CardInsurerFiles = screenWrapper()(
  ({files = [], flow, shared = false, getIndex, openFlashMessage}: CardInsurerFilesProps & ScreenProps) => {
    const [page, setPage] = useState(0);
    const [width, setWidth] = useState(0);
    const isQuotation = flow === 'NEW' || flow === 'CODE';
    const Buttons = shared ? ButtonShareBlue : ButtonShare;

    const turnTo = (next: number) => {
      setPage(next);
      if (isQuotation) getIndex?.(next);
    };

    return (
      <CardForm viewStyle={isQuotation && styles.wide}>
        {!isQuotation && (
          <Row style={styles.head}>
            <Text style={[headTextStyle, styles.title]}>ไฟล์ที่ประกันแนบมา</Text>
            <Buttons getUri={() => files[page]} openFlashMessage={openFlashMessage} />
          </Row>
        )}
        {files.length > 0 && (
          // In browsers, the width is 0 while another screen covers the card. Keeps the last width, as the files would
          // otherwise be removed, and loaded again when the user returns.
          <View onLayout={({nativeEvent}) => setWidth((last) => nativeEvent.layout.width || last)}>
            {/* Above the files, as the dots would be off-screen below them. */}
            <FileDots count={files.length} current={page} onPress={turnTo} />
            {width > 0 && (
              <Pager
                count={files.length}
                page={page}
                width={width}
                onChange={turnTo}
                renderPage={(index) => (
                  <View style={{height: normalize(500), justifyContent: 'center'}}>
                    {/* The adjacent files are rendered too, as they become visible during a swipe. */}
                    {Math.abs(index - page) <= 1 && <InsurerFile uri={files[index]} isInView={index === page} />}
                  </View>
                )}
              />
            )}
          </View>
        )}
      </CardForm>
    );
  },
);

const styles = StyleSheet.create({
  head: {gap: normalize(8)},
  // The title keeps its width. The buttons get the remaining space.
  title: {flexShrink: 0},
  wide: {paddingHorizontal: normalize(4)},
  picture: {alignSelf: 'center', width: '100%', maxWidth: normalize(400), height: normalize(400)},
  dots: {flexWrap: 'wrap'},
  dotArea: {paddingVertical: normalize(12), paddingHorizontal: normalize(6)},
  dot: {width: normalize(8), height: normalize(8), borderRadius: normalize(4), backgroundColor: color.place},
  active: {backgroundColor: color.red_main},
});
