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
import {isSet, toList} from '@/core/forms/given';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {parseBaht} from '@/core/lib/payment/figures';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {GET_COUPON_PRO, GET_REQ_PHOTO, SAVE_TASK_FINAL} from '@/core/net/endpoints';
import {GET, getFailureMessage, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorPayment} from '@/dialogs/cards/payment/AccorPayment';
import {ModalConfirmIns, type ModalConfirmInsHandle} from '@/dialogs/modals/jobs/ModalConfirmIns';
import {ModalPromotion, type ModalPromotionHandle} from '@/dialogs/modals/jobs/ModalPromotion';
import {ModalSuccess, type ModalSuccessHandle, type SuccessHandOff} from '@/dialogs/modals/jobs/ModalSuccess';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {DocumentCard} from '@/forms/jobs/DocumentCard';
import {form_file_car_research, form_remark, form_work_5, form_work_gpf} from '@/forms/jobs/job';
import {useSubmission} from '@/forms/jobs/useSubmission';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {holderName} from '../holderName';
import {ExampleLink, OptionalCard} from './DocumentTiles';
import {documentTiles, EXAMPLE_ID_CARD, exampleCarPhoto, findMissingDocument, isGovernmentOfficer} from './documents';
import {motorParts} from './motorParts';

/** The number of instalments from which the customer's consent is needed. */
const INSTALMENTS = 3;

/** The second step of a motor job: documents, photos and a message to the insurer. Submits the job. */
const Work2 = (props: ScreenProps) => {
  const {item, flow, state: job} = getParams<'Work2'>(props);
  const {quo_num, company = '', bill_exp, file_car_research} = job;
  const {result: photoRules, isLoading: isLoadingRules, hasFailed, load} = useLoad(() => GET(GET_REQ_PHOTO(quo_num)));
  const {submit, isSent, wasSent} = useSubmission(props, job);
  const picker = useRef<PicturePickerHandle>(null);
  const consent = useRef<ModalConfirmInsHandle>(null);
  const promotion = useRef<ModalPromotionHandle>(null);
  const success = useRef<ModalSuccessHandle>(null);
  const [example, setExample] = useState({isOpen: false, uri: ''});
  const showExample = (uri: string) => setExample({isOpen: true, uri});

  const form = useJobForm(2, quo_num, () => ({img_idcard: job.img_idcard ?? '', remark_send: ''}), {
    onFile: (field) => picker.current?.open(field),
  });

  const showSuccess = ({luckyPoint, route, route_name}: SuccessHandOff) =>
    success.current?.openModal(luckyPoint, flow, route, route_name, quo_num);

  /**
   * Fetches the coupon that customers get for a high premium. The job has already been submitted, so an error is only
   * shown, and a refusal is ignored.
   */
  const fetchCoupon = async () => {
    const premium = Number(convertFormatToStr(job.amount_inc_prb));
    const hasPromotion =
      photoRules && isSet(photoRules.couponPromotion) && premium > parseBaht(photoRules.minAmountCoupon);
    if (!hasPromotion) return undefined;
    try {
      const {success, result} = await POST(GET_COUPON_PRO, {code: 'KUV', quo_num});
      return success ? result : undefined;
    } catch (failure) {
      props.openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
      return undefined;
    }
  };
  const onSent = async (luckyPoint: boolean) => {
    const handOff: SuccessHandOff = {luckyPoint, flow, route: 'FollowScene', route_name: 'ติดตามงาน', quo_num};
    const coupon = await fetchCoupon();
    if (coupon) promotion.current?.openModal(coupon, handOff);
    else showSuccess(handOff);
  };
  const send = () =>
    submit({
      path: SAVE_TASK_FINAL,
      parts: motorParts(job, form.getLatest()),
      earnsPoint: (item.prb || job.prb) !== 'yeson',
      onSent,
    });

  const requestConsent = () => {
    if (!(Number(job.type_pay) >= INSTALMENTS)) return send();
    const {yearplan, brandplan, seriesplan, tel, type_pay, idcar, carprovince} = job;
    consent.current?.openModal({
      yearplan,
      brandplan,
      seriesplan,
      tel,
      company,
      type_pay,
      fullname: holderName(job),
      fulltype: coverClassText(job),
      number_car: [convertStrToFormat(idcar, 'idcar'), carprovince].filter(Boolean).join(' '),
    });
  };

  const missing = wasSent ? undefined : findMissingDocument(job, form.values);
  const {page, partViews, showMissing} = useScrollToMissing({missing});
  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        <AccorCustomer item={{...job, name: holderName(job)}} value={[]} />
        <AccorPayment item={job} value={bill_exp ? [0] : []} />
        {bill_exp ? <RenewalDocument address={bill_exp} /> : null}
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
          onNext={requestConsent}
          showMissing={showMissing}
        />
      </ContentScrollView>
      <PicturePicker ref={picker} onPicked={(file, {ref = ''}) => form.set({[ref]: file})} />
      <PictureViewer
        visible={example.isOpen}
        uri={example.uri}
        onClose={() => setExample({...example, isOpen: false})}
      />
      <ModalConfirmIns ref={consent} openLoading={props.openLoading} onPress={send} />
      <ModalPromotion ref={promotion} onSuccess={showSuccess} />
      <ModalSuccess ref={success} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(Work2);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  note: {...fontStyle.Medium16, marginTop: normalize(8), color: color.red_main},
});
