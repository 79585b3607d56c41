/*
 * Lets the user change the covers of one plan and shows the premium for each combination.
 * `useCoverPricing` holds the selected amounts and the latest price; the first price is requested
 * on mount, and the car card and the confirm button depend on it. Confirming merges the covers and
 * the discount into the plan and returns it to `CompareAuto`.
 */
import {useMemo, useRef, useState} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {coverageChoices} from '@/constants/motor/coverageChoices';
import {delay} from '@/core/clock';
import {getParams, returnChoice} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {ShowDiscountModal, type ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import {CardCarCompare} from '../cards/CardCarCompare';
import {CoverageRow} from './CoverageRow';
import {customizedPlanParams} from './customizedPlanParams';
import {premiumBeforeCustomizing} from './driverDiscount';
import {useCoverPricing} from './useCoverPricing';

/** The screen for customising the covers of a plan. Each combination of covers has its own premium. */
const Customize = screenWrapper()((props: ScreenProps) => {
  const params = getParams<'Customize'>(props);
  const {state: plan} = params;
  const notice = useRef<ShowDiscountModalHandle>(null);
  const {screen, price, applyCovers} = useCoverPricing(props);
  // Until a price arrives, the discount is 0 and the card shows the full premium, such as 10,000.
  const {tariffList, discount} = price ?? {tariffList: {}, discount: 0};
  const [hasFailed, setFailed] = useState(false);
  /** `ref` of the cover whose explanation is shown, or an empty string. */
  const [explained, setExplained] = useState('');
  // The groups depend on the plan's options alone, so selecting an amount or opening an
  // explanation doesn't rebuild them.
  const groups = useMemo(() => coverageChoices(plan.option ?? {}), [plan.option]);

  // Runs on mount and again from the retry button. It prices the current `screen.values`, so
  // covers preselected from an earlier customisation are included.
  const priceFirstCovers = async () => {
    const firstPrice = await applyCovers(screen.values);
    setFailed(!firstPrice);
    // Shows the discount for the answers about the driver, unless covers that were changed earlier affect it, too.
    if (!firstPrice || firstPrice.discount <= 0 || Object.keys(firstPrice.tariffList).length) return;
    // The ref is read after the wait. If the screen has been left by then, `current` is null and
    // nothing opens.
    await delay();
    notice.current?.openModal({discount: firstPrice.discount});
  };
  useOnMount(priceFirstCovers);

  // Relies on the button being disabled without a price; otherwise the fallback discount of 0
  // would be returned as if it had been calculated.
  const confirm = () =>
    returnChoice('CompareAuto', customizedPlanParams(params, {covers: screen.values, tariffList, discount}));

  // The discount is subtracted even if it is negative: 10,000 − (−1,024.12) = 11,024.12. Pressing
  // an empty area of a group closes the open explanation. This is merely a shortcut for touch and
  // mouse, so the `Pressable` is kept out of the accessibility tree and the tab order.
  return (
    <KeyboardComponent>
      <CardCarCompare
        custom
        item={{
          ...plan,
          total_amount: premiumBeforeCustomizing(plan.data) - discount,
          customizeCoverageDiscount: discount,
        }}
      />
      <ContentScrollView>
        {hasFailed && !price && <LoadNotice onRetry={priceFirstCovers} />}
        {groups.map(({title, data_item}, index) => (
          <CardForm key={title} index={index}>
            <Pressable accessible={false} tabIndex={-1} onPress={() => setExplained('')} style={styles.group}>
              <HeadLine title={`เลือก ${title}`} />
              {data_item.map((choice) => (
                <CoverageRow
                  key={choice.ref}
                  choice={choice}
                  screen={screen}
                  isExplained={explained === choice.ref}
                  onToggle={() => setExplained(explained === choice.ref ? '' : choice.ref)}
                />
              ))}
            </Pressable>
          </CardForm>
        ))}
        <ButtonMain title="ยืนยัน" disabled={!price} onPress={confirm} touchStyle={styles.button} />
      </ContentScrollView>
      <ShowDiscountModal ref={notice} />
    </KeyboardComponent>
  );
});

export default Customize;

/**
 * On the web, a `Pressable` has a pointer cursor; `auto` keeps the whole group from looking like a
 * button.
 */
const styles = StyleSheet.create({
  group: {cursor: 'auto'},
  button: {marginVertical: normalize(16)},
});
