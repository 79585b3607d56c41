/*
 * Lays out a non-motor quotation or renewal as one card whose middle part depends on the line of
 * business. `flow` and `type_insure` select the title and the cover rows, and the rows without a
 * value are then dropped. The remaining covers stand beside the insurer, followed by the price if
 * there is an amount and by the coverage link if `oldDetail` is set.
 */
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {acc_profile} from '@/constants/jobs/customerCards';
import {isSet} from '@/core/forms/given';
import {withAnswersInWords} from '@/core/lib/jobs/accidentAnswers';
import {getFlow} from '@/core/lib/jobs/flows';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import type {SoldPolicy} from '@/core/records/policy';
import type {RenewalItem} from '@/core/records/renewal';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {CoverageLink} from '@/dialogs/cards/frame/CoverageLink';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {hasAmount, hasValue, priceText, valueText} from '@/dialogs/cards/frame/rowTexts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

type QuotedPolicy = SoldPolicy & Pick<RenewalItem, 'oldDetail'>;

interface AccorCustomerNonMotorProps extends AccorCardProps<QuotedPolicy> {
  /**
   * Code of the line of business. "PA" and "MISCELL" get special treatment in this card, and other
   * codes go straight to the lookup of cover rows.
   */
  flow?: string;
  /** Thai name of the insurance type, which can be more specific than `flow`. */
  type_insure?: string | null;
  /**
   * Handed to the coverage link, so it has no effect on a card without `oldDetail`.
   */
  onPress?: () => void;
}

/**
 * Home insurance gets a longer title of its own. Any other type is shown as it is, and a null,
 * missing or empty type falls back to the text that `getFlow` returns for the flow.
 */
const businessLineTitle = (flow?: string, type?: string | null) =>
  type === 'ประกันบ้าน' ? 'ประกันอัคคีภัยบ้านอยู่อาศัย' : type || getFlow(flow);

/** Card with the customer, insurer, cover and price of a non-motor quotation or renewal. */
export function AccorCustomerNonMotor({item, flow = '', type_insure, value, onPress}: AccorCustomerNonMotorProps) {
  // The filter and the display of the covers must both use this item, so that a row is tested on
  // the same value that it shows. The customer rows above use the plain `item`.
  const readableItem = flow === 'PA' ? withAnswersInWords(item) : item;
  // "MISCELL" has no cover rows and shows `type_ins` under the title instead. The fallback to an
  // empty list lets the filter below run when the lookup finds nothing.
  const rows = flow === 'MISCELL' ? [] : (getNonForm(flow, 'Acc', type_insure) ?? []);
  const covers = rows.filter(hasValue(readableItem));
  // The label serves as the key of a cover, so labels must be unique within the rows of one line
  // of business. Without covers the vertical rule is left out too, and the insurer has the row to
  // itself.
  return (
    <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
      <DetailRows rows={acc_profile} item={item} />
      <CardDivider />
      <Text style={styles.line}>{businessLineTitle(flow, type_insure)} </Text>
      {flow === 'MISCELL' && item.type_ins ? <Text style={styles.kind}>({item.type_ins})</Text> : null}
      <CardDivider />
      <Row>
        <View style={styles.insurer}>
          <ImageComponent source={{uri: item.company_url}} style={styles.logo} />
          <FitText style={styles.label}>{item.company}</FitText>
        </View>
        {covers.length > 0 && (
          <>
            <View style={styles.rule} />
            <View style={styles.covers}>
              {covers.map((row) => (
                <Row key={row.label}>
                  <FitText style={[styles.label, styles.free]}>{row.label}</FitText>
                  <Text numberOfLines={1} style={styles.value}>
                    {valueText(row, readableItem)}
                  </Text>
                </Row>
              ))}
            </View>
          </>
        )}
      </Row>
      <CardDivider />
      {hasAmount(item.amount_inc_prb) && (
        <Text style={cardStyles.font_head}>ราคา {priceText(item.amount_inc_prb)}</Text>
      )}
      {isSet(item.oldDetail) ? <CoverageLink onPress={onPress} /> : null}
    </AccorCard>
  );
}

/**
 * The insurer and the covers share the width left by the rule at 2.3 to 3, about 43% to 57%.
 * Within a cover, `value` does not shrink but stops at 65% of the row, and `free` gives the label
 * the rest, so a long value cannot push the label out.
 */
const styles = StyleSheet.create({
  line: {fontFamily: fontType.bold, fontSize: size.s22, color: color.primary_black, textAlign: 'center'},
  kind: {fontFamily: fontType.bold, fontSize: size.s16, color: color.red_main, textAlign: 'center'},
  insurer: {flex: 2.3, alignItems: 'center'},
  logo: {width: normalize(40), height: normalize(40), borderRadius: normalize(7)},
  label: {fontSize: size.label, color: color.gray_input},
  rule: {width: 1.5, height: '80%', marginHorizontal: normalize(10), backgroundColor: '#DDDDDD'},
  covers: {flex: 3},
  free: {flex: 1},
  value: {
    flexShrink: 0,
    maxWidth: '65%',
    marginLeft: normalize(4),
    fontFamily: fontType.bold,
    fontSize: size.label,
    color: color.red_solf,
  },
});
