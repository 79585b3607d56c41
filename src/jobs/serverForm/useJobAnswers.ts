import {useCallback, useRef, useState} from 'react';
import type {PaidQuotation} from '@/core/navigation/routes';
import {begunJob, isNeeded} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {changesIn, useKeeping} from '@/forms/fields/useKeeping';
import {type ServerForm, useServerForm} from '@/forms/fields/useServerForm';
import {usePageEnd} from '@/platform/usePageEnd';
import type {JobLine, LoadedForm} from './jobLine';

interface JobAnswers extends Omit<ServerForm, 'load' | 'set'> {
  hasChanged: boolean;
  /** What the user had changed before they left the form. */
  kept(): ValueMap | undefined;
  load(loaded: LoadedForm): Promise<void>;
}

/**
 * The answers to the job form of a line. Who leaves it and comes back finds what they had changed. Of a form that came
 * filled in the user has to look at something before it is ready.
 */
export function useJobAnswers(line: JobLine, job: PaidQuotation): JobAnswers {
  const [begun] = useState(() => begunJob(job.item.quo_num).forms);
  const [start] = useState(() => line.begin(job));
  const [rules] = useState(() => line.rules(job));
  const [hasChanged, setChanged] = useState(false);
  const {load, form, isReady, newest, ...rest} = useServerForm(start, rules);

  const loaded = useRef<ValueMap>(undefined);
  useKeeping(
    newest,
    useCallback(
      (answers) => {
        if (loaded.current) begun[1] = changesIn(answers, loaded.current);
      },
      [begun],
    ),
  );

  usePageEnd(() => hasChanged && isNeeded(begun));

  return {
    ...rest,
    newest,
    hasChanged,
    kept: () => begun[1],
    isReady: isReady && hasChanged,
    async load({values, places}) {
      const changes = begun[1] ?? {};
      await load({...values, ...changes}, places);
      loaded.current = values;
      if (Object.keys(changes).length) setChanged(true);
    },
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
