/*
 * Lets a signed-in user change the saved consents. The button only opens a warning, and confirming
 * there posts the answers. The logout follows in the success callback, so a failed save keeps the
 * user signed in.
 */
import {useRef, useState} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {UPDATE_POLICY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {ModalPolicy, type ModalPolicyHandle} from '@/dialogs/modals/account/ModalPolicy';
import {Consent, type ConsentAnswers} from './Consent';

/** The consent screen as opened from the profile. Saving the answers signs the user out. */
export const PolicyProfile = screenWrapper()((_: ScreenProps) => {
  // Starts from the stored consents. Later changes stay in this state and don't touch
  // `sessionStore`, so leaving without saving discards them.
  const [answers, setAnswers] = useState<ConsentAnswers>({pdpa1: sessionStore.pdpa1, pdpa2: sessionStore.pdpa2});
  const warning = useRef<ModalPolicyHandle>(null);

  const request = useRequest();
  // Runs from the warning's `onPress`, while `isBusy` is shown on the button behind it.
  const confirm = useBusy(async () => {
    await request(
      () => POST(UPDATE_POLICY, answers),
      () => sessionStore.onLogout(),
    );
  });

  return (
    <Consent answers={answers} onChange={setAnswers} hasFixedBoxes>
      <ButtonMain title="ยืนยัน" isLoading={confirm.isBusy} onPress={() => warning.current?.openModal()} />
      <ModalPolicy ref={warning} onPress={confirm.run} />
    </Consent>
  );
});

export default PolicyProfile;
