import {type Ref, useEffect, useRef} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import type {SheetChoice} from '@/constants/menus/sheetChoices';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {Text} from '@/platform/Text';
import {TitledSheet} from './TitledSheet';
import {useSheet} from './useSheet';

/** Opens with the field that the choice is for. */
export type FieldSheetHandle = SheetHandle<[field: FormField]>;

export interface FieldSheetProps {
  ref?: Ref<FieldSheetHandle>;
  fnCallback: (type: string, field: FormField) => void;
}

interface TileSheetProps extends FieldSheetProps {
  title: string;
  tiles: readonly SheetChoice[];
  height: number;
  iconSize: number;
  fontSize: number;
  /** The time from the tap to the callback, in which the sheet leaves. */
  pause: number;
}

/** A short menu of pictures with their captions. */
export function TileSheet({ref, fnCallback, title, tiles, height, iconSize, fontSize, pause}: TileSheetProps) {
  const {visible, values, close} = useSheet(ref);
  const [field = {}] = values;
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const callback = useRef(fnCallback);
  callback.current = fnCallback;
  useEffect(() => () => clearTimeout(pending.current), []);

  const choose = (type: string) => {
    close();
    // A second tap on the leaving sheet takes the place of the first.
    clearTimeout(pending.current);
    pending.current = setTimeout(() => callback.current(type, field), pause);
  };
  const side = normalize(iconSize);
  return (
    <TitledSheet visible={visible} onClose={close} height={height} title={title}>
      <Row style={styles.tiles}>
        {tiles.map(({id, label, type, icon: picture}) => (
          <Touchable key={id} onPress={() => choose(type)} style={styles.tile}>
            <Image source={icon[picture]} style={{width: side, height: side}} resizeMode="contain" />
            <Text style={[styles.label, {fontSize}]}>{label}</Text>
          </Touchable>
        ))}
      </Row>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  tiles: {flex: 1, gap: normalize(14), marginVertical: normalize(14)},
  tile: {
    flex: 1,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(4),
    borderRadius: normalize(12),
    backgroundColor: color.bg,
  },
  label: {fontFamily: fontType.medium, color: color.gray},
});
