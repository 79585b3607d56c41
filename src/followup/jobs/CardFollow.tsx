/*
 * Shows one policy as a card, with a link that opens a sheet with more about the cover. The record
 * is translated once, and the result feeds the top rows, the summary and the sheet, while the car,
 * phone and Line details come from the untranslated record. The sheet is rendered at the end of
 * the card and opened through a ref, so the card keeps no open or closed state of its own.
 */
import {useRef} from 'react';
import {Image, StyleSheet} from 'react-native';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, Row, Touchable} from '@/components/layout';
import {heed_follow_member} from '@/constants/jobs/customerCards';
import {card_car_detail_follow} from '@/constants/motor/carCards';
import {contactPage} from '@/core/lib/account/salesContact';
import {translateAccidentAnswers} from '@/core/lib/jobs/accidentAnswers';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {phoneText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {CardDivider} from '@/dialogs/cards/frame/CardDivider';
import {LineContact, PhoneContact} from '@/dialogs/modals/contact/contacts';
import {Text} from '@/platform/Text';
import type {PartialPolicy} from './jobRecord';
import {Branded, PolicySummary, TwoCells} from './policyParts';
import {RBInfoFollowMember, type RBInfoFollowMemberHandle} from './RBInfoFollowMember';

interface CardFollowProps {
  item: PartialPolicy;
  /** Thai name of the insurance type. */
  flow?: string;
}

/** A member's own job: the policy, the car (motor only), the period of cover and the sales staff's contact details. */
export function CardFollow({item, flow = ''}: CardFollowProps) {
  // The sheet receives its policy when `open` is called, not as a prop. The ref is null until the
  // sheet has mounted, hence the optional call in the link.
  const cover = useRef<RBInfoFollowMemberHandle>(null);
  // Compares with the exact Thai name. Any other value, including the empty default, hides the car
  // details and the engine and chassis numbers.
  const isMotor = flow === 'ประกันรถ';
  const policy = translateAccidentAnswers(item);
  // Only the displayed text is formatted; PhoneContact gets the number as stored. If the text is
  // empty, a label saying there is no number takes its place. The Line link likewise uses `||`, so
  // an empty address as well as a missing one falls back to the contact page.
  const phone = phoneText(item.tel_sale);
  return (
    <CardForm>
      <LabelRows rows={heed_follow_member} item={policy} />
      <PolicySummary
        item={policy}
        flow={flow}
        link={
          <Touchable role="link" onPress={() => cover.current?.open(policy)} style={styles.cover}>
            <Image source={icon.document} style={styles.document} resizeMode="contain" />
            <Text style={styles.link}>ดูความคุ้มครองเพิ่มเติม</Text>
          </Touchable>
        }
      >
        {isMotor && (
          <>
            <CardDivider />
            <Branded logo={item.logo_brand} name={item.brandcar}>
              <LabelRows rows={card_car_detail_follow} item={item} />
            </Branded>
          </>
        )}
      </PolicySummary>
      {isMotor && (
        <TwoCells
          picture="engine"
          cells={[
            ['เลขเครื่องยนต์', item.id_motor1],
            ['เลขตัวถัง', item.id_motor2],
          ]}
        />
      )}
      <CardDivider />
      <Text style={styles.caption}>ติดต่อเจ้าหน้าที่ขาย</Text>
      <Row style={styles.contacts}>
        <PhoneContact tel={item.tel_sale} text={phone || 'ไม่มีเบอร์ติดต่อ'} />
        <LineContact text="@Line" url={item.line_ac || contactPage} />
      </Row>
      <RBInfoFollowMember ref={cover} flow={flowOfInsuranceType(flow)} />
    </CardForm>
  );
}

const styles = StyleSheet.create({
  cover: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: normalize(6)},
  document: {width: normalize(20), height: normalize(20)},
  link: {...fontStyle.Medium16, color: color.red_main, textDecorationLine: 'underline'},
  caption: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  contacts: {gap: normalize(8), marginTop: normalize(10)},
});
