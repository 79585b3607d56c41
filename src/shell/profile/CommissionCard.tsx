/*
 * Lays out a commission card with the total in a tinted panel on the left and the paid and unpaid
 * shares stacked on the right. The caller supplies finished texts and the handlers for presses,
 * and nothing is calculated here. The paid and unpaid amounts are therefore not checked against
 * the total.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface CommissionPart {
  /**
   * Shown exactly as given, so any unit has to be part of the text.
   */
  count: string;
  /** The formatted amount in baht. */
  amount: string;
  onPress: () => void;
}

interface CommissionCardProps {
  title: string;
  subtitle: string;
  /**
   * The count and the amount are required as in the other parts, but `onPress` is optional. The
   * total is a link only if there is a handler.
   */
  all: Omit<CommissionPart, 'onPress'> & Partial<CommissionPart>;
  paid: CommissionPart;
  waiting: CommissionPart;
}

const MoreLink = ({tint = color.gray}: {tint?: string}) => (
  <Row justifyContent="flex-end">
    <Text style={[styles.more, {color: tint}]}>กดดูเพิ่มเติม</Text>
    <Glyph set="Feather" name="chevron-right" size={normalize(14)} color={tint} />
  </Row>
);

/**
 * `waits` changes only the look: the unchecked icon and a red amount. The unit is added here, so
 * "1,500" becomes "1,500 บาท". The amount in the total panel gets no unit.
 */
const CommissionShare = ({part, label, waits = false}: {part: CommissionPart; label: string; waits?: boolean}) => (
  <Touchable role="link" onPress={part.onPress} style={styles.share}>
    <Row justifyContent="flex-start" style={styles.status}>
      <ImageComponent source={waits ? icon.uncheck : icon.check} style={styles.mark} />
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.count}>{part.count}</Text>
    </Row>
    <FitText style={[styles.amount, waits && {color: color.red_coupon}]}>{`${part.amount} บาท`}</FitText>
    <MoreLink />
  </Touchable>
);

/** A card with a total commission, and how much of it is paid and unpaid. */
export function CommissionCard({title, subtitle, all, paid, waiting}: CommissionCardProps) {
  // Built once because both variants of the panel show the same content.
  const total: ReactNode = (
    <>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      <Text style={styles.totalCount}>{all.count}</Text>
      <FitText style={styles.total}>{all.amount}</FitText>
    </>
  );
  // Without a handler the panel is a plain View, so it neither looks like a link nor is announced
  // as one. The card has no padding of its own, which lets the panel's background reach the edges.
  return (
    <CardForm padding={0} viewStyle={styles.card}>
      {all.onPress ? (
        <Touchable role="link" onPress={all.onPress} style={styles.all}>
          {total}
          <MoreLink tint={color.red_coupon} />
        </Touchable>
      ) : (
        <View style={styles.all}>{total}</View>
      )}
      <View style={styles.shares}>
        <CommissionShare part={paid} label="จ่ายแล้ว" />
        <View style={styles.divider} />
        <CommissionShare part={waiting} label="รอจ่าย" waits />
      </View>
    </CardForm>
  );
}

/**
 * The panel takes 40% of the width and `shares` fills the rest through `flex: 1`. `overflow` clips
 * the panel's background to the outline of the card.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', overflow: 'hidden'},
  all: {
    width: '40%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: normalize(10),
    backgroundColor: '#FFEEEE',
  },
  title: {...fontStyle.Bold20, color: color.gray_input, textAlign: 'center'},
  subtitle: {...fontStyle.Medium14, color: color.gray, textAlign: 'center'},
  totalCount: {...fontStyle.Medium14, marginTop: normalize(8), color: color.gray},
  total: {...fontStyle.Black26, color: color.red_coupon},
  shares: {flex: 1, paddingHorizontal: normalize(12)},
  share: {paddingVertical: normalize(8)},
  status: {gap: normalize(6)},
  mark: {width: normalize(18), height: normalize(18)},
  label: {...fontStyle.Bold16, flex: 1, color: color.gray_input},
  count: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Black20, color: color.gray_input, textAlign: 'right'},
  more: fontStyle.Regular14,
  divider: {height: 1, backgroundColor: '#ececf1'},
});
