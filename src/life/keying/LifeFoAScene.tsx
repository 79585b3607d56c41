import {StyleSheet} from 'react-native';
import {openContact} from '@/components/buttons/ButtonLine';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Touchable} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {createFailureHandler} from '@/components/screen/createFailureHandler';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {delay} from '@/core/clock';
import {missingIn} from '@/core/forms/missing';
import {askApplicationLists} from '@/core/lib/jobs/applicationLists';
import {goBack} from '@/core/navigation/navigate';
import {SAVE_PLAN_LIFE_FOA} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ValueMap} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import {type FieldChange, type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {form_foa_life} from '@/forms/life/keyedPlan';
import {placeOf} from '@/kit/base/places';
import {useWaitForFocus} from '@/kit/base/useInView';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {askWithInsurers} from './askWithInsurers';
import {foaRequest} from './foaRequest';
import {takesNumber} from './takesNumber';
import {useOffer} from './useOffer';

const noPlan = {plan_list: [], planpackage: ''};

function onChange(change: FieldChange, values: ValueMap) {
  if (!takesNumber(change)) return false;
  return change.ref === 'company' && change.value !== values.company ? noPlan : undefined;
}

/** The request may have arrived without an answer. */
const doubtOf = ({openLoading, closeLoading}: ScreenProps) => ({
  text: 'เจ้าหน้าที่คูฟอาจได้รับคำขอแล้ว\nกรุณาสอบถามก่อนส่งซ้ำ',
  place: 'ติดต่อเจ้าหน้าที่',
  async go() {
    openLoading();
    await openContact();
    closeLoading();
  },
});

const CARD = 'กรอกข้อมูล';
const phone = form_foa_life.filter(({ref}) => ref === 'tel');

/** Without a phone number nobody can answer the request. */
function missingInRequest(values: ValueMap) {
  const missing = missingIn([...phone, ...form_foa_life], values);
  return missing && {card: CARD, ...missing};
}

/** Tells the staff what life insurance a customer would like to be offered. */
const LifeFoAScene = (props: ScreenProps) => {
  const {openFlashMessage} = props;
  const request = useRequest(props);
  const waitForFocus = useWaitForFocus();
  const {result, load, ...loading} = useLoad(() => askWithInsurers(askApplicationLists()), {
    onLoaded: ({insurers, more}) =>
      screen.set({
        companyList: insurers.map(({company}) => ({label: company, value: company})),
        data_day: more.data_day,
        data_month: more.data_month,
        data_year: more.data_year,
      }),
  });

  const screen: FormScreen = useFormScreen(() => ({...noPlan, company: '', id_cus: sessionStore.cuscode}), {
    storedKey: 'value',
    keepsFormatting: true,
    onChange,
    onNoOptions: () => openFlashMessage({type: 'warn', header: offer.whyEmpty()}),
  });
  const {values, getLatest} = screen;
  const offer = useOffer(values.company, ({main}) =>
    screen.set({plan_list: main, planpackage: main?.[0]?.label ?? ''}),
  );

  const send = () =>
    request(
      () => POST(SAVE_PLAN_LIFE_FOA, foaRequest(getLatest())),
      async () => {
        screen.markSent();
        openFlashMessage({type: 'success', header: 'บันทึกข้อมูลเรียบร้อยแล้ว'});
        await delay(200);
        if (await waitForFocus()) goBack();
      },
      {showFailure: createFailureHandler(props, doubtOf(props))},
    );

  const missing = missingInRequest(values);
  const {page, places, showMissing} = useWayToMissing({missing});
  return (
    <>
      <FormPage ref={page}>
        {result ? (
          <>
            <CardForm {...placeOf(places, CARD)}>
              <HeadLine title={CARD} />
              <FormFields form={form_foa_life} screen={screen} places={places} />
            </CardForm>
            {offer.notice}
            {missing && (
              <Touchable onPress={showMissing} style={styles.missing}>
                <Text style={styles.text}> กรุณากรอกข้อมูลให้ครบถ้วน </Text>
                <Glyph set="Ionicons" name="eye" size={normalize(20)} color={color.red_main} />
              </Touchable>
            )}
            <NextButton title="ยืนยัน" isComplete={!missing} onNext={send} showMissing={showMissing} />
          </>
        ) : (
          <LoadState {...loading} onRetry={load} />
        )}
      </FormPage>
      <SelectForm {...screen.sheet} />
    </>
  );
};

export default screenWrapper()(LifeFoAScene);

const styles = StyleSheet.create({
  missing: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.red_main,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_light,
  },
  text: {...fontStyle.Medium18, color: color.red_main},
});
