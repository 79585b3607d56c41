import type {Ref} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ZoomPicture} from '@/components/display/ZoomPicture';
import {normalize} from '@/core/scaling';
import {fontType} from '@/core/theme/fonts';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

export type ModalPreviewHandle = ModalHandle<[uri: string]>;

/** Full-screen example of the photo that a form asks for. The user can zoom and move it. */
export function ModalPreview({ref}: {ref?: Ref<ModalPreviewHandle>}) {
  const dialog = useDialog('ModalPreview', ref);
  const {bottom} = useSafeAreaInsets();
  const [uri] = dialog.values;
  return (
    <DialogFrame dialog={dialog} backdropColor="rgba(0, 0, 0, 0.85)" isFullHeight style={{alignItems: 'stretch'}}>
      <ZoomPicture source={{uri}} />
      <Text
        role="button"
        aria-label="ปิด"
        style={[styles.close, look.close, {marginBottom: bottom + normalize(12)}]}
        onPress={dialog.close}
      >
        {' X ปิด '}
      </Text>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  // The close button is below the image, as its white label would be illegible on a light image.
  close: {
    alignSelf: 'center',
    paddingVertical: normalize(12),
    fontFamily: fontType.bold,
    textDecorationLine: 'underline',
  },
});
