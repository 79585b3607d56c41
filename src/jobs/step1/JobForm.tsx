import {type RefObject, useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {CardOCR} from '@/components/cards/CardOCR';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {animationSlide} from '@/core/lib/animationSlide';
import {scanDocument} from '@/core/lib/jobs/scanDocument';
import {route} from '@/core/navigation/navigate';
import type {QuotationOfJob} from '@/core/navigation/routes';
import {img_ocr, img_ocr_bookcar} from '@/core/net/endpoints';
import {icon} from '@/core/theme/icons';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {ModalPreview, type ModalPreviewHandle} from '@/dialogs/modals/ModalPreview';
import {FormCards} from '@/forms/fields/FormCards';
import type {FieldChange, FormScreen} from '@/forms/fields/useFormScreen';
import {removeStoredAnswer, useJobForm} from '@/forms/fields/useJobForm';
import type {Step1Answers} from '../formAnswers';
import {shouldAcceptPassport} from '../idNumber';
import {warnOfMissingPostcode} from './addressCard';
import {motorCards} from './motorCards';
import {initialMotorJobAnswers, motorJobPatch, type PaidMotorJob, scannedDocumentPatch} from './motorJob';

/** Returns a function that scans an ID card or a car's registration book, and fills in the form from it. */
function useScanDocument(screen: ScreenProps, job: PaidMotorJob, form: FormScreen<Step1Answers>) {
  const {quo_num} = job.record;
  const request = useRequest(screen, {latestWins: true});

  return (ref: string, image: PickedFile) =>
    request(
      () => scanDocument(quo_num, ref, image),
      (found) => {
        // Removes the image that is stored for the second step of the job, so that the new image is used there, too.
        if (ref === 'img_idcard') removeStoredAnswer(quo_num, 2, ref);
        form.set(scannedDocumentPatch(found, job, form.getLatest()));
        // Sets the image through its field, so that it counts as an unsaved change.
        form.field.onChangeText?.(ref, image, {type: 'FILE'});
      },
      {loadingText: 'กำลังอ่านข้อมูล', isUrgent: true},
    );
}

interface JobFormProps extends ScreenProps {
  job: PaidMotorJob;
  item: QuotationOfJob;
  flow?: string;
  scrollView: RefObject<ScrollViewInstance | null>;
}

export function JobForm({job, item, flow, scrollView, ...screen}: JobFormProps) {
  const {record} = job;
  const picker = useRef<PicturePickerHandle>(null);
  const preview = useRef<ModalPreviewHandle>(null);

  const onChange = (change: FieldChange, answers: Step1Answers) => {
    if (change.ref === 'sendtype') animationSlide();
    return motorJobPatch(change, job, answers);
  };
  // `take` requests an image that is large enough to be scanned.
  const openPicturePicker = (field: {ref?: string}) => picker.current?.open({...field, take: true});
  const form = useJobForm(1, record.quo_num, () => initialMotorJobAnswers(job), {
    onChange,
    onNoOptions: warnOfMissingPostcode,
    onFile: openPicturePicker,
  });
  const scan = useScanDocument(screen, job, form);
  const handlePicked = (image: PickedFile, {ref = '', type}: FormField) => {
    // Only scans images from the scan tiles. These have no `type`, unlike the form's file fields.
    if (type) form.set({[ref]: image});
    else void scan(ref, image);
  };

  const cards = motorCards(form.values, shouldAcceptPassport(record, form.values));
  const scanCard = (ref: 'img_idcard' | 'img_copy_car', title: string, name: 'ocr' | 'bookcar', example: string) => (
    <CardOCR
      title={title}
      icon={icon[name]}
      refe={ref}
      preview={form.values[ref]}
      onHelp={() => preview.current?.openModal(example)}
      onUpload={openPicturePicker}
    />
  );

  return (
    <>
      <FormCards
        cards={[
          {...cards.holder, header: scanCard('img_idcard', 'สแกนหรืออัพโหลดบัตรประชาชน', 'ocr', img_ocr)},
          cards.address,
          ...cards.drivers,
          {...cards.car, header: scanCard('img_copy_car', 'สแกนหรืออัพโหลดสมุดรถ', 'bookcar', img_ocr_bookcar)},
        ]}
        screen={form}
        scrollView={scrollView}
        onNext={() => route('Work2', {item, flow, state: {...record, ...form.getLatest()}})}
      />
      <PicturePicker ref={picker} isStamped={false} onPicked={handlePicked} />
      <ModalPreview ref={preview} />
    </>
  );
}
