/*
 * Draws a row with an icon and a title on the left and a link with an arrow on the right. Only the
 * link reacts to presses. It calls the caller's handler if there is one and otherwise navigates.
 */
import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row, Touchable} from '@/components/layout';
import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {PictureSource} from '@/core/types/form';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface MyCouponBoxProps {
  ic: PictureSource;
  title: string;
  /** The text of the link. */
  titleRight: string;
  /**
   * Required even if `PressFunction` is given, though it then has no effect. The type limits it to
   * known route names.
   */
  routeTo: RouteName;
  /** Called when the link is pressed, instead of opening `routeTo`. */
  PressFunction?: () => void;
}

/** A row with a title and a link to another screen. */
export const MyCouponBox = ({ic, title, titleRight, routeTo, PressFunction}: MyCouponBoxProps) => (
  <Row justifyContent="space-between" style={styles.row}>
    <Row style={styles.caption}>
      <ImageComponent source={ic} resizeMode="stretch" style={styles.icon} />
      <Text style={styles.title}>{title}</Text>
    </Row>
    <Touchable role="link" onPress={PressFunction ?? (() => route(routeTo))} style={styles.link}>
      <Text style={styles.linkText}>{titleRight}</Text>
      <Glyph set="Feather" name="chevron-right" size={normalize(18)} color={color.red_main} />
    </Touchable>
  </Row>
);

/**
 * Only the caption and its title may shrink. A long title therefore wraps, while the link beside
 * it keeps its full width.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(8)},
  caption: {flexShrink: 1, gap: normalize(8)},
  icon: {width: normalize(30), height: normalize(25)},
  title: {...fontStyle.Bold16, flexShrink: 1, color: color.gray},
  link: {flexDirection: 'row', alignItems: 'center'},
  linkText: {...fontStyle.Bold16, color: color.red_main},
});
