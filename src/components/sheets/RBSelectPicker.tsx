import {rb_picker} from '@/constants/menus/sheetChoices';
import {height} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {type FieldSheetProps, TileSheet} from './TileSheet';

/** Lets the user choose where the image for a field comes from: the library ("pic") or the camera ("camera"). */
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
