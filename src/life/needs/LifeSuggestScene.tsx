import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ButtonLifeChangeType} from '@/components/buttons/ButtonLifeChangeType';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView, Touchable} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {listOf} from '@/core/forms/given';
import {animationSlide} from '@/core/lib/animationSlide';
import {route} from '@/core/navigation/navigate';
import {GET_BEST_SELLER_LIFE, GET_PACKAGES_SET_LIFE} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {LifePackageSet} from '@/core/records/life';
import {height, isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {ModalForm, type ModalFormHandle} from '@/dialogs/modals/life/ModalForm';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {FormFields} from '@/forms/fields/FormFields';
import {input, phonePad, requiredForm} from '@/forms/fields/fields';
import {takesText} from '@/forms/fields/typing';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {soldWith} from '../packages/chosenSum';
import {openPackage} from '../packages/PackageList';
import {RECOMMENDED} from '../packages/packageTypes';
import {SuggestedPackage} from './SuggestedPackage';

const budgetForm = requiredForm(
  input(0, 'budgetInsur', 'ทุนประกัน', {
    placeholder: 'ระบุทุนประกันที่ต้องการ',
    format: 'money',
    inputProp: phonePad,
  }),
);

/** Packages to begin with, after the questions about the customer's needs. */
const LifeSuggestScene = () => {
  const typedCustomer = useTypedCustomer();
  const bestSellers = useLoad(() => GET(GET_BEST_SELLER_LIFE));
  const recommended = useLoad(() => POST(GET_PACKAGES_SET_LIFE, {set_type: RECOMMENDED}));
  const [tab, setTab] = useState<1 | 2>(1);
  const {result, load, ...loading} = tab === 1 ? bestSellers : recommended;
  const packages = listOf(result);

  const [chosen, setChosen] = useState<LifePackageSet>();
  const budget = useRef<ModalFormHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  const screen = useFormScreen(
    {budgetInsur: ''},
    {onChange: ({field, value}) => (takesText(field, String(value), true) ? undefined : false)},
  );

  const chooseFreely = () => route('LifeCompanyListScene', {flow: 'LIFE', header: 'เลือกแบบประกัน', typedCustomer});
  const switchTab = (next: 1 | 2) => {
    animationSlide();
    setTab(next);
  };
  const askBudget = (item: LifePackageSet) => {
    setChosen(item);
    budget.current?.openModal();
  };
  const confirm = () => {
    budget.current?.closeModal();
    const wanted = chosen && soldWith(chosen, screen.getLatest().budgetInsur);
    // Another sum can only be had through the staff.
    if (wanted) openPackage(wanted, typedCustomer);
    else staff.current?.openModal();
  };

  return (
    <>
      <ContentScrollView>
        <CardForm viewStyle={styles.card}>
          <HeadLine title="แพ็กเกจขายดี" />
          <View style={styles.box}>
            <ScrollView key={tab} nestedScrollEnabled contentContainerStyle={styles.rows}>
              {packages.map((item) => (
                <SuggestedPackage
                  key={`${item.main.company} ${item.set_package_name}`}
                  item={item}
                  onPress={() => askBudget(item)}
                />
              ))}
              {packages.length === 0 && (
                <LoadState {...loading} onRetry={load}>
                  <CardForm>
                    <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
                  </CardForm>
                </LoadState>
              )}
            </ScrollView>
          </View>
          <ButtonLifeChangeType suggestPage active={tab} onPress={switchTab} />
          <ContentPinkLight>
            <Text style={styles.note}>
              สามารถ<Text style={styles.noteRed}> กดเลือกเอง </Text>เพื่อเลือกแพ็กเกจอื่นๆ
            </Text>
          </ContentPinkLight>
          <Touchable role="link" onPress={chooseFreely} style={styles.link}>
            <Text style={styles.linkText}>เลือกเอง</Text>
            <Glyph set="Entypo" name="chevron-right" size={normalize(18)} color={color.red_main} />
          </Touchable>
        </CardForm>
      </ContentScrollView>
      <ModalForm
        ref={budget}
        state={{company_name: chosen?.main.company, disabled: !screen.hasAnswers(['budgetInsur'])}}
        renderForm={() => <FormFields form={budgetForm} screen={screen} />}
        close={() => budget.current?.closeModal()}
        onRoute={confirm}
      />
      <ModalLineContact ref={staff} />
    </>
  );
};

export default screenWrapper()(LifeSuggestScene);

const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  box: {maxHeight: height * (isTablet ? 0.55 : 0.65), borderRadius: BORDER_RADIUS, backgroundColor: color.bg},
  rows: {gap: normalize(10), padding: normalize(10)},
  note: {...fontStyle.Medium18, color: color.gray_input, textAlign: 'center'},
  noteRed: {color: color.red_main},
  link: {flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: normalize(2)},
  linkText: {...fontStyle.Bold20, color: color.red_main},
});
