import {type ReactNode, use, useMemo} from 'react';
import {Platform, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';

/**
 * Keeps its children above the keyboard on iOS and Android. Has to extend to the bottom edge of the app, from which the
 * keyboard's height is measured.
 */
export function KeyboardComponent({children}: {children: ReactNode}) {
  const {coveredHeight} = useKeyboardCover();
  // Browsers scroll the page to the focused field by themselves. They could miss the field if the page became shorter
  // at the same time.
  const paddingBottom = Platform.OS === 'web' ? 0 : coveredHeight;
  const insets = use(SafeAreaInsetsContext);
  // On iOS, the content needs no space for the home indicator while the keyboard covers it. On Android, the content
  // keeps the space for the navigation bar, because an open keyboard can grow without an event and would then cover the
  // lowest button.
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
