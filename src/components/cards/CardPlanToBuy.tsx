/*
 * Lays out one plan as a card: logo, insurer's name, the caller's detail rows and a buy button.
 * Only the insurer's name and logo are read from `item`; other details must come in as `children`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm} from '@/components/layout';
import type {InsuranceKind} from '@/core/records/policy';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

export interface PlanToBuyProps<Plan> {
  item: Plan;
  /**
   * Reaches the button through the rest props, as does `disabled`. These are spread last, so they
   * would override the button's props set before them.
   */
  isLoading?: boolean;
  disabled?: boolean;
  /**
   * Called without arguments, so the handler doesn't receive the press event. The button's
   * accessible label includes the company, which distinguishes cards with the same title.
   */
  onPress?: () => void;
}

/**
 * A plan of a saved quotation that the customer can buy. `children` are the rows with the plan's details, between the
 * insurer's name and the button.
 */
export const CardPlanToBuy = ({
  item: {company, company_url},
  children,
  onPress,
  ...button
}: PlanToBuyProps<InsuranceKind> & {children: ReactNode}) => (
  <CardForm index={1}>
    <ImageComponent source={{uri: company_url}} style={styles.logo} />
    <Text style={styles.company}>ชื่อบริษัท: {company}</Text>
    <View style={styles.rows}>{children}</View>
    <ButtonMain
      title="เลือกซื้อ"
      aria-label={`เลือกซื้อ ${company ?? ''}`}
      touchStyle={styles.button}
      onPress={() => onPress?.()}
      {...button}
    />
  </CardForm>
);

const styles = StyleSheet.create({
  logo: {alignSelf: 'center', width: normalize(60), height: normalize(60)},
  company: {...fontStyle.Bold18, marginVertical: normalize(8), textAlign: 'center'},
  rows: {gap: normalize(2)},
  button: {marginTop: normalize(6)},
});
