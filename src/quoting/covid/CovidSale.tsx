import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonIns} from '@/components/buttons/ButtonIns';
import {SubmittedJobCard} from '@/components/cards/SubmittedJobCard';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {CardForm, Row} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {SelectForm} from '@/components/sheets/SelectForm';
import {filter_covid} from '@/constants/menus/filters';
import {toList} from '@/core/forms/given';
import {isPaidStatus, isSubmittedStatus} from '@/core/lib/jobs/status';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {GET_DETAIL_PLAN_COVID, SAVE_COVID_PLAN} from '@/core/net/endpoints';
import type {CovidDefaults, CovidPlan, SavedCovidSale} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {getBegunJob} from '@/core/session/begunJob';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {useJobForm} from '@/forms/fields/useJobForm';
import {Text} from '@/platform/Text';
import {ApplicationForm} from './ApplicationForm';
import {CardCompareCovid_New} from './CardCompareCovid';
import {CardRemarkCovid} from './CardRemarkCovid';
import {
  application,
  canOrder,
  canSave,
  coverDates,
  covidFormChange,
  isOutsideAges,
  isSavedAs,
  movedCover,
  planFigures,
  startOfCovidForm,
  yearsFor,
} from './covidForm';
import {orderBody, paidBy} from './covidPayment';
import {PaidBanner, PaymentSection} from './PaymentSection';
import {useOrder} from './useOrder';
import {useThaiQrPayment} from './useThaiQrPayment';

export interface OpenedSale {
  defaults: CovidDefaults;
  /** The plans to choose from; of a saved sale the chosen one. */
  plans: readonly CovidPlan[];
  saved?: SavedCovidSale;
}

interface CovidSaleProps extends ScreenProps {
  sale: OpenedSale;
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
}

/** The page once it is loaded: each part shows when the one before it is done. */
export function CovidSale({sale, reveal, ...screen}: CovidSaleProps) {
  const {defaults, plans, saved} = sale;
  const {openFlashMessage} = screen;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const warn = (header: string) => openFlashMessage({type: 'warn', header});
  const years = toList(defaults.data_year);
  const picker = useRef<PicturePickerHandle>(null);

  const form = useJobForm(
    1,
    saved?.quo_num ?? '',
    () => ({
      ...startOfCovidForm(defaults, saved),
      ...(saved && {data_year: yearsFor(plans[0], years)}),
    }),
    {
      onChange: (change, answers) => covidFormChange(change, answers, toList(defaults.address)),
      onNoOptions: () => warn('กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'),
      onFile: (field) => picker.current?.open(field),
    },
    (begun) => ({
      ...movedCover(begun),
      ...(isPaidStatus(saved?.status) && paidBy('Pay!', begun)),
    }),
  );
  const {values: answers, getLatest} = form;
  /** The page may have stood open overnight, or until the hour from which cover starts tomorrow. Gives what to tell then. */
  const checkDays = () => {
    const dates = movedCover(getLatest());
    if (!dates) return undefined;
    form.set(dates);
    return `วันที่เริ่มคุ้มครองเปลี่ยนเป็น ${convertStrToFormat(dates.date_warranty, 'date_war')}`;
  };
  const {typecovid, isCheck, isPay, quo_num} = answers;
  const [plan, setPlan] = useState(saved && plans[0]);
  const figures = plan && planFigures(plan, Number(defaults.per_tax) || 0);
  const offered = saved ? plans : plans.filter((each) => each.typecovid === typecovid);

  const choose = (index: number) => {
    const tapped = offered[index];
    if (!plan) {
      const isRefused = isOutsideAges(tapped, years, getLatest().birth_year);
      if (isRefused) warn('กรุณาระบุปีเกิดใหม่');
      setPlan(tapped);
      form.set({data_year: yearsFor(tapped, years), ...(isRefused && {birth_year: ''})});
    } else if (quo_num) warn('เมื่อบันทึกไม่สามารถเปลี่ยนกรมธรรม์ได้');
    else if (tapped === plan) giveUpPlan();
  };
  const giveUpPlan = () => {
    setPlan(undefined);
    form.set({isCheck: false, data_year: years});
  };
  const changeType = (type: string) => {
    if (quo_num) return warn('เมื่อบันทึก ไม่สามารถเปลี่ยนกรมธรรม์ได้');
    giveUpPlan();
    form.set({typecovid: type, ...coverDates()});
    navigation.setParams({header: type});
  };

  const request = useRequest(screen);
  const saveQuotation = useSaveQuotation();
  const save = useBusy(async () => {
    if (!figures || getLatest().quo_num) return;
    const sent = getLatest();
    const ask = () =>
      saveQuotation({
        savePath: SAVE_COVID_PLAN,
        body: application(sent, figures),
        flow: 'COVID',
        tel: sent.telplan,
        detailPath: GET_DETAIL_PLAN_COVID,
        isSameQuotation: (held) => isSavedAs(sent, figures, held),
      });
    const take = ({quo_num}: {quo_num: string}) => {
      form.set({quo_num});
      // Who leaves now finds the sale in the waiting list, with what they attach and correct from here on.
      form.markSavedAs({...sent, quo_num}, quo_num);
      // They come back to this screen.
      navigation.setParams({savedAs: quo_num});
    };
    await request(ask, take, {loadingText: 'กำลังบันทึกรายการ', isUrgent: true});
  });

  const [status, setStatus] = useState(saved?.status);
  const check = useThaiQrPayment(screen, {
    quo_num,
    isPaid: Boolean(isPay),
    onNotice() {
      form.set(paidBy('Paid!', getLatest()));
      openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    },
    onFound: () => form.set(paidBy('Pay!', getLatest())),
    onHandedIn: setStatus,
  });
  const {order, isOrdered} = useOrder(screen, checkDays);

  const {isSent, isUncertain} = getBegunJob(quo_num).submission;
  // What was ordered here may still lack its cover note.
  if (isSubmittedStatus(status) && !isSent && !isUncertain) return <SubmittedJobCard status={status} flow="COVID" />;

  return (
    <>
      {!saved && (
        <>
          <CardForm>
            <Text style={styles.title}>ตารางเปรียบเทียบเบี้ยประกันโควิด</Text>
            <Text style={styles.hint}>เบี้ยประกันอาจมีการเปลี่ยนแปลงตามแคมเปญ</Text>
          </CardForm>
          <Row role="radiogroup" aria-label="ประเภทประกัน" style={styles.types}>
            {filter_covid.map(({id, ref = '', title, icon: picture}) => (
              <ButtonIns
                key={id}
                id={ref}
                title={title}
                icon={picture && icon[picture]}
                active={ref === typecovid}
                onPress={changeType}
              />
            ))}
          </Row>
        </>
      )}
      {saved && isPay ? <PaidBanner /> : null}
      <CardCompareCovid_New
        items={offered.map((each) => ({...each, select: each === plan}))}
        isWaitRoute={Boolean(saved || isPay)}
        onPress={choose}
      />
      {!offered.length && (
        <CardForm>
          <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
        </CardForm>
      )}
      {plan && (
        <CardRemarkCovid items={plan} isCheck={isCheck} onChangeText={(ref, value) => form.set({[ref]: value})} />
      )}
      {figures && isCheck ? (
        <>
          <ApplicationForm
            screen={form}
            figures={figures}
            taxRate={Number(defaults.per_tax) || 0}
            // Money that hasn't arrived is nothing to fill in.
            isComplete={quo_num ? canOrder({...answers, isPay: true}) : canSave(answers)}
            onSave={quo_num ? undefined : save.run}
            reveal={reveal}
          />
          {quo_num && answers.typeworkcovid ? (
            <PaymentSection
              screen={form}
              figures={figures}
              canOrder={!isOrdered && canOrder(answers)}
              onCheck={check}
              onOrder={() => order(orderBody(getLatest(), figures))}
            />
          ) : null}
        </>
      ) : null}
      <SelectForm {...form.sheet} />
      <PicturePicker ref={picker} onPicked={(picture, {ref = ''}) => form.set({[ref]: picture})} />
    </>
  );
}

const styles = StyleSheet.create({
  title: {fontFamily: fontType.bold, fontSize: size.s20, color: color.red_main, textAlign: 'center'},
  hint: {fontSize: size.s16, color: color.gray, textAlign: 'center'},
  types: {gap: normalize(24)},
});
