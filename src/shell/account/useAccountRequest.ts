import {useRef, useState} from 'react';
import {useSendOnce} from '@/components/screen/useSendOnce';
import {LOGIN, LOGOUT, type Path} from '@/core/net/endpoints';
import {apiAtSignOut, isResponseLost, POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {catchRefusal} from '@/core/net/sendOnce';
import {sessionStore} from '@/core/session/sessionStore';

interface Account {
  email: string;
  password: string;
}

/** Checks an account's password by signing in and out again, as there is no other way without a session. */
async function canSignIn(account: Account) {
  const {device_id} = sessionStore;
  const {success, result} = await POST(LOGIN, {...account, token_noti: '', device_id});
  if (success) await POST(LOGOUT, {device_id}, apiAtSignOut, result.access_token).catch(() => {});
  return success;
}

/** Rules for `sendOnce`: it checks the new password only once after a lost response, as each check is a sign-in. */
const SINGLE_CHECK = {arrivalLimitMs: 0};
/**
 * How often the app may fail to sign in with the new password. Servers lock an account after a few wrong passwords, and
 * the user must have some attempts left.
 */
const MAX_WRONG_PASSWORDS = 2;

/** How a request failed. An unanswered request may have been processed all the same. */
export type AccountFailure = 'refused' | 'unanswered';

/** Sends requests that set the password of an account. `failure` is `undefined` until one of them has failed. */
export function useAccountRequest() {
  const [failure, setFailure] = useState<AccountFailure>();
  const sendOnce = useSendOnce();
  const wrongPasswordCount = useRef(0);

  const hasNewPassword = async (account: Account) => {
    if (wrongPasswordCount.current === MAX_WRONG_PASSWORDS) return false;
    const isAccepted = await catchRefusal(() => canSignIn(account));
    if (!isAccepted) wrongPasswordCount.current++;
    return isAccepted;
  };
  const send = async <B extends object>(path: Path<unknown, B>, body: NoInfer<B>, account: Account) => {
    const response = await catchFailure(
      sendOnce(
        account,
        () => POST(path, body),
        () => hasNewPassword(account),
        SINGLE_CHECK,
      ),
    );
    if (response.success) return response;
    // After a lost response, `failure` stays "unanswered" even if a later request is refused, as the first one may have
    // been processed.
    setFailure((current) => (isResponseLost(response) ? 'unanswered' : (current ?? 'refused')));
    return response;
  };
  return {send, failure};
}
