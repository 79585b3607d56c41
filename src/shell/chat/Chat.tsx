import {useCallback, useRef, useState} from 'react';
import {Image, StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {pickPdfOrWarn} from '@/components/files/pickPdfOrWarn';
import {BackButton} from '@/components/headers/BackButton';
import {useBarSize} from '@/components/headers/barStyles';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams, goBack} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {image} from '@/core/theme/images';
import type {PickedFile} from '@/core/types/files';
import {ModalViewImage, type ModalViewImageHandle} from '@/dialogs/modals/ModalViewImage';
import {ModalwarningSubMit, type ModalwarningSubMitHandle} from '@/dialogs/modals/ModalwarningSubMit';
import {useKeyboardCover} from '@/kit/base/useKeyboardCover';
import {imageFill} from '@/platform/imageFill';
import {Text} from '@/platform/Text';
import {CHAT_PICTURE, InputBar, type InputBarHandle} from './InputBar';
import {MessageList} from './MessageList';
import {useAttachments} from './useAttachments';
import {useConversation} from './useConversation';
import {useSending} from './useSending';

/** The conversation of a chat group, with the input for new messages. */
function Conversation({params, ...screen}: ScreenProps & {params: Routes['Chat']}) {
  const {roomId, displayName = '', isFromNoti} = params;
  const input = useRef<InputBarHandle>(null);
  const restoreText = (text: string) => input.current?.restore(text) ?? (() => {});
  const {send, handleMessage, handleHistory} = useSending({roomId, displayName}, screen, restoreText);
  const {messages, state, load} = useConversation(
    {roomId, isFromNoti, onMessage: handleMessage, onHistory: handleHistory},
    screen,
  );
  const {isUploading, sendPicture, sendDocument} = useAttachments(roomId, send, screen);
  const [picked, setPicked] = useState<PickedFile>();
  const picker = useRef<PicturePickerHandle>(null);
  const viewer = useRef<ModalViewImageHandle>(null);
  const confirmation = useRef<ModalwarningSubMitHandle>(null);
  const {coveredHeight, onWindowLayout} = useKeyboardCover();
  const {bottom} = useSafeAreaInsets();

  const previewPicture = (picture: PickedFile) => {
    setPicked(picture);
    viewer.current?.openModal({uri: picture.uri, flow: 'addImage'});
  };
  const showPicture = useCallback((uri: string) => viewer.current?.openModal({uri}), []);
  const attachDocument = async () => {
    const document = await pickPdfOrWarn();
    if (document) confirmation.current?.openModal(document);
  };
  const sendConfirmed = async (document: PickedFile) => {
    if (!(await sendDocument(document))) confirmation.current?.openModal(document);
  };

  return (
    <View style={[styles.screen, {paddingBottom: coveredHeight || bottom}]} onLayout={onWindowLayout}>
      <StatusBar barStyle="dark-content" />
      <Image source={image.bg_chat} resizeMode="cover" style={imageFill} />
      <View style={[styles.bar, useBarSize()]}>
        <BackButton onPress={() => goBack()} tint={color.gray_input} />
        <Image source={icon.chat_img} style={styles.picture} />
        <View style={styles.titles}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {displayName}
          </Text>
          <Text style={styles.online}>ออนไลน์</Text>
        </View>
      </View>
      <MessageList messages={messages} state={state} onRetry={load} onOpenPicture={showPicture} />
      <InputBar
        ref={input}
        onSend={(text, onLate) => send({type: 'message', text}, onLate)}
        onPickPicture={() => picker.current?.open({ref: CHAT_PICTURE})}
        onPickFile={attachDocument}
        isUploading={isUploading}
      />
      <PicturePicker ref={picker} isStamped={false} onPicked={previewPicture} />
      <ModalViewImage ref={viewer} onUpdate={() => !picked || sendPicture(picked)} />
      <ModalwarningSubMit
        ref={confirmation}
        renderFlow="sendFile"
        focus="submit"
        title_confirm="ตกลง"
        title_cancel="ยกเลิก"
        onSubmit={(document) => sendConfirmed(document as PickedFile)}
      />
    </View>
  );
}

/** The chat screen. Remounts the conversation if a push message leads directly from one group to another. */
const Chat = (props: ScreenProps) => {
  const params = getParams<'Chat'>(props);
  return <Conversation key={String(params.roomId)} params={params} {...props} />;
};

export default screenWrapper()(Chat);

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(10),
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(0, 0, 0, 0.1)',
  },
  picture: {width: normalize(40), height: normalize(40)},
  titles: {flex: 1, paddingRight: normalize(16)},
  name: {...fontStyle.Bold18, color: color.black},
  online: {...fontStyle.Regular12, color: color.green},
});
