import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {type FormPart, partsToFormData} from '@/core/lib/files';
import {GET_FOLLOW_ALL, type Path, SAVE_OR_UPDATE_POINT} from '@/core/net/endpoints';
import {isUnanswered, POST, UPLOAD} from '@/core/net/request';
import type {JobRecord} from '@/core/records/job';
import {begunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';

interface Submission {
  path: Path;
  parts: readonly FormPart[];
  /** The job is of a kind for which its seller may play. */
  earnsPoint: boolean;
  /** Goes on once the job is sent. The loading card stays until it is done. */
  onSent: (luckyPoint: boolean) => unknown;
}

const arrived = {success: true, result: {}, message: ''};

/**
 * Hands a job in: earns the seller a play in the reward game and uploads the job, one run at a time and none after a
 * success. A failure is told and leaves everything as it was, for another try: also for one after a correction in the
 * first step.
 */
export function useSubmission(props: ScreenProps, {quo_num, id_cus, id_key}: JobRecord) {
  const request = useRequest(props);
  const [{submission: past}] = useState(() => begunJob(quo_num));
  const isRunning = useRef(false);
  const [isSent, setSent] = useState(false);

  /** A play is worth no delay of a paid policy: whatever comes back, the job goes on. */
  const earnPoint = async () => {
    const point = {flow: 'New', id_cus, quo_num, type: 'receive', platform: 'APP'};
    const answer = await POST(SAVE_OR_UPDATE_POINT, point).catch(() => null);
    past.luckyPoint = Boolean(answer?.success);
  };
  /** Whether the job stands among those that are followed. */
  const hasArrived = async () => {
    const answer = await POST(GET_FOLLOW_ALL, {keyword: quo_num.toUpperCase(), offset: 0});
    return Boolean(answer.success && answer.result?.some((job) => job.quo_num === quo_num));
  };

  const send = async ({path, parts, earnsPoint}: Submission): Promise<ResponseEnvelope<unknown>> => {
    if (past.isSent) return arrived;
    if (past.isUncertain) {
      // As long as nobody can be asked, it isn't sent again.
      const isThere = await hasArrived().catch((failure) => {
        if (isUnanswered(failure)) throw failure;
        return false;
      });
      if (isThere) return arrived;
    }
    if (earnsPoint && id_cus === id_key && !past.luckyPoint) await earnPoint();
    const answer = await UPLOAD(path, partsToFormData(parts)).catch((failure) => failure);
    past.isUncertain = isUnanswered(answer);
    past.isSent = answer.success || (await hasArrived().catch(() => false));
    return past.isSent ? arrived : answer;
  };

  const submit = async (submission: Submission) => {
    if (isRunning.current || isSent) return;
    isRunning.current = true;
    const goOn = () => {
      setSent(true);
      return submission.onSent(past.luckyPoint);
    };
    await request(() => send(submission), goOn, {loading: 'กำลังทำรายการ'});
    isRunning.current = false;
  };
  return {submit, isSent};
}
