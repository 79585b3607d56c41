/*
 * Picks the input that belongs to a question and turns what the user does there into an updated
 * copy of that question. `KpiAnswer` looks up the widget by the question's `ref`; the widget draws
 * the choices and reports a new answer through `onAnswer`. The answer lives in the `data` that the
 * caller passes, so the caller has to store the copy and pass it back for the change to show.
 * Parsing and combining of answers is left to the helpers in `kpiAnswers`.
 */
import type {ReactNode} from 'react';
import {Image, type ImageStyle, StyleSheet} from 'react-native';
import {CheckboxCustomKpi} from '@/components/inputs/CheckboxCustomKpi';
import {InputNumeric} from '@/components/inputs/InputNumeric';
import {NumberButton, Radio} from '@/components/inputs/marks';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {type ImageName, image} from '@/core/theme/images';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';
import {Text} from '@/platform/Text';
import {parseMileage, parseSexAndFamilyAnswer, sexAndFamilyAnswer, toggledAnswer, UNKNOWN} from './kpiAnswers';

interface KpiAnswerProps {
  data: KpiQuestion;
  /** Called with a copy of the question that contains the new answer. */
  answer?: (question: KpiQuestion) => void;
}

/**
 * What each widget gets: the question, and a callback that takes just the new answer. `KpiAnswer`
 * builds the copy of the question around it.
 */
interface WidgetProps {
  data: KpiQuestion;
  onAnswer: (answer: KpiQuestion['answer']) => void;
}

/**
 * The empty `alt` marks the picture as decorative. `style` has to supply the size, as the shared
 * style sets only alignment and margin.
 */
const Illustration = ({name, style}: {name: ImageName; style: ImageStyle}) => (
  <Image source={image[name]} style={[styles.illustration, style]} resizeMode="contain" alt="" />
);

/**
 * One answer holds both the person and the child checkbox, so it is parsed first, and the radio
 * buttons compare with `person` rather than with the whole answer. The choices are gone through
 * twice: once for the radio buttons in the row, and once for the checkboxes below it, which appear
 * only if the parsed answer says married. Choosing a person passes on no checkbox state, whereas
 * ticking the box combines the current person with the new state.
 */
function PersonAnswer({data: {answer, choices, question}, onAnswer}: WidgetProps) {
  const {person, isMarried, hasChild} = parseSexAndFamilyAnswer(answer);
  return (
    <>
      <Row role="radiogroup" aria-label={question} style={styles.people}>
        {choices.map(({type, label, value = '', image: name}) =>
          type === 'checkbox' ? null : (
            <Touchable
              key={value}
              role="radio"
              aria-label={label ?? ''}
              aria-checked={person === value}
              onPress={() => onAnswer(toggledAnswer(person, value))}
              style={[styles.person, person === value && styles.chosen]}
            >
              {name && <Image source={image[name]} style={styles.face} resizeMode="contain" alt="" />}
              <Row style={styles.personLabel}>
                <Radio active={person === value} />
                <Text style={styles.label}>{label}</Text>
              </Row>
            </Touchable>
          ),
        )}
      </Row>
      {choices.map(({type, label, ref, labelStyle}) =>
        type === 'checkbox' && isMarried ? (
          <CheckboxCustomKpi
            key={ref}
            item={{ref, label: label ?? '', labelStyle}}
            value={hasChild}
            onChangeText={(_, isTicked) => onAnswer(sexAndFamilyAnswer(person, isTicked))}
          />
        ) : null,
      )}
    </>
  );
}

/**
 * Compares the whole answer with the value of each choice. A choice without a value counts as '',
 * which also becomes its key, so at most one choice may lack a value. `isWide` stacks the chips in
 * a column instead of wrapping them in rows.
 */
const Chips = ({data: {answer, choices, question}, onAnswer, isWide}: WidgetProps & {isWide?: boolean}) => (
  <Row role="radiogroup" aria-label={question} style={[styles.chips, isWide && styles.column]}>
    {choices.map(({label, value = ''}) => (
      <Touchable
        key={value}
        role="radio"
        aria-label={label ?? ''}
        aria-checked={answer === value}
        onPress={() => onAnswer(toggledAnswer(answer, value))}
        style={styles.chip}
      >
        <NumberButton number={label ?? ''} active={answer === value} />
      </Touchable>
    ))}
  </Row>
);

/**
 * An answer of `UNKNOWN` is shown as an empty field with `UNKNOWN` as its placeholder, so the user
 * needn't delete that text before typing. `parseMileage` also gets the previous answer, or
 * `UNKNOWN` if there was none yet.
 */
const MileageAnswer = ({data: {answer, choices, question}, onAnswer}: WidgetProps) =>
  choices.map(({ref, inputProp}) => (
    <InputNumeric
      key={ref}
      item={{ref, inputProp: {...inputProp, placeholder: UNKNOWN, 'aria-label': question}}}
      value={answer === UNKNOWN ? '' : answer}
      onChangeText={(_, reported) => onAnswer(parseMileage(reported, answer ?? UNKNOWN))}
    />
  ));

/**
 * The keys are the `ref` values of the questions; a new question needs an entry here to be
 * displayed. The components are created once, outside rendering. If they were created inside
 * `KpiAnswer`, React would see a new type at each render and remount the input, which would lose
 * its focus.
 */
const widgets: Record<string, (props: WidgetProps) => ReactNode> = {
  kpiQ1: PersonAnswer,
  kpiQ2: (props) => (
    <>
      <Chips {...props} />
      <Illustration name="drivecar" style={{width: normalize(250), height: normalize(100)}} />
    </>
  ),
  // The one entry here with a typed answer instead of choices to press.
  kpiQ3: (props) => (
    <>
      <Illustration name="car_mile" style={{width: normalize(250), height: normalize(180)}} />
      <MileageAnswer {...props} />
    </>
  ),
  kpiQ4: (props) => (
    <>
      <Illustration name="purpose" style={{width: '100%', height: normalize(115)}} />
      <Chips {...props} isWide />
    </>
  ),
  kpiQ5: (props) => (
    <>
      <Illustration name="currentLocation" style={{width: '100%', height: normalize(145)}} />
      <Chips {...props} isWide />
    </>
  ),
};

/** The input for the answer to one question about the driver or the car. */
export function KpiAnswer({data, answer}: KpiAnswerProps) {
  // `Object.hasOwn` keeps a `ref` such as "constructor" from finding a property that the object
  // inherits. For an unknown `ref`, `Widget` is `false`, and nothing is rendered.
  const Widget = Object.hasOwn(widgets, data.ref) && widgets[data.ref];
  // Spreading `data` leaves the caller's question unchanged. Without an `answer` callback, input
  // has no effect.
  return Widget && <Widget data={data} onAnswer={(newAnswer) => answer?.({...data, answer: newAnswer})} />;
}

/**
 * `chosen` follows `person` in the style array, so its border color replaces the light one while
 * the border width stays the same and the layout doesn't shift.
 */
const styles = StyleSheet.create({
  illustration: {alignSelf: 'center', marginVertical: normalize(8)},
  people: {flexWrap: 'wrap', gap: normalize(8)},
  person: {
    width: '47%',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: color.border_light,
    borderRadius: normalize(10),
  },
  chosen: {borderColor: color.red_main, backgroundColor: '#FFF5F5'},
  face: {width: normalize(80), height: normalize(80)},
  personLabel: {gap: normalize(6), marginTop: normalize(4)},
  label: {fontSize: size.s18, color: color.gray_input},
  chips: {flexWrap: 'wrap', columnGap: normalize(10)},
  column: {flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch'},
  chip: {paddingVertical: normalize(5)},
});
