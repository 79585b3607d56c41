import {StyleSheet} from 'react-native';
import {DateFilterChip, type DateFilterProps} from '@/components/buttons/DateFilterChip';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {HeadLine, type HeadLineProps} from './HeadLine';

interface HeadLineDateProps extends Omit<HeadLineProps, 'right'>, DateFilterProps {
  onChangeText?: (refs: string, date?: Date) => void;
}

/** A title with a chip for filtering a list by day. */
export const HeadLineDate = ({
  refs,
  value,
  titleDate,
  lineWidth = '50%',
  onChangeText,
  ...heading
}: HeadLineDateProps) => (
  <Row justifyContent="space-between">
    <HeadLine {...heading} lineWidth={lineWidth} />
    <DateFilterChip
      refs={refs}
      value={value}
      titleDate={titleDate}
      tint={color.primary_black}
      style={[heading.viewStyle, styles.chip]}
      onChange={onChangeText}
    />
  </Row>
);

const styles = StyleSheet.create({chip: {borderWidth: 1, borderRadius: normalize(5)}});
