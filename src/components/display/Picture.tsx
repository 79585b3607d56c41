import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';
import {EmptyComponent} from './EmptyComponent';

interface PictureProps {
  uri?: string;
  label?: string;
}

/** An image with a spinner while it loads. Shows a placeholder if the URL is missing or the image can't be loaded. */
export function Picture({uri, label}: PictureProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (!uri) return <EmptyComponent marginTop={0} label="ไม่มีรูปภาพ" />;
  if (state === 'failed')
    return (
      <View style={styles.failed}>
        <EmptyComponent marginTop={0} label="ไม่สามารถแสดงรูปภาพได้" />
        <ButtonView title="ลองอีกครั้ง" width={normalize(140)} onPress={() => setState('loading')} />
      </View>
    );
  return (
    <>
      {state === 'loading' && <Spinner color={color.red_main} style={StyleSheet.absoluteFill} />}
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

const styles = StyleSheet.create({
  failed: {alignItems: 'center'},
  picture: {width: '100%', height: '100%'},
});
