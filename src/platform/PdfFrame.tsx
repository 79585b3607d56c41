import {useRef, useState} from 'react';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';
import {color} from '@/core/theme/color';
import {documentViewerUrl} from './documentViewerUrl';
import {openLink} from './openLink';
import {PdfError} from './PdfError';
import {Spinner} from './Spinner';

export interface PdfFrameProps {
  /** A web address. */
  source: string;
  /** Gives the frame its height. */
  style?: StyleProp<ViewStyle>;
}

/** A document of any length in a frame of its own, where it is scrolled and enlarged. Android's web view can't read one. */
export function PdfFrame({source, style}: PdfFrameProps) {
  const hasViewer = Platform.OS === 'android';
  const [isFailed, setFailed] = useState(false);
  const isShown = useRef(false);
  const fail = () => {
    isShown.current = false;
    setFailed(true);
  };
  /** Once the document is there, a link in it opens outside: nothing in here leads back. Android tells of no other frames. */
  const mayOpen = ({url, isTopFrame = true}: {url: string; isTopFrame?: boolean}) => {
    const isLink = isShown.current && isTopFrame;
    if (isLink) void openLink(url);
    return !isLink;
  };
  if (isFailed)
    return (
      <View style={[styles.middle, style]}>
        <PdfError onRetry={() => setFailed(false)} />
      </View>
    );
  return (
    <View style={style}>
      <WebView
        source={{uri: hasViewer ? documentViewerUrl(source) : source}}
        // A document needs no scripts, and a page that stands behind its address gets none.
        javaScriptEnabled={hasViewer}
        startInLoadingState
        renderLoading={() => (
          <Spinner size="large" color={color.red_main} style={[StyleSheet.absoluteFill, styles.middle]} />
        )}
        onLoad={() => {
          isShown.current = true;
        }}
        onShouldStartLoadWithRequest={mayOpen}
        onError={fail}
        onHttpError={fail}
        // A long document can take more memory than the device gives it.
        onRenderProcessGone={fail}
        onContentProcessDidTerminate={fail}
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
