import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {askLifeInformation} from '@/core/lib/life/lifeInformation';
import {getParams, route} from '@/core/navigation/navigate';
import {SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeApplication} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {isSame} from '@/kit/base/memoField';

const AGAIN = 'กรุณาลองอีกครั้ง';

async function save(application: LifeApplication) {
  const answer = await POST(SAVE_INFORMATION_LIFE, application);
  return {...answer, message: answer.message || AGAIN};
}

/** Saves the application with the health answers. Members pay next, everyone else has it signed. */
export function useSaveAnswers(props: ScreenProps) {
  const {item} = getParams<'LifeQuestionScene'>(props);
  const request = useRequest(props);
  /** What was saved, as long as the payment could not be opened. It isn't sent again then. */
  const saved = useRef<LifeApplication>(undefined);

  return useBusy(async (application: LifeApplication) => {
    if (!isSame(saved.current, application) && !(await request(() => save(application)))) return;
    if (!sessionStore.isMember) return route('LifeSignScene', {item, header: 'ลงลายมือชื่อ'});
    saved.current = application;
    const isOpen = await request(
      () => askLifeInformation(item.quo_num),
      (life) => route('PaymentMemberLifeScene', {flow: 'LIFE', item: life, header: 'ชำระเงิน'}),
      {refused: AGAIN},
    );
    if (isOpen) saved.current = undefined;
  }).run;
}
