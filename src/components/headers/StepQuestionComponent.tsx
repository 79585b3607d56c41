import {Fragment} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface StepQuestionProps {
  step?: number;
  /** Number of questions. */
  limit?: number;
  /** One record per question. `fill` tells whether the question has been answered. */
  data?: readonly {fill?: boolean}[];
}

/**
 * Returns up to three question numbers to show. The current one is in the middle, unless it is the first or the last.
 */
export function visibleQuestionNumbers(step: number, limit: number): number[] {
  const first = Math.max(1, Math.min(step - 1, limit - 2));
  return Array.from({length: Math.min(3, Math.max(0, limit))}, (_, index) => first + index);
}

/** A progress indicator for a series of questions. Answered ones have a check mark, except for the current one. */
export const StepQuestionComponent = ({step = 1, limit = 20, data = []}: StepQuestionProps) => (
  <View style={styles.row}>
    {visibleQuestionNumbers(step, limit).map((number, index) => {
      const isCurrent = number === step;
      const isAnswered = !isCurrent && data[number - 1]?.fill;
      return (
        <Fragment key={number}>
          {index > 0 && <View style={styles.bar} />}
          <View style={[styles.circle, isCurrent && styles.current]} accessible aria-label={`ข้อ ${number}`}>
            {isAnswered ? (
              <Image
                source={require('@/resource/icons/life/redCorrect.png')}
                style={styles.tick}
                resizeMode="contain"
              />
            ) : (
              <Text style={[styles.number, isCurrent && styles.currentNumber]}>{number}</Text>
            )}
          </View>
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  circle: {
    width: normalize(40),
    height: normalize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.red_main,
    borderRadius: normalize(20),
  },
  current: {backgroundColor: color.red_main},
  number: {fontFamily: fontType.bold, fontSize: size.label, lineHeight: normalize(32), color: color.red_main},
  currentNumber: {color: '#fff'},
  tick: {width: normalize(20), height: normalize(20)},
  bar: {width: normalize(24), height: normalize(4), borderWidth: 1, borderColor: color.red_main},
});
