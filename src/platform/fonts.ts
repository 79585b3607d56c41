import {useFonts} from 'expo-font';
import {fontFiles} from '@/core/theme/fontFiles';

/** Loads the app's fonts; true once texts can be drawn with them. */
export const useAppFonts = () => useFonts(fontFiles)[0];
