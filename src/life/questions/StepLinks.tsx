import {StyleSheet, View} from 'react-native';
import {DisabledButtonArea} from '@/components/buttons/NextButton';
import {ContentFoot, Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface StepLinksProps {
  hasPrevious: boolean;
  hasNext: boolean;
  /** Whether the current question is answered. Only then can the user go to the next one. */
  isAnswered?: boolean;
  onMove: (by: 1 | -1) => void;
  /** Called when the user presses the disabled link to the next question, to show which answer is missing. */
  showMissing: () => void;
}

const Chevron = ({to}: {to: 'left' | 'right'}) => (
  <Glyph set="Entypo" name={`chevron-${to}`} size={normalize(22)} color={color.red_main} />
);

/** Links to the previous and the next question. They stay visible while the user scrolls. */
export function StepLinks({hasPrevious, hasNext, isAnswered = false, onMove, showMissing}: StepLinksProps) {
  const canContinue = hasNext && isAnswered;
  return (
    <ContentFoot>
      <Row justifyContent="space-between">
        <Touchable
          disabled={!hasPrevious}
          onPress={() => onMove(-1)}
          style={[styles.link, !hasPrevious && styles.disabled]}
        >
          <Chevron to="left" />
          <Text style={styles.label}>ข้อก่อนหน้า</Text>
        </Touchable>
        <View>
          <Touchable
            disabled={!canContinue}
            onPress={() => onMove(1)}
            style={[styles.link, !canContinue && styles.disabled]}
          >
            <Text style={styles.label}>ข้อต่อไป</Text>
            <Chevron to="right" />
          </Touchable>
          {hasNext && !isAnswered && <DisabledButtonArea onPress={showMissing} />}
        </View>
      </Row>
    </ContentFoot>
  );
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', minHeight: normalize(44), paddingHorizontal: normalize(8)},
  label: {...fontStyle.Bold18, color: color.red_main},
  disabled: {opacity: 0.5},
});
