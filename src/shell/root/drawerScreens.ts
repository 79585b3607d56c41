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

/** The drawer navigators, which load when first opened. `preloadDrawer` loads `MainDrawer` in advance. */
export const drawerScreens = {MainDrawer: lazyDrawer('MainDrawer'), TeamDrawer: lazyDrawer('TeamDrawer')};

/** Loads the dialog that asks the user to sign in again. */
export const loadSignInDialog = async () => (await import('@/dialogs/modals/account/ModalForceLogin')).ModalForceLogin;

/**
 * Preloads what the app needs after the sign-in. Also calls the cipher once, as its library is only initialised on
 * first use. Anything that fails to load is loaded again when it is needed.
 */
export const preloadDrawer = () =>
  Promise.allSettled([
    loadCipher().then(({encryptRecord}) => encryptRecord({}, '')),
    import('@/core/net/request'),
    drawerScreens.MainDrawer.preload(),
    loadSignInDialog(),
  ]);
