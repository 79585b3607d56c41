import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import type {PayoutState} from '@/core/records/commission';
import type {InsuranceKind} from '@/core/records/policy';
import type {SavedQuotation} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {JobTags, type JobTagsProps} from './JobTags';

export interface FeeHeadProps extends Omit<JobTagsProps, 'quo_num'> {
  /** The job to which the amount belongs. */
  data: SavedQuotation & InsuranceKind & PayoutState;
  /** Lines that explain the amount. */
  captions: readonly string[];
  amount: string;
  /** Small text above the amount. */
  above?: string;
  /** Small text below the amount. */
  below?: string | null;
}

/** A job's number and an amount, usually the user's earnings on the job. */
export const FeeHead = ({data, captions, amount, above, below, ...job}: FeeHeadProps) => (
  <Row style={styles.row}>
    <View style={styles.job}>
      <JobTags quo_num={data.quo_num} {...job} />
      {captions.map((caption) => (
        <Text key={caption} style={styles.caption}>
          {caption}
        </Text>
      ))}
    </View>
    <View style={styles.fee}>
      {!!above && <Text style={styles.small}>{above}</Text>}
      <Text style={[styles.amount, data.status === 'wait' && styles.waiting]}>{amount}</Text>
      {!!below && <Text style={styles.small}>{below}</Text>}
    </View>
  </Row>
);

const styles = StyleSheet.create({
  row: {gap: normalize(8)},
  job: {flex: 1, gap: normalize(6)},
  caption: {...fontStyle.Medium16, color: color.gray},
  fee: {alignItems: 'flex-end'},
  small: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Bold20, color: '#009906'},
  waiting: {color: color.red_solf},
});
