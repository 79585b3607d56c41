import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {CardForm, Touchable} from '@/components/layout';
import {animationSlide} from '@/core/lib/animationSlide';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {Text} from '@/platform/Text';

interface DocumentCardProps {
  title: string;
  tiles: readonly FormField[];
  screen: FormScreen;
  /** Stands above the tiles. */
  children?: ReactNode;
}

/** A card with tiles to which pictures are attached. */
export const DocumentCard = ({title, tiles, screen, children}: DocumentCardProps) => (
  <CardForm>
    <HeadLine title={title} />
    {children}
    <FormFields form={tiles} screen={screen} />
  </CardForm>
);

/** The same for pictures that not every job has: a tick shows the tiles. `name` is where the tick is kept. */
export function OptionalCard({name, title, tiles, screen, children}: DocumentCardProps & {name: string}) {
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

/** Opens an example of what is wanted. */
export const ExampleLink = ({title, onPress}: {title: string; onPress: () => void}) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Text style={styles.text}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: {alignSelf: 'flex-start'},
  text: {...fontStyle.Medium16, color: color.primary, textDecorationLine: 'underline'},
});
