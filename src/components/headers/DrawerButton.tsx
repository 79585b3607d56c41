import {Image, StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {ICON_SIZE} from './barLook';

/** What the bars with a menu button need of the navigator. */
export interface DrawerNavigation {
  openDrawer: () => void;
}

export const DrawerButton = ({navigation}: {navigation: DrawerNavigation}) => (
  <Touchable onPress={() => navigation.openDrawer()} hitSlop={normalize(10)} aria-label="เมนู">
    <Image source={require('@/resource/icons/drawer.png')} style={styles.icon} tintColor="#fff" resizeMode="contain" />
  </Touchable>
);

const styles = StyleSheet.create({icon: {width: ICON_SIZE, height: ICON_SIZE}});
