import {JobCard} from '@/components/rows/JobCard';
import {memoRow} from '@/components/rows/memoRow';
import {route} from '@/core/navigation/navigate';
import type {RenewalItem} from '@/core/records/renewal';
import {renewalRows} from '@/dialogs/cards/followup/renewalRows';

/** A row with an expiring policy of the user's team. A button opens the policy, unless its `filter` is set. */
export const RenderRenewal = memoRow(({item}: {item: RenewalItem}) => (
  <JobCard
    item={item}
    rows={renewalRows(item.type_insure).always}
    onPress={item.filter ? undefined : () => route('DetailExp', {item})}
  />
));
