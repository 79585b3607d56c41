import {useState} from 'react';
import {usePages} from '@/components/screen/usePages';
import {filter_follow_nonmotor, withActiveChip} from '@/constants/menus/filters';
import {getFlowInvert} from '@/core/lib/jobs/flows';
import {normalizeKeyword} from '@/core/lib/jobs/searchJobs';
import type {FollowItem, JobsRequest} from '@/core/records/job';
import type {ResponseEnvelope} from '@/core/types/records';

interface JobPagesOptions {
  /** The initially selected line of business: its Thai name or its flow code. Default: motor. */
  type?: string;
  /** Whether to convert the search text to upper case. */
  inCapitals?: boolean;
  /** Whether submitting an empty search reloads the list. The previous search text remains in use either way. */
  reloadsOnEmpty?: boolean;
  /** Delay before each page request in milliseconds, which gives the server time to process a newly submitted job. */
  delayMs?: number;
}

/** Loads the user's submitted jobs of one line of business, page by page. The server filters and searches them. */
export function useJobPages(
  fetchJobs: (request: JobsRequest) => Promise<ResponseEnvelope<readonly FollowItem[]>>,
  {type, inCapitals = false, reloadsOnEmpty = false, delayMs}: JobPagesOptions = {},
) {
  const [chips, setChips] = useState(() =>
    withActiveChip(filter_follow_nonmotor, ({value}) => value === type || getFlowInvert(value) === type),
  );
  const [searchBarKey, setSearchBarKey] = useState(0);
  /**
   * The selected line of business and the search text. Every new object reloads the list, even with the same values, so
   * that the user can repeat a search.
   */
  const [query, setQuery] = useState({filter: chips.find(({active}) => active)?.value, keyword: ''});
  const {filter, keyword} = query;
  const pages = usePages((offset) => fetchJobs({filter, keyword: normalizeKeyword(keyword), offset}), {
    getKey: ({quo_num}) => quo_num,
    delayMs,
    subject: query,
  });

  const changeQuery = (patch: Partial<typeof query>) => setQuery((before) => ({...before, ...patch}));

  return {
    ...pages,
    chips,
    keyword,
    /** The `key` of the search bar. Changes when the text in the search bar has to be reset to `keyword`. */
    searchBarKey,
    onChip(index: number) {
      if (keyword) setSearchBarKey((key) => key + 1);
      setChips(withActiveChip(filter_follow_nonmotor, (_, i) => i === index));
      changeQuery({filter: filter_follow_nonmotor[index].value});
    },
    onSearch(text: string) {
      if (text) changeQuery({keyword: inCapitals ? text.toUpperCase() : text});
      else if (reloadsOnEmpty) void pages.load();
    },
    onClearSearch: () => changeQuery({keyword: ''}),
  };
}
