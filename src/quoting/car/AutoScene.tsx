import {useMemo, useRef, useState} from 'react';
import {type LayoutChangeEvent, ScrollView, type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ScrollIntoView} from '@/components/display/ScrollIntoView';
import {CardForm, PADDING} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {animationSlide} from '@/core/lib/animationSlide';
import {getParams, route} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import {GET_NOCAR} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';
import {CarConfirmForm} from './CarConfirmForm';
import {SelectBrands, SelectSeries, SelectSubSeries, SelectYear} from './CarPickers';
import {type CarChoice, type CarPart, carOf, choosePart, STEPS} from './carChoice';
import type {CarConfirm} from './carConfirm';
import {motorCheckItem} from './motorCheckItem';

/** The start of a motor price check: the car, picked step by step, and its cover. */
const AutoScene = (props: ScreenProps) => {
  const {flow, type_car, type_page, is_government_officer} = getParams<'AutoScene'>(props);
  const isMotor = flow === 'AUTO';
  const [chosen, setChosen] = useState<CarChoice>([]);
  /** The sub-series whose usage code is being asked for. */
  const [asked, setAsked] = useState<CarPart>();
  const startRequest = useLatestRequest();
  const scroll = useRef<ScrollViewInstance>(null);
  const isRevealed = useRef(false);
  const [brand, year, series, subSeries] = chosen;
  const car = useMemo(() => (chosen.length === STEPS ? carOf(chosen) : undefined), [chosen]);
  /** Another car is another customer's. */
  const typedCustomer = useMemo<TypedCustomer | undefined>(() => car && {current: {}}, [car]);

  const take = (part: CarPart, step: number) => {
    animationSlide();
    setAsked(undefined);
    if (step < STEPS) isRevealed.current = false;
    setChosen((before) => choosePart(before, part, step));
  };
  const choose = async (part: CarPart, step: number) => {
    const isLatest = startRequest();
    if (step < STEPS) return take(part, step);
    setAsked(part);
    try {
      const names = {brands: brand.label, series: series.label, sub_series: part.label, year: year.label};
      const {result} = await POST(GET_NOCAR, names);
      if (isLatest()) take({...part, no_car: String(result ?? '')}, step);
    } catch (failure) {
      if (!isLatest()) return;
      setAsked(undefined); // The field is empty again, ready for another try.
      openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  };
  /** The last part of the form begins below the edge of a phone. */
  const reveal = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    if (isRevealed.current) return;
    isRevealed.current = true;
    scroll.current?.scrollTo({y: layout.y - PADDING});
  };
  const check = (answers: CarConfirm) => {
    if (!car) return;
    route('CompareAuto', {
      item: motorCheckItem(car, answers),
      flow: isMotor ? 'AUTO' : 'PRB',
      header: isMotor ? '' : 'แจ้งงานพรบ',
      is_government_officer,
      type_car,
      type_page,
      typedCustomer,
    });
  };

  const picker = {power: type_car === 'EV' ? type_car : '', onChoose: choose};
  return (
    <KeyboardComponent>
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <SelectBrands {...picker} chosen={brand} />
        {brand && (
          <CardForm viewStyle={styles.inset}>
            <SelectYear {...picker} previous={brand} chosen={year} />
            {year && <SelectSeries {...picker} previous={year} chosen={series} />}
            {series && <SelectSubSeries {...picker} previous={series} chosen={asked ?? subSeries} />}
          </CardForm>
        )}
        {asked && !car && (
          <ScrollIntoView>
            <Spinner size="large" color={color.red_main} />
          </ScrollIntoView>
        )}
        {car && (
          <View style={styles.inset} onLayout={reveal}>
            <CarConfirmForm
              car={car}
              isMotor={isMotor}
              isWaiting={asked !== undefined}
              onCheck={check}
              openFlashMessage={props.openFlashMessage}
            />
          </View>
        )}
      </ScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(AutoScene);

const styles = StyleSheet.create({
  content: {gap: normalize(12), paddingTop: PADDING, paddingBottom: normalize(60)},
  inset: {marginHorizontal: PADDING},
});
