import {useState} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useNewest} from '@/components/screen/useNewest';
import {useRequest} from '@/components/screen/useRequest';
import {UPDATE_POLICY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {type Answers, Consent} from './Consent';

/** The gate before the first screen, for whoever has not agreed yet. */
export const Policy = screenWrapper()((_: ScreenProps) => {
  const [answers, setAnswers] = useState<Answers>({pdpa1: false, pdpa2: false});

  const request = useRequest();
  const begin = useNewest();

  const confirm = useBusy(async () => {
    await request(
      () => POST(UPDATE_POLICY, answers),
      async () => {
        const failure = await sessionStore.initial(begin());
        if (failure) throw failure;
      },
    );
  });

  return (
    <Consent answers={answers} onChange={setAnswers}>
      <ButtonMain
        title="ยืนยัน"
        disabled={!answers.pdpa1 || !answers.pdpa2}
        isLoading={confirm.isBusy}
        onPress={confirm.run}
      />
    </Consent>
  );
});
