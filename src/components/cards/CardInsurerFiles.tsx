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
import {ariaPresent} from '@/platform/ariaPresent';
import {Text} from '@/platform/Text';

interface CardInsurerFilesProps {
  /** Web addresses. */
  files?: readonly string[];
  flow?: string;
  /** Offers to share the file as well. */
  shared?: boolean;
  /** The user has turned to another offer. */
  getIndex?: (page: number) => void;
}

/** The papers that an insurer has attached, one to a page. */
export const CardInsurerFiles = screenWrapper()(
  ({files = [], flow, shared = false, getIndex, openFlashMessage}: CardInsurerFilesProps & ScreenProps) => {
    const [page, setPage] = useState(0);
    const [width, setWidth] = useState(0);
    const isQuotation = flow === 'NEW' || flow === 'CODE';
    const Buttons = shared ? ButtonShareBlue : ButtonShare;

    const turn = (next: number) => {
      setPage(next);
      if (isQuotation) getIndex?.(next);
    };
    const paper = (index: number) => {
      const uri = files[index];
      // Its neighbours are there before a swipe has ended, as far as they are seen.
      if (Math.abs(index - page) > 1) return null;
      if (!isPdf(uri)) return <ImageComponent source={{uri}} style={styles.picture} />;
      return <PdfScroll source={uri} page={index === page ? undefined : 1} />;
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
          <View onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
            {/* Below, they would lie out of sight. */}
            <Row style={styles.dots}>
              {files.map((_, index) => (
                <Touchable
                  // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
                  key={index}
                  aria-label={`ไฟล์ที่ ${index + 1} จาก ${files.length}`}
                  {...ariaPresent(index === page)}
                  onPress={() => turn(index)}
                  style={styles.dotArea}
                >
                  <View style={[styles.dot, index === page && styles.active]} />
                </Touchable>
              ))}
            </Row>
            {width > 0 && (
              <Pager
                count={files.length}
                page={page}
                width={width}
                onChange={turn}
                renderPage={(index) => (
                  <View style={{height: normalize(500), justifyContent: 'center'}}>{paper(index)}</View>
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
  // The buttons take what it leaves.
  title: {flexShrink: 0},
  wide: {paddingHorizontal: normalize(4)},
  picture: {alignSelf: 'center', width: '100%', maxWidth: normalize(400), height: normalize(400)},
  dots: {flexWrap: 'wrap'},
  dotArea: {paddingVertical: normalize(12), paddingHorizontal: normalize(6)},
  dot: {width: normalize(8), height: normalize(8), borderRadius: normalize(4), backgroundColor: color.place},
  active: {backgroundColor: color.red_main},
});
