/*
 * Renders the cards that make up a member's view of a policy: the insured person, the car, the
 * cover and the insurer's contact details. Each card reads the same partial record and loads
 * nothing itself. The cover card is the only one with state, a fold that hides the detailed rows,
 * and it delegates the summary and the rows to `policyParts`.
 */
import {Image, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {HeaderRoundedIcon} from '@/components/headers/HeaderIcon';
import {HeadLine} from '@/components/headers/HeadLine';
import {HeadLineSapce} from '@/components/headers/headLines';
import {LabelCols} from '@/components/inputs/LabelCol';
import {CardForm, Row} from '@/components/layout';
import {card_customer_head} from '@/constants/jobs/customerCards';
import {card_car_detail} from '@/constants/motor/carCards';
import {translateAccidentAnswers} from '@/core/lib/jobs/accidentAnswers';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {withValue} from '@/core/lib/text/displayText';
import {phoneText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {FoldToggle} from '@/dialogs/cards/frame/FoldToggle';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {Text} from '@/platform/Text';
import type {PartialPolicy} from './jobRecord';
import {Covers, getCoverGroups, PolicySummary} from './policyParts';

interface PolicyCardProps {
  /**
   * May lack any field, for example after one of the requests failed, so a card needs a fallback
   * for each value that it prints directly.
   */
  item: PartialPolicy;
}

/** The card with the insured person's details. `img` is the URL of their profile image. */
export const CustomerDetailCard = ({item, img}: PolicyCardProps & {img?: string | null}) => (
  <CardForm>
    <HeaderRoundedIcon title="ข้อมูลผู้เอาประกัน" image={img ? {uri: img} : icon.profile} />
    <View style={styles.body}>
      <DetailRows rows={card_customer_head} item={item} isTop />
    </View>
  </CardForm>
);

/**
 * Shows `-` for an empty plate number as well as a missing one, because `||` treats both alike.
 */
export const CardCarInfo = ({item}: PolicyCardProps) => (
  <CardForm>
    <HeadLine title="ข้อมูลรถยนต์" />
    <View style={styles.car}>
      <ImageComponent source={{uri: item.logo_brand}} style={styles.brand} />
      <Text style={styles.plate}>ทะเบียน {item.number_car || '-'}</Text>
    </View>
    <CardDivider />
    <LabelCols rows={card_car_detail.map((row) => withValue(row, item))} />
  </CardForm>
);

/**
 * `flow` has to be the Thai name and not a flow code. `PolicySummary` prints it and compares it
 * with names such as `ประกันรถ`, while the card converts it to a code before it selects the cover
 * rows.
 */
interface InsuranceDetailProps extends PolicyCardProps {
  /** `[0]` (default) if the covers are expanded at first, `[]` if they are collapsed. */
  value?: readonly number[];
  /** Thai name of the insurance type. */
  flow?: string;
}

/** The card with a policy's insurer, sum insured and period of cover. The details of the cover can be expanded. */
export function CardInsuranceDetail({item, value, flow = ''}: InsuranceDetailProps) {
  // The toggle and the body share this one object, which keeps the button in step with what is
  // visible.
  const fold = useFold(value);
  // Supplies the values for the summary and the cover rows. The rows themselves are selected with
  // the untranslated `item`: for the code `AUTO`, `getCoverGroups` tests whether the key
  // `protect7` exists, whatever its value. A record with only `protect4` to `protect6` therefore
  // gets the price list rows.
  const policy = translateAccidentAnswers(item);
  return (
    <CardForm>
      <HeadLineSapce title="ข้อมูลประกันภัย" path={item.info?.bill_copyinsurance || ''} />
      <PolicySummary item={policy} flow={flow} />
      <CardDivider />
      <FoldToggle fold={fold} tint={color.red_main} expandedLabel="ย่อรายละเอียด" />
      <FoldBody fold={fold}>
        <Covers groups={getCoverGroups(flowOfInsuranceType(flow), item)} item={policy} />
      </FoldBody>
    </CardForm>
  );
}

/** The card with the insurer's contact details. */
export const CardContact = ({item}: PolicyCardProps) => (
  <CardForm>
    <Text role="heading" style={styles.title}>
      ติดต่อบริษัทประกัน
    </Text>
    <Contact picture="call_r" text={phoneText(item.tel_company) || 'ไม่มีเบอร์ติดต่อ'} />
    <CardDivider />
    <Contact picture="mail" text={item.email_company || 'ไม่มี Email'} />
  </CardForm>
);

/**
 * Expects a text that isn't empty, as it has no placeholder of its own. `CardContact` ensures this
 * with `||`, which also replaces empty strings.
 */
const Contact = ({picture, text}: {picture: 'call_r' | 'mail'; text: string}) => (
  <Row justifyContent="flex-start" style={styles.contact}>
    <Image source={icon[picture]} style={styles.contactIcon} resizeMode="contain" />
    <Text style={styles.contactText}>{text}</Text>
  </Row>
);

/**
 * The components above read this constant only when they render, after the module has been
 * evaluated. Using `styles` in a top-level expression above this point would throw a
 * `ReferenceError`.
 */
const styles = StyleSheet.create({
  body: {marginTop: normalize(12)},
  car: {alignItems: 'center', gap: normalize(6), marginTop: normalize(10)},
  brand: {width: normalize(70), height: normalize(70)},
  plate: {...fontStyle.Bold20, color: color.black},
  title: {...fontStyle.Bold20, marginBottom: normalize(10), color: color.black, textAlign: 'center'},
  contact: {gap: normalize(10)},
  contactIcon: {width: normalize(30), height: normalize(30)},
  // `minWidth` lets a long email address wrap, even without spaces.
  contactText: {...fontStyle.Medium18, flex: 1, minWidth: 0, color: color.black},
});
