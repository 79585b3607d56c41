import {observer} from 'mobx-react-lite';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {isReadingPicture} from '@/core/device/readingPictures';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';

interface ReadingOverlayProps {
  field: string;
  /** Shows only the spinner, without text, to save space. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

const READING = 'กำลังอ่านรูปภาพ';

/** A spinner over the tile of a field whose image is loading. The tile can still be pressed to pick another image. */
export const ReadingOverlay = observer(({field, isSmall, style}: ReadingOverlayProps) =>
  isReadingPicture(field) ? (
    <View aria-live="polite" style={[styles.cover, style]}>
      <Spinner color={color.red_main} aria-label={isSmall ? READING : undefined} />
      {!isSmall && <Text style={styles.text}>{READING}</Text>}
    </View>
  ) : null,
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    padding: normalize(2),
    backgroundColor: '#fff',
    pointerEvents: 'none',
  },
  text: {...fontStyle.Medium16, color: color.black2, textAlign: 'center'},
});
