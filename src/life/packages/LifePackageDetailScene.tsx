import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonLine} from '@/components/buttons/ButtonLine';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, PADDING, Row} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {useOnReturn} from '@/components/screen/useOnReturn';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {data_gender} from '@/constants/options';
import {listOf} from '@/core/forms/given';
import {missingIn} from '@/core/forms/missing';
import {confirmsPlan, lifeDetailHeader} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {isTablet, normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {icon} from '@/core/theme/icons';
import type {ValueMap} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import {options} from '@/forms/fields/fields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {offeredOnly, useHandingOn, useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {form_life_package_detail, form_life_package_detail_member} from '@/forms/life/lifePackage';
import {periodsFor} from '@/forms/life/payPeriods';
import {useLowerInset} from '@/platform/useLowerInset';
import {beginPlan} from '../application/keepApplication';
import {useLifeStaff} from '../menu/useLifeStaff';
import {ActionTile, tile} from '../quotation/ActionTile';
import {refusesLetters, useInsuredLists} from '../quotation/insured';
import {askPremium} from './askPremium';
import {PackageFacts} from './PackageFacts';
import {
  asksTheSame,
  isPriceBasis,
  packageChoice,
  premiumRequest,
  type QuotedPackage,
  quotedPackage,
  withOwnBirthday,
} from './premium';
import {MemberPricePackage, PinkPricePackage} from './priceTables';

/** One package, priced for the person who is to be insured. */
const LifePackageDetailScene = (props: ScreenProps) => {
  const {flow, item: set} = getParams<'LifePackageDetailScene'>(props);
  const {openFlashMessage} = props;
  const {isMember} = sessionStore;
  const form = isMember ? form_life_package_detail_member : form_life_package_detail;
  const PriceTable = isMember ? MemberPricePackage : PinkPricePackage;

  useOnMount(beginPlan);
  const lists = useInsuredLists((loaded) => {
    screen.set(offeredOnly(form, {...screen.getLatest(), ...loaded}));
    void price(screen.getLatest());
  });
  const request = useRequest(props, {latestWins: true});
  const [quote, setQuote] = useState<QuotedPackage>();
  const [problem, setProblem] = useState('');

  const price = async (answers: ValueMap) => {
    const asked = premiumRequest(set, answers);
    if (!asked) return;
    setProblem('');
    await request(
      () => askPremium(asked),
      (told) => setQuote(quotedPackage(asked, told, isMember)),
      {
        showFailure(header) {
          openFlashMessage({type: 'warn', header});
          setProblem(header);
        },
      },
    );
  };
  const customer = useTypedCustomer();
  /** Of a package that opens with its price, the user reads the beginning first. */
  const hasAnswered = useRef(false);
  const screen = useFormScreen<ValueMap>(
    () =>
      offeredOnly(form, {
        data_gender,
        data_pay_period: periodsFor(sessionStore, options(...listOf(set.period))),
        ...withOwnBirthday(customer.current),
      }),
    {
      storedKey: 'value',
      keepsFormatting: true,
      onChange(change, answers) {
        hasAnswered.current = true;
        if (isPriceBasis(change.ref)) void price({...answers, [change.ref]: change.value});
        return change.ref === 'title' ? withOwnBirthday({...answers, title: change.value}) : refusesLetters(change);
      },
      onNoOptions: ({ref}) =>
        openFlashMessage({
          type: 'warn',
          header: ref === 'pay_period' ? 'แพ็กเกจนี้ยังไม่มีงวดการชำระ กรุณาติดต่อเจ้าหน้าที่คูฟ' : lists.whyEmpty,
        }),
    },
  );
  const {values} = screen;
  useHandingOn(customer, form, values);
  // Their name may have been corrected for the quotation.
  useOnReturn(() => screen.set(withOwnBirthday(customer.current)));
  /** A refused price leaves the earlier figures, which belong to other choices. */
  const isPriced = quote !== undefined && asksTheSame(quote.asked, premiumRequest(set, values));
  const isRefused = problem !== '' && !isPriced;

  const goOn = (name: 'LifeSummaryScene' | 'LifeDetailScene', header: string) =>
    quote &&
    route(name, {flow, item: packageChoice(quote, screen.getLatest(), isMember), header, typedCustomer: customer});
  const missing = missingIn(form, values);
  const {page, places, showMissing} = useWayToMissing({missing});
  const next = {disabled: !isPriced || !!missing, showMissing};

  // The contact button covers nothing at the end of the page, and that is where the user goes on with the price.
  const roomBelow = normalize(90) + useLowerInset();
  const paddingBottom = isTablet ? PADDING : roomBelow;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a price moves the page, not what is typed after it
  useEffect(() => {
    if (quote && !missing && hasAnswered.current) page.current?.scrollToEnd();
  }, [quote]);

  const staff = useLifeStaff(props);
  return (
    <>
      <KeyboardComponent>
        <ContentScrollView ref={page} contentContainerStyle={[styles.page, {paddingBottom}]}>
          <PackageFacts set={set} />
          <CardForm>
            <HeadLine title="ข้อมูลผู้เอาประกัน" />
            {lists.notice}
            <FormFields form={form} screen={screen} places={places} />
          </CardForm>
          {isRefused && <LoadNotice message={problem} onRetry={() => price(screen.getLatest())} />}
          {(quote || !isRefused) && (
            <View style={quote && !isPriced && styles.outdated}>
              <PriceTable plan={quote?.plan} />
            </View>
          )}
          <Row alignItems="stretch" style={tile.row}>
            <ActionTile
              title="สรุปผล"
              picture={icon.barChart}
              onPress={() => goOn('LifeSummaryScene', 'สรุปผล')}
              {...next}
            />
            <ActionTile
              title={confirmsPlan() ? 'ดำเนินการต่อ' : 'ออกใบเสนอราคา'}
              picture={icon.quotation}
              onPress={() => goOn('LifeDetailScene', lifeDetailHeader())}
              {...next}
            />
          </Row>
        </ContentScrollView>
      </KeyboardComponent>
      <ButtonLine onPress={() => staff.open({contact: 'ติดต่อเจ้าหน้าที่ประกันชีวิต'})} />
      <SelectForm {...screen.sheet} />
      {staff.dialog}
    </>
  );
};

export default screenWrapper()(LifePackageDetailScene);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  outdated: {opacity: 0.5},
});
