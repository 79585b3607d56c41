import {later} from '@/components/screen/later';
import type {DrawerName} from '../navigation/routes';
import {SplashPicture} from './SplashPicture';

const drawer = (name: DrawerName) =>
  later(async () => {
    const {drawers, preloadFirst} = await import('../navigation/drawers');
    await preloadFirst(name);
    return {default: drawers[name]};
  }, SplashPicture);

/** The two drawers. They load while the user signs in, or behind the splash when he still is. */
export const drawerScreens = {MainDrawer: drawer('MainDrawer'), TeamDrawer: drawer('TeamDrawer')};

/** Loads the drawer of most users ahead. When that fails, opening it tries again. */
export const preloadDrawer = () => drawerScreens.MainDrawer.preload().catch(() => {});
