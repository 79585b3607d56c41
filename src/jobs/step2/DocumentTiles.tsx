import {StyleSheet, View} from 'react-native';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {CardForm, Touchable} from '@/components/layout';
import {animationSlide} from '@/core/lib/animationSlide';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FormFields} from '@/forms/fields/FormFields';
import type {DocumentCardProps} from '@/forms/jobs/DocumentCard';
import {Text} from '@/platform/Text';

interface OptionalCardProps extends Omit<DocumentCardProps, 'partViews'> {
  /** Key of the card's checkbox in the form values. */
  name: string;
}

/** A card for optional images. Its checkbox shows or hides the tiles to which the user attaches them. */
export function OptionalCard({name, title, tiles, screen, children}: OptionalCardProps) {
  const isOpen = Boolean(screen.values[name]);
  const toggle = (ref: string, isTicked: boolean) => {
    animationSlide();
    screen.set({[ref]: isTicked});
  };
  return (
    <CardForm>
      <CheckboxCustom item={{ref: name, label: title}} value={isOpen} onChangeText={toggle} />
      {isOpen && (
        <View>
          {children}
          <FormFields form={tiles} screen={screen} />
        </View>
      )}
    </CardForm>
  );
}

/** A link that opens an example of the requested image. */
export const ExampleLink = ({title, onPress}: {title: string; onPress: () => void}) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Text style={styles.text}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: {alignSelf: 'flex-start'},
  text: {...fontStyle.Medium16, color: color.primary, textDecorationLine: 'underline'},
});
