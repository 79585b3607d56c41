/*
 * The user picks a brand, year, series and sub-series here, and each picker appears only once the
 * step before it has a value. `useCarChoice` holds the picked parts and supplies `car` when the
 * choice is complete, which brings up `CarConfirmForm`. Submitting that form turns the car and the
 * answers into a search item and opens the `CompareAuto` screen. The same screen serves voluntary
 * and compulsory cover, depending on the `flow` parameter.
 */
import {type ReactNode, type RefObject, useMemo, useRef} from 'react';
import {type LayoutChangeEvent, type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ScrollIntoView} from '@/components/display/ScrollIntoView';
import {CardForm, ContentScrollView, PADDING} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams, route} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';
import {CarConfirmForm} from './CarConfirmForm';
import {SelectBrands, SelectSeries, SelectSubSeries, SelectYear} from './CarPickers';
import type {ConfirmAnswers} from './carConfirm';
import {motorSearchItem} from './motorSearchItem';
import {useCarChoice} from './useCarChoice';

interface ScrollPageHereProps {
  /**
   * Passed as a ref, not as an instance, because it is read only when the layout event arrives;
   * `current` is null until the scroll view has mounted.
   */
  scrollView: RefObject<ScrollViewInstance | null>;
  children: ReactNode;
}

/** Scrolls to `children` when they appear, as they would be off-screen on phones. */
function ScrollPageHere({scrollView, children}: ScrollPageHereProps) {
  const hasScrolled = useRef(false);
  const scrollOnce = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
    // `onLayout` fires again whenever the form changes its height, for example when fields replace
    // the skeletons. Without this check, the page would jump back while the user is filling in the
    // form.
    if (hasScrolled.current) return;
    hasScrolled.current = true;
    // `layout.y` is relative to the parent view. Subtracting `PADDING` leaves a gap above the
    // form.
    scrollView.current?.scrollTo({y: layout.y - PADDING});
  };
  return (
    <View style={styles.inset} onLayout={scrollOnce}>
      {children}
    </View>
  );
}

/** The first screen of a motor price search. The user selects the car step by step, then fills in `CarConfirmForm`. */
const AutoScene = (props: ScreenProps) => {
  const {flow, type_car, type_page, is_government_officer} = getParams<'AutoScene'>(props);
  const isMotor = flow === 'AUTO';
  const {parts, pendingSubSeries, car, pickPart} = useCarChoice();
  // Parts are stored in step order, so steps that are not done yet come out as undefined.
  const [brand, year, series, subSeries] = parts;
  const scrollView = useRef<ScrollViewInstance>(null);
  /** Customer data that the user enters in the price comparison. Reset when another car is selected. */
  const typedCustomer = useMemo<TypedCustomer | undefined>(() => car && {current: {}}, [car]);

  const openPriceComparison = (answers: ConfirmAnswers) => {
    if (!car) return;
    route('CompareAuto', {
      item: motorSearchItem(car, answers),
      flow: isMotor ? 'AUTO' : 'PRB',
      header: isMotor ? '' : 'แจ้งงานพรบ',
      is_government_officer,
      type_car,
      type_page,
      typedCustomer,
    });
  };

  // An empty `power` makes `SelectBrands` request the "Engine" brands, so only the exact value
  // "EV" leads to electric cars.
  const picker = {power: type_car === 'EV' ? type_car : '', onChoose: pickPart};
  // The sub-series picker shows the pending choice at once, before `car` follows. The spinner is
  // only for a first choice: if a car is already there, its form stays mounted and `isCarPending`
  // blocks the button instead.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.content}>
        <SelectBrands {...picker} chosen={brand} />
        {brand && (
          <CardForm viewStyle={styles.inset}>
            <SelectYear {...picker} previous={brand} chosen={year} />
            {year && <SelectSeries {...picker} previous={year} chosen={series} />}
            {series && <SelectSubSeries {...picker} previous={series} chosen={pendingSubSeries ?? subSeries} />}
          </CardForm>
        )}
        {pendingSubSeries && !car && (
          <ScrollIntoView>
            <Spinner size="large" color={color.red_main} />
          </ScrollIntoView>
        )}
        {car && (
          <ScrollPageHere scrollView={scrollView}>
            <CarConfirmForm
              car={car}
              isMotor={isMotor}
              isCarPending={pendingSubSeries !== undefined}
              onSubmit={openPriceComparison}
              openFlashMessage={props.openFlashMessage}
            />
          </ScrollPageHere>
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(AutoScene);

/**
 * The content has no horizontal padding, so the logo strip can use the full width. `inset` gives
 * the margin back to the card and the form.
 */
const styles = StyleSheet.create({
  content: {gap: normalize(12), paddingHorizontal: 0},
  inset: {marginHorizontal: PADDING},
});
