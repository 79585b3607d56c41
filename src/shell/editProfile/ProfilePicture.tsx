import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {ReadingOverlay} from '@/components/files/ReadingOverlay';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface ProfilePictureProps {
  /** URL of the image. If it is missing or broken, an icon is shown. */
  uri?: string;
  /** Name of the image field. `ReadingOverlay` shows a spinner while the image of this field is loading. */
  field: string;
  onPress: () => void;
}

/** The user's profile picture. Pressing it lets the user choose another one. */
export const ProfilePicture = ({uri, field, onPress}: ProfilePictureProps) => (
  <Touchable onPress={onPress} style={styles.area}>
    <View>
      <Portrait uri={uri} side={SIDE} />
      <ReadingOverlay field={field} style={styles.reading} />
      <View style={styles.mark}>
        <Glyph set="MaterialIcons" name="edit" size={normalize(16)} color="#fff" />
      </View>
    </View>
    <Text style={styles.label}>เลือกรูปโปรไฟล์</Text>
  </Touchable>
);

const SIDE = normalize(100);
const MARK = normalize(30);

const styles = StyleSheet.create({
  area: {alignSelf: 'center', alignItems: 'center', gap: normalize(4)},
  reading: {borderRadius: SIDE / 2},
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: color.bg,
    borderRadius: MARK / 2,
    backgroundColor: color.red_main,
  },
  label: {...fontStyle.Medium16, color: color.gray},
});
