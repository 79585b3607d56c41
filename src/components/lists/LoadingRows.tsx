import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {CardForm, Row} from '@/components/layout';
import {normalize} from '@/core/scaling';

/**
 * Shape of a placeholder row: a job's card (`card`), a low card with an image and a title (`low`), or three lines of
 * text (`text`).
 */
export type RowShape = 'card' | 'low' | 'text';

/** Widths of the labels and values below the title of a job's card. */
const DETAILS = [
  {label: 70, value: 110},
  {label: 88, value: 80},
  {label: 106, value: 120},
  {label: 64, value: 90},
  {label: 96, value: 110},
];

/** A placeholder for a line of text. */
const Line = ({width, height = 12}: {width: number; height?: number}) => (
  <SkeletonBox style={{width: normalize(width), height: normalize(height)}} />
);

const PlaceholderCard = ({isLow = false}: {isLow?: boolean}) => (
  <CardForm>
    <Row>
      <SkeletonBox style={styles.picture} />
      <View style={styles.title}>
        <Line width={90} />
        <Line width={130} height={18} />
      </View>
      <SkeletonBox style={styles.button} />
    </Row>
    {!isLow && (
      <View style={styles.details}>
        {DETAILS.map(({label, value}) => (
          <Row key={label} justifyContent="space-between">
            <Line width={label} />
            <Line width={value} />
          </Row>
        ))}
      </View>
    )}
  </CardForm>
);

const PlaceholderText = () => (
  <View style={styles.text}>
    <Line width={180} height={14} />
    <Line width={110} height={10} />
    <Line width={240} />
  </View>
);

const shapes = {
  card: {count: 3, row: <PlaceholderCard />},
  low: {count: 6, row: <PlaceholderCard isLow />},
  text: {count: 8, row: <PlaceholderText />},
};

/** Placeholder rows for content that is still loading. */
export const LoadingRows = ({shape = 'card'}: {shape?: RowShape}) => {
  const {count, row} = shapes[shape];
  return (
    <View role="progressbar" aria-label="กำลังโหลด" style={shape !== 'text' && styles.cards}>
      {Array.from({length: count}, (_, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are identical
        <Fragment key={i}>{row}</Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  cards: {gap: normalize(12)},
  picture: {width: normalize(45), height: normalize(45), borderRadius: normalize(23)},
  title: {flex: 1, gap: normalize(6), marginLeft: normalize(10)},
  button: {width: '35%', height: normalize(32)},
  details: {gap: normalize(11), marginTop: normalize(21), marginBottom: normalize(5)},
  text: {
    gap: normalize(10),
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.12)',
    backgroundColor: '#fff',
  },
});
