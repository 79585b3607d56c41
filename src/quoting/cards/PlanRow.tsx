import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {moneyText} from '@/core/lib/text/formats';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {planBadge, pricesOf} from './planText';

interface PlanRowProps {
  item: MotorPlan;
  isGovernmentOfficer: boolean;
  onPress: () => void;
  onPressCustom: (plan: MotorPlan) => void;
  onPressCover: (plan: MotorPlan) => void;
}

const Figure = ({label, children}: {label: string; children: ReactNode}) => (
  <Row justifyContent="space-between" alignItems="baseline">
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.figure}>{children}</Text>
  </Row>
);

/** An insurer's plan in the price list. The row as a whole is ticked; its links lie on top. */
export const PlanRow = memoRow((props: PlanRowProps) => {
  const {item, isGovernmentOfficer, onPress, onPressCustom, onPressCover} = props;
  const {company_name, select = false, recommend, data} = item;
  const badge = planBadge(item);
  const [shown, struck] = pricesOf(item, isGovernmentOfficer);
  const hasDeductible = data.deduct && String(data.deduct) !== '0';

  return (
    <View style={[styles.row, select && styles.chosen, recommend && {borderColor: badge?.tint}]}>
      <Pressable
        role="checkbox"
        aria-checked={select}
        aria-label={`${company_name} ${shown} บาท`}
        onPress={onPress}
        style={({pressed}) => [styles.area, pressed && styles.pressed]}
      />
      <View style={styles.insurer}>
        {select && (
          <Glyph
            set="Ionicons"
            name="checkmark-circle"
            size={normalize(20)}
            color={color.red_main}
            style={styles.mark}
          />
        )}
        {badge && <Text style={[styles.badge, {backgroundColor: badge.tint}]}>{badge.label}</Text>}
        <ImageComponent source={{uri: item.logo_path}} style={styles.logo} />
        <Text numberOfLines={1} style={[styles.name, data.color_com && {color: data.color_com}]}>
          {company_name}
        </Text>
        {data.com_sp ? (
          <Text style={[styles.commission, data.color_com && {color: data.color_com}]}>{data.text_com}</Text>
        ) : null}
      </View>
      <View style={styles.plan}>
        <View style={styles.figures}>
          <Row justifyContent="space-between" alignItems="baseline">
            <Text style={styles.label}>{`ราคาเบี้ย${isGovernmentOfficer ? ' กบข.' : ''}`}</Text>
            <Text style={styles.price}>{`${shown} บาท`}</Text>
          </Row>
          {struck && <Text style={styles.struck}>{struck}</Text>}
          <Figure label="ทุนประกัน">{moneyText(data.assured_insurance_capital1)}</Figure>
          {hasDeductible && <Figure label="ค่าเสียหายส่วนแรก">{moneyText(data.deduct)}</Figure>}
          {data.condition ? (
            <Text numberOfLines={1} style={styles.condition}>
              {data.condition}
            </Text>
          ) : null}
          {item.warning ? (
            <Text numberOfLines={1} style={[styles.condition, {color: color.red_main}]}>
              {item.warning}
            </Text>
          ) : null}
        </View>
        <Row justifyContent="flex-end" style={styles.links}>
          <Touchable aria-label={`ดูความคุ้มครอง ${company_name}`} onPress={() => onPressCover(item)} style={styles.link}>
            <Glyph set="Ionicons" name="document-text-outline" size={size.s16} color={color.primary} />
            <Text style={styles.linkText}>ดูความคุ้มครอง</Text>
          </Touchable>
          {(item.customize_kpi || item.customize_thanachart) && (
            <Touchable
              aria-label={`กดรับส่วนลด ${company_name}`}
              onPress={() => onPressCustom(item)}
              style={[styles.link, styles.discount]}
            >
              <Glyph set="Ionicons" name="document-text-outline" size={size.s16} color="#fff" />
              <Text style={[styles.linkText, styles.discountText]}>กดรับส่วนลด</Text>
            </Touchable>
          )}
        </Row>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: normalize(10),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  chosen: {backgroundColor: '#FFECEC'},
  area: {...StyleSheet.absoluteFill, borderRadius: BORDER_RADIUS},
  pressed: {backgroundColor: 'rgba(0, 0, 0, 0.04)'},
  insurer: {
    width: '33%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    paddingHorizontal: normalize(8),
    paddingTop: normalize(24),
    paddingBottom: normalize(12),
    pointerEvents: 'none',
  },
  badge: {
    position: 'absolute',
    top: normalize(8),
    left: 0,
    paddingHorizontal: normalize(8),
    borderTopRightRadius: normalize(8),
    borderBottomRightRadius: normalize(8),
    overflow: 'hidden',
    fontFamily: fontType.bold,
    fontSize: size.s14,
    color: '#fff',
  },
  mark: {position: 'absolute', top: normalize(8), right: normalize(8)},
  logo: {width: normalize(40), height: normalize(40), borderRadius: normalize(8)},
  name: {fontFamily: fontType.medium, fontSize: size.s16, color: color.gray_input, textAlign: 'center'},
  commission: {fontFamily: fontType.bold, fontSize: size.s14, color: color.orange, textAlign: 'center'},
  plan: {
    flex: 1,
    marginVertical: normalize(12),
    paddingHorizontal: normalize(12),
    borderLeftWidth: 1,
    borderColor: '#ececec',
    pointerEvents: 'box-none',
  },
  // Presses go through to the area behind.
  figures: {gap: normalize(2), pointerEvents: 'none'},
  label: {fontSize: size.s16, color: color.gray},
  figure: {fontSize: size.s16, color: color.black},
  price: {fontFamily: fontType.bold, fontSize: size.s22, color: color.red_main},
  struck: {fontSize: size.s16, color: color.gray_2, textAlign: 'right', textDecorationLine: 'line-through'},
  condition: {fontSize: size.s16, color: color.gray_2, textAlign: 'center'},
  links: {gap: normalize(8), marginTop: normalize(4), pointerEvents: 'box-none'},
  link: {flexDirection: 'row', alignItems: 'center', gap: normalize(4), paddingVertical: normalize(4)},
  linkText: {fontSize: size.s16, color: color.primary},
  discount: {paddingHorizontal: normalize(8), borderRadius: normalize(6), backgroundColor: color.green},
  discountText: {fontFamily: fontType.bold, color: '#fff'},
});
