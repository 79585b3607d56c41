import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {type IconName, icon as icons} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

export interface Tag {
  text: string;
  tint: string;
}

export interface FeeHeadProps {
  /** The job that earns the fee. */
  data: OpenRecord;
  icon?: IconName;
  /** The colour behind the job's number. */
  tint?: string;
  /** What stands out about the job, beside its number. */
  tags: readonly (Tag | false)[];
  /** Where the fee comes from, a line each. */
  captions: readonly string[];
  amount: string;
  /** Stands in small letters above the amount. */
  above?: string;
  /** The same below it. */
  below?: string | null;
}

/** A job's number, and what the user earns on it. */
export const FeeHead = ({data, icon, tint = color.red_main, tags, captions, amount, above, below}: FeeHeadProps) => (
  <Row style={styles.row}>
    <View style={styles.job}>
      <Row justifyContent="flex-start" style={styles.tags}>
        {icon && <ImageComponent source={icons[icon]} style={styles.icon} />}
        <View style={[styles.pill, {borderColor: tint, backgroundColor: tint}]}>
          <FitText style={styles.number}>{data.quo_num}</FitText>
        </View>
        {tags.map(
          (tag) =>
            tag && (
              <View key={tag.text} style={[styles.pill, {borderColor: tag.tint}]}>
                <Text style={[styles.tag, {color: tag.tint}]}>{tag.text}</Text>
              </View>
            ),
        )}
      </Row>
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
  tags: {flexWrap: 'wrap', gap: normalize(6)},
  icon: {width: normalize(25), height: normalize(25)},
  pill: {
    flexShrink: 1,
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderRadius: normalize(12),
  },
  number: {...fontStyle.Bold16, color: '#fff'},
  tag: fontStyle.Medium14,
  caption: {...fontStyle.Medium16, color: color.gray},
  fee: {alignItems: 'flex-end'},
  small: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Bold20, color: '#009906'},
  waiting: {color: color.red_solf},
});
