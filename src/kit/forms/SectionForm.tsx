import type {ComponentProps, ReactNode} from 'react';
import {View} from 'react-native';
import {toList} from '@/core/forms/given';
import {isGroupShown, isSectionShown} from '@/core/forms/visibility';
import {normalize} from '@/core/scaling';
import type {FormDefinition, FormGroup, FormSection} from '@/core/types/form';
import {type PartViews, trackPartView} from '../base/partViews';
import {HeadLine} from '../pieces/HeadLine';
import {CardForm} from '../pieces/layout';
import type {FormProps} from './Form';
import {FormFields} from './FormFields';
import {useOptionSheet} from './useOptionSheet';

export interface SectionFormProps extends Omit<FormProps, 'form' | 'onPressImage'> {
  form?: FormDefinition;
  /** Rendered below the last section. */
  children?: ReactNode;
  /** The form adds the views of its sections, fields and rows to this map, so that the screen can scroll to them. */
  partViews?: PartViews;
  /** Whether answers of any length count as complete. */
  anyLength?: boolean;
}

/** Returns the React key of a section or group. Includes the index, as a form may contain the same id twice. */
const keyOf = (part: FormSection | FormGroup, index: number) =>
  `${index} ${'section_form' in part ? part.section_id : part.form_id}`;

type FieldsProps = Omit<ComponentProps<typeof FormFields>, 'fields'>;

const Group = ({group, ...props}: FieldsProps & {group: FormGroup}) => (
  <View>
    {group.form_headline ? <HeadLine title={group.form_headline} style={{marginTop: normalize(8)}} /> : null}
    <View style={props.typeForm === 'BRANDS' && {flexDirection: 'row'}}>
      <FormFields fields={group.form_input} {...props} />
    </View>
  </View>
);

function Section({section, ...props}: FieldsProps & {section: FormSection}) {
  const {section_headline, section_form, section_container, card_show = true} = section;
  const content = (
    <>
      {section_headline ? <HeadLine title={section_headline} /> : null}
      {toList(section_form).map(
        (group, index) =>
          isGroupShown(group, props.state) && <Group key={keyOf(group, index)} group={group} {...props} />,
      )}
    </>
  );
  const viewProps = trackPartView(props.partViews, section);
  if (!card_show)
    return (
      <View {...viewProps} style={section_container}>
        {content}
      </View>
    );
  return (
    <CardForm {...viewProps} style={[{marginVertical: 8, marginHorizontal: 1}, section_container]}>
      {content}
    </CardForm>
  );
}

/** A form with sections, as defined by the server. The answers determine which sections and groups are visible. */
export function SectionForm(props: SectionFormProps) {
  const {form, state, onChangeText, onPress, style, typeForm, children, partViews, anyLength} = props;
  const {sheet, handlers} = useOptionSheet(state, onPress);
  const shared: FieldsProps = {state, typeForm, anyLength, partViews, onChangeText, ...handlers};
  return (
    <>
      <View style={style}>
        {toList(form?.[0]?.section).map(
          (section, index) =>
            isSectionShown(section, state) && <Section key={keyOf(section, index)} section={section} {...shared} />,
        )}
        {children}
      </View>
      {sheet}
    </>
  );
}
