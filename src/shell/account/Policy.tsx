/*
 * Saves the user's two consents and then starts the session. `Consent` displays and changes the
 * answers held here, and the button stays disabled until both are given. Confirming posts them
 * first and calls `sessionStore.initial` only after a successful save, so a failure in either step
 * leaves the user here to try again.
 */
import {useState} from 'react';
import {FormButton} from '@/components/buttons/NextButton';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useRequest} from '@/components/screen/useRequest';
import {UPDATE_POLICY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {Consent, type ConsentAnswers} from './Consent';

/** The consent screen. Opens at start-up or after the sign-in if the user's profile says that consent is missing. */
export const Policy = screenWrapper()((_: ScreenProps) => {
  const [answers, setAnswers] = useState<ConsentAnswers>({pdpa1: false, pdpa2: false});

  const request = useRequest();
  const startRequest = useLatestRequest();

  const confirm = useBusy(async () => {
    await request(
      () => POST(UPDATE_POLICY, answers),
      async () => {
        // Created after the save and handed to `initial`, which can ask it whether this screen
        // still waits for the result.
        const isScreenOpen = startRequest();
        // `initial` resolves to a failure instead of throwing it, so the result has to be checked.
        const failure = await sessionStore.initial(isScreenOpen);
        // `useRequest` shows why the session couldn't be started.
        if (failure) throw failure;
      },
    );
  });

  return (
    <Consent answers={answers} onChange={setAnswers}>
      <FormButton
        title="ยืนยัน"
        disabledReason={!(answers.pdpa1 && answers.pdpa2) && 'กรุณาอ่านจนจบ และยินยอมทั้ง 2 ข้อ'}
        isLoading={confirm.isBusy}
        onNext={confirm.run}
      />
    </Consent>
  );
});
