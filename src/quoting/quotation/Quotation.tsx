import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ButtonQuo} from '@/components/buttons/ButtonQuo';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {checkPermissionSave} from '@/components/files/checkPermissionSave';
import {downloadToDevice} from '@/components/files/onDownloadFile';
import {NOT_SAVED_MESSAGE, SAVED_MESSAGE} from '@/components/files/remoteFile';
import {CardForm, ContentScrollView, Row} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {checkPermission} from '@/core/device/permissions';
import {fileType, isWebUrl, toPdfUrl} from '@/core/lib/files';
import {dispatch, getParams} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {type QuotationFile, RBShared, type RBSharedHandle} from '@/dialogs/share/RBShared';
import {PdfView} from '@/platform/PdfView';
import type {PdfViewHandle} from '@/platform/pdfTypes';
import {routeOf, saveRequest} from './saveQuotation';

/** A finished quotation: to be shared, kept as a picture, saved for later or taken on to the payment. */
const Quotation = screenWrapper()((props: ScreenProps) => {
  const {item: opened, files = [], all_quo = []} = getParams<'Quotation'>(props);
  const {openLoading, closeLoading, openFlashMessage} = props;
  const {isMember} = sessionStore;
  const [item, setItem] = useState(opened);
  const paper = useRef<PdfViewHandle>(null);
  const formats = useRef<RBSharedHandle>(null);
  const saveSale = useSaveSale(props);
  const {bottom} = useSafeAreaInsets();
  const {flow} = item;
  /** One paper of each insurer who was asked for a price. */
  const isAnswered = flow === 'NEW' || flow === 'CODE';

  /** The server has drawn those papers as pictures, too. */
  const getPicture = async () => (isAnswered ? downloadToDevice(item.quo_img_s) : paper.current?.capture(1));

  const fileOf = async (format: string): Promise<QuotationFile> => {
    const document = toPdfUrl(item.quo_url ?? '');
    if (format === 'pdf') return ['pdf', isWebUrl(document) ? await downloadToDevice(document) : document, item.name];
    const type = isAnswered && fileType(item.quo_img_s ?? '') === 'png' ? 'png' : 'jpg';
    return [type, await getPicture().catch(() => undefined), item.name];
  };

  const savePicture = async () => {
    openLoading();
    const isAllowed = await checkPermission();
    const picture = isAllowed ? await getPicture().catch(() => undefined) : undefined;
    const isSaved = picture && (await checkPermissionSave(picture));
    closeLoading();
    if (isAllowed) openFlashMessage(isSaved ? SAVED_MESSAGE : NOT_SAVED_MESSAGE);
    else openFlashMessage({type: 'warn', header: 'กรุณาอนุญาตให้เข้าถึงไฟล์'});
  };

  /** Saves the quotation and leaves with the number that it has got. */
  const save = (open: (saved: OpenRecord) => void) => {
    const sale = saveRequest(item);
    if (!sale) return;
    return saveSale(
      () => POST(...sale),
      ({quo_num}) => open({...item, quo_num}),
    );
  };
  const keep = (saved: OpenRecord) => dispatch('Wait', {header: 'รอแจ้งงาน', item: saved, flow}, true);
  const goOn = (saved: OpenRecord) => {
    const next = routeOf(saved, isMember);
    if (next) dispatch(next, {item: saved, flow}, true);
  };

  return (
    <>
      <ContentScrollView>
        {isAnswered ? (
          <CardInsurerFiles
            files={files.map(toPdfUrl)}
            flow={flow}
            getIndex={(page) => setItem(all_quo[page] ?? item)}
          />
        ) : (
          opened.quo_url && (
            <CardForm padding={0}>
              <PdfView ref={paper} source={toPdfUrl(opened.quo_url)} />
            </CardForm>
          )
        )}
      </ContentScrollView>
      <View style={[styles.bar, {paddingBottom: bottom + normalize(8)}]}>
        <Row alignItems="flex-start">
          <ButtonQuo title="แชร์เพื่อส่งต่อ" type="shared" onPress={() => formats.current?.open()} />
          <ButtonQuo title="บันทึกรูปภาพ" type="s_img" onPress={savePicture} />
          {item.prb !== 'yeson' && <ButtonQuo title="บันทึกรายการ" type="s_plan" onPress={() => save(keep)} />}
          <ButtonQuo title="ทำรายการต่อ" type="next" onPress={() => save(goOn)} />
        </Row>
      </View>
      <RBShared ref={formats} fnCallback={fileOf} />
    </>
  );
});

export default Quotation;

const styles = StyleSheet.create({
  bar: {
    paddingTop: normalize(4),
    backgroundColor: '#fff',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
});
