/*
 * Draws one recruited person, with portrait, name, rank and team size on the left and sales and a
 * link on the right. Pressing the link opens `routeName` and passes the whole record on as
 * `item_card`. `RankLine` gets a new object with just the code and the rank, so its badge falls
 * back to `TEAL`, the colour of the bar beside the portrait.
 */
import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {Row, Touchable} from '@/components/layout';
import {bahtText} from '@/core/lib/text/formats';
import {routePush} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import type {SubMember} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {GlyphLine, RankLine, TEAL, teamSizeText} from './memberLines';

interface RenderDetailMemberProps {
  item: SubMember;
  /** Screen that shows the person's own team. */
  routeName: RouteName;
}

/** A person whom a team member has recruited, with a link to that person's own team. */
export const RenderDetailMember = ({item, routeName}: RenderDetailMemberProps) => (
  <Row style={styles.row}>
    <View style={styles.bar} />
    <Portrait uri={item.profile_img} side={normalize(44)} />
    <View style={styles.person}>
      <Text numberOfLines={1} style={styles.name}>
        {item.name}
      </Text>
      <RankLine item={{cuscode: item.cuscode, rank_type: item.rank_type}} />
      <GlyphLine glyph="user" text={teamSizeText(item.total_members)} />
    </View>
    <View style={styles.figures}>
      <Text style={styles.caption}>ยอดขาย</Text>
      <Text style={styles.amount}>{bahtText(item.total_sale)}</Text>
      <View style={styles.rule} />
      <Touchable role="link" onPress={() => routePush(routeName, {item_card: item})}>
        <Text style={styles.linkText}>กดเพื่อดูสมาชิก</Text>
      </Touchable>
    </View>
  </Row>
);

/**
 * `person` takes the width that its neighbours leave, and `minWidth: 0` lets it become narrower
 * than a long name, which is then cut off after one line. The bar has no height of its own, so
 * `alignSelf: 'stretch'` makes it as tall as the row.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(8), marginTop: normalize(12)},
  bar: {alignSelf: 'stretch', width: normalize(4), borderRadius: normalize(2), backgroundColor: TEAL},
  person: {flex: 1, minWidth: 0},
  name: {...fontStyle.Bold16, color: color.black},
  caption: {...fontStyle.Medium14, color: color.gray},
  figures: {alignItems: 'flex-end'},
  amount: {...fontStyle.Bold16, color: color.black},
  rule: {width: normalize(60), height: 1, marginTop: normalize(3), backgroundColor: '#DDDDDD'},
  linkText: {...fontStyle.Bold14, color: color.primary_black, textDecorationLine: 'underline'},
});
