/*
 * Shows the tutorial carousel with a checkbox for opting out. Ticking the box changes only local
 * state; the choice is written to the device when the user presses the button at the foot. That
 * button's handler stores the opt-out first and closes the dialog afterwards, and it is disabled
 * while this runs.
 */
import {type Ref, useState} from 'react';
import {StyleSheet} from 'react-native';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {useBusy} from '@/components/screen/useBusy';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, size} from '@/core/theme/fonts';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';
import {CarouselTutorial} from './CarouselTutorial';
import {gameTutorial} from './gameTutorial';

/** Dialog that explains how to play the box game. It opens each time the user opens the game, until they opt out. */
export function ModalTutorial({ref}: {ref?: Ref<ModalHandle>}) {
  const dialog = useDialog('ModalTutorial', ref);
  // Belongs to this component, not to one opening, so a tick stays set if the dialog is reopened
  // while the component is still mounted.
  const [isDeclined, setDeclined] = useState(false);
  const {isBusy, run: close} = useBusy(async () => {
    try {
      // Has to finish before the dialog closes. If the write fails, `close` is skipped, and the
      // user can press the button again or remove the tick.
      if (isDeclined) await gameTutorial.decline();
      dialog.close();
    } catch {
      openFlashMessage({type: 'warn', header: 'กรุณาลองใหม่ภายหลัง'});
    }
  });

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        style={look.card}
        contentStyle={look.content}
        foot={<DialogButton title="ปิิด" disabled={isBusy} onPress={close} />}
      >
        <Text role="heading" style={look.title}>
          วิธีเล่นเกมเปิดภาพ
        </Text>
        <CarouselTutorial />
        <CheckboxCustom
          item={{ref: 'declined', label: 'ไม่ต้องแสดงอีกเลย', labelStyle: look.label}}
          value={isDeclined}
          onChangeText={(_, value) => setDeclined(value)}
          style={look.tick}
        />
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  card: {minHeight: normalize(400)},
  content: {gap: normalize(6)},
  title: {...fontStyle.Bold22, color: color.gray_input},
  label: {fontSize: size.s18},
  tick: {alignSelf: 'stretch'},
});
