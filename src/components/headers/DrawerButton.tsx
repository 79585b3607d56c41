import {Image, StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {ICON_SIZE} from './barLook';

/** What the bars with a menu button need of the navigator. */
export interface DrawerNavigation {
  openDrawer: () => void;
}

export const DrawerButton = ({navigation}: {navigation: DrawerNavigation}) => (
  <Touchable onPress={() => navigation.openDrawer()} style={styles.area} aria-label="เมนู">
    <Image source={require('@/resource/icons/drawer.png')} style={styles.icon} tintColor="#fff" resizeMode="contain" />
  </Touchable>
);

const styles = StyleSheet.create({
  // As easy to hit as the back button.
  area: {zIndex: 1, marginHorizontal: normalize(-10), paddingHorizontal: normalize(10), paddingVertical: normalize(10)},
  icon: {width: ICON_SIZE, height: ICON_SIZE},
});
