/*
 * Offers up to three ways to remind a customer, filtered by what is possible for this instalment,
 * and reports the chosen one's `ref` to the parent. Nothing is sent or created here.
 */
import {StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/**
 * Each `ref` is the React key, the value given to `onChange` and, for two of them, what the filter
 * compares. Changing one means changing the filter and the parent's handling as well.
 */
const reminderTypes = [
  {ref: 'แจ้งเตือน', label: 'ข้อความแจ้งเตือน', glyph: 'share-social-outline', tint: color.primary},
  {ref: 'sms', label: 'sms แจ้งเตือน', glyph: 'chatbubble-ellipses-outline', tint: color.red_coupon},
  {ref: 'ใบแจ้งหนี้', label: 'ใบแจ้งหนี้', glyph: 'download-outline', tint: color.green},
] as const;

interface CardSelectInstallProps {
  /**
   * `sms` is tested for truthiness, while `invoice` defaults to true. With neither passed, the SMS
   * option is dropped and two remain.
   */
  onChange: (ref: string) => void;
  /** Whether an SMS can be sent to the customer. */
  sms?: unknown;
  /** Whether an invoice can be created. */
  invoice?: boolean;
}

/** The options for reminding a customer of an instalment. */
export const CardSelectInstall = ({onChange, sms, invoice = true}: CardSelectInstallProps) => (
  <Row alignItems="flex-start" style={styles.row}>
    {reminderTypes
      .filter(({ref}) => (sms || ref !== 'sms') && (invoice || ref !== 'ใบแจ้งหนี้'))
      .map(({ref, label, glyph, tint}) => (
        <Touchable key={ref} onPress={() => onChange(ref)} style={styles.option}>
          <Glyph set="Ionicons" name={glyph} size={normalize(44)} color={tint} />
          <Text isBalanced style={styles.label}>
            {label}
          </Text>
        </Touchable>
      ))}
  </Row>
);

/**
 * Options share the width equally, so those left after filtering become wider.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(8)},
  option: {flex: 1, alignItems: 'center', gap: normalize(4)},
  label: {...fontStyle.Medium16, color: color.gray, textAlign: 'center'},
});
