/*
 * Shows a tile with two separate touch areas: the large one asks the parent to upload an image,
 * and the small one opens help. The tile itself neither picks nor reads an image; it passes `refe`
 * to `onUpload` and to the reading overlay, so both refer to the same field. Once the parent
 * supplies a `preview`, the image replaces the icon, and a request to check the data replaces the
 * title.
 */
import {type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {ReadingOverlay} from '@/components/files/ReadingOverlay';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {memoField} from '@/kit/base/memoField';
import {attachmentLabel} from '@/kit/base/PickedFileView';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface CardOCRProps {
  /**
   * Still part of the accessible label after the preview has replaced it on screen.
   */
  title: string;
  icon: ImageSourcePropType;
  /** The last image that was scanned successfully. */
  preview?: {uri: string} | null;
  /** The `ref` of the field that the image belongs to. */
  refe: string;
  /**
   * The help link is a sibling of the upload area and is rendered after it, so it lies on top and
   * pressing it doesn't start an upload.
   */
  onHelp?: () => void;
  /**
   * Receives an object with the field's `ref`, not the bare string.
   */
  onUpload?: (field: {ref: string}) => void;
}

/** A tile for scanning a document. The text recognised in the image is filled into the form. */
export const CardOCR = memoField(({title, icon, preview, refe, onHelp, onUpload}: CardOCRProps) => (
  <View style={styles.tile}>
    <Touchable onPress={() => onUpload?.({ref: refe})} style={styles.area} aria-label={attachmentLabel(title, preview)}>
      <ImageComponent source={preview ? {uri: preview.uri} : icon} style={preview ? styles.preview : styles.icon} />
      <Text style={styles.text}>{preview ? '*กรุณาตรวจสอบความถูกต้องของข้อมูลทุกครั้ง' : title}</Text>
    </Touchable>
    <ReadingOverlay field={refe} />
    <Touchable onPress={() => onHelp?.()} style={styles.help}>
      <Glyph set="AntDesign" name="question-circle" size={normalize(16)} color={color.red_coupon} />
      <Text style={styles.helpText}>วิธีใช้งาน</Text>
    </Touchable>
  </View>
));

/**
 * The tile's height is only a minimum. With a preview, the area needs at least 28 + 100 + 10 = 138
 * before scaling, without the gap and text, so the tile grows beyond 110.
 */
const styles = StyleSheet.create({
  tile: {
    width: '100%',
    minHeight: normalize(110),
    marginTop: normalize(15),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#F14D51',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#FFF5F5',
    overflow: 'hidden',
  },
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(6),
    // Leaves space for the help link above the image.
    paddingTop: normalize(28),
    paddingBottom: normalize(10),
    paddingHorizontal: normalize(10),
  },
  icon: {width: normalize(50), height: normalize(50)},
  preview: {width: normalize(250), height: normalize(100)},
  text: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
  help: {
    position: 'absolute',
    top: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(4),
    paddingHorizontal: normalize(8),
  },
  helpText: {fontSize: size.s16, color: color.gray},
});
