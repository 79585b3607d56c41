import {type ReactNode, use, useMemo} from 'react';
import {Platform, View} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';

/** Keeps its children, which reach down to the lower edge of the app, above a phone's keyboard. */
export function KeyboardComponent({children}: {children: ReactNode}) {
  const {covered} = useKeyboardCover();
  // A browser moves the whole page, and would lose sight of a field if that got shorter meanwhile.
  const paddingBottom = Platform.OS === 'web' ? 0 : covered;
  const insets = use(SafeAreaInsetsContext);
  // Above the keyboard nothing has to keep clear of the system's bar. But Android doesn't tell when an open keyboard grows,
  // as it does between a number and a text; that room then keeps the lowest button in sight.
  const isClear = Platform.OS === 'ios' && covered > 0;
  const left = useMemo(() => (insets && isClear ? {...insets, bottom: 0} : insets), [insets, isClear]);
  return (
    <View style={{flex: 1, paddingBottom}}>
      <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
