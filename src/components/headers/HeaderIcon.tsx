import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LineComponent} from '@/components/display/LineComponent';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface HeaderIconProps {
  title?: string;
  image?: ImageSourcePropType;
  /** Width and height of the image. */
  w?: number;
  h?: number;
}

const Title = ({title}: HeaderIconProps) =>
  title ? (
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  ) : null;

/** A title next to a small image. Both are optional. */
export const HeaderIcon = ({title, image, w = 40, h = 40}: HeaderIconProps) => (
  <Row justifyContent="flex-start">
    {image && <ImageComponent source={image} style={[styles.picture, {width: normalize(w), height: normalize(h)}]} />}
    <Title title={title} />
  </Row>
);

/** A title with a round image and an underline. */
export const HeaderRoundedIcon = ({title, image, w = 40, h = 40}: HeaderIconProps) => (
  <Row justifyContent="flex-start">
    {image && (
      <ImageComponent
        source={image}
        resizeMode="cover"
        style={[styles.picture, {width: normalize(w), height: normalize(h), borderRadius: normalize(w / 2)}]}
      />
    )}
    <View style={styles.column}>
      <Title title={title} />
      <LineComponent width="50%" lineStyle={styles.line} />
    </View>
  </Row>
);

const styles = StyleSheet.create({
  picture: {marginRight: normalize(10)},
  title: {flexShrink: 1, fontFamily: fontType.black, fontSize: size.s22, color: color.red_main},
  column: {flexShrink: 1},
  line: {marginTop: normalize(3)},
});
