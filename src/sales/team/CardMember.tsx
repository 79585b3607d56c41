import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {MemberCounts} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '@/sales/SummaryCard';

const countText = (count?: number) => `${count === undefined ? '-' : moneyText(count)} คน`;

/** Someone and the size of their team. A count that isn't known yet leaves its place. */
export const CardMember = ({item}: {item: MemberCounts}) => (
  <SummaryCard isMarked>
    <Row style={styles.head}>
      <Portrait uri={item.profile_img} side={normalize(64)} style={styles.picture} />
      <View style={styles.person}>
        <FitText style={styles.name}>{item.name}</FitText>
        <Row justifyContent="flex-start" style={styles.rank}>
          <View style={styles.pill}>
            <Text style={styles.pillText}>{`ตำแหน่ง ${item.rank_type ?? '-'}`}</Text>
          </View>
          <Text style={styles.code}>{item.cuscode}</Text>
        </Row>
      </View>
    </Row>
    <Row justifyContent="flex-start" style={styles.total}>
      <Text style={styles.caption}>สมาชิกทีม</Text>
      <Text style={styles.sum}>{countText(item.total_member)}</Text>
    </Row>
    <View style={styles.rule} />
    <Row>
      <View style={styles.half}>
        <Text style={styles.caption}>สมาชิกติดตัว</Text>
        <Text style={styles.count}>{countText(item.s_member)}</Text>
      </View>
      <View style={styles.divider} />
      <View style={styles.half}>
        <Text style={styles.caption}>สมาชิกของลูกทีม</Text>
        <Text style={styles.count}>{countText(item.t_member)}</Text>
      </View>
    </Row>
  </SummaryCard>
);

const styles = StyleSheet.create({
  head: {gap: normalize(12)},
  picture: {borderWidth: normalize(2), borderColor: '#fff'},
  person: {flex: 1, gap: normalize(4)},
  name: {...fontStyle.Bold22, color: '#fff'},
  rank: {gap: normalize(8)},
  pill: {paddingHorizontal: normalize(10), borderRadius: normalize(12), backgroundColor: '#fff'},
  pillText: {...fontStyle.Bold14, color: '#D4232E'},
  code: {...fontStyle.Medium18, color: '#fff'},
  total: {gap: normalize(10), marginTop: normalize(8)},
  caption: {...fontStyle.Medium16, color: '#fff'},
  sum: {...fontStyle.Bold24, color: '#fff'},
  rule: {height: 1, marginVertical: normalize(8), backgroundColor: '#fff', opacity: 0.7},
  half: {flex: 1, alignItems: 'center'},
  count: {...fontStyle.Bold20, color: '#fff'},
  divider: {width: 1, height: normalize(28), backgroundColor: '#fff', opacity: 0.7},
});
