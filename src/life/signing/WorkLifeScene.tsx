/*
 * Collects the documents and the remark for a paid life application and submits them as a job. The
 * rules in `lifeJob` turn the payment into the tiles to show, the first missing document and the
 * parts to upload, while `useJobForm` holds the user's files and text. A picture tile opens the
 * shared `PicturePicker`, which writes its file back into the form. After a successful submission,
 * the success dialog offers the way to the followed jobs.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {AntButton} from '@/components/buttons/ButtonDownload';
import {FormButton} from '@/components/buttons/NextButton';
import {RenewalDocument} from '@/components/cards/RenewalDocument';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {ContentPinkLight, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getParams} from '@/core/navigation/navigate';
import {GET_NEWS_ALL, SAVE_TASK_LIFE_FINAL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {AccorPaymentNon} from '@/dialogs/cards/payment/AccorPayment';
import {ModalSuccess, type ModalSuccessHandle} from '@/dialogs/modals/jobs/ModalSuccess';
import {useJobForm} from '@/forms/fields/useJobForm';
import {DocumentCard} from '@/forms/jobs/DocumentCard';
import {form_remark} from '@/forms/jobs/job';
import {useSubmitJobOnce} from '@/forms/jobs/useSubmitJobOnce';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {lifeDocumentTiles, lifeJobParts, missingLifeDocument, storedIdCardFile} from './lifeJob';

/** The last step of a life sale. The user attaches the documents and a message to the insurer, and submits the job. */
const WorkLifeScene = (props: ScreenProps) => {
  const {item, flow, state: payment} = getParams<'WorkLifeScene'>(props);
  const {quo_num, applicant, bill_exp} = payment;
  // Needed just for the insurer's contacts in the success dialog. While it is loading or after it
  // has failed, the dialog gets an empty list, so submitting doesn't depend on it.
  const {result: news} = useLoad(() => GET(GET_NEWS_ALL));
  const {submit, isSent, wasSent} = useSubmitJobOnce(props, payment);
  const picker = useRef<PicturePickerHandle>(null);
  const success = useRef<ModalSuccessHandle>(null);

  // A stored ID card is the field's initial value, which fulfils the requirement without a new
  // picture. `lifeJobParts` later recognises it by its `uri` and leaves it out of the upload. The
  // field passed to `open` comes back with the picked file, and its `ref` names the value to set.
  const form = useJobForm(2, quo_num, () => ({img_idcard: storedIdCardFile(payment) ?? '', remark_send: ''}), {
    onFile: (field) => picker.current?.open(field),
  });

  // With `wasSent`, nothing counts as missing, so the button isn't blocked by documents that are
  // no longer attached.
  const missing = wasSent ? undefined : missingLifeDocument(payment, form.values);
  // Builds the parts from `getLatest()` at the moment of the press, not from the values of the
  // last render. `flow` goes both into the upload and to the success dialog.
  const send = () =>
    submit({
      path: SAVE_TASK_LIFE_FINAL,
      parts: lifeJobParts(flow, payment, form.getLatest()),
      earnsPoint: true,
      onSent: (luckyPoint) =>
        success.current?.openModal(luckyPoint, flow, 'FollowScene', 'ติดตามงาน', quo_num, news?.mycontact?.life ?? []),
    });

  return (
    <KeyboardComponent>
      <ContentScrollView contentContainerStyle={styles.page}>
        <AccorLifeCustomerDetail item={item} />
        <AccorPaymentNon item={payment} value={bill_exp ? [0] : []} />
        {bill_exp ? <RenewalDocument url={bill_exp} /> : null}
        <DocumentCard title="กรุณาแนบเอกสาร" tiles={lifeDocumentTiles(payment)} screen={form}>
          {applicant ? <AntButton title="ดาวน์โหลดใบคำขอ" onPress={() => openLink(applicant)} /> : null}
        </DocumentCard>
        <DocumentCard title="ข้อความถึงประกัน" tiles={form_remark} screen={form} />
        {missing && (
          <ContentPinkLight>
            <Text style={styles.notice}>กรุณาแนบเอกสารที่มีเครื่องหมาย * ให้ครบถ้วน</Text>
          </ContentPinkLight>
        )}
        <FormButton title="ยืนยันแจ้งงาน" disabledReason={missing?.why} disabled={isSent} onNext={send} />
      </ContentScrollView>
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <ModalSuccess ref={success} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(WorkLifeScene);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  notice: {...fontStyle.Medium16, color: color.red_main},
});
