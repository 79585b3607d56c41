import type {RememberedUser} from './rememberedUser';

// A browser has no sensor, and what its bundle holds anyone can read: no remembered user, no password.
export const hasBiometricSignIn = async () => false;
export const fetchRememberedUser = async (): Promise<RememberedUser | null> => null;
export const promptBiometricPassword = async (): Promise<string | null> => null;
