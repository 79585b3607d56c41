import {memo, useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {getLineGroup} from '@/core/lib/account/salesContact';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {useFloatingButtonStyle} from './useFloatingButtonStyle';

/**
 * Opens the LINE contact of the user's salesperson, or the broker's contact page if no salesperson is found. If the
 * contact can't be fetched, `openLink` shows a warning.
 */
export const openSalesContact = async () => openLink(await getLineGroup(sessionStore.kuv_sale).catch(() => null));

/** A floating button for contacting the broker's staff. A long press hides it until the screen is remounted. */
export const ButtonLine = memo(({onPress = openSalesContact}: {onPress?: OnPress}) => {
  const [isVisible, setVisible] = useState(true);
  const floatingPosition = useFloatingButtonStyle();
  if (!isVisible) return null;
  return (
    <Touchable
      onPress={onPress}
      onLongPress={() => setVisible(false)}
      delayLongPress={500}
      style={[floatingPosition, styles.button]}
    >
      <Text style={styles.label}>ติดต่อเจ้าหน้าที่คูฟ</Text>
      <Image source={require('@/resource/icons/line.png')} style={styles.logo} resizeMode="contain" />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    right: normalize(20),
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(3),
    minWidth: normalize(110),
    height: normalize(40),
    paddingVertical: 0,
    paddingHorizontal: normalize(6),
    borderRadius: normalize(5),
    backgroundColor: color.line,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  label: {fontFamily: fontType.medium, fontSize: size.s14, color: '#fff'},
  logo: {width: normalize(20), height: normalize(20)},
});
