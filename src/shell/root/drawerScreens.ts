import {lazyScreen} from '@/components/screen/lazyScreen';
import {loadCipher} from '@/core/session/facilities';
import type {DrawerName} from '../navigation/routes';
import {SplashPicture} from './SplashPicture';

const lazyDrawer = (name: DrawerName) =>
  lazyScreen(async () => {
    const {drawers, preloadFirstScreen} = await import('../navigation/drawers');
    await preloadFirstScreen(name);
    return {default: drawers[name]};
  }, SplashPicture);

/** The two drawers. They load while the user signs in, or behind the splash when they still are. */
export const drawerScreens = {MainDrawer: lazyDrawer('MainDrawer'), TeamDrawer: lazyDrawer('TeamDrawer')};

/** The dialog that asks the user to sign in again. */
export const loadSignInDialog = async () => (await import('@/dialogs/modals/account/ModalForceLogin')).ModalForceLogin;

/**
 * Loads ahead what a sign-in needs: the cipher of its record, the requests and the drawer of most users. Libraries run
 * when they are first used, so the cipher is used once. What fails is tried again.
 */
export const preloadDrawer = () =>
  Promise.allSettled([
    loadCipher().then(({encryptRecord}) => encryptRecord({}, '')),
    import('@/core/net/request'),
    drawerScreens.MainDrawer.preload(),
    loadSignInDialog(),
  ]);
