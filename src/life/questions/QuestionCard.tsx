import {View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {CardForm} from '@/components/layout';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {type Places, placeOf} from '@/kit/base/places';
import {DiseaseCheck} from './DiseaseCheck';
import type {HealthQuestion, QuestionField} from './healthQuestions';
import {CompanynumButton, DiseaseNumButton, NoticeNumButton} from './NumberButtons';
import {
  activeSlot,
  answersToQuestion,
  placed,
  QCondition,
  unfinishedSlots,
  withoutSlot,
  withSlot,
  withTick,
} from './questionAnswers';

const switches: Readonly<Record<string, typeof CompanynumButton | undefined>> = {
  ButtonNumber: CompanynumButton,
  DiseaseNumber: DiseaseNumButton,
  NoticeNumber: NoticeNumButton,
  NoticeKidNumber: DiseaseNumButton,
};

interface QuestionCardProps {
  /** Its place among the questions of this application. */
  step: number;
  question: HealthQuestion;
  screen: FormScreen;
  /** Takes the views of its fields. */
  places: Places;
}

/** One health question with the details that its answers call for. */
export function QuestionCard({step, question, screen, places}: QuestionCardProps) {
  const {values, set} = screen;
  const answers = answersToQuestion(question, values);
  const slot = activeSlot(question, values);

  const draw = (field: QuestionField) => {
    if (field.type === 'CHECK')
      return (
        <DiseaseCheck
          item={field}
          value={answers.question2 || {}}
          onCheck={(label, isTicked) => set(withTick(question, screen.getLatest(), label, isTicked))}
        />
      );
    const NumberButtons = switches[field.type ?? ''];
    if (NumberButtons) {
      const removed = withoutSlot(question, values);
      return (
        <NumberButtons
          number={question.slots ?? 0}
          checkActive={slot}
          onSwitch={(next) => set(withSlot(question, next))}
          unfinished={unfinishedSlots(question, values)}
          onRemove={removed && (() => set(removed))}
        />
      );
    }
    const item = placed(question, field, slot);
    if (field.alt_select) item.data = Object.keys(answers.question2).map((label) => ({label, value: label}));
    return <Form item={item} {...screen.field} />;
  };

  return (
    <CardForm>
      <HeadLine title={`ข้อที่ ${step}.`} />
      {question.questions.map(
        (field, place) =>
          QCondition(field, answers) && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a question's fields keep their places
            <View key={place} {...placeOf(places, field)}>
              {draw(field)}
            </View>
          ),
      )}
    </CardForm>
  );
}
