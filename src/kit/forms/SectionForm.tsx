import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {listOf} from '@/core/forms/given';
import {isGroupShown, isSectionShown} from '@/core/forms/visibility';
import {normalize} from '@/core/scaling';
import type {FormDefinition, FormGroup, FormSection} from '@/core/types/form';
import {type Places, placeOf} from '../base/places';
import {HeadLine} from '../pieces/HeadLine';
import {CardForm} from '../pieces/layout';
import type {FormProps} from './Form';
import {FormFields} from './FormFields';
import {useOptionSheet} from './useOptionSheet';

export interface SectionFormProps extends Omit<FormProps, 'form' | 'onPressImage'> {
  form?: FormDefinition;
  style?: StyleProp<ViewStyle>;
  /** Stand below the last section. */
  children?: ReactNode;
  /** Gets the views of the sections and of the entries. */
  places?: Places;
  /** Answers of any length will do. */
  anyLength?: boolean;
}

/** Definitions repeat their ids, but keep the order of their parts. */
const keyOf = (part: FormSection | FormGroup, position: number) =>
  `${position} ${'section_form' in part ? part.section_id : part.form_id}`;

/** A form in sections, as the server sends it. What is shown follows the answers. */
export function SectionForm({
  form,
  state,
  onChangeText,
  onPress,
  style,
  typeForm,
  children,
  places,
  anyLength,
}: SectionFormProps) {
  const {sheet, handlers} = useOptionSheet(state, onPress);
  const groupOf = (group: FormGroup, position: number) =>
    isGroupShown(group, state) && (
      <View key={keyOf(group, position)}>
        {group.form_headline ? <HeadLine title={group.form_headline} style={{marginTop: normalize(8)}} /> : null}
        <View style={typeForm === 'BRANDS' && {flexDirection: 'row'}}>
          <FormFields fields={group.form_input} {...{state, typeForm, anyLength, places, onChangeText}} {...handlers} />
        </View>
      </View>
    );

  const sectionOf = (section: FormSection, position: number) => {
    if (!isSectionShown(section, state)) return null;
    const {section_headline, section_form, section_container, card_show = true} = section;
    const content = (
      <>
        {section_headline ? <HeadLine title={section_headline} /> : null}
        {listOf(section_form).map(groupOf)}
      </>
    );
    const key = keyOf(section, position);
    return card_show ? (
      <CardForm
        key={key}
        {...placeOf(places, section)}
        style={[{marginVertical: 8, marginHorizontal: 1}, section_container]}
      >
        {content}
      </CardForm>
    ) : (
      <View key={key} {...placeOf(places, section)} style={section_container}>
        {content}
      </View>
    );
  };

  return (
    <>
      <View style={style}>
        {listOf(form?.[0]?.section).map(sectionOf)}
        {children}
      </View>
      {sheet}
    </>
  );
}
