import {type Ref, useImperativeHandle, useRef} from 'react';
import {Animated, Platform, ScrollView, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardForm} from '@/components/layout';
import {normalize, width} from '@/core/scaling';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {useDialog} from '@/dialogs/frame/useDialog';
import {PdfView} from '@/platform/PdfView';
import type {PdfViewHandle} from '@/platform/pdfTypes';
import {useCapture} from './capture/useCapture';

export interface ModalManuallyCaptureHandle {
  /** Opens the dialog for the PDF document at the given URL. */
  open(source: string): void;
  closeModal(): void;
}

const FLASH = Platform.OS === 'android' ? 400 : 200;
const useNativeDriver = Platform.OS === 'ios';
const timingTo = (toValue: number, duration: number) => ({toValue, duration, useNativeDriver});

/** Dialog with a document that the user can save as an image. */
export function ModalManuallyCapture({ref}: {ref?: Ref<ModalManuallyCaptureHandle>}) {
  const dialog = useDialog<[source: string]>('ModalManuallyCapture');
  const [source = ''] = dialog.values;
  const pdfView = useRef<PdfViewHandle>(null);
  const opacity = useRef(new Animated.Value(1)).current;
  useImperativeHandle(ref, () => ({open: dialog.open, closeModal: dialog.close}));

  const takePicture = async () => {
    Animated.sequence([
      Animated.timing(opacity, timingTo(0.25, FLASH)),
      Animated.timing(opacity, timingTo(1, FLASH)),
    ]).start();
    return pdfView.current?.capture(0.8);
  };
  const {save, isBusy, notice} = useCapture(takePicture, ' ถ่ายรูปสำเร็จ รูปภาพจะถูกบันทึกลงเครื่อง');

  return (
    <DialogFrame dialog={dialog}>
      <CardForm viewStyle={styles.card}>
        <ScrollView style={styles.document}>
          <Animated.View style={{opacity}}>{source ? <PdfView ref={pdfView} source={source} /> : null}</Animated.View>
        </ScrollView>
        {notice}
        <ButtonMain title="ถ่ายภาพ" isLoading={isBusy} onPress={save} />
      </CardForm>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: {flexShrink: 1, width: width * 0.95},
  document: {flexGrow: 0, flexBasis: normalize(500)},
});
