import {type Ref, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Touchable} from '@/components/layout';
import {delay} from '@/core/clock';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export type ModalViewImageHandle = ModalHandle<[image: {uri: string; flow?: string}]>;

interface ModalViewImageProps {
  ref?: Ref<ModalViewImageHandle>;
  /** Sends the image. Resolves to whether the image was delivered; if not, the dialog stays open for another try. */
  onUpdate?: () => Promise<boolean> | boolean;
}

/** Full-screen view of a chat image. If `flow` is "addImage", it has a button for sending the image. */
export function ModalViewImage({ref, onUpdate}: ModalViewImageProps) {
  const dialog = useDialog('ModalViewImage', ref);
  const {top, bottom} = useSafeAreaInsets();
  const [isSending, setSending] = useState(false);
  const latestValues = useRef(dialog.values);
  latestValues.current = dialog.values;
  const [image] = dialog.values;

  const close = async () => {
    dialog.close();
    await delay(600);
    setSending(false);
  };
  const send = async () => {
    const sentValues = dialog.values;
    setSending(true);
    const isDelivered = (await onUpdate?.()) ?? true;
    if (isDelivered) await delay(500);
    // Keeps the dialog open if the user has opened another image while this one was being sent.
    if (latestValues.current !== sentValues) return;
    if (isDelivered) await close();
    else setSending(false);
  };

  return (
    <DialogFrame dialog={dialog} onClose={close} backdropColor="#000" isFullHeight style={look.window}>
      <View style={[look.screen, {paddingTop: top, paddingBottom: bottom}]}>
        <Touchable onPress={close} style={look.back}>
          <Glyph set="AntDesign" name="left" size={normalize(18)} color={color.bg} />
          <Text style={look.backText}>{' ย้อนกลับ'}</Text>
        </Touchable>
        <ImageComponent source={{uri: image?.uri}} style={look.picture} />
        {image?.flow === 'addImage' && (
          <Touchable
            aria-label="ส่งรูปภาพ"
            disabled={isSending}
            onPress={send}
            style={[look.send, {bottom: bottom + 50}, isSending && look.sending]}
          >
            <Glyph set="Ionicons" name="send-sharp" size={normalize(24)} color={color.red_main} />
          </Touchable>
        )}
      </View>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  window: {alignItems: 'stretch'},
  screen: {flex: 1, pointerEvents: 'box-none'},
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginTop: 12,
    paddingHorizontal: normalize(20),
  },
  backText: {fontFamily: fontType.medium, fontSize: normalize(22), color: '#fff'},
  picture: {flex: 1, marginVertical: normalize(10)},
  send: {
    position: 'absolute',
    right: 20,
    width: normalize(60),
    height: normalize(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(30),
    backgroundColor: color.bg,
  },
  sending: {opacity: 0.5},
});
