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

/** The two drawer navigators, which load when first opened. `preloadDrawer` loads the main one in advance. */
export const drawerScreens = {MainDrawer: lazyDrawer('MainDrawer'), TeamDrawer: lazyDrawer('TeamDrawer')};

/** Loads the dialog that asks the user to sign in again. */
export const loadSignInDialog = async () => (await import('@/dialogs/modals/account/ModalForceLogin')).ModalForceLogin;

/**
 * Preloads what is needed after the sign-in: the cipher for the session record, the request functions, the main drawer
 * navigator, and the dialog that asks the user to sign in again. The cipher is also called once, as its library is only
 * initialised on first use. Whatever fails to load is loaded again when it is needed.
 */
export const preloadDrawer = () =>
  Promise.allSettled([
    loadCipher().then(({encryptRecord}) => encryptRecord({}, '')),
    import('@/core/net/request'),
    drawerScreens.MainDrawer.preload(),
    loadSignInDialog(),
  ]);
