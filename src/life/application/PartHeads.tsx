import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonNumber} from '@/components/buttons/ButtonNumber';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {ContentPinkLight, Row} from '@/components/layout';
import type {LifeBeneficiary} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {findUnnamedBeneficiary, hasBeneficiaryAnswers, invalidShareTotal} from './beneficiaries';

export const Line = () => <SeparatorComponent width="100%" lineStyle={styles.line} />;

/** A declaration of consent. It starts with the person who consents (`who`), in red. */
const Consent = ({who, to}: {who: string; to: string}) => (
  <>
    <Text style={styles.consent}>
      <Text style={styles.red}>{who}</Text>
      {to}
    </Text>
    <Line />
  </>
);

export const BankConsent = () => (
  <Consent
    who="ข้าพเจ้าในฐานะผู้ขอเอาประกันภัย/ผู้ให้ความยินยอมฯ"
    to="ประสงค์จะรับเงินจาการขายคืนกองทุนบางส่วน หรือปิดกรมธรรม์ หรือรับผลประโยชน์ตามกรมธรรม์ประกันภัยนี้เข้าบัญชีธนาคารของข้าพเจ้า"
  />
);

export const TaxConsent = () => (
  <Consent
    who=" ข้าพเจ้าในฐานะผู้ขอเอาประกันภัย/ผู้ให้ความยินยอมฯ "
    to="มีความประสงค์ และ ยินยอมให้บริษัทประกันส่งและเปิดเผยข้อมูลเกี่ยวกับเบี้ยประกันภัยต่อกรมสรรพากร"
  />
);

export const CopyAddressButton = ({onPress}: {onPress: () => void}) => (
  <BunttonClear
    title="คัดลอกที่อยู่จากผู้เอาประกัน"
    glyph={<Glyph set="Feather" name="copy" size={normalize(18)} color={color.red_main} />}
    onPress={onPress}
  />
);

interface BeneficiaryPickerProps {
  beneficiaries: readonly LifeBeneficiary[];
  /** Index of the selected beneficiary. */
  index: number;
  onShow: (index: number) => void;
  /** Called to clear all answers about the selected beneficiary. */
  onClear: () => void;
}

/**
 * Buttons for selecting a beneficiary. Shows a warning about the first beneficiary with an incomplete name, unless that
 * one is selected.
 */
export function BeneficiaryPicker({beneficiaries, index, onShow, onClear}: BeneficiaryPickerProps) {
  const unnamed = findUnnamedBeneficiary(beneficiaries);
  return (
    <>
      <Row justifyContent="flex-start" role="radiogroup" aria-label="คนที่" style={styles.persons}>
        <Text style={[styles.label, styles.red]}>คนที่</Text>
        {beneficiaries.map((_, each) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: beneficiaries are identified by their position
          <ButtonNumber key={each} num={each} checkActive={index} onPress={() => onShow(each)} />
        ))}
        <View style={styles.clear}>
          {hasBeneficiaryAnswers(beneficiaries[index]) && (
            <BunttonClear
              title="ล้างข้อมูล"
              width={normalize(84)}
              touchStyle={styles.clearTouch}
              btnStyle={styles.small}
              textStyle={styles.smallText}
              onPress={onClear}
            />
          )}
        </View>
      </Row>
      {unnamed && unnamed.index !== index && <Notice text={missingNameMessage(unnamed)} />}
    </>
  );
}

/**
 * A warning if the shares entered for the beneficiaries don't add up to 100 %. Rendered below the field for the share,
 * so that the field doesn't move while the user is typing.
 */
export function ShareTotalNotice({beneficiaries}: Pick<BeneficiaryPickerProps, 'beneficiaries'>) {
  const total = invalidShareTotal(beneficiaries);
  return total !== undefined && <Notice text={`เปอร์เซ็นต์แบ่งของทุกคนรวมกันได้ ${total}% ต้องเท่ากับ 100%`} />;
}

const Notice = ({text}: {text: string}) => (
  <ContentPinkLight style={styles.notice} accessibilityLiveRegion="polite">
    <Text style={styles.noticeText}>{text}</Text>
  </ContentPinkLight>
);

const missingNameMessage = ({index, lacks}: NonNullable<ReturnType<typeof findUnnamedBeneficiary>>) =>
  `ผู้รับผลประโยชน์คนที่ ${index + 1} ยังไม่ได้กรอก${lacks}`;

const styles = StyleSheet.create({
  line: {marginTop: normalize(14), marginBottom: normalize(4)},
  consent: {...fontStyle.Regular18, marginTop: normalize(12), color: color.black},
  red: {color: color.red_main},
  persons: {gap: normalize(10), marginTop: normalize(10)},
  label: fontStyle.Bold20,
  clear: {flex: 1, alignItems: 'flex-end'},
  clearTouch: {paddingVertical: 0},
  small: {minHeight: normalize(36), paddingHorizontal: normalize(4)},
  smallText: {fontSize: size.s18},
  notice: {marginTop: normalize(8), paddingVertical: normalize(6)},
  noticeText: {...fontStyle.Medium18, color: color.red_main},
});
