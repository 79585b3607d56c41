import type {RememberedUser} from './rememberedUser';

// The app offers no sign-in by fingerprint or face in browsers. The password for it must not be in the web bundle,
// which is public.
export const hasBiometricSignIn = async () => false;
export const fetchRememberedUser = async (): Promise<RememberedUser | null> => null;
export const promptBiometricPassword = async (): Promise<string | null> => null;
