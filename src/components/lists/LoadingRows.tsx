import {StyleSheet, View} from 'react-native';
import {Rect} from 'react-native-svg';
import {ContentLoad} from '@/components/display/ContentLoad';
import {CardForm} from '@/components/layout';
import {normalize} from '@/core/scaling';

/** Where the lines of a card stand, and how high that makes it. */
const high = {cards: [0, 1, 2], lines: [66, 90, 114, 138, 162], height: 178};
const low = {cards: [0, 1, 2, 3, 4, 5], lines: [], height: 45};

/** Stands where the cards of a list are still loading. Low ones have no more than a picture and a title. */
export const LoadingRows = ({isLow = false}: {isLow?: boolean}) => {
  const {cards, lines, height} = isLow ? low : high;
  return (
    <View role="progressbar" aria-label="กำลังโหลด" style={styles.rows}>
      {cards.map((i) => (
        <CardForm key={i}>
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
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  rows: {gap: normalize(12)},
});
