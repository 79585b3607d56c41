/*
 * Renders one team member of the sales report as a link to that member's jobs. The props are
 * exactly the parameters of the `SalesDetail` route: the row draws `item` and hands the whole
 * object on when tapped. The detail screen therefore queries the period and line that were in
 * force when the row was fetched, without reading the chips again.
 */
import {StyleSheet, View} from 'react-native';
import {LineComponent} from '@/components/display/LineComponent';
import {Portrait} from '@/components/display/Portrait';
import {CardForm, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {moneyText} from '@/core/lib/text/formats';
import {route} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {PositionTag} from './PositionTag';

/** A row with a team member's sales. Opens the member's jobs for the same period and line of business. */
export const RenderSales = memoRow((sales: Routes['SalesDetail']) => {
  // `sales` is kept whole rather than taken apart in the parameters, as `onPress` needs it
  // complete. Leaving out `filter` or `date_filter` would break the query and the heading of
  // `SalesDetail`.
  const {profile_img, name, id_cus, position, total_sale} = sales.item;
  return (
    <CardForm padding={0}>
      <Touchable role="link" onPress={() => route('SalesDetail', sales)} style={styles.row}>
        <Portrait uri={profile_img} side={normalize(48)} />
        <View style={styles.member}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.code}>{id_cus}</Text>
          <LineComponent width={normalize(36)} lineStyle={styles.line} />
        </View>
        <View style={styles.figures}>
          <PositionTag position={position} />
          <FitText style={styles.amount}>{moneyText(total_sale)}</FitText>
        </View>
      </Touchable>
    </CardForm>
  );
});

/**
 * The figures take at most 45% of the row, so a long amount can't squeeze out the name. The name
 * gets the remaining width and is cut to one line.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(10), padding: normalize(12)},
  member: {flex: 1},
  name: {...fontStyle.Bold18, color: color.black},
  code: {...fontStyle.Medium14, marginBottom: normalize(3), color: color.gray},
  line: {height: normalize(2)},
  figures: {alignItems: 'flex-end', maxWidth: '45%'},
  amount: {...fontStyle.Black20, color: color.red_coupon},
});
