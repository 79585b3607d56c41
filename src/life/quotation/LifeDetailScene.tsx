/*
 * Shows the chosen plan above a form for the insured person. The plan, sex and birth date arrive
 * in the route parameters, and `useAssuredForm` builds the form from them. `FormCards` draws the
 * form and calls `issueQuotation` from its button. The title is checked separately against the sex
 * and age, and a mismatch is passed on as the reason for disabling the button.
 */
import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {LifePlanAndSubDetail} from '@/components/cards/LifePlanAndSubDetail';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {birthDate, calculateAge} from '@/core/lib/dates/birthDate';
import {shouldHideLifeQuotation} from '@/core/lib/life/lifeSale';
import {isTitleValidFor, sexName} from '@/core/lib/life/sex';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {form_assured_life} from '@/forms/account/person';
import {FormCards} from '@/forms/fields/FormCards';
import {useAssuredForm} from './useAssuredForm';
import {useIssueQuotationOrSavePlan} from './useIssueQuotationOrSavePlan';

const WRONG_TITLE = 'คำนำหน้าไม่ตรงกับเพศหรืออายุที่ใช้คำนวณเบี้ย กรุณาแก้ไขคำนำหน้า หรือย้อนกลับไปแก้ไขเพศและวันเกิด';

/** The screen on which the user enters the insured's title, name and phone number, and issues the quotation. */
const LifeDetailScene = (props: ScreenProps) => {
  const {DetailObj} = getParams<'LifeDetailScene'>(props).item;
  // Shared by the scroll container, which fills it, and `FormCards`, which receives it to control
  // the same view.
  const scrollView = useRef<ScrollViewInstance>(null);
  const {form, notice} = useAssuredForm(props, DetailObj);
  const issueQuotation = useIssueQuotationOrSavePlan(props, form);
  // Recomputed on each render, so a corrected title takes effect at once. The sex and birth date
  // come from the route parameters and not from the form, because the premium was calculated with
  // them. To change those, the user has to go back.
  const isTitleValid = isTitleValidFor(
    form.values.assuredTitle,
    sexName(DetailObj.sex),
    calculateAge(birthDate(DetailObj)),
  );

  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <CardForm>
          <HeadLine title="ข้อมูลแบบประกันและสัญญาเพิ่มเติม" viewStyle={styles.headline} />
          <LifePlanAndSubDetail Data={DetailObj} />
        </CardForm>
        <FormCards
          cards={[{title: 'ข้อมูลผู้เอาประกัน', header: notice, form: form_assured_life}]}
          screen={form}
          scrollView={scrollView}
          disabledReason={!isTitleValid && WRONG_TITLE}
          title={shouldHideLifeQuotation() ? 'ดำเนินการต่อ' : 'ออกใบเสนอราคา'}
          onNext={issueQuotation}
        />
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(LifeDetailScene);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  headline: {marginBottom: normalize(12)},
});
