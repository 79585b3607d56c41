/*
 * Steps the user through a list of questions, one per page, and hands the answered ones to
 * `onFinish` together with the plan. The dialog keeps its own copy of the questions, answers
 * included, and a page index; the frame's `values` hold the plan. `KpiAnswer` reports a changed
 * question, which replaces its counterpart in the copy, and the buttons in the foot move the
 * index. Opening and closing both go through `reset`, so a round starts on the first page without
 * answers.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {isSet} from '@/core/forms/given';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';
import {DoubleTapShield} from '@/kit/base/DoubleTapShield';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {KpiAnswer} from './KpiAnswer';
import {pickAnsweredQuestions, withAnswer, withoutAnswers} from './kpiAnswers';

export type ModalQuestionsHandle = ModalHandle<[plan: OpenRecord, questions: readonly KpiQuestion[]]>;

interface ModalQuestionsProps {
  ref?: Ref<ModalQuestionsHandle>;
  /** The initial questions. `openModal` can replace them. */
  data: readonly KpiQuestion[];
  /** Not used by the dialog. */
  data_kpi?: readonly OpenRecord[];
  /** Called with the answered questions and the plan for which the dialog was opened. */
  onFinish?: (answered: KpiQuestion[], plan: OpenRecord) => void;
}

/** Dialog that asks questions about the driver and the car. The premium of some plans depends on the answers. */
export function ModalQuestions({ref, data, onFinish}: ModalQuestionsProps) {
  const dialog = useDialog<[plan: OpenRecord]>('ModalQuestions');
  // `values` has no plan before the first opening, so the empty object keeps
  // `plan.customize_thanachart` readable.
  const [plan = {}] = dialog.values;
  // `withoutAnswers` copies each question, which keeps the caller's objects unchanged. The
  // initializer runs on the first render only, so a later change of `data` has no effect here; new
  // questions come in through `openModal`.
  const [questions, setQuestions] = useState<KpiQuestion[]>(() => withoutAnswers(data));
  const [page, setPage] = useState(0);
  const question = questions[page];
  const isLast = page === questions.length - 1;

  // Only `null` counts as skipped. An answer that the user clears by pressing it again is `null`
  // too, so the label goes back to 'ข้าม'.
  const nextLabel = question?.answer === null ? 'ข้าม' : 'ถัดไป';
  // Without an argument, this clears the current questions and not `data`. A list passed to
  // `openModal` therefore stays in use until another opening replaces it.
  const reset = (next: readonly KpiQuestion[] = questions) => {
    setQuestions(withoutAnswers(next));
    setPage(0);
  };
  // There is no dependency list, so the handle is renewed after each render and `reset` falls back
  // to the latest questions. The ref isn't passed to `useDialog`, because `openModal` has to reset
  // the pages as well as open the frame.
  useImperativeHandle(ref, () => ({
    openModal(newPlan, newQuestions) {
      reset(newQuestions);
      dialog.open(newPlan);
    },
  }));

  // Also handles a dismissal through the frame, so answers of an abandoned round are dropped like
  // those of a finished one.
  const close = () => {
    reset();
    dialog.close();
  };
  const continueOrFinish = () => {
    // With four questions, pages 0 to 2 only advance, and page 3 goes on to finish.
    if (!isLast) return setPage(page + 1);
    // Questions without an answer are left out, so the list is empty if the user skipped them all;
    // `onFinish` is called even then. `questions` and `plan` are the values of this render, which
    // the reset in `close` can't change.
    onFinish?.(pickAnsweredQuestions(questions), plan);
    close();
  };

  // A dot is coloured up to and including the current page: on page 1, the dots 0 and 1. The `key`
  // of `DoubleTapShield` mounts a new shield for each page, and that of `KpiAnswer` stops one
  // question from inheriting the local state of another. The answer callback updates from
  // `before`, so it builds on the latest answers.
  return (
    <DialogFrame dialog={dialog} onClose={close}>
      <DialogCard
        contentStyle={styles.content}
        foot={
          <Row justifyContent="space-between">
            {page > 0 && (
              <Touchable onPress={() => setPage(page - 1)} style={styles.control}>
                <Glyph set="Feather" name="arrow-left" size={size.s18} color={color.gray} />
                <Text style={styles.back}>กลับ</Text>
              </Touchable>
            )}
            <Touchable onPress={continueOrFinish} style={[styles.control, styles.next, isLast && styles.finish]}>
              <Text style={[styles.nextText, isLast && styles.finishText]}>{isLast ? 'คำนวณส่วนลด' : nextLabel}</Text>
              <Glyph set="Feather" name="arrow-right" size={size.s18} color={isLast ? '#fff' : color.red_main} />
            </Touchable>
            <DoubleTapShield key={page} />
          </Row>
        }
      >
        <Row accessible role="img" aria-label={`คำถามที่ ${page + 1} จาก ${questions.length}`} style={styles.dots}>
          {questions.map(({id}, index) => (
            <View key={id} style={[styles.dot, index <= page && styles.reached]} />
          ))}
        </Row>
        <Text style={styles.question}>{question?.question}</Text>
        <Text style={styles.description}>{question?.description}</Text>
        <View style={styles.answer}>
          {question && (
            <KpiAnswer
              key={question.ref}
              data={question}
              answer={(answered) => setQuestions((before) => withAnswer(before, answered))}
            />
          )}
        </View>
        {isSet(plan.customize_thanachart) ? <Text style={styles.note}>หมายเหตุ การตอบคำถามไม่มีผลต่อการเคลม</Text> : null}
      </DialogCard>
    </DialogFrame>
  );
}

/**
 * The automatic left margin of `next` keeps that button at the right edge on the first page, where
 * there is no back button. `finish` and `finishText` come later in the style arrays, so they
 * override the plain look on the last page.
 */
const styles = StyleSheet.create({
  content: {minHeight: normalize(390), alignItems: 'stretch', justifyContent: 'flex-start'},
  dots: {gap: normalize(8), marginBottom: normalize(16)},
  dot: {width: normalize(10), height: normalize(10), borderRadius: normalize(5), backgroundColor: color.place},
  reached: {backgroundColor: color.red_main},
  question: {fontFamily: fontType.bold, fontSize: size.s24, color: color.black, textAlign: 'center'},
  description: {fontSize: size.s18, color: color.gray_2, textAlign: 'center'},
  answer: {flexGrow: 1, justifyContent: 'center', gap: normalize(8), paddingVertical: normalize(12)},
  note: {marginBottom: normalize(8), fontSize: size.s18, color: color.red_main, textAlign: 'center'},
  control: {flexDirection: 'row', alignItems: 'center', gap: normalize(6), paddingHorizontal: normalize(8)},
  next: {marginLeft: 'auto'},
  finish: {paddingHorizontal: normalize(16), borderRadius: normalize(22), backgroundColor: color.red_main},
  back: {fontSize: size.s20, color: color.gray},
  nextText: {fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main},
  finishText: {color: '#fff'},
});
