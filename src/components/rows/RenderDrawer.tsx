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

/** An item of the drawer menu. */
export const RenderDrawer = ({item, onPress}: RenderDrawerProps) => (
  <Touchable role="link" onPress={() => onPress()} style={[drawerRow.row, isTablet && styles.low]}>
    <Text style={drawerRow.text}>{item.label}</Text>
    {item.icon && <Image source={icon[item.icon]} style={styles.icon} resizeMode="contain" />}
  </Touchable>
);

const styles = StyleSheet.create({
  // Reduces the row height on tablets, so that all menu items fit on the screen despite the larger text.
  low: {paddingVertical: normalize(3)},
  // The icon is taller than the text. The negative margin keeps it from increasing the row height.
  icon: {width: normalize(40), height: normalize(40), marginVertical: normalize(-8)},
});
