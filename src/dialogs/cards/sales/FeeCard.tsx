import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import type {DisplayRow} from '@/core/types/tables';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

interface Tag {
  text: string;
  tint: string;
}

interface FeeCardProps extends Pick<AccorCardProps, 'value'> {
  /** The job that earns the fee. */
  data: OpenRecord;
  /** What stands out about it, beside its number. */
  tags: readonly (Tag | false)[];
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
          <Row justifyContent="flex-start" style={styles.tags}>
            <ImageComponent source={icon[IconTypeIns(data.type_insure)]} style={styles.icon} />
            <View style={[styles.pill, styles.number]}>
              <FitText style={styles.numberText}>{data.quo_num}</FitText>
            </View>
            {tags.filter(isThere).map(({text, tint}) => (
              <View key={text} style={[styles.pill, {borderColor: tint}]}>
                <Text style={[styles.tag, {color: tint}]}>{text}</Text>
              </View>
            ))}
          </Row>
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
  tags: {flexWrap: 'wrap', gap: normalize(6)},
  icon: {width: normalize(25), height: normalize(25)},
  pill: {
    flexShrink: 1,
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderRadius: normalize(12),
  },
  number: {borderColor: color.red_main, backgroundColor: color.red_main},
  numberText: {...fontStyle.Bold16, color: '#fff'},
  tag: fontStyle.Medium14,
  caption: {...fontStyle.Medium16, color: color.gray},
  fee: {alignItems: 'flex-end'},
  hint: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Bold20, color: '#009906'},
  waiting: {color: color.red_solf},
  rule: {marginVertical: normalize(10), backgroundColor: color.red_main},
});
