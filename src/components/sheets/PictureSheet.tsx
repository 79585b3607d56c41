import {useState} from 'react';
import {ActivityIndicator, Image, StyleSheet, View, type ViewStyle} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {SheetFrameProps} from '@/kit/base/SheetFrame';
import {TitledSheet} from './TitledSheet';

interface PictureProps {
  uri?: string;
  label?: string;
}

/** A picture with what stands in its place while it loads, after a failure and without an address. */
export function Picture({uri, label}: PictureProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (!uri) return <EmptyComponent marginTop={0} label="ไม่มีรูปภาพ" />;
  if (state === 'failed') return <EmptyComponent marginTop={0} label="ไม่สามารถแสดงรูปภาพได้" />;
  return (
    <>
      {state === 'loading' && <ActivityIndicator color={color.red_main} style={StyleSheet.absoluteFill} />}
      <Image
        source={{uri}}
        alt={label}
        aria-label={label}
        resizeMode="contain"
        style={styles.picture}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
      />
    </>
  );
}

interface PictureSheetProps extends SheetFrameProps {
  title?: string;
  /** The picture's address. */
  uri?: string;
  pictureStyle?: ViewStyle;
}

/** A sheet that shows one picture, whole. */
export const PictureSheet = ({uri, pictureStyle, ...props}: PictureSheetProps) => (
  <TitledSheet {...props}>
    <View style={[styles.place, pictureStyle]}>
      <Picture key={uri} uri={uri} label={props.title} />
    </View>
  </TitledSheet>
);

const styles = StyleSheet.create({
  place: {
    alignSelf: 'center',
    justifyContent: 'center',
    marginVertical: 'auto',
    borderRadius: normalize(12),
    backgroundColor: color.bg,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
});
