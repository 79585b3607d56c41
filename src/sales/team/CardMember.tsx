/*
 * Lays out a user's head line, the total size of their team, and below a rule the two parts of
 * that total side by side. `MemberList` builds the item from the team's owner and adds the counts
 * once they have loaded, so the card has to render with the counts still absent.
 */
import {StyleSheet, View} from 'react-native';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {MemberCounts} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';
import {MemberHead} from './MemberHead';

/**
 * Only `undefined` turns into a dash, which keeps an unknown count apart from a real 0.
 * `MemberList` passes its loaded counts through `withoutNulls` before they get here.
 */
const countText = (count?: number) => `${count === undefined ? '-' : moneyText(count)} คน`;

/** A card that shows a user and the size of their team. */
export const CardMember = ({item}: {item: MemberCounts}) => (
  <SummaryCard showsLogo>
    <MemberHead name={item.name} code={item.cuscode} position={item.rank_type} profile_img={item.profile_img} />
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

/**
 * Both halves have `flex: 1`, so they share the width equally and the divider stays centred
 * however long the counts are. The lines are 1 thick without `normalize`, so they don't grow with
 * the scaled sizes.
 */
const styles = StyleSheet.create({
  total: {gap: normalize(10), marginTop: normalize(8)},
  caption: {...fontStyle.Medium16, color: '#fff'},
  sum: {...fontStyle.Bold24, color: '#fff'},
  rule: {height: 1, marginVertical: normalize(8), backgroundColor: '#fff', opacity: 0.7},
  half: {flex: 1, alignItems: 'center'},
  count: {...fontStyle.Bold20, color: '#fff'},
  divider: {width: 1, height: normalize(28), backgroundColor: '#fff', opacity: 0.7},
});
