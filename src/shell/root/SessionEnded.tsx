import {observer} from 'mobx-react-lite';
import {useEffect, useRef} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';
import type {ModalForceLoginHandle} from '@/dialogs/modals/account/ModalForceLogin';
import {loadSignInDialog} from './drawerScreens';

// Loaded separately, as the sign-in screen shouldn't wait for this dialog. If it can't be loaded, the app tries again
// when the server refuses the next request.
const ModalForceLogin = lazyDialog(() =>
  loadSignInDialog().catch((failure) => {
    sessionStore.set({ended: null});
    throw failure;
  }),
);

function SignInAgainDialog() {
  const dialog = useRef<ModalForceLoginHandle>(null);
  useEffect(() => dialog.current?.openModal(), []);
  return (
    <ModalForceLogin
      ref={dialog}
      keepsBiometrics={sessionStore.ended === 'expired'}
      // Does nothing if the user has already signed in again in another window, as this resets `ended`.
      onForce={() => sessionStore.ended && sessionStore.backlistDevice()}
    />
  );
}

/**
 * Asks the user to sign in again after the server has ended their session. The dialog closes if they do so in another
 * browser window.
 */
export const SessionEnded = observer(() => sessionStore.ended && <SignInAgainDialog />);
