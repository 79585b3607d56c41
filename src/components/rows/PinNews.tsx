import {StyleSheet} from 'react-native';
import {Carousel} from '@/components/display/Carousel';
import {PADDING, Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {NewsItem} from '@/core/records/home';
import {normalize, width} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

const HEIGHT = normalize(40);
const PIN = normalize(15);
const GAP = normalize(8);
/** The margin of the compact tiles in the home menu, so that the ticker is aligned with them. */
const MARGIN = normalize(5);

/** The ticker of pinned news. */
export const PinNews = ({data}: {data: readonly Pick<NewsItem, 'title' | 'description'>[]}) => (
  <Row justifyContent="flex-start" style={styles.row}>
    <Glyph set="FontAwesome" name="thumb-tack" size={PIN} color="#fff" />
    <Carousel
      data={data}
      width={width - 2 * (PADDING + MARGIN) - PIN - 3 * GAP}
      height={HEIGHT}
      layout="column"
      interval={3000}
      renderItem={({title, description}) => (
        <Touchable role="link" disabled={!description} onPress={() => openLink(description)} style={styles.item}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
        </Touchable>
      )}
    />
  </Row>
);

const styles = StyleSheet.create({
  // The background colour keeps the white text readable where the red background of the home screen fades out.
  row: {
    gap: GAP,
    marginVertical: GAP,
    marginHorizontal: MARGIN,
    paddingHorizontal: GAP,
    borderRadius: BORDER_RADIUS,
    backgroundColor: 'rgba(228, 47, 58, 0.8)',
  },
  item: {flex: 1, justifyContent: 'center', paddingVertical: 0},
  title: {fontSize: size.s18, color: '#fff'},
});
