import type {ReactNode} from 'react';
import {Platform, View} from 'react-native';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';

/** Keeps its children, which reach down to the lower edge of the app, above a phone's keyboard. */
export function KeyboardComponent({children}: {children: ReactNode}) {
  const {covered} = useKeyboardCover();
  // A browser moves the whole page, and would lose sight of a field if that got shorter meanwhile.
  return <View style={{flex: 1, paddingBottom: Platform.OS === 'web' ? 0 : covered}}>{children}</View>;
}
