import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Text} from '@/platform/Text';
import {ZoomPicture} from './ZoomPicture';

interface PictureViewerProps {
  visible: boolean;
  /** The picture's address. */
  uri?: string;
  onClose: () => void;
}

/** Shows one picture over the whole screen, to be enlarged and moved. */
export const PictureViewer = ({visible, uri, onClose}: PictureViewerProps) => (
  <ModalFrame
    visible={visible}
    onClose={onClose}
    onCovered={onClose}
    backdropColor="rgba(0, 0, 0, 0.8)"
    isWhole
    style={styles.screen}
  >
    <ZoomPicture source={{uri}} />
    <Text role="button" style={styles.close} onPress={onClose}>
      {' X ปิด '}
    </Text>
  </ModalFrame>
);

const styles = StyleSheet.create({
  screen: {alignItems: 'stretch', paddingHorizontal: 0},
  close: {
    position: 'absolute',
    bottom: normalize(60),
    alignSelf: 'center',
    fontFamily: fontType.bold,
    fontSize: size.s28,
    color: '#fff',
    textDecorationLine: 'underline',
  },
});
