/*
 * Lays out a save button and a share button at the right end of a row and passes presses straight
 * to the caller. It keeps no state and shows no progress, so any waiting or error message is up to
 * the functions it is given.
 */
import {StyleSheet} from 'react-native';
import {ButtonPrimary} from '@/components/buttons/ButtonPrimary';
import {face} from '@/components/buttons/face';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface SaveAndShareProps {
  onSave: () => void;
  onShare: () => void;
}

/** The two buttons of a file, at the end of the row that its title begins. */
export const SaveAndShare = ({onSave, onShare}: SaveAndShareProps) => (
  <Row justifyContent="flex-end" style={styles.row}>
    <ButtonPrimary
      title="บันทึกภาพ"
      onPress={onSave}
      touchStyle={styles.fitting}
      btnStyle={face.small}
      textStyle={styles.label}
    />
    <Touchable onPress={onShare}>
      <Row style={[face.button, styles.share, face.small]}>
        <Glyph set="Ionicons" name="share-social" size={normalize(18)} color="#fff" />
        <Text style={[face.label, styles.label]}>แชร์</Text>
      </Row>
    </Touchable>
  </Row>
);

/**
 * `flex: 1` lets the row take the width that the title leaves, which is what gives `flex-end` room
 * to push the buttons to the right.
 */
const styles = StyleSheet.create({
  row: {flex: 1, gap: normalize(8)},
  share: {backgroundColor: color.primary},
  fitting: {width: 'auto'},
  label: {fontSize: size.s18},
});
