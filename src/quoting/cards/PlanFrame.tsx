import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import type {PlanBadge} from './planText';

interface PlanFrameProps {
  company: string;
  /** URL of the insurer's logo. */
  logo?: string;
  planName?: string;
  /** The plan's name for accessibility labels. Set instead of `planName` if `children` already shows the name. */
  packageName?: string;
  /** Text about the commission; empty if there is none. Hidden from customers. */
  commission?: string;
  /** Colour of the insurer's name, and of the commission unless `commissionTint` is set. */
  tint?: string;
  commissionTint?: string;
  badge?: PlanBadge;
  /** Border colour of a highlighted plan. */
  outline?: string;
  isChosen?: boolean;
  /** Formatted premium, for the accessibility label. */
  price: string;
  /** Rows with the price and the cover. They can't contain buttons, as presses go to the checkbox behind them. */
  children: ReactNode;
  /** Rendered next to the link that shows the cover. */
  links?: ReactNode;
  onPress: () => void;
  onPressCover: () => void;
}

/** An insurer's plan in a price list. The whole row is a checkbox, except for the links. */
export const PlanFrame = (props: PlanFrameProps) => {
  const {company, planName, commission, tint, commissionTint = tint ?? color.orange, badge, isChosen = false} = props;
  const name = [company, planName ?? props.packageName].filter(Boolean).join(' ');
  return (
    <View style={[styles.row, isChosen && styles.chosen, props.outline && {borderColor: props.outline}]}>
      <Pressable
        role="checkbox"
        aria-checked={isChosen}
        aria-label={`${name} ${props.price} บาท`}
        onPress={() => props.onPress()}
        style={({pressed}) => [styles.area, pressed && styles.pressed]}
      />
      <View style={[styles.insurer, badge && styles.belowBadge]}>
        {isChosen && (
          <Glyph
            set="Ionicons"
            name="checkmark-circle"
            size={normalize(20)}
            color={color.red_main}
            style={styles.mark}
          />
        )}
        {badge && <Text style={[styles.badge, {backgroundColor: badge.tint}]}>{badge.label}</Text>}
        <ImageComponent source={{uri: props.logo}} style={styles.logo} />
        <FitText minimumFontScale={0.75} style={[styles.name, tint && {color: tint}]}>
          {company}
        </FitText>
        {planName ? (
          <Text numberOfLines={2} style={styles.planName}>
            {planName}
          </Text>
        ) : null}
        {commission && !isCustomer(sessionStore) ? (
          <Text style={[styles.commission, {color: commissionTint}]}>{commission}</Text>
        ) : null}
      </View>
      <View style={styles.plan}>
        <View style={styles.figures}>{props.children}</View>
        <Row justifyContent="flex-end" style={styles.links}>
          <Touchable aria-label={`ดูความคุ้มครอง ${name}`} onPress={() => props.onPressCover()} style={styles.link}>
            <Glyph set="Ionicons" name="document-text-outline" size={size.s16} color={color.primary} />
            <Text style={styles.linkText}>ดูความคุ้มครอง</Text>
          </Touchable>
          {props.links}
        </Row>
      </View>
    </View>
  );
};

interface FigureProps {
  label: string;
  value: string;
  /** Whether the figure is the price, which is emphasised. */
  isPrice?: boolean;
  numberOfLines?: number;
}

/** A row with a label and a figure. */
export const Figure = ({label, value, isPrice, numberOfLines}: FigureProps) => (
  <Row justifyContent="space-between" alignItems="baseline" style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={numberOfLines} style={isPrice ? styles.price : styles.figure}>
      {value}
    </Text>
  </Row>
);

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
    paddingHorizontal: normalize(4),
    paddingVertical: normalize(12),
    pointerEvents: 'none',
  },
  belowBadge: {paddingTop: normalize(32)},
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
  // At this size, most insurers' names fit without being scaled down.
  name: {fontFamily: fontType.medium, fontSize: normalize(13), color: color.gray_input, textAlign: 'center'},
  planName: {fontSize: size.s14, color: color.gray, textAlign: 'center'},
  commission: {fontFamily: fontType.bold, fontSize: size.s14, textAlign: 'center'},
  plan: {
    flex: 1,
    marginVertical: normalize(12),
    paddingHorizontal: normalize(12),
    borderLeftWidth: 1,
    borderColor: '#ececec',
    pointerEvents: 'box-none',
  },
  // Passes presses on to the checkbox behind the figures.
  figures: {gap: normalize(2), pointerEvents: 'none'},
  line: {gap: normalize(8)},
  label: {flexShrink: 0, fontSize: size.s16, color: color.gray},
  figure: {flexShrink: 1, fontSize: size.s16, color: color.black, textAlign: 'right'},
  price: {fontFamily: fontType.bold, fontSize: size.s22, color: color.red_main},
  // On phones, both links only just fit next to each other.
  links: {gap: normalize(6), marginTop: normalize(4), pointerEvents: 'box-none'},
  link: {flexDirection: 'row', alignItems: 'center', gap: normalize(4), paddingVertical: normalize(4)},
  linkText: {fontSize: size.s16, color: color.primary},
});
