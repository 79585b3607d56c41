import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {Text} from '@/platform/Text';
import {JobTags} from './JobTags';

interface FeeCardProps extends Pick<AccorCardProps, 'value'> {
  /** The job that earns the fee. */
  data: OpenRecord;
  /** What stands out about it, beside its number. */
  tags: ComponentProps<typeof JobTags>['tags'];
  caption: string;
  amount: string;
  /** What unfolds: rows with their values. */
  rows: readonly (DisplayRow | false)[];
}

const isThere = <T,>(entry: T | false): entry is T => entry !== false;

/** What a user earns on one job. Its header is a summary, which unfolds the sale itself. */
export function FeeCard({data, value, tags, caption, amount, rows}: FeeCardProps) {
  const fold = useFold(value);
  return (
    <CardForm>
      <Touchable onPress={fold.toggle} aria-expanded={fold.isOpen} style={styles.header}>
        <View style={styles.job}>
          <JobTags job={data} tags={tags} />
          <Text style={styles.caption}>{caption}</Text>
        </View>
        <View style={styles.fee}>
          <Text style={styles.hint}>กดดูเพิ่มเติม</Text>
          <Text style={[styles.amount, data.status === 'wait' && styles.waiting]}>{amount}</Text>
        </View>
      </Touchable>
      <FoldBody fold={fold}>
        <SeparatorComponent width="100%" lineStyle={styles.rule} />
        <DetailRows rows={rows.filter(isThere)} item={data} text={({value}) => String(value ?? '')} isTop />
      </FoldBody>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: 0},
  job: {flex: 1, gap: normalize(6)},
  caption: {...fontStyle.Medium16, color: color.gray},
  fee: {alignItems: 'flex-end'},
  hint: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Bold20, color: '#009906'},
  waiting: {color: color.red_solf},
  rule: {marginVertical: normalize(10), backgroundColor: color.red_main},
});
