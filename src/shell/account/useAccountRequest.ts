import {useRef, useState} from 'react';
import {useSendOnce} from '@/components/screen/useSendOnce';
import {LOGIN, LOGOUT, type Path} from '@/core/net/endpoints';
import {apiAtSignOut, isAnswerLost, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';

interface Account {
  email: string;
  password: string;
}

/** Whether an account takes a password. Who isn't signed in can ask for nothing else of it. */
async function canSignIn(account: Account) {
  const {device_id} = sessionStore;
  const {success, result} = await POST(LOGIN, {...account, token_noti: '', device_id});
  // The user signs in on their own, and gets another session.
  if (success) await POST(LOGOUT, {device_id}, apiAtSignOut, result.access_token).catch(() => {});
  return success;
}

/** The sign-in is asked once after each lost answer. */
const ONCE = {latest: 0};
/** Servers lock an account after some wrong passwords, and users need some tries of their own. */
const MOST_WRONG = 2;

/** Without an answer it may have worked all the same. */
export type AccountFailure = 'refused' | 'unanswered';

/** Sends what gives an account its password. `failed` tells how that has failed so far. */
export function useAccountRequest() {
  const [failed, setFailed] = useState<AccountFailure>();
  const sendOnce = useSendOnce();
  const wrong = useRef(0);

  const send = async <B extends object>(path: Path<unknown, B>, body: NoInfer<B>, account: Account) => {
    const hasArrived = async () => {
      if (wrong.current === MOST_WRONG) return false;
      const isTaken = await canSignIn(account).catch((failure) => {
        if (isAnswerLost(failure)) throw failure;
        return false;
      });
      if (!isTaken) wrong.current++;
      return isTaken;
    };
    const answer = await sendOnce(account, () => POST(path, body), hasArrived, ONCE).catch((failure) => failure);
    if (!answer.success) setFailed((before) => (isAnswerLost(answer) ? 'unanswered' : (before ?? 'refused')));
    return answer;
  };
  return {send, failed};
}
