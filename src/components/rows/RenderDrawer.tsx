import {Image, StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {isTablet, normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import type {MenuItem} from '@/core/types/tables';
import {Text} from '@/platform/Text';
import {drawerRow} from './drawerRow';

interface RenderDrawerProps {
  item: Pick<MenuItem, 'label' | 'icon'>;
  onPress: () => void;
}

/** An entry of the side drawer. */
export const RenderDrawer = ({item, onPress}: RenderDrawerProps) => (
  <Touchable role="link" onPress={() => onPress()} style={[drawerRow.row, isTablet && styles.low]}>
    <Text style={drawerRow.text}>{item.label}</Text>
    {item.icon && <Image source={icon[item.icon]} style={styles.icon} resizeMode="contain" />}
  </Touchable>
);

const styles = StyleSheet.create({
  // The window of a tablet is low for its large texts. With lower rows it shows all entries of the menu at once.
  low: {paddingVertical: normalize(3)},
  // The row keeps its height beside a picture taller than its text.
  icon: {width: normalize(40), height: normalize(40), marginVertical: normalize(-8)},
});
