import {settings} from '@/core/config';
import {icon} from '@/core/theme/icons';
import {styles} from '@/dialogs/frame/modalStyles';
import {ModalEventDetail} from '@/dialogs/modals/ModalEventDetail';
import {ModalManuallyCapture} from '@/dialogs/modals/ModalManuallyCapture';
import {ModalMap} from '@/dialogs/modals/ModalMap';
import {ModalDiscount, ShowDiscountModal} from '@/dialogs/modals/motor/discount/discountNotices';
import {ModalQuestions} from '@/dialogs/modals/motor/discount/ModalQuestions';
import {ModalCheckPrice} from '@/dialogs/modals/motor/ModalCheckPrice';
import {form_kpi_questions, form_thanachart_questions} from '@/forms/motor/driverQuestions';
import {Text} from '@/platform/Text';
import {Sample} from '../Sample';

const HOSPITAL = {
  name: 'โรงพยาบาลกลางเมืองเพื่อประชาชน',
  formatted_address: '99 ถนนกลางเมือง แขวงปทุมวัน เขตปทุมวัน กรุงเทพมหานคร 10330',
  formatted_phone_number: '',
  url: 'https://example.com',
  icon: icon.hospital,
};
const EVENT = {
  topic: 'อบรมความรู้ผลิตภัณฑ์ประกันภัยรถยนต์ไฟฟ้า สำหรับตัวแทนและนายหน้า',
  name: '',
  time: '',
  date_start: '2026-12-24T02:00:00Z',
  date_end: '2026-12-24T09:00:00Z',
  meeting: 'https://example.com/meeting/1234567890',
  location: 'ห้องประชุมใหญ่ ชั้น 12 อาคารคูฟ',
  detail: 'เนื้อหาการอบรม\n- ความคุ้มครองแบตเตอรี่\n- การประเมินเบี้ย\n- การแจ้งเคลม\nลงทะเบียนที่ https://example.com/register',
};
const COMPANY = 'ธนชาตประกันภัย';
const questions = [
  ['คำถาม', {}, form_kpi_questions],
  ['คำถามธนชาต', {customize_thanachart: true}, form_thanachart_questions],
] as const;

/** Dialogs about prices, drivers, places, events and documents. */
export const MotorDialogs = () => (
  <>
    <Sample name="ModalCheckPrice">{(ref) => <ModalCheckPrice ref={ref} />}</Sample>
    {questions.map(([state, plan, data]) => (
      <Sample key={state} name={`ModalQuestions ${state}`} values={[plan, data]}>
        {(ref) => (
          <ModalQuestions
            ref={ref}
            data={data}
            onFinish={(answered) =>
              console.info(answered.map(({ref: name, answer}) => `${name}: ${answer}`).join('\n'))
            }
          />
        )}
      </Sample>
    ))}
    <Sample name="ShowDiscountModal" values={[{discount: 1250.5, company_name: COMPANY}]}>
      {(ref) => <ShowDiscountModal ref={ref} />}
    </Sample>
    <Sample name="ModalDiscount" values={[{value: '2000'}]}>
      {(ref) => (
        <ModalDiscount ref={ref}>
          <Text style={styles.text}>ผู้เอาประกันจะต้องรับผิดชอบค่าเสียหายส่วนแรก เป็นเงิน 2,000 บาท ทุกครั้งที่มีการเคลมค่าสินไหม</Text>
        </ModalDiscount>
      )}
    </Sample>
    <Sample name="ModalMap" values={[HOSPITAL]}>
      {(ref) => <ModalMap ref={ref} />}
    </Sample>
    <Sample name="ModalEventDetail" values={[EVENT]}>
      {(ref) => <ModalEventDetail ref={ref} />}
    </Sample>
    <Sample name="ModalManuallyCapture" values={[settings.manualFile]}>
      {(ref) => <ModalManuallyCapture ref={ref} />}
    </Sample>
  </>
);
