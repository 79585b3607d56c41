import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {card_select} from '@/constants/jobs/planCards';
import {withValue} from '@/core/lib/text/displayText';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {SavedPlan} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface CardSelectProps {
  /** The plan with the quotation's class and kind of repair. */
  item: SavedPlan;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

const sum = (...amounts: unknown[]) =>
  amounts.reduce((total: number, amount) => total + Number(convertFormatToStr(amount)), 0);

/** A plan that the customer can buy. */
export function CardSelect({item, isLoading, disabled, onPress}: CardSelectProps) {
  const shown = {
    ...item,
    type: `ชั้น ${item.type} ${item.repair_type}`,
    amount_inc_prb: sum(item.amount_inc, item.amount_prb),
  };
  return (
    <CardForm index={1}>
      <ImageComponent source={{uri: item.company_url}} style={styles.logo} />
      <Text style={styles.company}>ชื่อบริษัท: {item.company}</Text>
      {card_select.map((row) => (
        <LabelRow key={row.label} item={withValue(row, shown)} />
      ))}
      <ButtonMain
        title="เลือกซื้อ"
        isLoading={isLoading}
        disabled={disabled}
        touchStyle={styles.button}
        onPress={() => onPress?.()}
      />
    </CardForm>
  );
}

const styles = StyleSheet.create({
  logo: {alignSelf: 'center', width: normalize(60), height: normalize(60)},
  company: {...fontStyle.Bold18, marginVertical: normalize(8), textAlign: 'center'},
  button: {marginTop: normalize(6)},
});
