import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {BaseButton} from './BaseButton';
import type {StateButtonProps} from './ButtonSlip';
import {buttonStyles} from './buttonStyles';

interface FileButtonProps extends StateButtonProps {
  glyph: GlyphName<'Ionicons'>;
  fontSize: number;
}

function FileButton({active = false, status, btnStyle, glyph, fontSize, ...props}: FileButtonProps) {
  const isLoad = active && status === 'load';
  const enabledOutline = active ? color.green : color.red_main;
  const outline = props.disabled ? color.border : enabledOutline;
  const tint = isLoad ? '#fff' : outline;
  return (
    <BaseButton
      {...props}
      colors={isLoad ? color.btn_main : undefined}
      btnStyle={[buttonStyles.small, !isLoad && {borderWidth: 1, borderColor: outline}, btnStyle]}
      textStyle={{fontSize, color: tint}}
      glyph={<Glyph set="Ionicons" name={glyph} size={normalize(25)} color={tint} />}
    />
  );
}

const contractGlyphs: Record<string, GlyphName<'Ionicons'>> = {load: 'download-outline', preview: 'eye-outline'};

/** A button for downloading, viewing or attaching an instalment contract. `status` selects the icon. */
export const ButtonAttIns = (props: StateButtonProps) => (
  <FileButton
    {...props}
    glyph={contractGlyphs[props.status ?? ''] ?? 'document-attach-outline'}
    fontSize={props.status === 'preview' || props.status === 'file' ? size.s15 : size.s18}
  />
);

/** A button for a document of a COVID sale: the ID card if `status` is "idcard", otherwise the transfer slip. */
export const ButtonFileCovid = (props: StateButtonProps) => (
  <FileButton
    {...props}
    glyph={props.status === 'idcard' ? 'card-outline' : 'document-text-outline'}
    fontSize={size.s18}
  />
);
