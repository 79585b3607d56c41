import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import type {Fold} from './useFold';

const MORE = 'ดูรายละเอียดเพิ่มเติม';

interface FoldToggleProps {
  fold: Fold;
  tint: string;
  /** Label while the details are visible. By default, the label doesn't change. */
  expandedLabel?: string;
}

/** A toggle inside a card that shows and hides the card's details. */
export const FoldToggle = ({fold: {isOpen, toggle}, tint, expandedLabel = MORE}: FoldToggleProps) => (
  <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.row}>
    <Text style={{fontSize: size.s18, color: tint}}>{isOpen ? expandedLabel : MORE}</Text>
    <Glyph set="Entypo" name={isOpen ? 'chevron-up' : 'chevron-down'} size={normalize(18)} color={tint} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: normalize(4)},
});
