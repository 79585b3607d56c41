/*
 * Collects a signature and hands it to the caller as a PNG file. Opening the dialog stores the
 * signer's code as its value, and the signature box reports through `setDrawn` whether there is
 * something to confirm. Confirming saves the drawing, calls `openLoading`, waits for `setSign`,
 * and then closes the dialog. An error in any of these steps shows a warning and leaves the dialog
 * open.
 */
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {Touchable} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {SignatureBox, type SignatureFile, type SignatureHandle} from './SignatureBox';

export interface SignatureDialogHandle {
  /** Opens the dialog. The signer's code is passed to `setSign` and becomes part of the file name. */
  open(signer: string): void;
  close(): void;
}

export interface SignatureDialogProps {
  ref?: Ref<SignatureDialogHandle>;
  /**
   * Called with each confirmed signature. If it returns or resolves to `false`, the dialog stays open with the drawing.
   */
  setSign?: (signer: string, signature: SignatureFile) => unknown;
  /** Called before `setSign`, to show a loading card. The screen has to close the card after handling the signature. */
  openLoading?: () => void;
}

/**
 * What distinguishes one signature dialog from another. These props aren't part of the exported
 * `SignatureDialogProps`.
 */
interface Texts {
  name: 'ModalLifeSign' | 'ModalNonSign';
  title: string;
}

/** Dialog in which a person signs. */
export function SignatureDialog({ref, name, title, setSign, openLoading}: SignatureDialogProps & Texts) {
  const dialog = useDialog<[signer: string]>(name);
  const [signer = ''] = dialog.values;
  const signatureBox = useRef<SignatureHandle>(null);
  const [isDrawn, setDrawn] = useState(false);
  const {open, close} = dialog;

  useImperativeHandle(
    ref,
    () => ({
      open(code) {
        // `isDrawn` outlives a closed dialog. Without this reset, an earlier signature would leave
        // the confirm button enabled for the next signer.
        setDrawn(false);
        open(code);
      },
      close,
    }),
    [open, close],
  );
  const confirm = useBusy(async () => {
    try {
      // The signer's code ends up in the file name: "A12" gives `signature_A12.png`.
      const signature = await signatureBox.current?.save(signer);
      // Nothing was drawn. Returning here keeps the loading card from opening, as `setSign`
      // wouldn't run to have it closed.
      if (!signature) return;
      openLoading?.();
      // Only an exact `false` keeps the dialog open. A handler that returns nothing gives
      // `undefined`, which closes it.
      if ((await setSign?.(signer, signature)) !== false) dialog.close();
    } catch (failure) {
      if (__DEV__) console.warn(failure);
      openFlashMessage({type: 'warn', header: 'บันทึกลายมือชื่อไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
    }
  });

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        contentStyle={styles.content}
        foot={
          <View style={styles.row}>
            <FormButton
              title="ยืนยัน"
              disabledReason={!isDrawn && 'กรุณาลงลายมือชื่อ'}
              style={styles.confirm}
              onNext={confirm.run}
            />
            <Touchable aria-label="ล้างลายมือชื่อ" hitSlop={normalize(8)} onPress={() => signatureBox.current?.clear()}>
              <Glyph set="AntDesign" name="delete" size={normalize(30)} color={color.red_main} />
            </Touchable>
          </View>
        }
      >
        <HeadLine title={title} />
        <SignatureBox ref={signatureBox} onDrawn={setDrawn} />
      </DialogCard>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'stretch', gap: normalize(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(16)},
  confirm: {flex: 1},
});
