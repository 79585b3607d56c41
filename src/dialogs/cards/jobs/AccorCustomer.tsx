/*
 * Lays out a motor quotation or renewal as one card, from top to bottom: customer details, boxes
 * for the car and its insurance, the price, the sum insured and a link to the coverage. Everything
 * is read from the one `item`, and the component keeps no state. The last two parts are
 * conditional: the sum insured needs an amount, and the link needs `oldDetail`. The premium row is
 * always there, and with `confirm_kpi` it holds two prices, the crossed-out one from `item.data`
 * before the one from `item` itself.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {acc_profile} from '@/constants/jobs/customerCards';
import {isSet} from '@/core/forms/given';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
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
import {InfoBox, InfoBoxes} from '@/dialogs/cards/frame/InfoBox';
import {carText, hasAmount, priceText} from '@/dialogs/cards/frame/rowTexts';
import {Text} from '@/platform/Text';

/**
 * Two prices share the name `amount_inc_prb`: the one on the item is the price on offer, the one
 * in `data` is the crossed-out price. `data` can be missing, so it is read with optional chaining.
 * `oldDetail` is only tested for being set, and its content is not displayed here.
 */
interface QuotedCar
  extends SoldPolicy,
    Pick<PaymentRecord, 'brand_url' | 'type_work'>,
    Pick<RenewalItem, 'data' | 'oldDetail'> {
  /**
   * Whether the user has selected a cheaper offer of another insurer. The card then also shows the current insurer's
   * price, crossed out.
   */
  confirm_kpi?: boolean;
}

/** Card with the customer, car, insurer and price of a motor quotation or renewal. */
export const AccorCustomer = ({item, value, onPress}: AccorCardProps<QuotedCar> & {onPress?: () => void}) => (
  <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
    <DetailRows rows={acc_profile} item={item} />
    <CardDivider />
    <InfoBoxes>
      <InfoBox caption="ข้อมูลรถยนต์" logo={item.brand_url} name={item.brandplan}>
        <Text style={styles.car}>{carText(item.seriesplan, item.yearplan, item.sub_seriesplan)}</Text>
      </InfoBox>
      <InfoBox caption="ข้อมูลประกัน" logo={item.company_url} name={item.company}>
        <Text style={[cardStyles.value, styles.centred]}>{coverClassText(item)}</Text>
        <Text style={styles.kind}>{item.type_work}</Text>
      </InfoBox>
    </InfoBoxes>
    <CardDivider />
    <Row justifyContent="space-between">
      <Text style={cardStyles.font_head_exp}>เบี้ยประกัน</Text>
      <Text style={cardStyles.font_head_exp}>
        {item.confirm_kpi ? (
          <>
            <Text style={styles.before}>{convertStrToFormat(item.data?.amount_inc_prb, 'money')}</Text>
            {'  '}
          </>
        ) : null}
        {priceText(item.amount_inc_prb)}
      </Text>
    </Row>
    {hasAmount(item.assured_insurance_capital1) && (
      <Row justifyContent="space-between">
        <Text style={cardStyles.font_head_exp}>ทุนประกัน</Text>
        <Text style={cardStyles.font_head_exp}>{priceText(item.assured_insurance_capital1)}</Text>
      </Row>
    )}
    {isSet(item.oldDetail) ? <CoverageLink onPress={onPress} /> : null}
  </AccorCard>
);

/**
 * `before` styles a text nested in the price text. Nested text inherits the outer style, so font,
 * size and colour are all set again here, and the price that follows keeps the look of the outer
 * text.
 */
const styles = StyleSheet.create({
  centred: {textAlign: 'center'},
  car: {fontSize: size.input, color: color.black2, textAlign: 'center'},
  kind: {fontFamily: fontType.medium, fontSize: normalize(20), color: color.red_main, textAlign: 'center'},
  before: {
    fontFamily: fontType.regular,
    fontSize: size.s18,
    color: color.gray_input,
    textDecorationLine: 'line-through',
  },
});
