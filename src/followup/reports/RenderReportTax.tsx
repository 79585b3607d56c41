/*
 * Lays out one certificate as a card: a PDF icon, a dated title and a download button. The row
 * keeps no state of its own, as the title comes from the item's `month_file` and the button hands
 * its `path_file` to `openLink`.
 */
import {StyleSheet} from 'react-native';
import {ButtonDownload} from '@/components/buttons/ButtonDownload';
import {ImageComponent} from '@/components/display/ImageComponent';
import {CardForm, Row} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {TaxCertificate} from '@/core/records/salesReport';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

/** A row with a withholding tax certificate and a button that opens the document outside the app. */
export const RenderReportTax = memoRow(({item}: {item: TaxCertificate}) => {
  // The date is shown in the Buddhist era, so `2024-01-31` becomes `31-01-2567`. The title is also
  // part of the button's label, which tells the buttons of different rows apart for screen
  // readers.
  const title = `เอกสารประจำวันที่ ${convertStrToFormat(item.month_file, 'date')}`;
  return (
    <CardForm padding={4}>
      <Row style={styles.row}>
        <ImageComponent source={icon.pdf} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        <ButtonDownload aria-label={`ดาวน์โหลด ${title}`} onPress={() => openLink(item.path_file)} />
      </Row>
    </CardForm>
  );
});

const styles = StyleSheet.create({
  row: {gap: normalize(10), paddingHorizontal: normalize(8)},
  icon: {width: normalize(35), height: normalize(35)},
  title: {...fontStyle.Medium18, flex: 1, color: color.gray_input},
});
