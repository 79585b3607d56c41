/*
 * Opens the question, discount and deductible dialogs from buttons. The dialogs stay mounted at
 * the end of the page, and the buttons open them through refs, passing the data to show as
 * arguments. When the questions are finished, the answers come back through `onFinish` and are
 * printed on the page.
 */
import {useRef, useState} from 'react';
import {ScrollView} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {
  ModalDiscount,
  type ModalDiscountHandle,
  ShowDiscountModal,
  type ShowDiscountModalHandle,
} from '@/dialogs/modals/motor/discount/discountNotices';
import {ModalQuestions, type ModalQuestionsHandle} from '@/dialogs/modals/motor/discount/ModalQuestions';
import {form_kpi_questions, form_thanachart_questions} from '@/forms/motor/driverQuestions';
import {Text} from '@/platform/Text';

const COMPANY = 'ธนชาตประกันภัย';

/** The dialogs that lead to a discount for a careful driver. */
export default function Discount() {
  // Both question buttons share this one dialog. The list passed to `openModal` differs between
  // them, while the `data` prop stays on the first list.
  const questions = useRef<ModalQuestionsHandle>(null);
  const won = useRef<ShowDiscountModalHandle>(null);
  // The amount is passed as '2000', but the sentence inside the dialog is fixed text, so a new
  // amount has to be changed in both places.
  const notice = useRef<ModalDiscountHandle>(null);
  // One line per question, such as `ref: answer`. Finishing again replaces the earlier text.
  const [answers, setAnswers] = useState('');
  return (
    <ScrollView contentContainerStyle={{padding: 16}}>
      <ButtonMain title="คำถาม" onPress={() => questions.current?.openModal({}, form_kpi_questions)} />
      <ButtonMain
        title="คำถามธนชาต"
        onPress={() => questions.current?.openModal({customize_thanachart: true}, form_thanachart_questions)}
      />
      <ButtonMain title="ส่วนลด" onPress={() => won.current?.openModal({discount: 1250.5, company_name: COMPANY})} />
      <ButtonMain title="ค่าเสียหายส่วนแรก" onPress={() => notice.current?.openModal({value: '2000'})} />
      <Text>{answers}</Text>
      <ModalQuestions
        ref={questions}
        data={form_kpi_questions}
        onFinish={(answered) => setAnswers(answered.map(({ref, answer}) => `${ref}: ${answer}`).join('\n'))}
      />
      <ShowDiscountModal ref={won} />
      <ModalDiscount ref={notice}>
        <Text style={{textAlign: 'center'}}>
          ผู้เอาประกันจะต้องรับผิดชอบค่าเสียหายส่วนแรก เป็นเงิน 2,000 บาท ทุกครั้งที่มีการเคลมค่าสินไหม
        </Text>
      </ModalDiscount>
    </ScrollView>
  );
}
