import {useState} from 'react';
import {ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';
import {color} from '@/core/theme/color';
import {PdfFailed} from './PdfFailed';
import {viewerAddress} from './viewerAddress';

export interface PdfFrameProps {
  /** A web address. */
  source: string;
  /** Gives the frame its height. */
  style?: StyleProp<ViewStyle>;
}

/** A document of any length in a frame of its own, where it is scrolled and enlarged. Android's web view can't read one. */
export function PdfFrame({source, style}: PdfFrameProps) {
  const [isFailed, setFailed] = useState(false);
  const fail = () => setFailed(true);
  if (isFailed)
    return (
      <View style={[styles.middle, style]}>
        <PdfFailed onRetry={() => setFailed(false)} />
      </View>
    );
  return (
    <View style={style}>
      <WebView
        source={{uri: Platform.OS === 'android' ? viewerAddress(source) : source}}
        startInLoadingState
        renderLoading={() => (
          <ActivityIndicator size="large" color={color.red_main} style={[StyleSheet.absoluteFill, styles.middle]} />
        )}
        onError={fail}
        onHttpError={fail}
        nestedScrollEnabled
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {justifyContent: 'center'},
  page: {backgroundColor: 'transparent'},
});
