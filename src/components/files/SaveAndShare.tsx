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
  /** For a row that has a title as well. */
  isSmall?: boolean;
}

/** The two buttons of a file, at the end of their row. */
export const SaveAndShare = ({onSave, onShare, isSmall = false}: SaveAndShareProps) => (
  <Row justifyContent="flex-end" style={styles.row}>
    <ButtonPrimary
      title="บันทึกภาพ"
      width="50%"
      onPress={onSave}
      {...(isSmall && {touchStyle: styles.fitting, btnStyle: face.small, textStyle: styles.smallLabel})}
    />
    <Touchable onPress={onShare}>
      <Row style={[face.button, styles.share, isSmall && face.small]}>
        <Glyph set="Ionicons" name="share-social" size={normalize(18)} color="#fff" />
        <Text style={[face.label, isSmall && styles.smallLabel]}>แชร์</Text>
      </Row>
    </Touchable>
  </Row>
);

const styles = StyleSheet.create({
  row: {flex: 1, gap: normalize(8)},
  share: {backgroundColor: color.primary},
  fitting: {width: 'auto'},
  smallLabel: {fontSize: size.s18},
});
