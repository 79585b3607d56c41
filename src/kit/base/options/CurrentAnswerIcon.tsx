import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Glyph} from '@/platform/Glyph';

/** The check mark at the end of the option that is the current answer. */
export const CurrentAnswerIcon = () => <Glyph set="Feather" name="check" size={normalize(20)} color={color.red_main} />;
