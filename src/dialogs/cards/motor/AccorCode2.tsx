/*
 * Draws a price check as one card: the rows of the request, a box each for the car and the
 * insurer, then the premium and the link to the cover. Any field of the answer may be absent, so
 * the parts of the offer appear one by one: the sum insured and the premium when `hasAmount`
 * accepts them, and the insurance type when `type` is set. Empty request rows are handled by
 * `textOrDash` instead of being dropped.
 */
import {StyleSheet} from 'react-native';
import {acc_profile_code} from '@/constants/jobs/customerCards';
import type {PriceCheckAnswer} from '@/core/records/priceCheck';
import {size} from '@/core/theme/fonts';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {CoverageLink} from '@/dialogs/cards/frame/CoverageLink';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {InfoBox, InfoBoxes} from '@/dialogs/cards/frame/InfoBox';
import {carText, hasAmount, priceText, textOrDash} from '@/dialogs/cards/frame/rowTexts';
import {Text} from '@/platform/Text';

/**
 * `Partial` lets the card be used before an offer exists, with just the car filled in.
 */
interface AccorCode2Props extends AccorCardProps<Partial<PriceCheckAnswer>> {
  title?: string;
  /**
   * Handed to the cover link as it is, also when it is left out.
   */
  onPress?: () => void;
}

/** Card with the car for which a price check was requested, and the insurer's offer. */
export const AccorCode2 = ({item, value, title = 'ข้อมูลใบคำขอ', onPress}: AccorCode2Props) => (
  <AccorCard icon="document" title={title} value={value}>
    <DetailRows rows={acc_profile_code} item={item} text={textOrDash} />
    <CardDivider />
    <InfoBoxes>
      <InfoBox caption="ข้อมูลรถยนต์" logo={item.brand_url} name={item.brand}>
        <Text style={styles.line}>{carText(item.model, item.yearcar, item.submodel)}</Text>
      </InfoBox>
      <InfoBox caption="ข้อมูลประกัน" logo={item.company_url} name={item.company}>
        {/* The non-breaking space keeps the amount and its currency on the same line. */}
        {hasAmount(item.tunprakan) && (
          <Text style={cardStyles.acc_red}>ทุนประกัน {priceText(item.tunprakan).replace(' ', '\u00a0')}</Text>
        )}
        {item.type ? <Text style={[cardStyles.value, styles.line]}>{item.type_ins}</Text> : null}
      </InfoBox>
    </InfoBoxes>
    <CardDivider />
    {hasAmount(item.price_inc) && <Text style={cardStyles.font_head}>ราคาเบี้ย {priceText(item.price_inc)}</Text>}
    <CoverageLink onPress={onPress} />
  </AccorCard>
);

/**
 * Shared by the line with the car and the line with the insurance type, so both boxes look alike.
 */
const styles = StyleSheet.create({line: {fontSize: size.input, textAlign: 'center'}});
