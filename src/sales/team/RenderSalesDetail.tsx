/*
 * Renders one job of the `SalesDetail` list: its number and tags, the percentages behind the fee,
 * the fee itself, and on the right the job's total with its date. The fee and the percentages are
 * shown as the record has them; nothing is calculated here, so they agree only as far as the
 * record does.
 */
import {StyleSheet, View} from 'react-native';
import {CardForm, Row} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {isSet} from '@/core/forms/given';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {moneyText} from '@/core/lib/text/formats';
import type {SalesJobRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {JobTags, Tag} from '@/dialogs/cards/sales/JobTags';
import {Text} from '@/platform/Text';

/** A team member's job, with the fee that the user earns on it. */
export const RenderSalesDetail = memoRow(({item}: {item: SalesJobRow}) => {
  const {quo_num, type_insure, per_invite, per_rank, com_rank, total, date_add, isGovernmentOfficer} = item;
  // The date line is left out if `toDate` returns nothing for the value, rather than showing an
  // empty or broken date.
  const date = toDate(date_add);
  // Missing percentages count as 0: with `per_invite` 5 and `per_rank` null, the caption reads
  // "ค่าแนะนำ 5% + ตำแหน่ง 0%". The tag list holds a falsy entry instead of a tag for jobs without
  // the official's mark.
  return (
    <CardForm>
      <Row style={styles.row}>
        <View style={styles.job}>
          <JobTags
            quo_num={quo_num}
            icon={IconTypeIns(type_insure)}
            tags={[isSet(isGovernmentOfficer) && {text: 'กบข', tint: color.primary_black}]}
          />
          <Row justifyContent="flex-start" style={styles.fee}>
            <Text style={styles.caption}>{`ค่าแนะนำ ${per_invite ?? 0}% + ตำแหน่ง ${per_rank ?? 0}% `}</Text>
            <Tag text={moneyText(com_rank)} tint={color.green} />
          </Row>
        </View>
        <View style={styles.sale}>
          <Text style={styles.amount}>{moneyText(total)}</Text>
          {date && <Text style={styles.date}>{dateText(date, 'DD-MM-YYYY HH:mm')}</Text>}
        </View>
      </Row>
    </CardForm>
  );
});

/**
 * `fee` may wrap, so the green amount moves below the caption on narrow screens instead of being
 * pushed under the totals.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(8)},
  job: {flex: 1, gap: normalize(6)},
  fee: {flexWrap: 'wrap', columnGap: normalize(4)},
  caption: {...fontStyle.Medium14, color: color.gray},
  sale: {alignItems: 'flex-end'},
  amount: {...fontStyle.Bold20, color: color.red_coupon},
  date: {...fontStyle.Medium12, color: color.gray},
});
