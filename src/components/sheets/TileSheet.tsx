import type {Ref} from 'react';
import type {SheetChoice} from '@/constants/menus/sheetChoices';
import type {FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {SheetTiles} from './SheetTiles';
import {TitledSheet} from './TitledSheet';
import {useDelayedChoice} from './useDelayedChoice';
import {useSheet} from './useSheet';

/** The handle that opens the sheet for a field. `fnCallback` is called with the selected option and this field. */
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
  /** Delay before `fnCallback` is called, in milliseconds, so that the sheet can close first. */
  delayMs: number;
}

/** A bottom sheet with a row of tiles, each with an image and a label. */
export function TileSheet({ref, fnCallback, title, tiles, height, iconSize, fontSize, delayMs}: TileSheetProps) {
  const {visible, values, close} = useSheet(ref);
  const [field = {}] = values;
  const choose = useDelayedChoice(close, delayMs, (type: string) => fnCallback(type, field));
  return (
    <TitledSheet visible={visible} onClose={close} onCovered={close} height={height} title={title}>
      <SheetTiles tiles={tiles} iconSize={iconSize} fontSize={fontSize} onPress={choose} />
    </TitledSheet>
  );
}
