import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {constantFollowIns} from '@/core/lib/jobs/insuranceTypes';
import {withValue} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import {JobHead} from './JobHead';
import {memoRow} from './memoRow';

interface RenderFollowProps {
  /** A followed job. */
  item: OpenRecord;
  /** Shows what concerns the members themselves. */
  mem?: boolean;
  index?: number;
  onPress: () => void;
}

/** A job of the follow-up list. */
export const RenderFollow = memoRow(({item, mem, index, onPress}: RenderFollowProps) => (
  <CardForm index={index}>
    <JobHead item={item}>
      <ButtonView title="ดูข้อมูล" width="30%" onPress={() => onPress()} />
    </JobHead>
    <View style={styles.body}>
      {constantFollowIns(item.type_insure, mem).map((row) => (
        <LabelRow key={row.label} item={withValue(row, item)} />
      ))}
    </View>
  </CardForm>
));

const styles = StyleSheet.create({body: {marginTop: normalize(10)}});
