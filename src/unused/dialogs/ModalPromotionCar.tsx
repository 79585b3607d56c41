import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import type {SuccessHandOff} from '@/dialogs/modals/jobs/ModalSuccess';
import {Text} from '@/platform/Text';
import {CarDraw, EntryCount} from './CarDraw';

type Values = [
  /**
   * `point` is the number of the user's entries. With `detail`, the dialog has no button for submitting the job, and
   * closes when the user presses outside it.
   */
  rights: {point?: number; detail?: boolean},
  handOff: SuccessHandOff,
];

export type ModalPromotionCarHandle = ModalHandle<Values>;

interface ModalPromotionCarProps {
  ref?: Ref<ModalPromotionCarHandle>;
  /** Called with the `handOff` from `openModal` when the user presses the button for submitting the job. */
  onSuccess?: (handOff: SuccessHandOff) => void;
}

/** A dialog that congratulates the user on a new entry in the car prize draw. */
export function ModalPromotionCar({ref, onSuccess}: ModalPromotionCarProps) {
  const dialog = useDialog<Values>('ModalPromotionCar', ref);
  const [{point = 0, detail} = {}, handOff] = dialog.values;
  const confirm = () => {
    dialog.close();
    if (handOff) onSuccess?.(handOff);
  };

  return (
    <DialogFrame dialog={dialog} onClose={detail ? dialog.close : null}>
      <CarDraw
        head={
          <>
            <Text style={look.joy}>ยินดีด้วย</Text>
            <EntryCount prefix="คุณได้รับ " point={1} />
          </>
        }
      >
        <EntryCount prefix="คุณมีทั้งหมด " point={point} />
      </CarDraw>
      {!detail && (
        <View style={look.button}>
          <ButtonMain title="ยืนยันแจ้งงาน" onPress={confirm} />
        </View>
      )}
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  joy: {...fontStyle.Bold24, color: color.red_coupon},
  // Leaves space for the ribbon of `CarDraw`, which extends below the poster.
  button: {width: width * 0.95, marginTop: normalize(24)},
});
