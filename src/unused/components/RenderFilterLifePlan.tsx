import {StyleSheet} from 'react-native';
import {Chip, type FilterRowProps} from '@/components/rows/RenderFilterNonmotor';
import {isTablet, normalize} from '@/core/scaling';

export const RenderFilterLifePlan = ({item, onPress}: FilterRowProps) => (
  <Chip
    item={item}
    cell={styles.life}
    iconSize={isTablet ? 40 : 50}
    dimmedOpacity={0.55}
    onPress={() => onPress(item.id)}
  />
);

const styles = StyleSheet.create({
  life: {width: normalize(60), height: '100%', paddingVertical: 0},
});
