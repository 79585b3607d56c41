/*
 * Offers saving and sharing as two buttons with one shared busy state. A press hands its callback
 * to `run`, and `Pending` covers the pair until the promise settles. The callbacks report success
 * or failure themselves, as their results are ignored here.
 */
import {StyleSheet} from 'react-native';
import {ButtonPrimary} from '@/components/buttons/ButtonPrimary';
import {buttonStyles} from '@/components/buttons/buttonStyles';
import {Pending} from '@/components/display/Pending';
import {Row, Touchable} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** The functions that the buttons call. Both buttons are disabled until the returned promise has settled. */
interface SaveAndShareButtonsProps {
  /**
   * Must return the promise of the whole operation. If it resolved early, the buttons would accept
   * another press while the file was still being saved.
   */
  onSave: () => Promise<unknown>;
  onShare: () => Promise<unknown>;
}

/** Buttons for saving and sharing a file, at the right end of a heading. */
export function SaveAndShareButtons({onSave, onShare}: SaveAndShareButtonsProps) {
  // The action is an argument of `run`, so a single `useBusy` serves both buttons and a running
  // save also blocks sharing.
  const {isBusy, run} = useBusy((action: () => Promise<unknown>) => action());
  return (
    <Pending isPending={isBusy} isFilling>
      <Row justifyContent="flex-end" style={styles.row}>
        <ButtonPrimary
          title="บันทึกภาพ"
          onPress={() => run(onSave)}
          touchStyle={styles.fitting}
          btnStyle={buttonStyles.small}
          textStyle={styles.label}
        />
        <Touchable onPress={() => run(onShare)}>
          <Row style={[buttonStyles.button, styles.share, buttonStyles.small]}>
            <Glyph set="Ionicons" name="share-social" size={normalize(18)} color="#fff" />
            <Text style={[buttonStyles.label, styles.label]}>แชร์</Text>
          </Row>
        </Touchable>
      </Row>
    </Pending>
  );
}

const styles = StyleSheet.create({
  row: {gap: normalize(8)},
  share: {backgroundColor: color.primary},
  fitting: {width: 'auto'},
  label: {fontSize: size.s18},
});
