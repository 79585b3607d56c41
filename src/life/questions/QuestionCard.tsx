import {type Ref, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {CardForm} from '@/components/layout';
import {lacksAnswer} from '@/core/forms/missing';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {DiseaseCheck} from './DiseaseCheck';
import type {HealthQuestion, QuestionField} from './healthQuestions';
import {CompanynumButton, DiseaseNumButton, NoticeNumButton} from './NumberButtons';
import {
  activeSlot,
  answersOf,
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
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
  ref: Ref<{showMissing(): void}>;
}

/** One health question with the details that its answers call for. */
export function QuestionCard({step, question, screen, reveal, ref}: QuestionCardProps) {
  const {values, set} = screen;
  const top = useRef(0);
  const heights = useRef<number[]>([]).current;
  const answers = answersOf(question, values);
  const slot = activeSlot(question, values);
  const unfinished = unfinishedSlots(question, values);
  const shown = question.questions.map((field) => QCondition(field, answers) && field);

  useImperativeHandle(ref, () => ({
    showMissing() {
      const place = shown.findIndex((field) => field && lacksAnswer([field], answers));
      if (place >= 0) reveal(top.current + heights[place]);
      else if (unfinished.length) set(withSlot(question, unfinished[0]));
    },
  }));

  const draw = (field: QuestionField) => {
    if (field.type === 'CHECK')
      return (
        <DiseaseCheck
          item={field}
          value={answers.question2 || {}}
          onCheck={(label, isTicked) => set(withTick(question, screen.newest(), label, isTicked))}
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
          unfinished={unfinished}
          onRemove={removed && (() => set(removed))}
        />
      );
    }
    const item = placed(question, field, slot);
    if (field.alt_select) item.data = Object.keys(answers.question2).map((label) => ({label, value: label}));
    return <Form item={item} {...screen.field} />;
  };

  return (
    <CardForm
      onLayout={({nativeEvent}) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <HeadLine title={`ข้อที่ ${step}.`} />
      {shown.map(
        (field, place) =>
          field && (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a question's fields keep their places
              key={place}
              onLayout={({nativeEvent}) => {
                heights[place] = nativeEvent.layout.y;
              }}
            >
              {draw(field)}
            </View>
          ),
      )}
    </CardForm>
  );
}
