import {when} from 'mobx';
import {useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {dispatch} from '@/core/navigation/navigate';
import {navigationStore} from '@/core/navigation/navigationStore';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {preloadDrawer} from './drawerScreens';
import {rootNavigator} from './rootNavigator';
import {SplashPicture} from './SplashPicture';

const SECOND_LOOK = 3000;

/** The first screen. The session store decides what follows, and so takes this screen away. */
export function Splaz() {
  const [state, setState] = useState<'usual' | 'slow' | 'stuck'>('usual');

  // biome-ignore lint/correctness/useExhaustiveDependencies: one timer for each time the splash is shown
  useEffect(() => {
    if (!navigationStore.navigation) navigationStore.setNavigation(rootNavigator);
    const timer = setTimeout(look, SECOND_LOOK);
    return () => clearTimeout(timer);
  }, []);
  // Whoever is still signed in goes on to the drawer.
  useEffect(() => when(() => Boolean(sessionStore.returnToken), preloadDrawer), []);

  const look = async () => {
    setState('slow');
    navigationStore.setNavigation(rootNavigator);
    await sessionStore.initial();
    // Still here: the server refuses the profile, and the user needs a way on.
    setState('stuck');
  };

  return (
    <SplashPicture>
      <View style={styles.ways}>
        {state === 'slow' && <ActivityIndicator size="large" color="#fff" />}
        {state === 'stuck' && (
          <>
            <Text role="button" style={styles.way} onPress={look}>
              ลองอีกครั้ง
            </Text>
            <Text role="button" style={styles.way} onPress={() => dispatch('Login')}>
              ไปหน้าเข้าสู่ระบบ
            </Text>
          </>
        )}
      </View>
    </SplashPicture>
  );
}

const styles = StyleSheet.create({
  // Its place is kept, so that nothing moves when something appears in it.
  ways: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(12),
    height: normalize(44),
    marginTop: normalize(32),
    marginBottom: -normalize(76),
  },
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
