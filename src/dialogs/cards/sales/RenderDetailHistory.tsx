import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LineComponent} from '@/components/display/LineComponent';
import {TextStatus} from '@/components/display/TextStatus';
import {LabelRow} from '@/components/inputs/LabelRow';
import type {RewardHistoryItem} from '@/core/records/reward';
import {normalize, verticalScale} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';

interface RenderDetailHistoryProps {
  item: RewardHistoryItem;
  /** Delivery status: "waiting", "sending", or "un-active" if the prize was cancelled. */
  status?: string;
}

/** Details of a prize that the user has won. */
export const RenderDetailHistory = ({item, status}: RenderDetailHistoryProps) => (
  <View style={styles.page}>
    <ImageComponent source={{uri: item.r_img}} style={styles.picture} />
    <View style={styles.column}>
      <FitText style={styles.name}>{item.r_name}</FitText>
      <LineComponent width="100%" />
      <LabelRow item={{label: 'ใช้สิทธิ์จากใบเสนอราคา', value: item.quo_num}} />
      {status === 'sending' && <LabelRow item={{label: 'วันที่จัดส่ง', value: item.date_shipping, format: 'date'}} />}
      {!!item.ems_track && <LabelRow item={{label: 'หมายเลขติดตามพัสดุ', value: item.ems_track}} />}
      <TextStatus status={status} style={styles.status} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: {alignItems: 'center', gap: normalize(8)},
  // The image is smaller in a low window, to leave room for the text below.
  picture: {width: normalize(200), height: Math.min(normalize(300), verticalScale(300))},
  column: {width: '90%', gap: normalize(8)},
  name: {...fontStyle.Bold24, color: color.black, textAlign: 'center'},
  status: {fontFamily: fontType.bold, fontSize: size.s26, textAlign: 'center'},
});
