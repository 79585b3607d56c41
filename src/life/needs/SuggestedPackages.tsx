/*
 * Shows two sets of packages, one at a time, and refers the user to the staff once a sum has been
 * entered. Pressing a package stores its company name and opens the sum dialog; confirming there
 * closes it and opens the contact dialog. The link below the list goes to the contact dialog
 * directly. The packages come in as a prop, so nothing is loaded here.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ButtonLifeChangeType} from '@/components/buttons/ButtonLifeChangeType';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {animationSlide} from '@/core/lib/animationSlide';
import type {LifePackageSet} from '@/core/records/life';
import {height, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {ModalForm, type ModalFormHandle} from '@/dialogs/modals/life/ModalForm';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {FormFields} from '@/forms/fields/FormFields';
import {input, phonePad, requiredForm} from '@/forms/fields/fields';
import {takesText} from '@/forms/fields/typing';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {SuggestedPackage} from './SuggestedPackage';

/**
 * The field ID budgetInsur has to match the key in the form state and the one in the check that
 * sets the disabled flag of the dialog.
 */
const budgetForm = requiredForm(
  input(0, 'budgetInsur', 'ทุนประกัน', {
    placeholder: 'ระบุทุนประกันที่ต้องการ',
    format: 'money',
    inputProp: phonePad,
  }),
);

interface SuggestedPackagesProps {
  /** The best sellers, and what is recommended. */
  packages: readonly [readonly LifePackageSet[], readonly LifePackageSet[]];
}

/** Packages to choose from. The staff goes on with the one that is chosen. */
export function SuggestedPackages({packages}: SuggestedPackagesProps) {
  const [half, setHalf] = useState<1 | 2>(1);
  // Holds the name alone, as that is the one part of the chosen package that the sum dialog is
  // given.
  const [company_name, setCompany] = useState('');
  const budget = useRef<ModalFormHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  // Returning undefined lets the typed text in, and false refuses it. The state belongs to the
  // component, so a sum typed for one package is still there when another is pressed.
  const screen = useFormScreen(
    {budgetInsur: ''},
    {onChange: ({field, value}) => (takesText(field, String(value), true) ? undefined : false)},
  );
  // Tabs count from 1 and the tuple from 0: tab 1 reads packages[0] and tab 2 reads packages[1].
  const shown = packages[half - 1];

  const turn = (next: 1 | 2) => {
    animationSlide();
    setHalf(next);
  };
  const askBudget = ({main}: LifePackageSet) => {
    // A package without a company gets an empty name, which also replaces the name left by an
    // earlier package.
    setCompany(main.company ?? '');
    budget.current?.openModal();
  };
  const askStaff = () => {
    // The sum dialog is told to close before the contact dialog opens, so that the two do not
    // stack. When the link calls this function, there is no open sum dialog to close.
    budget.current?.closeModal();
    staff.current?.openModal();
  };

  // The package name alone is the key, so names must be unique within a set. An empty set shows a
  // message in place of the cards. The sum dialog stays disabled until budgetInsur has an answer.
  return (
    <>
      <ContentScrollView>
        <CardForm viewStyle={styles.card}>
          <HeadLine title="แพ็กเกจขายดี" />
          <View style={styles.box}>
            <ScrollView nestedScrollEnabled contentContainerStyle={styles.rows}>
              {shown.map((item) => (
                <SuggestedPackage key={item.set_package_name} item={item} onPress={() => askBudget(item)} />
              ))}
              {shown.length === 0 && (
                <CardForm>
                  <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
                </CardForm>
              )}
            </ScrollView>
          </View>
          <ButtonLifeChangeType suggestPage active={half} onPress={turn} />
          <ContentPinkLight>
            <Text style={styles.note}>
              สามารถ<Text style={styles.noteRed}> กดเลือกเอง </Text>เพื่อเลือกแพ็กเกจอื่นๆ
            </Text>
          </ContentPinkLight>
          <Touchable role="link" onPress={askStaff} style={styles.link}>
            <Text style={styles.linkText}>เลือกเอง</Text>
            <Glyph set="Entypo" name="chevron-right" size={normalize(18)} color={color.red_main} />
          </Touchable>
        </CardForm>
      </ContentScrollView>
      <ModalForm
        ref={budget}
        state={{company_name, disabled: !screen.has(['budgetInsur'])}}
        renderForm={() => <FormFields form={budgetForm} screen={screen} />}
        close={() => budget.current?.closeModal()}
        onRoute={askStaff}
      />
      <ModalLineContact ref={staff} />
    </>
  );
}

/**
 * The box stops growing at 65% of the height and its content then scrolls inside it, so a long
 * list does not push the tab buttons and the link far down the page.
 */
const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  box: {maxHeight: height * 0.65, borderRadius: BORDER_RADIUS, backgroundColor: color.bg},
  rows: {gap: normalize(10), padding: normalize(10)},
  note: {...fontStyle.Medium18, color: color.gray_input, textAlign: 'center'},
  noteRed: {color: color.red_main},
  link: {flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: normalize(2)},
  linkText: {...fontStyle.Bold20, color: color.red_main},
});
