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
import {CarDraw, Rights} from './CarDraw';

type Values = [
  /** `detail` only shows the notice again. */
  rights: {point?: number; detail?: boolean},
  handOff: SuccessHandOff,
];

export type ModalPromotionCarHandle = ModalHandle<Values>;

interface ModalPromotionCarProps {
  ref?: Ref<ModalPromotionCarHandle>;
  /** Gets what the dialog was opened with. */
  onSuccess?: (handOff: SuccessHandOff) => void;
}

/** Tells that a job has earned a right in the draw of a car. */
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
            <Rights before="คุณได้รับ " point={1} />
          </>
        }
      >
        <Rights before="คุณมีทั้งหมด " point={point} />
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
  // Below the ribbon, which hangs over the poster's edge.
  button: {width: width * 0.95, marginTop: normalize(24)},
});
