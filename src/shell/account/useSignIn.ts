import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {delay} from '@/core/clock';
import {LOGIN} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import {unwrapResponse} from '@/core/net/response';
import {pushService} from '@/core/push/pushService';
import {sessionStore} from '@/core/session/sessionStore';

export interface Credentials {
  email: string;
  password: string;
}

const MISSING_CREDENTIALS = 'กรุณากรอกอีเมล และรหัสผ่าน';

/** Signs a user in. The session store then opens the next screen. `warn` is called with the reason for a failure. */
export function useSignIn(
  {openLoading, closeLoading}: Pick<ScreenProps, 'openLoading' | 'closeLoading'>,
  warn: (message: string) => void,
) {
  /** Don't await this function, as the sign-in button would show a spinner until the warning opens. */
  const showFailure = async (failure: unknown) => {
    closeLoading();
    // The warning can only open when the loading card has gone.
    await delay(600);
    warn(getFailureMessage(failure));
  };

  const openSession = async ({email, password}: Credentials, token_noti: string) => {
    openLoading();
    try {
      const {device_id} = sessionStore;
      const session = await unwrapResponse(POST(LOGIN, {email, password, token_noti, device_id}));
      await sessionStore.onLogin({...session, token_noti}, (failure) => {
        if (failure) void showFailure(failure);
        else closeLoading();
      });
    } catch (failure) {
      void showFailure(failure);
    }
  };

  return useBusy(async (credentials: Credentials) => {
    if (!credentials.email || !credentials.password) return warn(MISSING_CREDENTIALS);
    await pushService.startNotification((token) => openSession(credentials, token));
  });
}
