import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Animated, Platform, ScrollView, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardForm} from '@/components/layout';
import {saveToCameraRoll} from '@/core/device/gallery';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {PdfView} from '@/platform/PdfView';
import type {PdfViewHandle} from '@/platform/pdfTypes';
import {Text} from '@/platform/Text';
import {DialogFrame} from './frame/DialogFrame';
import {useDialog} from './frame/useDialog';

export interface ModalManuallyCaptureHandle {
  /** Opens with the address of a PDF document. */
  open(source: string): void;
  closeModal(): void;
}

const FLASH = Platform.OS === 'android' ? 400 : 200;
const useNativeDriver = Platform.OS === 'ios';
const to = (toValue: number, duration: number) => ({toValue, duration, useNativeDriver});

/** Shows a document, of which the user saves a picture. */
export function ModalManuallyCapture({ref}: {ref?: Ref<ModalManuallyCaptureHandle>}) {
  const dialog = useDialog<[source: string]>('ModalManuallyCapture');
  const [source = ''] = dialog.values;
  const document = useRef<PdfViewHandle>(null);
  const [isSaved, setSaved] = useState(false);
  const paper = useRef(new Animated.Value(1)).current;
  const notice = useRef(new Animated.Value(0)).current;
  useImperativeHandle(ref, () => ({open: dialog.open, closeModal: dialog.close}));

  const capture = async () => {
    Animated.sequence([Animated.timing(paper, to(0.25, FLASH)), Animated.timing(paper, to(1, FLASH))]).start();
    const picture = await document.current?.capture(0.8).catch(() => null);
    if (!picture || (await saveToCameraRoll(picture)) === null) return;
    setSaved(true);
    Animated.sequence([
      Animated.timing(notice, to(1, 1000)),
      Animated.delay(2000),
      Animated.timing(notice, to(0, 600)),
    ]).start(() => setSaved(false));
  };

  return (
    <DialogFrame dialog={dialog}>
      <CardForm viewStyle={styles.card}>
        <ScrollView style={styles.document}>
          <Animated.View style={{opacity: paper}}>
            {source ? <PdfView ref={document} source={source} /> : null}
          </Animated.View>
        </ScrollView>
        {isSaved && (
          <Animated.View style={[styles.notice, {opacity: notice}]}>
            <Text role="status" style={styles.noticeText}>
              {' ถ่ายรูปสำเร็จ รูปภาพจะถูกบันทึกลงเครื่อง'}
            </Text>
          </Animated.View>
        )}
        <ButtonMain title="ถ่ายภาพ" onPress={capture} />
      </CardForm>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  card: {width: width * 0.95},
  document: {height: normalize(500)},
  notice: {padding: normalize(8), borderRadius: normalize(5), backgroundColor: '#fff'},
  noticeText: {fontSize: size.s18, color: color.green, textAlign: 'center'},
});
