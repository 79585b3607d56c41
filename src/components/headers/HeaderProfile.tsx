import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type OnPress, Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';
import {useBarSize} from './barStyles';
import {DrawerButton, type DrawerNavigation} from './DrawerButton';
import {HeaderBlank} from './HeaderBlank';
import {ImageBar} from './ImageBar';

const levelPictures: Record<string, number> = {
  platinum: image.img_platinum,
  gold: image.img_gold,
  elite: image.img_elite,
};

interface HeaderProfileProps {
  navigation: DrawerNavigation;
  /** Called when the back button is pressed. If missing, the menu button is shown instead. */
  onBack?: () => void;
  rightComponent?: () => ReactNode;
  /** Called when the user presses the sign-out button. */
  onPress: OnPress;
}

/** The header of the profile screens. Some agent levels have their own background image. */
export const HeaderProfile = observer(({navigation, onBack, rightComponent, onPress}: HeaderProfileProps) => {
  const {agent_class, user_level} = sessionStore;
  return (
    <ImageBar
      picture={(agent_class && levelPictures[user_level]) || image.img_navbar3}
      resizeMode="stretch"
      style={[styles.bar, useBarSize(normalize(agent_class ? 190 : 240), normalize(40))]}
    >
      <Row justifyContent="space-between">
        <DrawerButton navigation={navigation} onBack={onBack} />
        <Touchable onPress={onPress}>
          <Gradient colors={color.btn_logout} style={styles.button}>
            <Text style={styles.label}>ออกจากระบบ</Text>
          </Gradient>
        </Touchable>
      </Row>
      {rightComponent?.() ?? <HeaderBlank />}
    </ImageBar>
  );
});

const styles = StyleSheet.create({
  bar: {paddingHorizontal: normalize(16)},
  button: {
    width: normalize(120),
    minHeight: normalize(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(10),
  },
  label: {fontFamily: fontType.bold, fontSize: size.s18, color: '#fff'},
});
