import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {HeadType} from '@/components/headers/HeadLine';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {lifeDetailHeader} from '@/core/lib/life/lifeSale';
import {bahtText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {Fact} from './Fact';
import type {YearFigures} from './policyYearAmounts';

interface PriceSummaryProps {
  figures: YearFigures;
  onRoute: () => void;
}

/** The price summary for tablets: the amount to be paid in the selected year. */
export const PriceSummaryIPAD = observer(({figures, onRoute}: PriceSummaryProps) => {
  const {sumYear, premium, add_premium, total_discount, total_after_discount} = figures;
  const {isMember} = sessionStore;
  return (
    <View style={styles.column}>
      <HeadType title={`สรุปยอดชำระปีที่ ${sumYear}`} titleStyle={styles.smallTitle} />
      <View style={styles.panel}>
        <Fact caption="เบี้ยประกันหลัก " tint={color.red_main} value={bahtText(premium)} />
        <Fact caption="เบี้ยสัญญาเพิ่มเติม " tint={color.red_main} value={bahtText(add_premium)} />
        {isMember && <Fact caption="ส่วนลดสมาชิกซื้อใช้เอง " tint={color.egg} value={bahtText(total_discount)} />}
        <SeparatorComponent width="100%" />
        <Fact
          caption="จำนวนเงินที่ต้องจ่าย "
          tint={isMember ? color.green : color.red_main}
          value={bahtText(isMember ? total_after_discount : premium + add_premium)}
        />
      </View>
      <Touchable onPress={onRoute} style={styles.button}>
        <Glyph set="Ionicons" name="document-text-outline" size={normalize(16)} color="#fff" />
        <Text style={styles.buttonLabel}>{lifeDetailHeader()}</Text>
      </Touchable>
    </View>
  );
});

/** The price summary for phones: the amount to be paid in the selected year, before the discount for members. */
export const PriceSummaryNORMAL = observer(({figures: {sumYear, premium, add_premium}, onRoute}: PriceSummaryProps) => {
  return (
    <View style={styles.row}>
      <View style={styles.figures}>
        <HeadType title={`สรุปยอดชำระปีที่ ${sumYear}`} titleStyle={styles.title} />
        <View style={styles.panel}>
          <Fact caption="เบี้ยประกันหลัก " value={bahtText(premium)} />
          <Fact caption="เบี้ยสัญญาเพิ่มเติม " value={bahtText(add_premium)} />
          <SeparatorComponent width="100%" />
          <Fact
            caption="จำนวนเงินที่ต้องจ่าย "
            tint={sessionStore.isMember ? color.green : color.red_main}
            value={bahtText(premium + add_premium)}
          />
        </View>
      </View>
      <Touchable onPress={onRoute} style={styles.corner}>
        <Glyph set="Ionicons" name="document-text-outline" size={normalize(40)} color="#fff" />
        <Text style={styles.cornerLabel}>{lifeDetailHeader()}</Text>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  column: {gap: normalize(4)},
  smallTitle: {fontSize: size.s12},
  title: {fontSize: size.s18},
  panel: {
    gap: normalize(2),
    padding: normalize(6),
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_light,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    height: 50,
    paddingVertical: 0,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_solf,
  },
  buttonLabel: {fontFamily: fontType.bold, fontSize: size.s16, color: '#fff'},
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(10)},
  figures: {flex: 1, gap: normalize(4)},
  corner: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    width: normalize(108),
    paddingVertical: normalize(14),
    borderTopLeftRadius: normalize(16),
    borderBottomLeftRadius: normalize(16),
    backgroundColor: color.red_solf,
  },
  cornerLabel: {fontFamily: fontType.medium, fontSize: size.s16, color: '#fff', textAlign: 'center'},
});
