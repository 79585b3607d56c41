import {rb_edit} from '@/constants/menus/sheetChoices';
import {size} from '@/core/theme/fonts';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {type FieldSheetProps, TileSheet} from './TileSheet';

/** A sheet that offers to view or replace the image of a field. Calls `fnCallback` with "preview" or "upload". */
export const RBEditPicture = (props: FieldSheetProps) => (
  <TileSheet
    {...props}
    title="เลือกเมนู"
    tiles={rb_edit}
    height={normalizeUp(240)}
    iconSize={70}
    fontSize={size.s18}
    delayMs={600}
  />
);
