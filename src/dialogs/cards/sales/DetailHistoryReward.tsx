/*
 * Shows one prize in a sheet that is controlled through `ref`. The prize is the argument of the
 * handle, comes out of `useSheet` as the first of `values`, and gets its delivery status here
 * before `RenderDetailHistory` draws it.
 */
import type {Ref} from 'react';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {thaiTime} from '@/core/lib/dates/thaiTime';
import type {RewardHistoryItem} from '@/core/records/reward';
import {height} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';
import {getParcelStatusCode} from './parcelStatus';
import {RenderDetailHistory} from './RenderDetailHistory';

export type DetailHistoryRewardHandle = SheetHandle<[reward: RewardHistoryItem]>;

/** Sheet with a prize that the user has won, and its delivery status. */
export function DetailHistoryReward({ref}: {ref?: Ref<DetailHistoryRewardHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // Can be undefined, so the title reads it with `?.` and the body is left out.
  const [reward] = values;
  return (
    <InfoSheet visible={visible} onClose={close} height={height - 220} title={`วันที่ ${thaiTime(reward?.date_time)}`}>
      {reward && <RenderDetailHistory item={reward} status={getParcelStatusCode(reward)} />}
    </InfoSheet>
  );
}
