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
  // On iOS, removes the space for the home indicator while the keyboard covers it. On Android, the space for the
  // navigation bar stays, as the keyboard can grow without an event and would then cover the lowest button.
  const isHomeIndicatorCovered = Platform.OS === 'ios' && coveredHeight > 0;
  const contentInsets = useMemo(
    () => (insets && isHomeIndicatorCovered ? {...insets, bottom: 0} : insets),
    [insets, isHomeIndicatorCovered],
  );
  return (
    <View style={{flex: 1, paddingBottom}}>
      <SafeAreaInsetsContext value={contentInsets}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
