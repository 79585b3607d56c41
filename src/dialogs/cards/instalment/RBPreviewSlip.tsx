/*
 * Shows an instalment's payment slip in a bottom sheet, with the receipt on a second page if the
 * payment was successful. The caller opens the sheet through the ref with a row, which `useSheet`
 * returns in `values`. `SlipAndReceipt` holds the current page, and the links on the two pages
 * switch it just as the pager does. The page sizes are derived from the window, so both pages fill
 * the sheet.
 */
import {type Ref, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {Picture} from '@/components/display/Picture';
import {StatusModal} from '@/components/display/StatusModal';
import {TextStatus} from '@/components/display/TextStatus';
import {HeadBack} from '@/components/headers/HeadBack';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {Touchable} from '@/components/layout';
import {Pager} from '@/components/pickers/Pager';
import {useSheet} from '@/components/sheets/useSheet';
import type {InstallmentRow} from '@/core/records/installment';
import {height, isTablet, normalize, width} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {SHEET_PADDING, SheetFrame} from '@/kit/base/SheetFrame';
import {PdfView} from '@/platform/PdfView';
import {Text} from '@/platform/Text';
import {cardStyles} from '../frame/cardStyles';

/**
 * `open` takes the whole row, as the pages read its status, date and both files.
 */
export type RBPreviewSlipHandle = SheetHandle<[row: InstallmentRow]>;

/** Sheet with the payment slip of an instalment. Once the payment is confirmed, a second page shows the receipt. */
export function RBPreviewSlip({ref}: {ref?: Ref<RBPreviewSlipHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // There may be no row yet, for instance before the first opening, so the content below is
  // rendered only once there is one.
  const [row] = values;
  return (
    <SheetFrame visible={visible} onClose={close} onCovered={close} height={HEIGHT}>
      <StatusModal />
      {row && <SlipAndReceipt row={row} />}
    </SheetFrame>
  );
}

function SlipAndReceipt({row}: {row: InstallmentRow}) {
  // The links and the pager's `onChange` set the same state, so they can't disagree about the
  // current page.
  const [page, setPage] = useState(0);
  // Decides two things that must match: the number of pages and whether the slip links to the
  // receipt. With `'verify'`, there is one page and no link.
  const isPaid = row.status === 'success';
  return (
    <Pager
      count={isPaid ? 2 : 1}
      page={page}
      width={PAGE_WIDTH}
      onChange={setPage}
      renderPage={(index) =>
        index === 0 ? (
          <Slip row={row} onReceipt={isPaid ? () => setPage(1) : undefined} />
        ) : (
          <Receipt url={row.bill_slip} onBack={() => setPage(0)} />
        )
      }
    />
  );
}

/**
 * The picture takes the height that the other elements leave, which works because the page has a
 * fixed height. Without `onReceipt`, the link is left out.
 */
const Slip = ({row, onReceipt}: {row: InstallmentRow; onReceipt?: () => void}) => (
  <View style={[styles.page, styles.content]}>
    <HeadLine title={`หลักฐานการชำระเงิน งวดที่ ${row.index}`} />
    <View style={styles.picture}>
      <Picture uri={row.bill_url} label="สลิปการโอนเงิน" />
    </View>
    <LabelRow item={{label: 'วันที่ชำระ', value: row.date_pay, format: 'date'}} />
    <TextStatus status={row.status} style={styles.status} />
    {onReceipt && (
      <Touchable role="link" onPress={onReceipt} style={styles.link}>
        <Text style={cardStyles.text_info}>ดูใบเสร็จ</Text>
      </Touchable>
    )}
  </View>
);

/**
 * A missing or empty `url` shows a placeholder, as a confirmed payment may not have a receipt yet.
 * The back button stays available in both cases.
 */
const Receipt = ({url, onBack}: {url?: string; onBack: () => void}) => (
  <View style={styles.page}>
    <HeadBack onPress={onBack} />
    {url ? (
      <FadingScroll contentContainerStyle={styles.content}>
        <PdfView source={url} style={styles.receipt} />
      </FadingScroll>
    ) : (
      <EmptyComponent label="ยังไม่มีใบเสร็จ" marginTop={80} />
    )}
  </View>
);

/** Height of the sheet. Higher on tablets, as their larger text leaves less space for the image of the slip. */
const HEIGHT = height * (isTablet ? 0.94 : 0.7);
/** Window width without the sheet's padding. */
const PAGE_WIDTH = width - 2 * SHEET_PADDING;
/** Height of the sheet without its handle. */
const PAGE_HEIGHT = HEIGHT - 20;

/**
 * Must stay below the size constants, as `PAGE_HEIGHT` is read while the module loads. For a
 * window 800 high, the sheet is 560 on a phone and the page 540.
 */
const styles = StyleSheet.create({
  page: {height: PAGE_HEIGHT},
  content: {paddingBottom: normalize(24)},
  picture: {flex: 1, justifyContent: 'center', marginVertical: normalize(12)},
  status: {...fontStyle.Bold20, marginTop: normalize(8), textAlign: 'center'},
  link: {alignSelf: 'center'},
  receipt: {alignSelf: 'center', width: normalize(300)},
});
