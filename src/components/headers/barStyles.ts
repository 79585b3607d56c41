import {use} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';

export const ICON_SIZE = normalize(24);
const BAR_HEIGHT = normalize(90);
const BAR_ROOM = normalize(20);
/** The title stands in the middle of the bar, clear of a status bar of this height. */
const USUAL_STATUS_BAR = 44;

/** The height of the device's status bar, where the app reaches under it. */
export const useStatusBar = () => use(SafeAreaInsetsContext)?.top ?? 0;

/** The height of a bar and its room at the top. Phones with a taller status bar get a taller bar. */
export function useBarSize(height = BAR_HEIGHT, paddingTop = BAR_ROOM) {
  const more = Math.max(0, useStatusBar() - USUAL_STATUS_BAR);
  return {height: height + more, paddingTop: paddingTop + more};
}

export const barStyles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  titles: {flex: 1, alignItems: 'center', paddingHorizontal: normalize(6)},
  title: {fontFamily: fontType.black, fontSize: size.hlabel, color: '#fff', textAlign: 'center'},
});
