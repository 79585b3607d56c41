import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import type {NonMotorWaitPlan} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {coverText, planInWords, selectRowsOf} from './nonMotorPlanText';

interface CardSelectNonmotorProps {
  /** The plan; for a home with the building's kind and material. */
  item: NonMotorWaitPlan & {flow?: string};
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** A plan of a saved quotation that the customer can buy. */
export function CardSelectNonmotor({item, isLoading, disabled, onPress}: CardSelectNonmotorProps) {
  const plan = planInWords(item);
  return (
    <CardForm index={1}>
      <ImageComponent source={{uri: item.company_url}} style={styles.logo} />
      <Text style={styles.company}>ชื่อบริษัท: {item.company}</Text>
      <View style={styles.rows}>
        {selectRowsOf(item.flow).map((row) => {
          const value = plan[row.ref ?? ''];
          return <LabelRow key={row.ref} item={{...row, value: row.format ? value : coverText(value)}} />;
        })}
      </View>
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
  rows: {gap: normalize(2)},
  button: {marginTop: normalize(6)},
});
