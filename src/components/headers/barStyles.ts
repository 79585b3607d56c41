import {use} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';

export const ICON_SIZE = normalize(24);
const BAR_HEIGHT = normalize(90);
const BAR_PADDING_TOP = normalize(20);
/** Height of the tallest status bar that fits above the title of a standard header. */
const USUAL_STATUS_BAR = 44;

/** Returns the height of the status bar, or 0 if the app doesn't extend behind it. */
export const useUpperInset = () => use(SafeAreaInsetsContext)?.top ?? 0;

/** Returns the height and the top padding of a header. Both are larger if the status bar is taller than usual. */
export function useBarSize(height = BAR_HEIGHT, paddingTop = BAR_PADDING_TOP) {
  const extraHeight = Math.max(0, useUpperInset() - USUAL_STATUS_BAR);
  return {height: height + extraHeight, paddingTop: paddingTop + extraHeight};
}

export const barStyles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  titles: {flex: 1, alignItems: 'center', paddingHorizontal: normalize(6)},
  title: {fontFamily: fontType.black, fontSize: size.hlabel, color: '#fff', textAlign: 'center'},
});
