/*
 * Turns one policy record into a card of fixed size, with the insurer and type at the top,
 * labelled rows in the middle and a button at the bottom. The rows are defined by `acc_my_ins`,
 * and the text in `type_insure` selects the icon. The button hands the whole record to
 * `DetailMyInsurance`, so that screen receives it as the list loaded it.
 */
import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, Row} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {acc_my_ins} from '@/constants/jobs/detailCards';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {route} from '@/core/navigation/navigate';
import type {FollowItem} from '@/core/records/job';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

/** A card with one of the member's policies, for a horizontal list. */
export const RenderIns = ({item}: {item: FollowItem}) => (
  <CardForm viewStyle={styles.card}>
    <Row style={styles.head}>
      <ImageComponent source={{uri: item.logo_path}} style={styles.logo} />
      <View style={styles.names}>
        <Text style={styles.number} numberOfLines={1}>
          {item.quo_num}
        </Text>
        <Text style={styles.name} numberOfLines={1}>
          {item.company}
        </Text>
        <Text style={styles.name} numberOfLines={1}>
          {item.type_insure}
        </Text>
      </View>
      <ImageComponent source={icon[IconTypeIns(item.type_insure)]} style={styles.type} />
    </Row>
    <View style={styles.rows}>
      <LabelRows rows={acc_my_ins} item={item} />
    </View>
    <ButtonView title="ดูรายละเอียด" onPress={() => route('DetailMyInsurance', {item})} />
  </CardForm>
);

/**
 * Width and height are fixed, so the cards line up in the list whatever they contain, and the
 * texts in the head are cut to one line each. `space-between` distributes the spare height between
 * head, rows and button. The placeholder in `ProfileMember.tsx` repeats the height of 240.
 */
const styles = StyleSheet.create({
  card: {width: normalize(250), height: normalize(240), justifyContent: 'space-between'},
  head: {gap: normalize(8)},
  logo: {width: normalize(45), height: normalize(45), borderRadius: BORDER_RADIUS},
  names: {flex: 1},
  number: {...fontStyle.Bold14, color: color.red_coupon},
  name: {...fontStyle.Regular12, color: color.gray},
  type: {width: normalize(32), height: normalize(32)},
  rows: {paddingVertical: normalize(4), borderTopWidth: 1, borderBottomWidth: 1, borderColor: '#ececf1'},
});
