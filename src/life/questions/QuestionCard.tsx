import {View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {CardForm} from '@/components/layout';
import {options} from '@/forms/fields/fields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {DiseaseCheck} from './DiseaseCheck';
import type {HealthQuestion, QuestionField} from './healthQuestions';
import {CompanynumButton, DiseaseNumButton, NoticeNumButton} from './NumberButtons';
import {
  bindFieldToSlot,
  findUnfinishedSlots,
  getActiveSlot,
  getQuestionAnswers,
  getTicks,
  QCondition,
  removeSlotPatch,
  showSlotPatch,
  tickPatch,
} from './questionAnswers';

const slotButtons: Readonly<Record<string, typeof CompanynumButton | undefined>> = {
  ButtonNumber: CompanynumButton,
  DiseaseNumber: DiseaseNumButton,
  NoticeNumber: NoticeNumButton,
  NoticeKidNumber: DiseaseNumButton,
};

interface QuestionEntryProps {
  question: HealthQuestion;
  field: QuestionField;
  screen: FormScreen;
}

/** A field of a question, a checklist, or the buttons that switch between several companies, illnesses or symptoms. */
function QuestionEntry({question, field, screen}: QuestionEntryProps) {
  const {values, getLatest, set} = screen;
  const ticks = getTicks(question, values);
  const slot = getActiveSlot(question, values);

  if (field.type === 'CHECK')
    return (
      <DiseaseCheck
        item={field}
        value={ticks}
        onCheck={(label, isTicked) => set(tickPatch(question, getLatest(), label, isTicked))}
      />
    );

  const NumberButtons = slotButtons[field.type ?? ''];
  if (NumberButtons) {
    const removalPatch = removeSlotPatch(question, values);
    return (
      <NumberButtons
        number={question.slots ?? 0}
        checkActive={slot}
        onSwitch={(next) => set(showSlotPatch(question, next))}
        unfinished={findUnfinishedSlots(question, values)}
        onRemove={removalPatch && (() => set(removalPatch))}
      />
    );
  }

  const item = bindFieldToSlot(question, field, slot);
  if (field.alt_select) item.data = options(...Object.keys(ticks));
  return <Form item={item} {...screen.field} />;
}

interface QuestionCardProps {
  /** The number of the question in this questionnaire, from 1. */
  step: number;
  question: HealthQuestion;
  screen: FormScreen;
  /** The views of the fields, used to scroll to a missing answer. */
  partViews: PartViews;
}

/** Card with one health question and its visible fields. */
export function QuestionCard({step, question, screen, partViews}: QuestionCardProps) {
  const answers = getQuestionAnswers(question, screen.values);
  return (
    <CardForm>
      <HeadLine title={`ข้อที่ ${step}.`} />
      {question.questions.map(
        (field, index) =>
          QCondition(field, answers) && (
            // biome-ignore lint/suspicious/noArrayIndexKey: the fields of a question keep their order
            <View key={index} {...trackPartView(partViews, field)}>
              <QuestionEntry question={question} field={field} screen={screen} />
            </View>
          ),
      )}
    </CardForm>
  );
}
