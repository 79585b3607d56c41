import {useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {CovidPlan} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {RBInfoCovid, type RBInfoCovidHandle} from './RBInfoCovid';

interface CardCompareCovidProps {
  items?: readonly (CovidPlan & {select?: boolean})[];
  /** Gets the plan's position. */
  onPress?: (index: number) => void;
  /** The plan was chosen before; there is nothing to choose. */
  isWaitRoute?: boolean;
}

/** The insurers' plans, of which one is chosen. */
export function CardCompareCovid_New({items = [], onPress, isWaitRoute = false}: CardCompareCovidProps) {
  const cover = useRef<RBInfoCovidHandle>(null);
  if (!items.length) return null;
  return (
    <CardForm padding={8}>
      {!isWaitRoute && <Text style={styles.note}>เลือกได้สูงสุด 1 รายการ</Text>}
      <View style={styles.rows}>
        {items.map((plan, index) => (
          <View key={`${plan.company} ${plan.name_package}`} style={[styles.row, plan.select && styles.chosen]}>
            <Pressable
              role="checkbox"
              aria-checked={Boolean(plan.select)}
              aria-label={`${plan.company} ${plan.name_package} ${moneyText(plan.amount)} บาท`}
              onPress={() => onPress?.(index)}
              style={({pressed}) => [styles.area, pressed && styles.pressed]}
            />
            <View style={styles.insurer}>
              <ImageComponent source={{uri: plan.logo_path}} style={styles.logo} />
              <Text numberOfLines={1} style={styles.company}>
                {plan.company}
              </Text>
              {Number(plan.per_com) ? <Text style={styles.commission}>{`ค่าคอม ${plan.per_com}%`}</Text> : null}
            </View>
            <View style={styles.plan}>
              <Row justifyContent="space-between" alignItems="baseline" style={styles.line}>
                <Text style={styles.caption}>ราคาเบี้ย</Text>
                <Text style={styles.price}>{`${moneyText(plan.amount)} บาท`}</Text>
              </Row>
              <Row justifyContent="space-between" alignItems="baseline" style={styles.line}>
                <Text style={styles.caption}>แพ็กเกจ</Text>
                <Text style={styles.name}>{plan.name_package}</Text>
              </Row>
              <Touchable
                aria-label={`ดูความคุ้มครอง ${plan.company} ${plan.name_package}`}
                onPress={() => cover.current?.open(plan)}
                style={styles.link}
              >
                <Glyph set="Ionicons" name="document-text-outline" size={size.s16} color={color.primary} />
                <Text style={styles.linkText}>ดูความคุ้มครอง</Text>
              </Touchable>
            </View>
          </View>
        ))}
      </View>
      <RBInfoCovid ref={cover} />
    </CardForm>
  );
}

const styles = StyleSheet.create({
  note: {marginBottom: normalize(6), fontSize: size.s16, color: color.red_main, textAlign: 'right'},
  rows: {gap: normalize(8)},
  row: {flexDirection: 'row', borderWidth: 1, borderColor: '#ececec', borderRadius: normalize(10)},
  chosen: {borderColor: color.red_light, backgroundColor: '#FFECEC'},
  area: {...StyleSheet.absoluteFill, borderRadius: normalize(10)},
  pressed: {backgroundColor: 'rgba(0, 0, 0, 0.04)'},
  insurer: {
    width: '34%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(2),
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(10),
    pointerEvents: 'none',
  },
  logo: {width: normalize(40), height: normalize(40), borderRadius: normalize(7)},
  company: {fontFamily: fontType.medium, fontSize: size.s16, color: color.gray_input, textAlign: 'center'},
  commission: {fontFamily: fontType.bold, fontSize: size.s14, color: color.red_main},
  // Presses on the texts go through to the area behind.
  plan: {
    flex: 1,
    gap: normalize(2),
    marginVertical: normalize(10),
    paddingHorizontal: normalize(12),
    borderLeftWidth: 1,
    borderColor: '#ececec',
    pointerEvents: 'box-none',
  },
  line: {gap: normalize(8), pointerEvents: 'none'},
  caption: {flexShrink: 0, fontSize: size.s16, color: color.gray},
  price: {fontFamily: fontType.bold, fontSize: size.s22, color: color.red_main},
  name: {flexShrink: 1, fontSize: size.s16, color: color.black, textAlign: 'right'},
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: normalize(4),
    paddingVertical: normalize(4),
  },
  linkText: {fontSize: size.s16, color: color.primary},
});
