import {screens} from '@/screens';
import './drawers';

/** Loads the drawers, with this file, and the first screen in them. */
export const preload = () => screens.Home?.();
