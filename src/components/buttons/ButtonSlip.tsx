import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {BaseButton} from './BaseButton';
import {type ButtonProps, buttonStyles} from './buttonStyles';

export interface StateButtonProps extends Omit<ButtonProps, 'touchStyle' | 'textStyle'> {
  active?: boolean;
  status?: string;
}

const label = {fontSize: size.s16};

/** A button for a payment slip or receipt. Its colour shows the status of the payment. */
export function ButtonSlip({active = false, status, btnStyle, ...props}: StateButtonProps) {
  const isPaid = active && status === 'success';
  const tint = active ? color.orange : color.red_main;
  return (
    <BaseButton
      {...props}
      colors={isPaid ? color.btn_main : undefined}
      btnStyle={[buttonStyles.small, !isPaid && {borderWidth: 1, borderColor: tint}, btnStyle]}
      textStyle={[label, !isPaid && {color: tint}]}
    />
  );
}

/** A small button for opening details, for example of a prize. */
export const ButtonReward = ({active: _, status: __, btnStyle, ...props}: StateButtonProps) => (
  <BaseButton
    {...props}
    colors={props.disabled ? color.btn_disabled : color.btn_main}
    btnStyle={[buttonStyles.small, btnStyle]}
    textStyle={label}
  />
);
