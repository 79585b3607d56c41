import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ContentLoad} from '@/components/display/ContentLoad';
import {CardForm} from '@/components/layout';
import {normalize} from '@/core/scaling';

/**
 * Shape of a placeholder row: a job's card (`card`), a low card with an image and a title (`low`), or three lines of
 * text (`text`).
 */
export type RowShape = 'card' | 'low' | 'text';

interface CardProps {
  /** Vertical positions of the lines below the title. */
  lines: number[];
  height: number;
}

const LoadingCard = ({lines, height}: CardProps) => (
  <CardForm>
    <ContentLoad viewBox={`0 0 323 ${height}`} svgStyle={{width: '100%', aspectRatio: 323 / height}}>
      <Rect width={45} height={45} rx={22} />
      <Rect x={55} y={4} width={90} height={12} rx={4} />
      <Rect x={55} y={24} width={130} height={18} rx={4} />
      <Rect x={235} y={6} width={88} height={32} rx={5} />
      {lines.map((y, line) => (
        <Rect key={y} y={y} width={70 + (line % 3) * 18} height={12} rx={4} />
      ))}
      {lines.map((y, line) => (
        <Rect key={y} x={323 - 110 + (line % 2) * 30} y={y} width={110 - (line % 2) * 30} height={12} rx={4} />
      ))}
    </ContentLoad>
  </CardForm>
);

const LoadingText = () => (
  <View style={styles.text}>
    <ContentLoad viewBox="0 0 335 64" svgStyle={{width: '100%', aspectRatio: 335 / 64}}>
      <Rect y={4} width={180} height={14} rx={4} />
      <Rect y={27} width={110} height={10} rx={4} />
      <Rect y={47} width={240} height={12} rx={4} />
    </ContentLoad>
  </View>
);

const shapes = {
  card: {count: 3, row: <LoadingCard lines={[66, 90, 114, 138, 162]} height={178} />},
  low: {count: 6, row: <LoadingCard lines={[]} height={45} />},
  text: {count: 8, row: <LoadingText />},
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
  text: {
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.12)',
    backgroundColor: '#fff',
  },
});
