import {StyleSheet, View} from 'react-native';
import {ButtonNumber} from '@/components/buttons/ButtonNumber';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface NumberButtonsProps {
  /** Number of buttons. */
  number: number;
  /** Index of the selected button. */
  checkActive: number;
  onSwitch: (index: number) => void;
  /** Indexes of the companies, illnesses or symptoms that are only partly filled in. */
  unfinished?: readonly number[];
  /**
   * Called to clear the selected company, illness or symptom. Only set if this one is incomplete and another one is
   * complete.
   */
  onRemove?: () => void;
}

/** Returns a component with numbered buttons that switch between several companies, illnesses or symptoms. */
const numberButtons =
  (title: string) =>
  ({number, checkActive, onSwitch, unfinished = [], onRemove}: NumberButtonsProps) => {
    const otherUnfinished = unfinished.filter((index) => index !== checkActive).map((index) => index + 1);
    return (
      <View style={styles.block}>
        <Text style={styles.title}>{title}</Text>
        <SeparatorComponent width="40%" />
        <Row role="radiogroup" aria-label={title} style={styles.numbers}>
          {[...Array(number).keys()].map((num) => (
            <ButtonNumber key={num} num={num} checkActive={checkActive} onPress={() => onSwitch(num)} />
          ))}
        </Row>
        {otherUnfinished.length > 0 && (
          <Text style={styles.hint}>{`${title} ${otherUnfinished.join(', ')} ยังกรอกไม่ครบ`}</Text>
        )}
        {onRemove && (
          <Touchable onPress={onRemove}>
            <Text style={styles.remove}>{`ไม่มี${title} ${checkActive + 1}`}</Text>
          </Touchable>
        )}
      </View>
    );
  };

export const CompanynumButton = numberButtons('บริษัทที่');
export const DiseaseNumButton = numberButtons('โรคที่');
export const NoticeNumButton = numberButtons('อาการที่');

const styles = StyleSheet.create({
  block: {alignItems: 'center', marginTop: normalize(16)},
  title: {...fontStyle.Medium20, color: color.red_main},
  numbers: {gap: normalize(16), marginTop: normalize(12)},
  hint: {...fontStyle.Medium16, marginTop: normalize(8), color: color.red_main},
  remove: {...fontStyle.Medium16, color: color.primary_black, textDecorationLine: 'underline'},
});
