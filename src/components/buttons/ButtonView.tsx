import type {StyleProp, TextStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Spinner} from '@/platform/Spinner';
import {BaseButton} from './BaseButton';
import {type ButtonProps, buttonStyles} from './buttonStyles';

type RowButtonProps = Pick<ButtonProps, 'title' | 'btnStyle' | 'width' | 'onPress'>;

const ORANGE = ['#f2934e', '#ff8a37'];
const label = {fontFamily: fontType.black, fontSize: size.s18};

interface ButtonViewProps extends RowButtonProps, Pick<ButtonProps, 'disabled'> {
  titleStyle?: StyleProp<TextStyle>;
  /** Shows a spinner instead of the title. */
  isLoading?: boolean;
}

/** A small button, for example for list rows and notices. */
export const ButtonView = ({btnStyle, titleStyle, isLoading = false, ...props}: ButtonViewProps) => (
  <BaseButton
    {...props}
    colors={props.disabled ? color.btn_disabled : color.btn_main}
    btnStyle={[buttonStyles.small, btnStyle]}
    textStyle={[label, titleStyle]}
    aria-busy={isLoading}
  >
    {isLoading ? <Spinner size={normalize(20)} color="#fff" /> : undefined}
  </BaseButton>
);

/** A small orange button for reminding the insurers to answer a price check. */
export const ButtonFollow = ({btnStyle, ...props}: RowButtonProps) => (
  <BaseButton {...props} colors={ORANGE} btnStyle={[buttonStyles.small, btnStyle]} textStyle={label} />
);
