import {StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size as textSize} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {pieSlices} from './pieSlices';
import type {YearFigures} from './policyYearAmounts';
import {FACT_TEXT_SIZE, PAID_COLOR, PAYBACK_COLOR} from './summaryLook';

const SIZE = normalize(isTablet ? 132 : 160);
const OUTER = (SIZE / 2) * 0.95;
const STROKE = OUTER * 0.45;
const RADIUS = OUTER - STROKE / 2;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const REST_COLOR = '#F7F7F7';
const TEXT_SIZE = isTablet ? textSize.s14 : textSize.s18;
const LABEL = {width: TEXT_SIZE * 2, height: TEXT_SIZE * 1.1};

/**
 * Returns the position of a label's top left corner.
 * @param turn position of the label's centre on the ring: 0 at the top, 0.25 on the right
 */
const placeAt = (turn: number) => ({
  left: SIZE / 2 + RADIUS * Math.sin(2 * Math.PI * turn) - LABEL.width / 2,
  top: SIZE / 2 - RADIUS * Math.cos(2 * Math.PI * turn) - LABEL.height / 2,
});

/** Pie chart with the premiums and the cash-backs that are paid up to the selected year. */
export function SharePie({figures}: {figures: YearFigures}) {
  const [rest, paid, back] = pieSlices(figures.premium_percentage, figures.payback_percentage);
  const labelled = [
    {...paid, tint: PAID_COLOR},
    {...back, tint: PAYBACK_COLOR},
  ];
  return (
    <View style={styles.pie}>
      <Svg width={SIZE} height={SIZE} style={styles.turned} aria-hidden>
        {[{...rest, tint: REST_COLOR}, ...labelled]
          .filter(({length}) => length > 0)
          .map(({length, start, tint}) => (
            <Circle
              key={tint}
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RADIUS}
              fill="none"
              stroke={tint}
              strokeWidth={STROKE}
              strokeDasharray={[length * CIRCUMFERENCE, CIRCUMFERENCE]}
              strokeDashoffset={-start * CIRCUMFERENCE}
            />
          ))}
      </Svg>
      {labelled
        .filter(({share}) => share > 0)
        .map(({share, length, label, tint}) => {
          const isWiderThanSlice = length * CIRCUMFERENCE < LABEL.width;
          return (
            <View
              key={tint}
              style={[styles.label, placeAt(label), isWiderThanSlice && [styles.wide, {backgroundColor: tint}]]}
            >
              <Text style={styles.share}>{`${share}%`}</Text>
            </View>
          );
        })}
      <View style={styles.middle}>
        <Text style={styles.year}>กรมธรรม์ปีที่</Text>
        <Text style={styles.year}>{figures.sumYear}</Text>
      </View>
    </View>
  );
}

/** Legend for the premiums and the cash-backs in the pie chart. */
export const PieLegend = () => (
  <View style={styles.legend}>
    {[
      ['เบี้ยประกันภัยรวมสะสม', PAID_COLOR],
      ['เงินจ่ายคืน', PAYBACK_COLOR],
    ].map(([meaning, backgroundColor]) => (
      <View key={meaning} style={styles.meaning}>
        <View style={[styles.box, {backgroundColor}]} />
        <Text style={styles.text}>{meaning}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pie: {width: SIZE, height: SIZE, alignSelf: 'center'},
  // Lets the pie start at the top, as SVG circles start on the right.
  turned: {transform: [{rotate: '-90deg'}]},
  label: {
    ...LABEL,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: LABEL.height / 2,
  },
  // White outline for a label that is wider than its slice, as it may overlap the neighbouring slices.
  wide: {boxShadow: '0 0 0 2px #fff'},
  share: {fontFamily: fontType.black, fontSize: TEXT_SIZE * 0.85, lineHeight: LABEL.height, color: '#fff'},
  middle: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  // Small enough to fit inside the ring.
  year: {fontFamily: fontType.bold, fontSize: TEXT_SIZE * 0.88, color: color.red_main, textAlign: 'center'},
  legend: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: normalize(10)},
  meaning: {flexDirection: 'row', alignItems: 'center', gap: normalize(4)},
  box: {width: normalize(10), height: normalize(10)},
  text: {fontSize: FACT_TEXT_SIZE, color: color.gray},
});
