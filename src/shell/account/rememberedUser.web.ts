import type {RememberedUser} from './rememberedUser';

// Browsers offer no sign-in by fingerprint or face. The password for it must not be in the web bundle, which is public.
export const hasBiometricSignIn = async () => false;
export const fetchRememberedUser = async (): Promise<RememberedUser | null> => null;
export const promptBiometricPassword = async (): Promise<string | null> => null;
