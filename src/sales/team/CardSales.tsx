/*
 * Shows the accumulated sales at the top of a sales report. The session decides the layout:
 * tele-sales staff get one amount with its unit, others get their own and their team's amount on
 * labelled lines. Both layouts draw their amounts through one helper, so loading, unknown and
 * known sales look the same in each.
 */
import {Image, StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {AccumulatedSales} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';

interface CardSalesProps {
  /** `undefined` while the sales are unknown. */
  item?: AccumulatedSales;
  /**
   * Matters only while there is no `item`: amounts that are already known stay visible during a
   * reload.
   */
  isLoading?: boolean;
}

/** The user's sales and, except for tele-sales staff, the sales of the user's team. */
export function CardSales({item, isLoading = false}: CardSalesProps) {
  // There are three outcomes: a placeholder during the first load, a dash if loading ended without
  // sales, and otherwise the formatted amount. The unit is added to known amounts only, so a dash
  // never reads "- บาท".
  const renderAmount = (key: keyof AccumulatedSales, unit = '') =>
    isLoading && !item ? (
      <SkeletonBox style={styles.waiting} />
    ) : (
      <FitText style={styles.amount}>{item ? moneyText(item[key]) + unit : '-'}</FitText>
    );
  return (
    <SummaryCard>
      <Row justifyContent="space-between">
        <Text role="heading" style={styles.title}>
          ยอดสะสม
        </Text>
        <Image source={image.logo_kuv_full} resizeMode="contain" style={styles.logo} />
      </Row>
      {sessionStore.isKVX ? (
        <View style={styles.line}>{renderAmount('sale_s', ' บาท')}</View>
      ) : (
        <>
          <View style={styles.line}>
            <Text style={styles.label}>ยอดตัวเอง</Text>
            {renderAmount('sale_s')}
          </View>
          <View style={styles.rule} />
          <View style={styles.line}>
            <Text style={styles.label}>ยอดทีม</Text>
            {renderAmount('sale_t')}
          </View>
        </>
      )}
    </SummaryCard>
  );
}

/**
 * The fixed height of `line` keeps the card from jumping when the lower placeholder is replaced by
 * an amount.
 */
const styles = StyleSheet.create({
  title: {...fontStyle.Bold20, color: '#fff'},
  logo: {width: normalize(75), height: normalize(30)},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalize(12),
    height: normalize(44),
  },
  label: {...fontStyle.Medium18, color: '#fff'},
  amount: {...fontStyle.Black26, flexShrink: 1, color: '#fff', textAlign: 'right'},
  waiting: {width: normalize(110), height: normalize(24), backgroundColor: '#FFFFFF66'},
  rule: {height: 1, backgroundColor: '#FFFFFF80'},
});
