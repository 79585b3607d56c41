import {rb_picker} from '@/constants/menus/sheetChoices';
import {height} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {type FieldSheetProps, TileSheet} from './TileSheet';

/** A sheet for choosing the source of an image. Calls `fnCallback` with "pic" (photo library) or "camera". */
export const RBSelectPicker = (props: FieldSheetProps) => (
  <TileSheet
    {...props}
    title="เลือกรูปแบบไฟล์"
    tiles={rb_picker}
    height={Math.max(height / 4, normalizeUp(200))}
    iconSize={60}
    fontSize={size.s16}
    delayMs={350}
  />
);
