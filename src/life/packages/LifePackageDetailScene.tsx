/*
 * Collects the insured's data, shows the premium that results from it and passes both on to the
 * summary or the quotation. `useInsuredForm` supplies the form and the price; this screen derives
 * from them what is still missing, and uses that to lock the two tiles and to guide the user to
 * the gap. A tile opens only with a complete form and a price that fits the current answers.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonLine} from '@/components/buttons/ButtonLine';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, PADDING, Row} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingAnswer} from '@/core/forms/missing';
import {lifeDetailHeader, shouldHideLifeQuotation} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {isTablet, normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {icon} from '@/core/theme/icons';
import {FormFields} from '@/forms/fields/FormFields';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {useLowerInset} from '@/platform/useLowerInset';
import {resetSavedPlans} from '../application/savedPlans';
import {useLifeStaffDialog} from '../menu/useLifeStaffDialog';
import {ActionTile, tileStyles} from '../quotation/ActionTile';
import {PackageFacts} from './PackageFacts';
import {PackagePrice} from './PackagePrice';
import {packageChoice} from './premium';
import {useInsuredForm} from './useInsuredForm';

/** The screen on which the user enters the insured's data for a life package and sees the price. */
const LifePackageDetailScene = (props: ScreenProps) => {
  useOnMount(resetSavedPlans);
  const {flow, item: lifePackage} = getParams<'LifePackageDetailScene'>(props);
  const customer = useTypedCustomer();
  const {fields, form, lists, price, hasAnswered} = useInsuredForm(props, lifePackage, customer);
  const {quote, isCurrent, fetchPrice} = price;
  const staff = useLifeStaffDialog(props);

  const missing = findMissingAnswer(fields, form.values);
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  // An effect event reads the latest `hasAnswered` and `missing` without making them dependencies,
  // so the effect below runs for a new quote and not for each changed answer.
  const scrollToNextSteps = useEffectEvent(() => {
    // Only scrolls after the user has changed an answer, as the price may already load when the page opens.
    if (hasAnswered && !missing) scrollView.current?.scrollToEnd();
  });
  useEffect(() => {
    if (quote) scrollToNextSteps();
  }, [quote]);

  // Both tiles pass on the same choice and differ just in the target and its header. The choice is
  // built at the press from `getLatest()`, not from the values of the last render.
  const openNext = (name: 'LifeSummaryScene' | 'LifeDetailScene', header: string) => {
    // There is no quote until a price has been loaded. The tiles are disabled then, but the check
    // also lets `packageChoice` rely on having one.
    if (!quote) return;
    const item = packageChoice(quote, form.getLatest(), sessionStore.isMember);
    route(name, {flow, item, header, typedCustomer: customer});
  };
  // A quote alone isn't enough: it can belong to earlier answers, so `isCurrent` is checked as
  // well. For instance, a price for birth year 1990 no longer counts once the year is changed to
  // 2017 and the new request fails.
  const isIncomplete = !isCurrent || !!missing;

  // Keeps the contact button from covering the tiles at the end of the page.
  const roomBelow = normalize(90) + useLowerInset();
  // On tablets the plain page padding is used. The inset is read before this choice, because a
  // hook can't be called conditionally.
  const paddingBottom = isTablet ? PADDING : roomBelow;

  return (
    <>
      <KeyboardComponent>
        <ContentScrollView ref={scrollView} contentContainerStyle={[styles.page, {paddingBottom}]}>
          <PackageFacts item={lifePackage} />
          <CardForm>
            <HeadLine title="ข้อมูลผู้เอาประกัน" />
            {lists.notice}
            <FormFields form={fields} screen={form} partViews={partViews} />
          </CardForm>
          <PackagePrice {...price} onRetry={() => fetchPrice(form.getLatest())} />
          <Row alignItems="stretch" style={tileStyles.row}>
            <ActionTile
              title="สรุปผล"
              picture={icon.barChart}
              disabled={isIncomplete}
              showMissing={showMissing}
              onPress={() => openNext('LifeSummaryScene', 'สรุปผล')}
            />
            <ActionTile
              title={shouldHideLifeQuotation() ? 'ดำเนินการต่อ' : 'ออกใบเสนอราคา'}
              picture={icon.quotation}
              disabled={isIncomplete}
              showMissing={showMissing}
              onPress={() => openNext('LifeDetailScene', lifeDetailHeader())}
            />
          </Row>
        </ContentScrollView>
      </KeyboardComponent>
      <ButtonLine onPress={() => staff.open({contact: 'ติดต่อเจ้าหน้าที่ประกันชีวิต'})} />
      <SelectForm {...form.sheet} />
      {staff.dialog}
    </>
  );
};

export default screenWrapper()(LifePackageDetailScene);

const styles = StyleSheet.create({page: {gap: normalize(12)}});
