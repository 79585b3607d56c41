import {Image, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {BackButton} from './BackButton';
import {ICON_SIZE} from './barStyles';

/** What the bars with a menu button need of the navigator. */
export interface DrawerNavigation {
  openDrawer: () => void;
}

interface DrawerButtonProps {
  navigation: DrawerNavigation;
  /** The way back takes the place of the menu, where the screen lies over what the user was doing. */
  onBack?: () => void;
}

export const DrawerButton = ({navigation, onBack}: DrawerButtonProps) =>
  onBack ? (
    <View style={styles.back}>
      <BackButton onPress={onBack} />
    </View>
  ) : (
    <Touchable onPress={() => navigation.openDrawer()} style={styles.area} aria-label="เมนู">
      <Image
        source={require('@/resource/icons/drawer.png')}
        style={styles.icon}
        tintColor="#fff"
        resizeMode="contain"
      />
    </Touchable>
  );

const styles = StyleSheet.create({
  // As easy to hit as the back button.
  area: {zIndex: 1, marginHorizontal: normalize(-10), paddingHorizontal: normalize(10), paddingVertical: normalize(10)},
  icon: {width: ICON_SIZE, height: ICON_SIZE},
  // The arrow brings a margin.
  back: {marginLeft: normalize(-8)},
});
