import {color} from '@/core/theme/color';
import {FaceButton} from './FaceButton';
import type {ButtonProps} from './face';

const BLUE = [color.primary, color.primary];

/** The blue button that saves a file. */
export const ButtonPrimary = (props: ButtonProps) => <FaceButton {...props} colors={BLUE} />;
