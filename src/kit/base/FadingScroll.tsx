import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {scrollToFocusedField} from '@/platform/fieldVisibility';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {useKeyboardTop} from '@/platform/useKeyboardTop';

const FADE = ['rgba(255, 255, 255, 0)', '#fff'];
/** What is hidden by no more than this is read all the same. */
const IGNORED_OVERLAP = normalize(4);

/** The room that the content ends with, under which nothing more lies. */
function bottomPadding(style: ScrollViewProps['contentContainerStyle']) {
  const {paddingBottom, paddingVertical, padding} = StyleSheet.flatten(style) ?? {};
  return Number(paddingBottom ?? paddingVertical ?? padding ?? 0);
}

/** The part of a dialog, a sheet or a menu that scrolls when it doesn't fit. Its lower edge shows that more lies below. */
export function FadingScroll({
  ref,
  onContentSizeChange,
  onLayout,
  onScroll,
  ...props
}: ScrollViewProps & {ref?: Ref<ScrollViewInstance>}) {
  const page = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => page.current as ScrollViewInstance);
  const [hasMoreBelow, setHasMoreBelow] = useState(false);
  // Above a phone's keyboard there is little room, and the field in use lies at its end.
  const hasRoom = useKeyboardTop() === Number.POSITIVE_INFINITY;
  const layout = useRef({contentHeight: 0, height: 0, offset: 0});
  const updateLayout = (changes: Partial<typeof layout.current>) => {
    layout.current = {...layout.current, ...changes};
    const {contentHeight, height, offset} = layout.current;
    setHasMoreBelow(contentHeight - height - offset - bottomPadding(props.contentContainerStyle) > IGNORED_OVERLAP);
  };
  return (
    <View style={styles.part}>
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...props}
        style={[props.style, keepFocusAboveEdge]}
        ref={page}
        // With a longer pause phones don't tell where the page has stopped.
        scrollEventThrottle={16}
        onContentSizeChange={(width, contentHeight) => {
          updateLayout({contentHeight});
          onContentSizeChange?.(width, contentHeight);
        }}
        onLayout={(event) => {
          const {height} = event.nativeEvent.layout;
          // The keyboard takes its room from the dialog.
          if (height < layout.current.height && page.current) scrollToFocusedField(page.current);
          updateLayout({height});
          onLayout?.(event);
        }}
        onScroll={(event) => {
          updateLayout({offset: event.nativeEvent.contentOffset.y});
          onScroll?.(event);
        }}
      />
      {hasMoreBelow && hasRoom && (
        <Gradient testID="more-below" colors={FADE} locations={[0, 0.6]} to="bottom" style={styles.edge}>
          <Glyph set="Feather" name="chevron-down" size={normalize(20)} color={color.red_main} />
        </Gradient>
      )}
    </View>
  );
}

/** The `renderScrollComponent` of a list that shows the same. */
export const renderFadingScroll = (props: ScrollViewProps) => <FadingScroll {...props} />;

const EDGE = normalize(40);
/** A browser scrolls the field that gets the focus out from under the edge. */
const keepFocusAboveEdge = Platform.OS === 'web' && ({scrollPaddingBottom: EDGE} as ViewStyle);

const styles = StyleSheet.create({
  part: {flexGrow: 1, flexShrink: 1, alignSelf: 'stretch'},
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: EDGE,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
