import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Svg, {Circle, G, Line} from 'react-native-svg';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Row, Touchable} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {LifeSummaryYearRow} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import type {AgeRange} from './ageSlider';
import {FACT_TEXT_SIZE, PAID_COLOR, PAYBACK_COLOR} from './summaryLook';

interface YearChartProps {
  table: readonly LifeSummaryYearRow[];
  /** Ages in the first and the last policy year. */
  ages: AgeRange;
  /** The selected age. */
  age: number;
  /** Yearly premium at the selected age. */
  premium: number;
  onPremium: () => void;
  onPayback: (row: LifeSummaryYearRow) => void;
}

const TITLE = 'แผนภาพแสดงเบี้ยประกันที่ต้องชำระ';

const LEFT = normalize(80);
const RIGHT = normalize(40);
/** Vertical positions of the chart's two lines: premiums (`PREMIUMS`) above cash-backs (`BASE`). */
const PREMIUMS = normalize(18);
const BASE = normalize(37);
const HEIGHT = BASE + normalize(4);
const DOT = normalize(3);
/** Height of each point's touch area: the distance between the chart's two lines, so that the areas don't overlap. */
const TOUCH = BASE - PREMIUMS;

/**
 * A timeline of the policy years. The points on it stand for cash-backs, the line above it for the premiums up to the
 * selected year.
 */
export function YearChart({table, ages, age, premium, onPremium, onPayback}: YearChartProps) {
  const [width, setWidth] = useState(0);
  const step = (width - LEFT - RIGHT) / Math.max(1, ages.max - ages.min);
  const x = LEFT + step * (age - ages.min);

  return (
    <CardForm padding={6}>
      <Row justifyContent="space-between">
        <HeadLine title={TITLE} titleStyle={styles.title} />
        <Row style={styles.legend}>
          <LegendItem tint={PAID_COLOR} label="ปีประกันภัย" />
          <LegendItem tint={PAYBACK_COLOR} label="เงินจ่ายคืน" />
        </Row>
      </Row>
      <View
        role="group"
        aria-label={TITLE}
        style={styles.chart}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <>
            <YearMarks table={table} ages={ages} age={age} step={step} width={width} onPayback={onPayback} />
            <Svg width={width} height={HEIGHT} style={styles.drawing} aria-hidden>
              <Line x1={LEFT} x2={x} y1={PREMIUMS} y2={PREMIUMS} stroke={PAID_COLOR} strokeWidth={2} />
              <Circle cx={LEFT} cy={PREMIUMS} r={DOT} fill={PAID_COLOR} />
              <Circle cx={x} cy={PREMIUMS} r={DOT} fill={PAID_COLOR} />
            </Svg>
            <View style={styles.premium}>
              <Text style={styles.caption}>เบี้ยประกัน</Text>
              <Text style={styles.amount}>{moneyText(premium)}</Text>
            </View>
            <Touchable
              aria-label={`เบี้ยประกัน อายุ ${age}`}
              onPress={onPremium}
              style={[styles.point, {left: x - TOUCH / 2, top: PREMIUMS - TOUCH / 2, width: TOUCH}]}
            />
          </>
        )}
      </View>
      <Text style={styles.hint}>
        <Text style={styles.strong}>กดที่ </Text> จุดบนแผนภาพเพื่อดูรายละเอียดเพิ่มเติม
      </Text>
    </CardForm>
  );
}

const LegendItem = ({tint, label}: {tint: string; label: string}) => (
  <Row>
    <View style={[styles.dot, {backgroundColor: tint}]} />
    <Text style={styles.text}>{label}</Text>
  </Row>
);

interface YearMarksProps extends Pick<YearChartProps, 'table' | 'ages' | 'age' | 'onPayback'> {
  /** Width of one year. */
  step: number;
  /** Width of the whole chart. */
  width: number;
}

/** Returns the smallest gap between neighbouring ages in a sorted list; `Infinity` for fewer than two ages. */
const smallestGap = (ages: readonly number[]) => Math.min(...ages.slice(1).map((age, index) => age - ages[index]));

/** The timeline of the policy years, with the first and last age, and points for cash-backs after the first year. */
function YearMarks({table, ages: {min, max}, age: selectedAge, step, width, onPayback}: YearMarksProps) {
  const toX = (age: number) => LEFT + step * (age - min);
  const ends = [...new Set([min, max])];
  const paybacks = table.filter(({age, payback}) => payback > 0 && age > min && age <= max);
  // Width of each point's touch area. Smaller if points are close together, so that the areas don't overlap.
  const pointWidth = Math.min(TOUCH, smallestGap(paybacks.map(({age}) => age)) * step);
  const renderMark = (age: number) => (
    <Line
      x1={toX(age)}
      x2={toX(age)}
      y1={10}
      y2={BASE}
      stroke={color.border}
      strokeWidth={Math.min(2, pointWidth / 8)}
      strokeDasharray="5, 5"
    />
  );

  return (
    <>
      <Svg width={width} height={HEIGHT} style={styles.drawing} aria-hidden>
        <Line x1={LEFT} x2={toX(max)} y1={BASE} y2={BASE} stroke={color.black} strokeWidth={2} />
        {ends.map((age) => (
          <Line key={age} x1={toX(age)} x2={toX(age)} y1={10} y2={BASE} stroke={color.gray} />
        ))}
        {paybacks.map(({age}) => (
          <G key={age}>
            {age < max && renderMark(age)}
            <Circle
              cx={toX(age)}
              cy={BASE}
              r={Math.min(DOT, pointWidth * 0.4)}
              fill={age === selectedAge ? PAID_COLOR : PAYBACK_COLOR}
            />
          </G>
        ))}
      </Svg>
      {paybacks.map((row) => (
        <Touchable
          key={row.age}
          aria-label={`เงินจ่ายคืน อายุ ${row.age}`}
          onPress={() => onPayback(row)}
          style={[styles.point, {left: toX(row.age) - pointWidth / 2, top: BASE - TOUCH / 2, width: pointWidth}]}
        />
      ))}
      {ends.map((age) => (
        <Text key={age} style={[styles.age, {left: toX(age) - AGE_WIDTH / 2}]}>
          {age}
        </Text>
      ))}
      <Text style={[styles.unit, {left: toX(max) + normalize(10)}]}>อายุ</Text>
    </>
  );
}

const AGE_WIDTH = normalize(30);
const black = {fontFamily: fontType.black, fontSize: size.s14, color: color.black};

const styles = StyleSheet.create({
  title: {fontSize: size.s14},
  legend: {gap: normalize(10)},
  dot: {width: normalize(8), height: normalize(8), marginRight: normalize(4), borderRadius: normalize(4)},
  text: {fontSize: FACT_TEXT_SIZE, color: color.gray},
  chart: {height: HEIGHT + normalize(13)},
  drawing: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
  premium: {position: 'absolute', top: 0, left: 0, width: LEFT - normalize(8), height: PREMIUMS + normalize(9)},
  caption: {fontSize: FACT_TEXT_SIZE, color: color.gray, textAlign: 'right'},
  amount: {...black, textAlign: 'right'},
  point: {position: 'absolute', height: TOUCH, paddingVertical: 0},
  age: {...black, position: 'absolute', top: HEIGHT, width: AGE_WIDTH, textAlign: 'center'},
  unit: {...black, position: 'absolute', top: BASE - normalize(8)},
  hint: {
    marginTop: normalize(3),
    paddingVertical: normalize(1),
    fontSize: FACT_TEXT_SIZE,
    color: color.gray,
    textAlign: 'center',
    backgroundColor: color.red_light,
  },
  strong: {fontFamily: fontType.bold, color: color.red_main},
});
