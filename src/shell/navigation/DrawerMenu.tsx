import {useDrawerStatus} from '@react-navigation/drawer';
import {observer} from 'mobx-react-lite';
import {Image, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {RenderDrawer} from '@/components/rows/RenderDrawer';
import {drawerMenu} from '@/constants/menus/choice';
import {appManifest} from '@/core/manifest';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import {isTablet, normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import type {MenuItem} from '@/core/types/tables';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {RestoreFocus} from '@/kit/base/RestoreFocus';
import {usePresence} from '@/kit/base/usePresence';
import {hasPhysicalKeyboard} from '@/platform/hasPhysicalKeyboard';
import {Text} from '@/platform/Text';

/** Scales a length on phones. On tablets, the length stays unscaled, so that all menu items fit on the screen. */
const scaleOnPhone = (length: number) => (isTablet ? length : normalize(length));

/** The content of the drawer, with the menu items for the kind of user. */
export const DrawerMenu = observer(({close}: {close: () => void}) => {
  const {top, bottom} = useSafeAreaInsets();
  const isOpen = useDrawerStatus() === 'open';
  const {isRendered} = usePresence(isOpen);
  const {isSubBroker} = sessionStore;
  const logoSide = scaleOnPhone(isSubBroker ? 70 : 120);
  // Space below the app's version number, and minimum space above the logo. Larger on devices with a bottom inset.
  const room = scaleOnPhone(bottom ? 40 : 30);

  const open = (item: MenuItem) => {
    close();
    openMenuItemScreen(item);
  };

  // Renders nothing while the drawer is closed. Otherwise, the keyboard and screen readers would still reach the menu
  // items, as a closed drawer is only moved off screen.
  if (!isRendered) return null;
  return (
    <View style={[styles.menu, {paddingTop: Math.max(top, room)}, !isOpen && styles.leaving]}>
      {hasPhysicalKeyboard() && <RestoreFocus />}
      <View style={styles.logos}>
        <Image source={image.logo_kuv} style={{width: logoSide, height: logoSide}} resizeMode="contain" />
        {isSubBroker && <Image source={image.logo_zorrin_blue} style={styles.partner} resizeMode="contain" />}
      </View>
      <View style={styles.line} />
      <FadingScroll>
        {drawerMenu(sessionStore).map((item) => (
          <RenderDrawer key={`menu_drawer_${item.id}`} item={item} onPress={() => open(item)} />
        ))}
      </FadingScroll>
      <Text style={[styles.version, {marginBottom: room}]}>Version: {appManifest.version}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  menu: {flex: 1, backgroundColor: '#fff'},
  leaving: {pointerEvents: 'none'},
  logos: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: normalize(15)},
  partner: {width: scaleOnPhone(140), height: scaleOnPhone(140)},
  line: {
    marginTop: scaleOnPhone(10),
    marginBottom: scaleOnPhone(5),
    height: StyleSheet.hairlineWidth,
    backgroundColor: color.border,
  },
  version: {
    alignSelf: 'center',
    marginTop: normalize(10),
    fontFamily: fontType.medium,
    fontSize: size.s12,
    color: color.red_main,
    textDecorationLine: 'underline',
  },
});
