/*
 * Lists the sale's figures and gives access to up to three documents: the policy, the ID card and
 * the transfer slip. All of them share the one sheet at the end of the card. Each press hands the
 * sheet a file and a title through the ref, so the card needs no state for what is open.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonFileCovid} from '@/components/buttons/ButtonAttIns';
import {Row, Touchable} from '@/components/layout';
import {RBFileCovid, type RBFileCovidHandle} from '@/components/sheets/RBFileCovid';
import {acc_other_covid} from '@/constants/nonmotor/covidCards';
import type {CovidSaleFigures} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows, ownStyle} from '@/dialogs/cards/frame/DetailRows';
import {Text} from '@/platform/Text';

/**
 * The value of `file_ins` if the insurer sends the policy to the customer by text message. Otherwise, `file_ins` is the
 * URL of the policy, or empty.
 */
const BY_MESSAGE = 'SMS';

/** Card about the sale of a COVID policy: price, commission, the policy document and the attached images. */
export function AccorOtherCovid({item, value}: AccorCardProps<CovidSaleFigures>) {
  // `current` is `null` until the sheet is mounted, which is why the calls use `?.`.
  const sheet = useRef<RBFileCovidHandle>(null);
  // `file_ins` has three cases: a URL gives the green link, "SMS" gives the text that the insurer
  // will send the policy, and an empty value gives "รอดำเนินการ". "SMS" has to be ruled out before
  // the link is drawn, or the sheet would be opened with "SMS" as its file. A missing `file1` or
  // `file2` is passed to the sheet as an empty string.
  const {file_ins, file1, file2} = item;
  return (
    <AccorCard icon="com_covid" title="ข้อมูลการขาย" value={value} index={1}>
      <DetailRows rows={acc_other_covid} item={item} valueStyle={ownStyle} isTop />
      <Row justifyContent="space-between" alignItems="flex-start" style={styles.policy}>
        <Text style={cardStyles.label_profile}>กรมธรรม์</Text>
        {file_ins && file_ins !== BY_MESSAGE ? (
          <Touchable role="link" onPress={() => sheet.current?.open(file_ins, 'กรมธรรม์')} style={styles.link}>
            <Text style={[cardStyles.value_profile, styles.value, {color: color.green}]}>{'>>กดดูกรมธรรม์<<'}</Text>
          </Touchable>
        ) : (
          <Text style={[cardStyles.value_profile, styles.value]}>
            {file_ins ? 'รอบริษัทประกันส่งให้ทาง SMS' : 'รอดำเนินการ'}
          </Text>
        )}
      </Row>
      <Row style={styles.files}>
        <View style={styles.file}>
          <ButtonFileCovid
            title="ดูบัตรประชาชน"
            status="idcard"
            onPress={() => sheet.current?.open(file1 ?? '', 'บัตรประชาชน')}
          />
        </View>
        <View style={styles.file}>
          <ButtonFileCovid
            title="ดูสลิปโอนเงิน"
            status="slip"
            active
            onPress={() => sheet.current?.open(file2 ?? '', 'สลิปโอนเงิน')}
          />
        </View>
      </Row>
      <RBFileCovid ref={sheet} />
    </AccorCard>
  );
}

/**
 * In a list of styles the later one wins: `value` overrides the font and colour of
 * `value_profile`, and the link then replaces the red with green. `file` lets both buttons share
 * the width equally.
 */
const styles = StyleSheet.create({
  policy: {marginTop: normalize(4)},
  link: {flex: 1, paddingVertical: 0},
  value: {fontFamily: fontType.bold, color: color.red_solf},
  files: {gap: normalize(20), marginTop: normalize(10)},
  file: {flex: 1},
});
