import {useMemo, useRef} from 'react';
import {CardOCR} from '@/components/cards/CardOCR';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {animationSlide} from '@/core/lib/animationSlide';
import {objToformData} from '@/core/lib/files';
import {route} from '@/core/navigation/navigate';
import {img_ocr, img_ocr_bookcar, OCR_IDCARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {begunJob} from '@/core/session/begunJob';
import {icon} from '@/core/theme/icons';
import type {PickedFile} from '@/core/types/files';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {ModalPreview, type ModalPreviewHandle} from '@/dialogs/modals/ModalPreview';
import {FormCards} from '@/forms/fields/FormCards';
import {holderForm} from '@/forms/fields/holder';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {form_work_1, form_work_3} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {addressCard, onNoDistricts} from './addressCard';
import {answerChange, isJobComplete, type OpenedJob, readChange, startAnswers} from './motorJob';

interface JobFormProps extends ScreenProps {
  job: OpenedJob;
  item: OpenRecord;
  flow?: string;
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
}

export function JobForm({job, item, flow, reveal, ...screen}: JobFormProps) {
  const {record, drivers} = job;
  const {quo_num} = record;
  const request = useRequest(screen);
  const picker = useRef<PicturePickerHandle>(null);
  const preview = useRef<ModalPreviewHandle>(null);

  const onChange = (change: FieldChange, answers: ValueMap) => {
    if (change.ref === 'sendtype') animationSlide();
    return answerChange(change, job, answers);
  };
  // Pictures stay large enough to be read.
  const pickPicture = (field: {ref?: string}) => picker.current?.open({...field, take: true});
  const form = useJobForm(1, quo_num, () => startAnswers(job), {
    onChange,
    onNoOptions: onNoDistricts,
    onFile: pickPicture,
  });
  const {newest} = form;
  const {type_holder} = form.values;

  const read = (ref: string, picture: PickedFile) =>
    request(
      async () => {
        const ocr_type = ref === 'img_idcard' ? 'idcard' : 'bookcar';
        const answer = await POST(OCR_IDCARD, objToformData({quo_num, [ref]: picture, ocr_type}));
        return {...answer, message: answer.message || 'ความละเอียดภาพไม่ชัดเจน!'};
      },
      (found) => {
        // The documents of the next step begin with the newest ID card.
        if (ref === 'img_idcard') delete begunJob(quo_num).forms[2]?.img_idcard;
        form.set({...readChange(found, job, newest()), [ref]: picture});
      },
      {loading: 'กำลังอ่านข้อมูล'},
    );

  const holder = useMemo(() => holderForm(form_work_1, type_holder), [type_holder]);
  const driverCards = useMemo(
    () => drivers.map(({idx}) => ({title: `ระบุผู้ขับขี่ ${idx}`, form: driverForm(idx)})),
    [drivers],
  );
  const scan = (ref: string, title: string, name: 'ocr' | 'bookcar', example: string) => (
    <CardOCR
      title={title}
      icon={icon[name]}
      refe={ref}
      preview={form.values[ref]}
      onHelp={() => preview.current?.openModal(example)}
      onUpload={pickPicture}
    />
  );
  const cards = [
    {
      title: 'กรุณากรอกข้อมูลเพิ่มเติม',
      scan: scan('img_idcard', 'สแกนหรืออัพโหลดบัตรประชาชน', 'ocr', img_ocr),
      form: holder,
    },
    addressCard(form.values),
    ...driverCards,
    {
      title: 'ข้อมูลรถยนต์',
      scan: scan('img_copy_car', 'สแกนหรืออัพโหลดสมุดรถ', 'bookcar', img_ocr_bookcar),
      form: form_work_3,
    },
  ];

  return (
    <>
      <FormCards
        cards={cards}
        screen={form}
        isComplete={isJobComplete(form.values)}
        reveal={reveal}
        onNext={() => route('Work2', {item, flow, state: {...record, ...newest()}})}
      />
      <PicturePicker
        ref={picker}
        isStamped={false}
        onPicked={(picture, {ref = '', type}) => (type ? form.set({[ref]: picture}) : read(ref, picture))}
      />
      <ModalPreview ref={preview} />
    </>
  );
}
