/*
 * Frames one image in a titled sheet. By default the sheet closes when it is covered; a caller can
 * pass its own `onCovered`, as the props are spread later. The picture is keyed by its URL, so
 * another image mounts a new one.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture} from '@/components/display/Picture';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {SheetFrameProps} from '@/kit/base/SheetFrame';
import {TitledSheet} from './TitledSheet';

interface PictureSheetProps extends SheetFrameProps {
  title?: string;
  uri?: string;
  pictureStyle?: ViewStyle;
}

/** A sheet that shows a single image, uncropped. */
export const PictureSheet = ({uri, pictureStyle, ...props}: PictureSheetProps) => (
  <TitledSheet onCovered={props.onClose} {...props}>
    <View style={[styles.frame, pictureStyle]}>
      <Picture key={uri} uri={uri} label={props.title} />
    </View>
  </TitledSheet>
);

/**
 * `overflow` clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    justifyContent: 'center',
    marginVertical: 'auto',
    borderRadius: normalize(12),
    backgroundColor: color.bg,
    overflow: 'hidden',
  },
});
