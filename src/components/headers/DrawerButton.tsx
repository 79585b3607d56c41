import {Image, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {BackButton} from './BackButton';
import {ICON_SIZE} from './barStyles';

/** The part of the navigator that the menu button uses. */
export interface DrawerNavigation {
  openDrawer: () => void;
}

interface DrawerButtonProps {
  navigation: DrawerNavigation;
  /** Called when the back button is pressed. If missing, the menu button is shown instead. */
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
  // Padding enlarges the touch area, and the negative margin keeps the icon in place.
  area: {zIndex: 1, marginHorizontal: normalize(-10), paddingHorizontal: normalize(10), paddingVertical: normalize(10)},
  icon: {width: ICON_SIZE, height: ICON_SIZE},
  // Compensates for the padding of the back button.
  back: {marginLeft: normalize(-8)},
});
