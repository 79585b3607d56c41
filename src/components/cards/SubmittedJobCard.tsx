/*
 * Shows a fixed notice with the status of a job and a button that leads to the tracking screen.
 * The status is only displayed, while the flow matters only on a tap, when it becomes a navigation
 * parameter. The card doesn't check that the job was submitted, so the parent decides when to
 * render it.
 */
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {TextStatus} from '@/components/display/TextStatus';
import {CardForm, Row} from '@/components/layout';
import {getFlow} from '@/core/lib/jobs/flows';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface SubmittedJobCardProps {
  status?: string;
  /**
   * Goes through `getFlow` on each tap, even if it is missing, so the route receives that result
   * and not this raw value.
   */
  flow?: string;
}

/** Tells the user that the job has already been submitted. Replaces the payment form or the COVID form. */
export const SubmittedJobCard = ({status, flow}: SubmittedJobCardProps) => (
  <CardForm viewStyle={styles.card}>
    <Glyph set="Feather" name="check-circle" size={normalize(56)} color={color.green} />
    <Text style={styles.title}>ใบเสนอราคานี้แจ้งงานแล้ว</Text>
    <Row>
      <Text style={styles.text}>สถานะ </Text>
      <TextStatus status={status} style={styles.status} />
    </Row>
    <Text style={styles.text}>ไม่ต้องชำระเงินอีก</Text>
    <ButtonMain
      title="ติดตามงาน"
      touchStyle={styles.button}
      onPress={() => dispatch('FollowScene', {flow: getFlow(flow)}, true)}
    />
  </CardForm>
);

const styles = StyleSheet.create({
  card: {alignItems: 'center', gap: normalize(4), marginBottom: normalize(12), paddingVertical: normalize(24)},
  title: {...fontStyle.Bold22, marginTop: normalize(8), color: color.black, textAlign: 'center'},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
  status: fontStyle.Bold18,
  button: {marginTop: normalize(16)},
});
