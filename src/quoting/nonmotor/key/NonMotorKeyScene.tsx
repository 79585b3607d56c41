/*
 * Loads a server-defined form for one line of business, lets the user fill it in, and turns the
 * answers into an issued quotation. Once loaded, the fields and option lists are written into the
 * form's values, where the rules also find the lists they need. Each answer passes through those
 * rules, which return a patch for dependent fields, and this screen adds warnings for some
 * patches. Submitting posts the shown answers and then opens the quotation with the same answers
 * and the returned document.
 */
import {NextButton} from '@/components/buttons/NextButton';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import type {ServerFormRules} from '@/core/forms/serverRules';
import {getParams, routePush} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {IssuedQuotation} from '@/core/records/quotation';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {showWhyNotReady, useServerForm} from '@/forms/fields/useServerForm';
import {getOBJNonMotor} from '@/forms/nonmotor/keyedOffers';
import {SectionForm} from '@/kit/forms/SectionForm';
import {fetchManualQuotationForm} from './fetchManualQuotationForm';
import {KeyFiles} from './KeyFiles';
import {initialNonMotorKeyAnswers, manualQuotationFormValues} from './keyForm';
import {manualQuotationRules} from './manualQuotationRules';

const warn = (header: string) => openFlashMessage({type: 'warn', header});

/**
 * Returns the form rules of a line of business. The submit button is disabled until the user's first answer sets
 * `disabled` to `false`.
 */
const sceneRules = (flow: NonMotorFlow): ServerFormRules => ({
  // The rules are built anew for each answer because the lists enter the form values only after
  // loading. `disabled` comes first, so a patch from the rules could still override it.
  onChange: (answer, values, help) => ({
    disabled: false,
    ...manualQuotationRules(flow, values.lists).onChange(answer, values, help),
  }),
  onPick(field, option, values, help) {
    const patch = manualQuotationRules(flow, values.lists).onPick(field, option, values, help);
    // Only an explicit `false` means refusal. Patches that do not concern the district lack this
    // key and must not warn.
    if (patch?.dont_reject === false) warn(`${values.company}ไม่รับทำประกันในเขตของคุณ`);
    // An empty list of premiums warns, but a missing one does not, since then the pick did not
    // touch the premiums.
    if (patch?.data_amount_inc?.length === 0) warn('ไม่พบเบี้ยประกันสำหรับอายุนี้ กรุณาตรวจสอบปีเกิด');
    return {disabled: false, ...patch};
  },
});

/** The form for manually entered quotations of a non-motor line of business. */
const NonMotorKeyScene = (props: ScreenProps) => {
  const {flow, header, type_ins} = getParams<'NonMotorKeyScene'>(props);
  const request = useRequest(props);
  const screen = useServerForm(initialNonMotorKeyAnswers, sceneRules(flow));
  const {data_file_filter, disabled} = screen.values;
  const {scrollView, partViews, showMissing} = useScrollToMissing(screen);
  const {result, load, ...loading} = useLoad(() => fetchManualQuotationForm(flow), {
    // Uses the latest values rather than those of this render, because the holder type chosen by
    // then decides which titles are offered.
    onLoaded: (loaded) => screen.set(manualQuotationFormValues(flow, loaded, screen.getLatest())),
  });

  const quote = () => {
    // Read once, so the request and the quotation screen get identical answers even if the form
    // changes in the meantime.
    const answers = screen.getShownAnswers();
    const requestQuotation = async () => {
      await delay();
      return POST(getOBJNonMotor(flow, answers).URL, answers);
    };
    const openQuotation = ({url, url_img, filename}: IssuedQuotation) =>
      routePush('Quotation', {
        header: 'งานคีย์มือ',
        item: {...answers, quo_url: url, quo_img: url_img, filename, flow, jobType: 'KEY'},
      });
    return request(requestQuotation, openQuotation, {loadingText: 'กำลังโหลดข้อมูล'});
  };
  // Before the first answer `disabled` is still `true`, so the fallback explanation receives
  // `false`.
  const explain = () => {
    if (!showMissing()) showWhyNotReady(!disabled);
  };

  return (
    <FormPage ref={scrollView} type_ins={type_ins} header={header}>
      {result ? (
        <>
          <SectionForm {...screen.form} partViews={partViews} />
          {flow === 'TRANS' && <KeyFiles files={data_file_filter} />}
          <NextButton title="ยืนยัน" isComplete={!disabled && screen.isReady} onNext={quote} showMissing={explain} />
        </>
      ) : (
        <LoadState {...loading} onRetry={load} />
      )}
    </FormPage>
  );
};

export default screenWrapper()(NonMotorKeyScene);
