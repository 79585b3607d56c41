import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {contactPage} from '@/core/lib/account/salesContact';
import type {SalesContact} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {LineContact, PhoneContact} from './contacts';

/**
 * Buttons that call the user's salesperson and open their LINE account. If the user has no salesperson, there is only a
 * button for the broker's contact page.
 * @param contact `undefined` while it is loading
 */
export function SalesContactButtons({contact}: {contact?: Partial<SalesContact>}) {
  const {tel, mem, line_ac} = contact ?? {};
  const lineLabel = mem ? `@${mem}` : 'ติดต่อเจ้าหน้าที่คูฟ';
  return (
    <Row alignItems="stretch" style={styles.row}>
      {/* Also rendered while loading, as the other button would otherwise move when the phone number arrives. */}
      {tel || !contact ? <PhoneContact tel={tel} /> : null}
      <LineContact text={contact ? lineLabel : ''} url={contact && (line_ac || contactPage)} />
    </Row>
  );
}

const styles = StyleSheet.create({row: {gap: normalize(8)}});
