/*
 * Shows one cover as a label, the selected amount in baht and a field for choosing another amount.
 * The amount is read from `screen.values` and changed through `FormFields` on the same `screen`,
 * so the text follows the selection without any local state.
 */
import {StyleSheet, View} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import type {CoverageChoice} from '@/constants/motor/coverageChoices';
import {bahtText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface CoverageRowProps {
  /**
   * `ref` is the key of the amount in `screen.values`, and `option` describes the field that edits
   * it.
   */
  choice: CoverageChoice;
  screen: FormScreen;
  /** Whether the explanation of the cover is shown. */
  isExplained: boolean;
  /**
   * The parent holds the open state, which lets it close one explanation when another opens.
   */
  onToggle: () => void;
}

/** A cover of a plan, with the amounts that the user can select. */
export const CoverageRow = ({choice, screen, isExplained, onToggle}: CoverageRowProps) => (
  <View style={[styles.row, isExplained && styles.raised]}>
    <Row justifyContent="space-between">
      <View>
        {isExplained && (
          <View style={styles.bubble}>
            <Text style={styles.tooltip}>{choice.tooltip}</Text>
          </View>
        )}
        <Touchable aria-expanded={isExplained} onPress={onToggle} style={styles.label}>
          <Text style={styles.labelText}>{`• ${choice.label}`}</Text>
          <Glyph set="AntDesign" name="question-circle" size={size.s16} color={color.primary} />
        </Touchable>
      </View>
      <Text style={styles.value}>{bahtText(screen.values[choice.ref])}</Text>
    </Row>
    <FormFields form={[{...choice.option, btnStyle: styles.amount}]} screen={screen} />
  </View>
);

/**
 * The bubble is positioned absolutely with its bottom at the top of the label, so it takes no
 * space and extends beyond the row; `raised` lifts that row above its neighbours while the bubble
 * is open. Amounts have a basis of 30%: three take up 90% of the width and grow into the rest,
 * while a fourth would need 120%.
 */
const styles = StyleSheet.create({
  row: {marginTop: normalize(10)},
  raised: {zIndex: 1},
  label: {flexDirection: 'row', alignItems: 'center', gap: normalize(6), paddingVertical: normalize(2)},
  labelText: {fontFamily: fontType.medium, fontSize: size.s18, color: color.gray_input},
  value: {fontFamily: fontType.bold, fontSize: size.s18, color: color.black},
  amount: {flexBasis: '30%', flexGrow: 1, paddingHorizontal: 0},
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    width: normalize(260),
    padding: normalize(8),
    borderRadius: normalize(8),
    backgroundColor: color.gray_input,
  },
  tooltip: {fontSize: size.s16, color: '#fff'},
});
