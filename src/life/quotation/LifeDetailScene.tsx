import {useEffect, useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {LifePlanAndSubDetail} from '@/components/cards/LifePlanAndSubDetail';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {ageOf, birthDate} from '@/core/lib/dates/birthDate';
import {confirmsPlan} from '@/core/lib/life/lifeSale';
import {isTitleOf, sexName} from '@/core/lib/life/sex';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {form_assured_life} from '@/forms/account/person';
import {FormCards} from '@/forms/fields/FormCards';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {NEW_PLAN} from '../application/keepApplication';
import {refusesLetters, useInsuredLists} from './insured';
import {useIssueQuotation} from './useIssueQuotation';

/** Names the insured of a priced package and has its quotation issued. */
const LifeDetailScene = (props: ScreenProps) => {
  const {DetailObj} = getParams<'LifeDetailScene'>(props).item;
  const {isMember} = sessionStore;
  const customer = useTypedCustomer();
  const lists = useInsuredLists(({data_title}) => screen.set({data_title}));
  /**
   * An agent's package takes over what is corrected here. That of a member names nobody: whom they name here is kept while
   * it is changed, and a man is told from a woman.
   */
  const screen = useJobForm(
    DetailObj.sex,
    isMember ? NEW_PLAN : '',
    () => {
      const {title = '', name = '', lastname = '', tel = ''} = {...DetailObj, ...customer.current};
      return {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel};
    },
    {
      storedKey: 'value',
      keepsFormatting: true,
      onChange: refusesLetters,
      onNoOptions: () => props.openFlashMessage({type: 'warn', header: lists.whyEmpty}),
    },
  );
  const {assuredTitle: title, assuredName: name, assuredLastname: lastname, assuredTel: tel} = screen.values;
  useEffect(() => {
    if (!isMember) customer.current = {...customer.current, title, name, lastname, tel};
  }, [customer, title, name, lastname, tel]);
  const page = useRef<ScrollViewInstance>(null);
  const issueQuotation = useIssueQuotation(props, screen);
  const isPricedFor = isTitleOf(title, sexName(DetailObj.sex), ageOf(birthDate(DetailObj)));

  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        <CardForm>
          <HeadLine title="ข้อมูลแบบประกันและสัญญาเพิ่มเติม" viewStyle={styles.headline} />
          <LifePlanAndSubDetail Data={DetailObj} />
        </CardForm>
        <FormCards
          cards={[{title: 'ข้อมูลผู้เอาประกัน', scan: lists.notice, form: form_assured_life}]}
          screen={screen}
          page={page}
          whyNot={!isPricedFor && 'คำนำหน้าไม่ตรงกับเพศหรืออายุที่ใช้คำนวณเบี้ย กรุณาแก้ไขคำนำหน้า หรือย้อนกลับไปแก้ไขเพศและวันเกิด'}
          title={confirmsPlan() ? 'ดำเนินการต่อ' : 'ออกใบเสนอราคา'}
          onNext={issueQuotation}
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
