import {useCallback, useRef, useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLoad} from '@/components/screen/useLoad';
import type {PaidQuotation} from '@/core/navigation/routes';
import {getBegunJob, isJobUnfinished} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressKeys} from '@/forms/fields/address';
import {getChangedAnswers, useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {type ServerForm, useServerForm} from '@/forms/fields/useServerForm';
import {useLeaveWarning} from '@/platform/usePageEnd';
import type {JobLine} from './jobLine';
import {loadJobForm} from './openForm';

/**
 * The fields of each address. If the user has changed one of them, all of them are stored: mixed with what the staff
 * have corrected in the meantime, they could form an address that doesn't exist.
 */
const addresses = ['', '_new'].map((suffix): string[] => Object.values(addressKeys(suffix)));

interface JobAnswers extends Omit<ServerForm, 'load' | 'set'> {
  hasChanged: boolean;
  /** The loading state of the form. */
  loading: Pick<ReturnType<typeof useLoad>, 'isLoading' | 'hasFailed' | 'message' | 'load'>;
}

/**
 * Loads the job form of a line of business, and manages its answers. A user who reopens the form finds their changes.
 * Even a form that is filled in from the start isn't ready before the user has changed something.
 */
export function useJobAnswers(line: JobLine, job: PaidQuotation): JobAnswers {
  const [begun] = useState(() => getBegunJob(job.item.quo_num).forms);
  const [start] = useState(() => line.initialAnswers(job));
  const [rules] = useState(() => line.rules(job));
  const [hasChanged, setChanged] = useState(false);
  const {load, form, isReady, getLatest, ...rest} = useServerForm(start, rules);

  const loaded = useRef<ValueMap>(undefined);
  const saveAnswers = useSaveOnLeave(
    getLatest,
    useCallback(
      (answers) => {
        if (loaded.current) begun[1] = getChangedAnswers(answers, loaded.current, addresses);
      },
      [begun],
    ),
  );

  useLeaveWarning(() => hasChanged && isJobUnfinished(begun));

  /** Returns what the user has changed so far. A notification may reload the form while the user is typing. */
  const collectChanges = () => {
    saveAnswers();
    return begun[1] ?? {};
  };
  const startRequest = useLatestRequest();
  const loading = useLoad(async () => {
    const isLatest = startRequest();
    const answer = await loadJobForm(line, job, sessionStore, collectChanges);
    if (answer.success && answer.result && isLatest()) {
      const {values, places} = answer.result;
      const changes = collectChanges();
      await load({...values, ...changes}, places);
      loaded.current = values;
      if (Object.keys(changes).length) setChanged(true);
    }
    return answer;
  });

  return {
    ...rest,
    getLatest,
    hasChanged,
    loading,
    isReady: isReady && hasChanged,
    form: {
      ...form,
      onChangeText(...change) {
        setChanged(true);
        form.onChangeText?.(...change);
      },
      onPress(...pick) {
        setChanged(true);
        form.onPress?.(...pick);
      },
    },
  };
}
