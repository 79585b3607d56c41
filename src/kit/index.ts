// The kit's public API, for other projects. In this app, use `src/components` or import from the kit's other files, as
// this file loads the whole kit.
export {delay} from '@/core/clock';
export {checkRule} from '@/core/forms/sectionedForm';
export {calInsHome} from '@/core/forms/sumInsured';
export {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
export {normalize, scale, verticalScale} from '@/core/scaling';
export {ImageComponent} from './base/ImageComponent';
export {Brands} from './fields/Brands';
export {DateV2} from './fields/DateV2';
export {DropdownCustom} from './fields/DropdownCustom';
export {FileCustom} from './fields/FileCustom';
export {Input, InputCustom} from './fields/Input';
export {InputNumeric} from './fields/InputNumeric';
export {InputSearch} from './fields/InputSearch';
export {RadioCustom} from './fields/RadioCustom';
export {RadioListCustom} from './fields/RadioListCustom';
export {SwitchInput} from './fields/SwitchInput';
export {Form} from './forms/Form';
export {getValuebyForm, isEmpty} from './forms/formAnswers';
export {SectionForm} from './forms/SectionForm';
export {ButtonList} from './pieces/ButtonList';
export {ButtonMain} from './pieces/ButtonMain';
export {ButtonSelect} from './pieces/ButtonSelect';
export {HeadLine} from './pieces/HeadLine';
export {Icon} from './pieces/Icon';
export {CardForm, Content, ContentPinkLight, ContentScrollView, LineComponent, Row} from './pieces/layout';
export {KuvProvider, useTheme} from './theme/KuvProvider';
export {color, font, fontType, icon, image, size} from './theme/tables';
