import {type ReactNode, use, useMemo} from 'react';
import {Platform, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';

/** Keeps its children above the phone's keyboard. They have to extend to the bottom of the app. */
export function KeyboardComponent({children}: {children: ReactNode}) {
  const {covered} = useKeyboardCover();
  // Browsers scroll the whole page themselves, and would lose track of the field if the page got shorter meanwhile.
  const paddingBottom = Platform.OS === 'web' ? 0 : covered;
  const insets = use(SafeAreaInsetsContext);
  // While the keyboard is open on iOS, the content needs no space for the system's bar. Android keeps that space: an
  // open keyboard can grow without an event, for example when the user moves from a number field to a text field, and
  // would then cover the lowest button.
  const isClear = Platform.OS === 'ios' && covered > 0;
  const left = useMemo(() => (insets && isClear ? {...insets, bottom: 0} : insets), [insets, isClear]);
  return (
    <View style={{flex: 1, paddingBottom}}>
      <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
