/*
 * Lets the user step through the years one at a time, and reports the result only when the dialog
 * closes. The arrows change a local draft, `picked`, and each way of closing handled here passes
 * that draft to `onClose`, so there is no way to cancel. For example, if 2024 is displayed, two
 * presses on the lower arrow and one on the backdrop call `onClose(2026)`.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {ModalFrame} from '../ModalFrame';
import {calendarSize} from './calendarSize';

interface YearModalProps {
  visible: boolean;
  /** The year of the displayed month, which is preselected. */
  year: number;
  /** Called with the picked year to close the picker, for example when the user presses the backdrop. */
  onClose: (year: number) => void;
  colors: {changeYearModalColor: string; backgroundColor: string};
  /** Font family of the picked year. */
  fontFamily?: string;
}

/** The calendar's year picker. */
export function YearModal({visible, year, onClose, colors, fontFamily}: YearModalProps) {
  const [picked, setPicked] = useState(year);
  // Starts as `false`, so that a picker mounted already open also goes through the reset below.
  const [wasVisible, setWasVisible] = useState(false);
  // Resets the draft during rendering rather than in an effect, so React renders again before
  // showing anything and an old draft never flashes up. `wasVisible` has to be updated here too,
  // or the condition would stay true and rendering would loop. A change of `year` while the picker
  // stays open doesn't touch the draft.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    setPicked(year);
  }

  const tint = colors.changeYearModalColor;
  const arrow = (name: GlyphName<'Feather'>) => (
    <Glyph set="Feather" name={name} size={calendarSize(28)} color={tint} />
  );
  return (
    <ModalFrame visible={visible} onClose={() => onClose(picked)} onCovered={() => onClose(picked)} animation="zoom">
      <View style={[styles.card, {backgroundColor: colors.backgroundColor}]}>
        <Pressable role="button" aria-label="ปีก่อนหน้า" onPress={() => setPicked(picked - 1)} style={styles.step}>
          {arrow('chevron-up')}
          <Text style={styles.neighbour}>{picked - 1}</Text>
        </Pressable>
        <Text accessibilityLiveRegion="polite" style={[styles.year, {color: tint, fontFamily}]}>
          {picked}
        </Text>
        <Pressable role="button" aria-label="ปีถัดไป" onPress={() => setPicked(picked + 1)} style={styles.step}>
          <Text style={styles.neighbour}>{picked + 1}</Text>
          {arrow('chevron-down')}
        </Pressable>
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: calendarSize(200),
    paddingVertical: calendarSize(12),
    borderRadius: calendarSize(16),
    alignItems: 'center',
  },
  step: {alignSelf: 'stretch', alignItems: 'center', padding: calendarSize(8)},
  neighbour: {fontSize: calendarSize(22), color: '#8a8a8a'},
  year: {fontSize: calendarSize(44)},
});
