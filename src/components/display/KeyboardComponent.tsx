import {type ReactNode, use, useMemo} from 'react';
import {Platform, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';

/**
 * Keeps its children above the keyboard on iOS and Android. Has to reach the bottom edge of the app, as its bottom
 * padding equals the keyboard's height.
 */
export function KeyboardComponent({children}: {children: ReactNode}) {
  const {coveredHeight} = useKeyboardCover();
  // No padding in browsers: they scroll to the focused field themselves, and could miss it if the page also shrank.
  const paddingBottom = Platform.OS === 'web' ? 0 : coveredHeight;
  const insets = use(SafeAreaInsetsContext);
  // Removes the space for the home indicator or the navigation bar while the keyboard covers it.
  const isBarCovered = paddingBottom > 0;
  const contentInsets = useMemo(
    () => (insets && isBarCovered ? {...insets, bottom: 0} : insets),
    [insets, isBarCovered],
  );
  return (
    <View style={{flex: 1, paddingBottom}}>
      <SafeAreaInsetsContext value={contentInsets}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
