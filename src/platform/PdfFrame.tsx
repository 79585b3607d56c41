import {useRef, useState} from 'react';
import {Platform, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {WebView} from 'react-native-webview';
import {color} from '@/core/theme/color';
import {documentViewerUrl} from './documentViewerUrl';
import {openLink} from './openLink';
import {PdfError} from './PdfError';
import {Spinner} from './Spinner';

export interface PdfFrameProps {
  /** URL of the document. */
  source: string;
  /** Has to define the height of the frame. */
  style?: StyleProp<ViewStyle>;
}

/**
 * A frame in which a PDF of any length can be scrolled and zoomed. Android's web view can't display PDFs, so it loads
 * an online document viewer instead.
 */
export function PdfFrame({source, style}: PdfFrameProps) {
  const usesOnlineViewer = Platform.OS === 'android';
  const [isFailed, setFailed] = useState(false);
  const hasLoaded = useRef(false);
  const fail = () => {
    hasLoaded.current = false;
    setFailed(true);
  };
  /**
   * Whether the frame may open a URL. Once the document has loaded, opens its links outside the app instead, because
   * the frame has no back button. Android doesn't set `isTopFrame`, as it only reports URLs of the top frame.
   */
  const mayOpen = ({url, isTopFrame = true}: {url: string; isTopFrame?: boolean}) => {
    const isLink = hasLoaded.current && isTopFrame;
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
        source={{uri: usesOnlineViewer ? documentViewerUrl(source) : source}}
        // Only the document viewer needs JavaScript. If the URL leads to a web page instead of a document, that page
        // can't run any.
        javaScriptEnabled={usesOnlineViewer}
        startInLoadingState
        renderLoading={() => (
          <Spinner size="large" color={color.red_main} style={[StyleSheet.absoluteFill, styles.middle]} />
        )}
        onLoad={() => {
          hasLoaded.current = true;
        }}
        onShouldStartLoadWithRequest={mayOpen}
        onError={fail}
        onHttpError={fail}
        // The web view's process ends if a long document exceeds the available memory.
        onRenderProcessGone={fail}
        onContentProcessDidTerminate={fail}
        nestedScrollEnabled
        // Otherwise, the document would stop scrolling right after a swipe on iPhones.
        decelerationRate="normal"
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {justifyContent: 'center'},
  page: {backgroundColor: 'transparent'},
});
