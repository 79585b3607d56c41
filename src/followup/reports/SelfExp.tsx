/*
 * Lists the expiring policies chosen by the route's parameters and lets the user delete a policy
 * or record a sent reminder from its row. The rows live in one place, the state returned by
 * `useRenewals`. The deletion hook refetches, edits and reloads that state, and a reminder edits
 * it too, so both kinds of change reach the list in the same way.
 */
import {useRowDeletion} from '@/components/lists/useRowDeletion';
import {memoRow} from '@/components/rows/memoRow';
import {SwipeHint} from '@/components/rows/SwipeRow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {DELETE_EXP} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {RenewalItem} from '@/core/records/renewal';
import {AccorRenewal} from '@/dialogs/cards/followup/AccorRenewal';
import {RenewalList, useRenewals} from './RenewalList';

const RenewalRow = memoRow(AccorRenewal);

/** The user's own policies that expire in a month: all of them, the renewed ones, or those still to be renewed. */
const SelfExp = (props: ScreenProps) => {
  const params = getParams<'SelfExp'>(props);
  const renewals = useRenewals(params);
  const onDelete = useRowDeletion({
    getKey: ({quo_num}) => quo_num,
    deleteRow: ({quo_num}) => GET(DELETE_EXP(quo_num)),
    fetchRows: renewals.fetchRenewals,
    changeRows: renewals.change,
    load: renewals.load,
    screen: props,
  });
  // Sets `sms_today` to 0 in the loaded rows without a request, so a row that is shown again after
  // a change of tabs still knows about the reminder. The other rows stay the same objects.
  const onRemind = ({quo_num}: RenewalItem) =>
    renewals.change((rows) => rows.map((row): RenewalItem => (row.quo_num === quo_num ? {...row, sms_today: 0} : row)));

  return (
    <RenewalList
      renewals={renewals}
      hasTabs={params.type === 'wait'}
      renderRow={(item) => (
        <RenewalRow item={item} onDelete={onDelete} onRemind={onRemind} openFlashMessage={props.openFlashMessage} />
      )}
      emptyLabel="ไม่มีรายการ"
    >
      <SwipeHint />
    </RenewalList>
  );
};

export default screenWrapper()(SelfExp);
