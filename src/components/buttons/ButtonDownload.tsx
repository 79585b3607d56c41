/*
 * Draws a gradient button with an icon, pushed to the right by an automatic left margin.
 * `ButtonDownload` delegates to `AntButton` without a title, which leaves the icon alone and makes
 * the Thai word for "download" the default accessibility label.
 */
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {buttonStyles} from './buttonStyles';

interface ButtonDownloadProps {
  /**
   * Replaces the default `buttonStyles.button` instead of being merged with it.
   */
  style?: StyleProp<ViewStyle>;
  onPress?: OnPress;
  'aria-label'?: string;
}

interface AntButtonProps extends ButtonDownloadProps {
  /**
   * An empty title renders no `Text`, so the gap before the icon disappears too.
   */
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: GlyphName<'AntDesign'>;
}

/** A button at the right end of its row, with an optional title before the icon. The default icon is for downloads. */
export const AntButton = ({
  title = '',
  style = buttonStyles.button,
  textStyle = buttonStyles.label,
  icon = 'download',
  'aria-label': label = title || 'ดาวน์โหลด',
  onPress,
}: AntButtonProps) => (
  <Touchable onPress={onPress} style={styles.end} aria-label={label}>
    <Gradient colors={color.btn_main} style={[style, styles.corners]}>
      {title !== '' && <Text style={textStyle}>{title}</Text>}
      <Glyph set="AntDesign" name={icon} size={normalize(20)} color="#fff" />
    </Gradient>
  </Touchable>
);

/** A square download button that shows only the icon. */
export const ButtonDownload = ({style = buttonStyles.button, ...props}: ButtonDownloadProps) => (
  <AntButton {...props} style={[style, styles.square]} />
);

/**
 * The styles apply in the order caller, `square`, `corners`, so a caller can't change the download
 * button's size or the corner radius.
 */
const styles = StyleSheet.create({
  end: {marginLeft: 'auto'},
  corners: {borderRadius: normalize(5)},
  square: {width: normalize(45), height: normalize(45), paddingHorizontal: 0},
});
