import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {dispatch} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {rootNavigator} from './rootNavigator';
import {SplashPicture} from './SplashPicture';

const SECOND_LOOK = 3000;

/** The first screen. The session store decides what follows, and so takes this screen away. */
export function Splaz() {
  const [isStuck, setStuck] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one timer for each time the splash is shown
  useEffect(() => {
    if (!navigationStore.navigation) navigationStore.setNavigation(rootNavigator);
    const timer = setTimeout(look, SECOND_LOOK);
    return () => clearTimeout(timer);
  }, []);

  const look = async () => {
    setStuck(false);
    navigationStore.setNavigation(rootNavigator);
    await sessionStore.initial();
    // Still here: the server refuses the profile, and the user needs a way on.
    setStuck(true);
  };

  return (
    <SplashPicture>
      {isStuck && (
        <View style={styles.ways}>
          <Text role="button" style={styles.way} onPress={look}>
            ลองอีกครั้ง
          </Text>
          <Text role="button" style={styles.way} onPress={() => dispatch('Login')}>
            ไปหน้าเข้าสู่ระบบ
          </Text>
        </View>
      )}
    </SplashPicture>
  );
}

const styles = StyleSheet.create({
  ways: {flexDirection: 'row', gap: normalize(12), marginTop: normalize(32)},
  way: {
    paddingVertical: normalize(10),
    paddingHorizontal: normalize(16),
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: normalize(20),
    color: '#fff',
    fontFamily: fontType.medium,
    fontSize: size.s18,
  },
});
