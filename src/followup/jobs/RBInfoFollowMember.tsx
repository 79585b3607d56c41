import type {Ref} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';
import {grown} from '@/kit/base/grown';
import {Covers, coverOf} from './policyParts';

/** Opens with the job. */
export type RBInfoFollowMemberHandle = SheetHandle<[job: OpenRecord]>;

/** Shows a member what the policy covers. */
export function RBInfoFollowMember({ref, flow}: {ref?: Ref<RBInfoFollowMemberHandle>; flow: string}) {
  const {visible, values, close} = useSheet(ref);
  const [job = {}] = values;
  const [{title = 'ข้อมูลความคุ้มครอง', ...first}, ...others] = coverOf(flow, job.typecovid);
  return (
    <TitledSheet visible={visible} onClose={close} height={grown(450)} title={title}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Covers groups={[first, ...others]} item={job} />
      </ScrollView>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({content: {paddingTop: normalize(12), paddingBottom: 50}});
