import {View} from 'react-native';
import {Form} from '@/components/inputs/Form';
import type {FormField} from '@/core/types/form';
import type {FormScreen} from './useFormScreen';

interface FormFieldsProps {
  form: readonly FormField[];
  screen: Pick<FormScreen, 'field'>;
  /** Gets how far below the first field each one begins, for screens that scroll to them. */
  heights?: number[];
}

/** The fields of a flat form. A change redraws only the fields that show it. */
export const FormFields = ({form, screen, heights}: FormFieldsProps) =>
  form.map((item, place) => {
    const key = item.ref ?? item.id;
    if (!heights) return <Form key={key} item={item} {...screen.field} />;
    return (
      <View
        key={key}
        onLayout={({nativeEvent}) => {
          heights[place] = nativeEvent.layout.y;
        }}
      >
        <Form item={item} {...screen.field} />
      </View>
    );
  });
