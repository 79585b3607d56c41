import {useRef, useState} from 'react';
import {usePages} from '@/components/screen/usePages';
import {filter_follow_nonmotor, withActive} from '@/constants/menus/filters';
import {getFlowInvert} from '@/core/lib/jobs/flows';
import {keywordOf} from '@/core/lib/jobs/searchJobs';
import type {FollowItem, JobsQuestion} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';

interface JobPagesOptions {
  /** The insurance type with which the list opens: its Thai name or its flow code. */
  type?: string;
  /** Sends what the user searches for in capitals. */
  inCapitals?: boolean;
  /** A search for nothing loads the list anew, with the search text before. */
  reloadsOnEmpty?: boolean;
  /** Milliseconds before each page, for a list that opens when a job has just been handed in. */
  delayMs?: number;
}

/** The user's handed-in jobs of one insurance type, chosen and searched by the server, page by page. */
export function useJobPages(
  ask: (question: JobsQuestion) => Promise<ResponseEnvelope<readonly FollowItem[]>>,
  {type, inCapitals = false, reloadsOnEmpty = false, delayMs}: JobPagesOptions = {},
) {
  const [chips, setChips] = useState(() =>
    withActive(filter_follow_nonmotor, ({value}) => value === type || getFlowInvert(value) === type),
  );
  const [reminders, setReminders] = useState(0);
  // A page may be asked for before the choice that it belongs to is drawn.
  const question = useRef({filter: chips.find(({active}) => active)?.value, keyword: ''});
  const pages = usePages((offset) => ask({...question.current, keyword: keywordOf(question.current.keyword), offset}), {
    getKey: ({quo_num}) => quo_num,
    delayMs,
  });

  const change = (changes: Partial<JobsQuestion>) => {
    Object.assign(question.current, changes);
    void pages.load();
  };
  return {
    ...pages,
    chips,
    keyword: question.current.keyword,
    /** With each of them the search bar begins anew, and shows for what the list is searched. */
    reminders,
    onChip(position: number) {
      if (question.current.keyword) setReminders((count) => count + 1);
      setChips(withActive(filter_follow_nonmotor, (_, i) => i === position));
      change({filter: filter_follow_nonmotor[position].value});
    },
    onSearch(text: string) {
      if (text) change({keyword: inCapitals ? text.toUpperCase() : text});
      else if (reloadsOnEmpty) change({});
    },
    onClearSearch: () => change({keyword: ''}),
  };
}
