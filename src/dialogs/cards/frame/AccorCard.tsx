import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {CardForm, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {type IconName, icon as icons} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import {FoldArrow} from './FoldArrow';
import {FoldBody} from './FoldBody';
import {useFold} from './useFold';

/** Common props of the cards that show a record's details. */
export interface AccorCardProps<Item = OpenRecord> {
  /** The record to show. May be an empty object while the record is loading. */
  item: Item;
  /** `[0]` (the default) if the card starts expanded, `[]` if it starts collapsed. */
  value?: readonly number[];
}

interface FrameProps extends Pick<AccorCardProps, 'value'> {
  icon: IconName;
  iconSize?: number;
  title: string;
  /** Index of the card in its stack. All cards except the first have a margin at the top. */
  index?: number;
  children: ReactNode;
}

/** A white card that expands and collapses when its header is pressed. */
export function AccorCard({icon, iconSize, title, value, index, children}: FrameProps) {
  const fold = useFold(value);
  return (
    <CardForm index={index}>
      <Touchable onPress={fold.toggle} aria-expanded={fold.isOpen} style={styles.header}>
        <View style={styles.title}>
          <HeaderIcon image={icons[icon]} w={iconSize} h={iconSize} title={title} />
        </View>
        <FoldArrow fold={fold} name="chevron-thin-right" size={normalize(24)} color={color.red_main} />
      </Touchable>
      <FoldBody fold={fold}>
        <View style={styles.body}>{children}</View>
      </FoldBody>
    </CardForm>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', paddingVertical: 0},
  title: {flex: 1},
  body: {paddingTop: normalize(16)},
});
