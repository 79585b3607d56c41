import type {Ref} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {HeadType} from '@/components/headers/HeadLine';
import {LabelCols} from '@/components/inputs/LabelCol';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {content_cover} from '@/constants/motor/motorCover';
import {form_info_null, withDefaultLabel} from '@/constants/nonmotor/sheets';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';
import type {DisplayGroup} from '@/core/types/tables';
import {grown} from '@/kit/base/grown';

/** Opens with the job. */
export type RBInfoFollowMemberHandle = SheetHandle<[job: OpenRecord]>;

const TITLE = 'ข้อมูลความคุ้มครอง';

function coverOf(flow: string): readonly DisplayGroup[] {
  if (flow === 'AUTO') return content_cover;
  const rows = getNonForm(flow, 'info');
  return [{title: TITLE, data_item: rows?.length ? rows : form_info_null}];
}

/** Shows a member what the policy covers. */
export function RBInfoFollowMember({ref, flow}: {ref?: Ref<RBInfoFollowMemberHandle>; flow: string}) {
  const {visible, values, close} = useSheet(ref);
  const job = withDefaultLabel(values[0] ?? {});
  const [first, ...others] = coverOf(flow);
  const cells = ({data_item}: DisplayGroup) => <LabelCols rows={data_item.map((row) => withValue(row, job))} />;
  return (
    <TitledSheet visible={visible} onClose={close} height={grown(450)} title={first.title}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {cells(first)}
        {others.map((group) => (
          <View key={group.title}>
            <HeadType title={group.title} viewStyle={styles.head} />
            {cells(group)}
          </View>
        ))}
      </ScrollView>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  content: {paddingTop: normalize(12), paddingBottom: 50},
  head: {marginTop: normalize(6), marginBottom: normalize(8)},
});
