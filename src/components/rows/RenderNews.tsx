/*
 * Renders one news item as a pressable banner that opens the item's link. The classic design puts
 * the title below the image, and the other design shows the image alone. `CarouselNews` derives
 * its own height and its placeholder from the two exported sizes, so a change to them affects
 * both.
 */
import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {NewsItem} from '@/core/records/home';
import {normalize, verticalScale, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

/** Height of the banners. On tablets, the minimum keeps the images from being cropped too much. */
export const NEWS_HEIGHT = Math.max(verticalScale(115), normalize(100));

/** Horizontal margin of the banners. */
export const NEWS_MARGIN = normalize(20);

interface RenderNewsProps {
  /**
   * `description` holds the URL to open, and an item without one can't be pressed. `title` is also
   * the accessibility label, as the plain design shows no text.
   */
  item: NewsItem;
  index?: number;
  classicDesign?: boolean;
}

/** A card in the news carousel. */
export const RenderNews = ({item, classicDesign = true}: RenderNewsProps) => (
  <CardForm padding={0} viewStyle={[styles.card, !classicDesign && styles.plain]}>
    <Touchable
      role="link"
      aria-label={item.title}
      disabled={!item.description}
      onPress={() => openLink(item.description)}
      style={styles.area}
    >
      <ImageComponent
        source={{uri: item.image}}
        resizeMode="cover"
        style={classicDesign ? styles.classicPicture : styles.picture}
      />
      {classicDesign && (
        <Text style={styles.title} numberOfLines={1}>
          {item.title}
        </Text>
      )}
    </Touchable>
  </CardForm>
);

/**
 * In the plain design, two margins of 2.5 and `NEWS_HEIGHT` add up to the carousel's `NEWS_HEIGHT
 * + verticalScale(5)`. In the classic design, the image (120), the card's margins (2 × 6) and the
 * title have to fit into the carousel's 160, which leaves about 28 for the title.
 */
const styles = StyleSheet.create({
  card: {width: width - 2 * NEWS_MARGIN, margin: normalize(6)},
  // Together with the image, these margins fill the height of the carousel.
  plain: {marginVertical: verticalScale(2.5)},
  area: {paddingVertical: 0},
  picture: {width: '100%', height: NEWS_HEIGHT, borderRadius: BORDER_RADIUS},
  classicPicture: {
    width: '100%',
    height: normalize(120),
    borderTopLeftRadius: BORDER_RADIUS,
    borderTopRightRadius: BORDER_RADIUS,
  },
  title: {
    padding: normalize(4),
    fontFamily: fontType.medium,
    fontSize: size.s16,
    color: color.gray_2,
    textAlign: 'center',
  },
});
