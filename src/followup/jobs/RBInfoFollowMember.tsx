import type {Ref} from 'react';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import type {SheetHandle} from '@/core/types/sheets';
import type {PartialPolicy} from './jobRecord';
import {Covers, getCoverGroups} from './policyParts';

/** The sheet shows the cover of `job`. */
export type RBInfoFollowMemberHandle = SheetHandle<[job: PartialPolicy]>;

/** A bottom sheet that shows members what their policy covers. */
export function RBInfoFollowMember({ref, flow}: {ref?: Ref<RBInfoFollowMemberHandle>; flow: string}) {
  const {visible, values, close} = useSheet(ref);
  const [job = {}] = values;
  const [{title = 'ข้อมูลความคุ้มครอง', ...first}, ...others] = getCoverGroups(flow, job);
  return (
    <InfoSheet visible={visible} onClose={close} title={title}>
      <Covers groups={[first, ...others]} item={job} />
    </InfoSheet>
  );
}
