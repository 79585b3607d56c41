import {useEffect, useEffectEvent, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {delay} from '@/core/clock';
import {fetchRememberedUser, hasBiometricSignIn, type RememberedUser} from './rememberedUser';

interface RememberedUserOptions extends Pick<ScreenProps, 'openLoading' | 'closeLoading'> {
  /** Whether the sign-in form contains text. If so, the card of the remembered user no longer replaces the form. */
  hasTyped: boolean;
  /** Milliseconds after which the user can type even if the server hasn't responded. */
  timeLimit: number;
}

/**
 * Finds the user who can sign in by fingerprint or face on this device. `user` is `null` if there is none, and after
 * `forget` has been called.
 */
export function useRememberedUser({openLoading, closeLoading, hasTyped, timeLimit}: RememberedUserOptions) {
  const [user, setUser] = useState<RememberedUser | null>(null);
  const handleFound = useEffectEvent((found: RememberedUser | null) => {
    if (!hasTyped) setUser(found);
  });

  useEffect(() => {
    const find = async () => {
      if (!(await hasBiometricSignIn())) return;
      openLoading();
      const found = fetchRememberedUser().then(handleFound, () => {});
      await Promise.race([found, delay(timeLimit)]);
      closeLoading();
    };
    // If the fingerprint or face sensor can't be queried, the user signs in by password.
    find().catch(() => {});
    return closeLoading;
  }, [openLoading, closeLoading, timeLimit]);

  return {user, forget: () => setUser(null)};
}
