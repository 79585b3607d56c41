import {color} from '@/core/theme/color';
import {BaseButton} from './BaseButton';
import type {ButtonProps} from './buttonStyles';

const BLUE = [color.primary, color.primary];

/** The blue button for saving a file. */
export const ButtonPrimary = (props: ButtonProps) => <BaseButton {...props} colors={BLUE} />;
