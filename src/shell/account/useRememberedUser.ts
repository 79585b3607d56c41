import {useEffect, useEffectEvent, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {delay} from '@/core/clock';
import {fetchRememberedUser, hasBiometricSignIn, type RememberedUser} from './rememberedUser';

interface RememberedUserOptions extends Pick<ScreenProps, 'openLoading' | 'closeLoading'> {
  /** Whether the sign-in form contains text. A response that arrives then is ignored. */
  hasTyped: boolean;
  /** Milliseconds after which the user can type even if the server hasn't responded. */
  timeLimit: number;
}

/** The user who can sign in by fingerprint or face on this device, until `forget` is called; `null` for none. */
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
    // If the sensor can't be queried, the user signs in by password.
    find().catch(() => {});
    return closeLoading;
  }, [openLoading, closeLoading, timeLimit]);

  return {user, forget: () => setUser(null)};
}
