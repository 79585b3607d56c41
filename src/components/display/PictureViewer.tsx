import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Text} from '@/platform/Text';
import {useLowerInset} from '@/platform/useLowerInset';
import {ZoomPicture} from './ZoomPicture';

interface PictureViewerProps {
  visible: boolean;
  uri?: string;
  onClose: () => void;
}

/**
 * A full-screen image that the user can zoom and move. The close button is below the image, as it would be hard to see
 * on top of a light one.
 */
export const PictureViewer = ({visible, uri, onClose}: PictureViewerProps) => (
  <ModalFrame
    visible={visible}
    onClose={onClose}
    onCovered={onClose}
    backdropColor="rgba(0, 0, 0, 0.9)"
    isFullHeight
    style={styles.screen}
  >
    <ZoomPicture source={{uri}} />
    <Text role="button" style={[styles.close, {marginBottom: normalize(12) + useLowerInset()}]} onPress={onClose}>
      {' X ปิด '}
    </Text>
  </ModalFrame>
);

const styles = StyleSheet.create({
  screen: {alignItems: 'stretch', paddingHorizontal: 0},
  close: {
    alignSelf: 'center',
    paddingVertical: normalize(12),
    fontFamily: fontType.bold,
    fontSize: size.s28,
    color: '#fff',
    textDecorationLine: 'underline',
  },
});
