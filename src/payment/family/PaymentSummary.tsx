import {Fragment, memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {ContentPinkLight, Row} from '@/components/layout';
import {withAmount} from '@/core/lib/text/displayText';
import {bahtText} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {isDeepEqual} from '@/kit/base/memoField';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

/** A summary row that only re-renders if its content has changed. */
const SummaryRow = memo(LabelRow, (before, after) => isDeepEqual(before.item, after.item));

interface PaymentSummaryProps {
  blocks: readonly (readonly PaymentRow[])[];
  values: PaymentRecord;
}

/** The payment summary: how the amount to pay is calculated, and the amount itself. */
export function PaymentSummary({blocks, values}: PaymentSummaryProps) {
  return (
    <View>
      <HeadLine title="สรุปรายการชำระเงิน" viewStyle={styles.title} />
      {blocks.map((rows) =>
        rows.length ? (
          <Fragment key={rows[0].ref}>
            {rows.map((row) => (
              <SummaryRow key={row.ref} item={withAmount(row, values)} />
            ))}
            <SeparatorComponent width="100%" lineStyle={styles.line} />
          </Fragment>
        ) : null,
      )}
      <ContentPinkLight>
        <Row justifyContent="space-between">
          <FitText style={styles.caption}>จำนวนเงินที่ต้องจ่าย</FitText>
          <Text style={styles.amount}>{bahtText(values.amount_pay)}</Text>
        </Row>
      </ContentPinkLight>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: normalize(10)},
  line: {marginVertical: normalize(8), backgroundColor: '#ececf0'},
  caption: {flexShrink: 1, fontFamily: fontType.medium, fontSize: size.label, color: color.black},
  amount: {
    flexShrink: 0,
    marginLeft: normalize(8),
    fontFamily: fontType.black,
    fontSize: size.s30,
    color: color.red_main,
  },
});
