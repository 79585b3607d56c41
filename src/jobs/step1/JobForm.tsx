import {useMemo, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardOCR} from '@/components/cards/CardOCR';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {lacksAnswer} from '@/core/forms/missing';
import {animationSlide} from '@/core/lib/animationSlide';
import {objToformData} from '@/core/lib/files';
import {route} from '@/core/navigation/navigate';
import {img_ocr, img_ocr_bookcar, OCR_IDCARD} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';
import type {PickedFile} from '@/core/types/files';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {ModalPreview, type ModalPreviewHandle} from '@/dialogs/modals/ModalPreview';
import {copyForm} from '@/forms/fields/copyForm';
import {FormFields} from '@/forms/fields/FormFields';
import {required} from '@/forms/fields/fields';
import {holderForm} from '@/forms/fields/holder';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {form_address_1, form_work_1, form_work_2, form_work_3} from '@/forms/jobs/job';
import {driverForm} from '@/forms/motor/drivers';
import {anotherAddress} from '../address/deliveryAddress';
import {begunJob} from '../begunJob';
import {useJobForm} from '../useJobForm';
import {answerChange, isJobComplete, type OpenedJob, readChange, startAnswers} from './motorJob';

/** A policy that goes elsewhere needs the whole address. */
const deliveryForm = copyForm(form_address_1).map(required);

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
  // Districts are those of the typed postcode.
  const onNoOptions = () => openFlashMessage({type: 'warn', header: 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'});
  // Pictures stay large enough to be read.
  const pickPicture = (field: {ref?: string}) => picker.current?.open({...field, take: true});
  const form = useJobForm(1, quo_num, () => startAnswers(job), {onChange, onNoOptions, onFile: pickPicture});
  const {newest} = form;
  const {type_holder, sendtype, img_idcard, img_copy_car} = form.values;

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
  const driverForms = useMemo(() => drivers.map(({idx}) => ({idx, fields: driverForm(idx)})), [drivers]);

  const isComplete = isJobComplete(form.values);
  const delivery = sendtype === anotherAddress ? deliveryForm : [];
  const cards = [holder, [...form_work_2, ...delivery], ...driverForms.map(({fields}) => fields), form_work_3];
  const heights = useRef<number[]>([]).current;
  const card = (place: number) => ({
    onLayout: ({nativeEvent}: LayoutChangeEvent) => {
      heights[place] = nativeEvent.layout.y;
    },
  });
  const showMissing = () => {
    const place = cards.findIndex((fields) => lacksAnswer(fields, form.values));
    if (place >= 0) reveal(heights[place]);
  };

  return (
    <>
      <CardForm {...card(0)}>
        <HeadLine title="กรุณากรอกข้อมูลเพิ่มเติม" />
        <CardOCR
          title="สแกนหรืออัพโหลดบัตรประชาชน"
          icon={icon.ocr}
          refe="img_idcard"
          preview={img_idcard}
          onHelp={() => preview.current?.openModal(img_ocr)}
          onUpload={pickPicture}
        />
        <FormFields form={holder} screen={form} />
      </CardForm>
      <CardForm {...card(1)}>
        <HeadLine title="ที่อยู่หน้ากรมธรรม์" />
        <FormFields form={form_work_2} screen={form} />
        {delivery.length > 0 && (
          <View style={styles.delivery}>
            <HeadLine title="กรอกที่อยู่ใหม่" />
            <FormFields form={delivery} screen={form} />
          </View>
        )}
      </CardForm>
      {driverForms.map(({idx, fields}, index) => (
        <CardForm key={idx} {...card(2 + index)}>
          <HeadLine title={`ระบุผู้ขับขี่ ${idx}`} />
          <FormFields form={fields} screen={form} />
        </CardForm>
      ))}
      <CardForm {...card(cards.length - 1)}>
        <HeadLine title="ข้อมูลรถยนต์" />
        <CardOCR
          title="สแกนหรืออัพโหลดสมุดรถ"
          icon={icon.bookcar}
          refe="img_copy_car"
          preview={img_copy_car}
          onHelp={() => preview.current?.openModal(img_ocr_bookcar)}
          onUpload={pickPicture}
        />
        <FormFields form={form_work_3} screen={form} />
      </CardForm>
      <View>
        <ButtonMain
          title="ถัดไป"
          disabled={!isComplete}
          onPress={() => route('Work2', {item, flow, state: {...record, ...newest()}})}
        />
        {/* The form is long: a tap on the grey button leads to the first card with something missing. */}
        {!isComplete && (
          <View
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderRelease={showMissing}
          />
        )}
      </View>
      <SelectForm {...form.sheet} />
      <PicturePicker
        ref={picker}
        isStamped={false}
        onPicked={(picture, {ref = '', type}) => (type ? form.set({[ref]: picture}) : read(ref, picture))}
      />
      <ModalPreview ref={preview} />
    </>
  );
}

const styles = StyleSheet.create({delivery: {marginTop: normalize(12)}});
