/*
 * Lays out the second step of a motor job: customer and payment details, document cards, the
 * submit button and the dialogs that accompany a submission. One form holds the picked files,
 * ticks and remark, and the next missing document is worked out from it on each render to control
 * the button and the scrolling. The submission hook reads the form's latest answers and supplies
 * the props of the consent, coupon and success dialogs. The insurer's requirements load
 * separately, decide whether the car photo card appears, and are passed to the submission too.
 */
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {AntButton} from '@/components/buttons/ButtonDownload';
import {NextButton} from '@/components/buttons/NextButton';
import {RenewalDocument} from '@/components/cards/RenewalDocument';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {PictureViewer} from '@/components/display/PictureViewer';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {toList} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {GET_REQ_PHOTO} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorPayment} from '@/dialogs/cards/payment/AccorPayment';
import {ModalConfirmIns} from '@/dialogs/modals/jobs/ModalConfirmIns';
import {ModalPromotion} from '@/dialogs/modals/jobs/ModalPromotion';
import {ModalSuccess} from '@/dialogs/modals/jobs/ModalSuccess';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {DocumentCard} from '@/forms/jobs/DocumentCard';
import {form_file_car_research, form_remark, form_work_5, form_work_gpf} from '@/forms/jobs/job';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {holderNameWithoutTitle} from '../holderName';
import {ExampleLink, OptionalCard} from './DocumentTiles';
import {documentTiles, EXAMPLE_ID_CARD, exampleCarPhoto, findMissingDocument, isGovernmentOfficer} from './documents';
import {useMotorSubmissionWithDialogs} from './useMotorSubmissionWithDialogs';

/** The second step of a motor job: the user attaches documents and photos, and submits the job. */
const Work2 = (props: ScreenProps) => {
  const {state: job} = getParams<'Work2'>(props);
  const {quo_num, company = '', bill_exp, file_car_research} = job;
  // A failed load shows a notice with a retry but doesn't make the form incomplete. Until a result
  // arrives, `photoRules` is undefined and the car photo card stays hidden.
  const {result: photoRules, isLoading: isLoadingRules, hasFailed, load} = useLoad(() => GET(GET_REQ_PHOTO(quo_num)));
  const picker = useRef<PicturePickerHandle>(null);
  // Closing the viewer resets only `isOpen`, so `uri` keeps the last example until another one is
  // opened.
  const [example, setExample] = useState({isOpen: false, uri: ''});
  const showExample = (uri: string) => setExample({isOpen: true, uri});

  // The ID card starts with the image from the job record, if there is one. Pressing a file tile
  // opens the picker with that tile's field, and the picker returns the field with the file. Its
  // `ref` then becomes the key in the form, so it must match the key that the document check and
  // the upload read.
  const form = useJobForm(2, quo_num, () => ({img_idcard: job.img_idcard ?? '', remark_send: ''}), {
    onFile: (field) => picker.current?.open(field),
  });

  // Gets the function `getLatest` rather than `form.values`, so the submission can read the
  // answers when it needs them and isn't tied to those of one render.
  const submission = useMotorSubmissionWithDialogs(props, form.getLatest, photoRules);
  // The two flags do different work: `isSent` disables the button, while `wasSent` lifts the
  // document check. A job whose upload finished after the user had left can thus be completed on
  // return without attaching anything again.
  const {isSent, wasSent} = submission;

  const missing = wasSent ? undefined : findMissingDocument(job, form.values);
  // The cards that can lack a required document register their position in `partViews`.
  // `showMissing` needs it to scroll to the card at fault, so a new card with required tiles must
  // receive `partViews` as well.
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  // The button shows that it is loading only if no document is missing. Otherwise a user with an
  // incomplete form would have to wait for the requirements before being led to the gap.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <AccorCustomer item={{...job, name: holderNameWithoutTitle(job)}} value={[]} />
        <AccorPayment item={job} value={bill_exp ? [0] : []} />
        {bill_exp ? <RenewalDocument url={bill_exp} /> : null}
        {hasFailed && <LoadNotice onRetry={load} />}
        <DocumentCard title="กรุณาแนบเอกสาร" tiles={documentTiles(job)} screen={form} partViews={partViews}>
          <Text style={styles.note}>กรุณาเซ็นสำเนาถูกต้องบัตรประชาชน (กรณีผ่อน)</Text>
          <ExampleLink title="กดดูตัวอย่าง" onPress={() => showExample(EXAMPLE_ID_CARD)} />
        </DocumentCard>
        {file_car_research ? (
          <OptionalCard name="isFileCar" title="ใบตรวจสภาพรถ" tiles={form_file_car_research} screen={form}>
            <AntButton title="โหลดใบตรวจสภาพรถ" onPress={() => openLink(file_car_research)} />
          </OptionalCard>
        ) : null}
        {toList(photoRules?.company).includes(company) && (
          <OptionalCard name="isCheck" title="แนบรูปรถยนต์ (กรณีถ่ายรูปส่งประกัน)" tiles={form_work_5} screen={form}>
            <ExampleLink title="ดูตัวอย่างการถ่ายภาพ" onPress={() => showExample(exampleCarPhoto(company))} />
          </OptionalCard>
        )}
        {isGovernmentOfficer(job) && (
          <DocumentCard title="ข้อมูลบัตรข้าราชการ" tiles={form_work_gpf} screen={form} partViews={partViews} />
        )}
        <DocumentCard title="ข้อความถึงประกัน" tiles={form_remark} screen={form} />
        <NextButton
          title="บันทึกข้อมูลแจ้งงาน"
          isComplete={!missing}
          isLoading={!missing && isLoadingRules}
          disabled={isSent}
          onNext={submission.start}
          showMissing={showMissing}
        />
      </ContentScrollView>
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <PictureViewer
        visible={example.isOpen}
        uri={example.uri}
        onClose={() => setExample({...example, isOpen: false})}
      />
      <ModalConfirmIns {...submission.consent} />
      <ModalPromotion {...submission.coupon} />
      <ModalSuccess {...submission.success} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(Work2);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  note: {...fontStyle.Medium16, marginTop: normalize(8), color: color.red_main},
});
