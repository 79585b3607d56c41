import {useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLoad} from '@/components/screen/useLoad';
import type {PaidQuotation} from '@/core/navigation/routes';
import {isJobUnfinished} from '@/core/session/begunJob';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {addressKeys} from '@/forms/fields/address';
import {FormDraft} from '@/forms/fields/FormDraft';
import {getChangedAnswers, useSaveOnLeave} from '@/forms/fields/useSaveOnLeave';
import {type ServerForm, useServerForm} from '@/forms/fields/useServerForm';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import type {JobLine, LoadedForm} from './jobLine';
import {loadJobForm} from './loadJobForm';

const addresses = ['', '_new'].map((suffix): string[] => Object.values(addressKeys(suffix)));

/**
 * Returns the answers that the user has changed. If the postcode, province, district or sub-district of an address has
 * changed, returns all four. Otherwise, the reopened form could mix the user's changes with corrections by the staff.
 */
const findChanges = (answers: ValueMap, loaded: ValueMap) => getChangedAnswers(answers, loaded, addresses);

interface JobAnswers extends Omit<ServerForm, 'load' | 'set'> {
  hasChanged: boolean;
  loading: Pick<ReturnType<typeof useLoad>, 'isLoading' | 'hasFailed' | 'message' | 'load'>;
}

/**
 * Loads the job form of a line of business, and manages its answers. Restores the user's changes when the form is
 * reopened. `isReady` stays `false` until the user has changed something, even if the form is completely prefilled.
 */
export function useJobAnswers(line: JobLine, job: PaidQuotation): JobAnswers {
  const [initialAnswers] = useState(() => line.initialAnswers(job));
  const [rules] = useState(() => line.rules(job));
  const {load, form, isReady, getLatest, ...rest} = useServerForm(initialAnswers, rules);
  const [draft] = useState(() => new FormDraft(1, job.item.quo_num, initialAnswers, findChanges));
  const [hasChanged, setChanged] = useState(false);

  const storeChanges = useSaveOnLeave(getLatest, draft.store);
  usePageCloseWarning(() => hasChanged && isJobUnfinished(draft.forms));

  /** Stores and returns the user's changes, so that reloading the form doesn't discard them. */
  const collectChanges = () => {
    storeChanges();
    return draft.changes;
  };
  /** Shows the loaded form, with the user's changes in it. */
  const showForm = async ({values, places}: LoadedForm) => {
    const changes = collectChanges();
    await load({...values, ...changes}, places);
    draft.base = values;
    if (Object.keys(changes).length) setChanged(true);
  };
  const startRequest = useLatestRequest();
  const loading = useLoad(async () => {
    const isLatest = startRequest();
    const response = await loadJobForm(line, job, sessionStore, collectChanges);
    if (response.success && response.result && isLatest()) await showForm(response.result);
    return response;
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
