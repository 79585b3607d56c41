import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import {normalize, verticalScale} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {barStyles, useBarSize} from './barStyles';
import {DrawerButton, type DrawerNavigation} from './DrawerButton';
import {HeaderBlank} from './HeaderBlank';
import {ImageBar} from './ImageBar';

interface HeaderDrawerProps {
  navigation: DrawerNavigation;
  classicDesign?: boolean;
  rightComponent?: () => ReactNode;
  /** Called when the back button is pressed. If missing, the menu button is shown instead. */
  onBack?: () => void;
}

/** The header with the menu button. Transparent on the home screen, red on other screens (`classicDesign`). */
export const HeaderDrawer = observer(({navigation, classicDesign, rightComponent, onBack}: HeaderDrawerProps) => {
  const barSize = useBarSize();
  const logo = require('@/resource/images/logo_kuv_full.png');

  if (!classicDesign)
    return (
      <View style={[barStyles.bar, styles.bar, styles.open, barSize]}>
        <DrawerButton navigation={navigation} onBack={onBack} />
        <Image source={logo} style={styles.wideLogo} resizeMode="contain" />
        <HeaderBlank />
      </View>
    );
  return (
    <ImageBar style={[barStyles.bar, styles.bar, barSize]}>
      <DrawerButton navigation={navigation} onBack={onBack} />
      <Row>
        <Image source={logo} style={styles.logo} resizeMode="contain" />
        {sessionStore.isSubBroker && (
          <>
            <Text style={styles.with}>X</Text>
            <Image
              source={require('@/resource/images/logo_zorrin_white.png')}
              style={styles.partner}
              resizeMode="contain"
            />
          </>
        )}
      </Row>
      {rightComponent?.() ?? <HeaderBlank />}
    </ImageBar>
  );
});

const styles = StyleSheet.create({
  bar: {paddingHorizontal: normalize(16)},
  // Lets the user press the content behind the transparent header.
  open: {pointerEvents: 'box-none'},
  wideLogo: {width: normalize(120), height: verticalScale(60), marginTop: normalize(10)},
  logo: {width: normalize(80), height: normalize(80)},
  with: {marginHorizontal: normalize(8), fontSize: size.s20, color: '#fff'},
  partner: {width: normalize(70), height: normalize(70)},
});
