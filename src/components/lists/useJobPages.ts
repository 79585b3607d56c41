import {useState} from 'react';
import {usePages} from '@/components/screen/usePages';
import {filter_follow_nonmotor, withActive} from '@/constants/menus/filters';
import type {FollowItem, JobsQuestion} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';

interface JobPagesOptions {
  /** The insurance type with which the list opens: its Thai name or its flow code. */
  type?: string;
  /** Sends what the user searches for in capitals. */
  inCapitals?: boolean;
  /** A search for nothing loads the list anew, with the search text before. */
  reloadsOnEmpty?: boolean;
  /** Milliseconds before each page but the first. */
  nextPause?: number;
}

/** The user's handed-in jobs of one insurance type, chosen and searched by the server, page by page. */
export function useJobPages(
  ask: (question: JobsQuestion) => Promise<ResponseEnvelope<readonly FollowItem[]>>,
  {type, inCapitals = false, reloadsOnEmpty = false, nextPause}: JobPagesOptions = {},
) {
  const [chips, setChips] = useState(() =>
    withActive(filter_follow_nonmotor, ({value, flow}) => value === type || (!!flow && flow === type)),
  );
  const [keyword, setKeyword] = useState('');
  const filter = chips.find(({active}) => active)?.value ?? '';
  const pages = usePages((offset) => ask({filter, keyword, offset}), {keyOf: ({quo_num}) => quo_num, nextPause});

  const search = (text: string) => {
    setKeyword(text);
    void pages.load();
  };
  return {
    ...pages,
    chips,
    onChip(position: number) {
      setChips(withActive(filter_follow_nonmotor, (_, i) => i === position));
      void pages.load();
    },
    onSearch(typed: string) {
      // Phones put a blank behind a word that they complete.
      const text = typed.trim();
      if (text) search(inCapitals ? text.toUpperCase() : text);
      else if (reloadsOnEmpty) void pages.load();
    },
    onClearSearch: () => search(''),
  };
}
