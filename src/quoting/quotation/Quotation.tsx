/*
 * Shows an issued quotation above a bar of actions, all of which work on the `item` in state. For
 * a price check, turning a page replaces that item, so sharing, saving and continuing follow the
 * page on display. Both sale buttons go through `saveThen`, which posts the quotation first and
 * navigates only with the number from the reply. Sharing and image saving come from
 * `useQuotationFileLoader`, which captures the PDF view if it gets no image URL.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ButtonQuo} from '@/components/buttons/ButtonQuo';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {CardForm, ContentScrollView, Row} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {pdfUrlFromUrlOrBase64} from '@/core/lib/files';
import {dispatch, getParams} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import type {IssuedItem} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {RBShared, type RBSharedHandle} from '@/dialogs/share/RBShared';
import {PdfView} from '@/platform/PdfView';
import {getNextRoute, getSaveRequest} from './getSaveRequest';
import {useQuotationFileLoader} from './useQuotationFileLoader';

/**
 * Shows an issued quotation. The user can share it, save it as an image, put it on the waiting list, or continue the
 * sale.
 */
const Quotation = screenWrapper()((props: ScreenProps) => {
  const {item: initialItem, files = [], all_quo = []} = getParams<'Quotation'>(props);
  const {isMember} = sessionStore;
  const [item, setItem] = useState(initialItem);
  const shareSheet = useRef<RBSharedHandle>(null);
  const saveSale = useSaveSale(props);
  const {bottom} = useSafeAreaInsets();
  const {flow} = item;
  /** Whether the screen shows the quotations of a price check. There can be several, one per page. */
  const isPriceCheck = flow === 'NEW' || flow === 'CODE';
  // `pdfView` is attached only outside a price check. A price check therefore depends on
  // `quo_img_s`: without it there is nothing to capture, and `loadImage` gives `undefined`.
  const {pdfView, loadFile, saveImage} = useQuotationFileLoader(props, item, isPriceCheck ? item.quo_img_s : undefined);

  /** Saves the quotation, then calls `open` with the quotation and its new number. */
  const saveThen = (open: (saved: IssuedItem) => void) => {
    const saveRequest = getSaveRequest(item);
    if (!saveRequest) return;
    // The request is passed as a function, so `saveSale` decides when to send it. The number goes
    // into a copy for `open`; the `item` in state stays as it was.
    return saveSale(
      () => POST(...saveRequest),
      ({quo_num}) => open({...item, quo_num}),
    );
  };
  const openWaitingList = (saved: IssuedItem) => dispatch('Wait', {header: 'รอแจ้งงาน', item: saved, flow}, true);
  const openNextStep = (saved: IssuedItem) => {
    // The route depends on the saved item, for example on its `jobType`. Without a route the
    // screen stays open.
    const next = getNextRoute(saved, isMember);
    if (next) dispatch(next, {item: saved, flow}, true);
  };

  // `files` and `all_quo` must be in the same order, because the page number of a file is used as
  // the index of its quotation. A page without a quotation keeps the current item.
  return (
    <>
      <ContentScrollView>
        {isPriceCheck ? (
          <CardInsurerFiles
            files={files.map(pdfUrlFromUrlOrBase64)}
            flow={flow}
            getIndex={(page) => setItem(all_quo[page] ?? item)}
          />
        ) : (
          initialItem.quo_url && (
            <CardForm padding={0}>
              <PdfView ref={pdfView} source={pdfUrlFromUrlOrBase64(initialItem.quo_url)} />
            </CardForm>
          )
        )}
      </ContentScrollView>
      <View style={[styles.bar, {paddingBottom: bottom + normalize(8)}]}>
        <Row alignItems="flex-start">
          <ButtonQuo title="แชร์เพื่อส่งต่อ" type="shared" onPress={() => shareSheet.current?.open()} />
          <ButtonQuo title="บันทึกรูปภาพ" type="s_img" onPress={saveImage} />
          {item.prb !== 'yeson' && (
            <ButtonQuo title="บันทึกรายการ" type="s_plan" onPress={() => saveThen(openWaitingList)} />
          )}
          <ButtonQuo title="ทำรายการต่อ" type="next" onPress={() => saveThen(openNextStep)} />
        </Row>
      </View>
      <RBShared ref={shareSheet} fnCallback={loadFile} />
    </>
  );
});

export default Quotation;

/**
 * The bottom padding of the bar is set in the component, since it depends on the safe area inset,
 * which is known only while rendering.
 */
const styles = StyleSheet.create({
  bar: {
    paddingTop: normalize(4),
    backgroundColor: '#fff',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
});
