import {useEffect, useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {LifePlanAndSubDetail} from '@/components/cards/LifePlanAndSubDetail';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {ageOf, birthDate} from '@/core/lib/dates/birthDate';
import {confirmsPlan, lifeHeaders} from '@/core/lib/life/lifeSale';
import {isTitleOf, sexName} from '@/core/lib/life/sex';
import {getParams, route} from '@/core/navigation/navigate';
import {isAnswerLost} from '@/core/net/request';
import type {LifeQuotationItem} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {form_assured_life} from '@/forms/account/person';
import {FormCards} from '@/forms/fields/FormCards';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {keepApplication, NEW_PLAN} from '../application/keepApplication';
import {usePaidPlan} from '../application/usePaidPlan';
import {refusesLetters, useInsuredLists} from './insured';
import {lifeQuotationBody, lifeQuotationItem, namedInsured} from './quotationBodies';
import {issueQuotation, savePlan} from './savePlan';

/** Names the insured of a priced package and has its quotation issued. Who only confirms a plan saves it at once. */
const LifeDetailScene = (props: ScreenProps) => {
  const {item: choice, flow} = getParams<'LifeDetailScene'>(props);
  const {isMember} = sessionStore;
  const customer = useTypedCustomer();
  const lists = useInsuredLists(({data_title}) => screen.set({data_title}));
  /**
   * An agent's package takes over what is corrected here. That of a member names nobody: whom they name here is kept while
   * it is changed, and a man is told from a woman.
   */
  const screen = useJobForm(
    choice.DetailObj.sex,
    isMember ? NEW_PLAN : '',
    () => {
      const {title = '', name = '', lastname = '', tel = ''} = {...choice.DetailObj, ...customer.current};
      return {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel};
    },
    {
      stores: 'value',
      asTyped: true,
      onChange: refusesLetters,
      onNoOptions: () => props.openFlashMessage({type: 'warn', header: lists.whyEmpty}),
    },
  );
  const {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel} = screen.values;
  useEffect(() => {
    if (!isMember) customer.current = {...customer.current, title, name, lastname, tel};
  }, [customer, title, name, lastname, tel]);
  const page = useRef<ScrollViewInstance>(null);
  const issue = useRequest(props);
  const save = useRequest(props);
  const unlessPaid = usePaidPlan(props);
  const confirms = confirmsPlan();
  const {DetailObj} = choice;
  const isPricedFor = isTitleOf(title, sexName(DetailObj.sex), ageOf(birthDate(DetailObj)));

  /** What was sent to be saved, without an answer. It may have arrived, so the same plan keeps its number. */
  const unanswered = useRef<LifeQuotationItem>(undefined);
  const confirm = (item: LifeQuotationItem) =>
    save(
      async () => {
        const answer = await savePlan(item).catch((failure) => failure);
        unanswered.current = isAnswerLost(answer) ? item : undefined;
        return answer;
      },
      () => {
        screen.sent();
        route('LifePersonalInfoScene', {item, header: lifeHeaders.LifePersonalInfoScene});
      },
    );
  const goOn = () => {
    const assured = namedInsured(screen.newest());
    const body = lifeQuotationBody(choice, assured);
    const known = unanswered.current;
    if (known && JSON.stringify(known.PDFObj) === JSON.stringify(body)) return confirm(known);
    const start = () =>
      issue(
        () => issueQuotation(body),
        (issued) => {
          const item = lifeQuotationItem(choice, assured, body, issued);
          keepApplication(item.quo_num, body);
          return confirms ? confirm(item) : route('LifeQuotationScene', {flow, item, header: 'ใบเสนอราคา'});
        },
      );
    return confirms ? unlessPaid(start) : start();
  };

  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        <CardForm>
          <HeadLine title="ข้อมูลแบบประกันและสัญญาเพิ่มเติม" viewStyle={styles.headline} />
          <LifePlanAndSubDetail Data={choice.DetailObj} />
        </CardForm>
        <FormCards
          cards={[
            {
              title: 'ข้อมูลผู้เอาประกัน',
              scan: lists.notice,
              form: form_assured_life,
            },
          ]}
          screen={screen}
          page={page}
          whyNot={!isPricedFor && 'คำนำหน้าไม่ตรงกับเพศหรืออายุของเบี้ยนี้ กรุณาแก้คำนำหน้า หรือย้อนกลับไปแก้เพศและวันเกิด'}
          title={confirms ? 'ดำเนินการต่อ' : 'ออกใบเสนอราคา'}
          onNext={goOn}
        />
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(LifeDetailScene);

const styles = StyleSheet.create({
  page: {gap: normalize(12), paddingBottom: normalize(40)},
  headline: {marginBottom: normalize(12)},
});
