import {type ReactNode, useRef, useState} from 'react';
import {
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import {HtmlText} from '@/components/display/HtmlText';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {ContentFoot, PADDING, Row, Touchable} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useLoad} from '@/components/screen/useLoad';
import {GET_POLICY} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {getReadingProgress} from './accountRules';

/** The state of the two consent checkboxes. The server returns strings such as "yes" instead of booleans. */
export interface ConsentAnswers {
  pdpa1?: boolean | string;
  pdpa2?: boolean | string;
}

const consentCheckboxes = [
  {ref: 'pdpa1', label: 'ยินยอมให้บริษัทเก็บข้อมูล'},
  {ref: 'pdpa2', label: 'ยินยอมตามเงื่อนไขในประกาศ'},
] as const;

interface ConsentProps {
  answers: ConsentAnswers;
  onChange: (answers: ConsentAnswers) => void;
  /** Renders the checkboxes in the footer, above the button, instead of below the terms and the privacy notice. */
  hasFixedBoxes?: boolean;
  /** The button in the footer. */
  children: ReactNode;
}

/**
 * The terms and the privacy notice with two checkboxes, which are ticked automatically when the user has scrolled to
 * the end.
 */
export function Consent({answers, onChange, hasFixedBoxes = false, children}: ConsentProps) {
  const {result: html, load, ...loading} = useLoad(() => GET(GET_POLICY));
  const [showsHint, setShowsHint] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const isAtEnd = useRef(false);

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, layoutMeasurement, contentSize} = nativeEvent;
    const reading = getReadingProgress(contentOffset.y, layoutMeasurement.height, contentSize.height);
    setShowsHint(reading.showsHint);
    // Ticks the checkboxes when the user reaches the end. Further scroll events there must not tick a checkbox that the
    // user has cleared.
    if (reading.isAtEnd && !isAtEnd.current) onChange({pdpa1: true, pdpa2: true});
    isAtEnd.current = reading.isAtEnd;
  };

  if (!html) return <LoadState {...loading} onRetry={load} />;
  const checkboxes = consentCheckboxes.map((item) => (
    <CheckboxCustom
      key={item.ref}
      item={item}
      value={Boolean(answers[item.ref])}
      onChangeText={(ref, value) => onChange({...answers, [ref]: value})}
    />
  ));
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <ScrollView
        ref={scrollView}
        style={styles.notice}
        // With a longer interval, phones may not report that the end has been reached.
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <Image source={require('@/resource/images/pdpa.png')} style={styles.banner} resizeMode="cover" />
        <View style={styles.text}>
          <HtmlText html={html} />
          {!hasFixedBoxes && checkboxes}
        </View>
      </ScrollView>
      {showsHint && (
        <View>
          <Row style={styles.hint} justifyContent="space-between">
            <Text style={styles.hintText}>เลื่อนลงด้านล่างเพื่อยอมรับเงื่อนไข</Text>
            <Touchable onPress={() => scrollView.current?.scrollToEnd({animated: true})}>
              <Text style={[styles.hintText, fontStyle.Bold16]}>ยืนยัน</Text>
            </Touchable>
          </Row>
        </View>
      )}
      <ContentFoot>
        {hasFixedBoxes && checkboxes}
        {children}
      </ContentFoot>
    </>
  );
}

const styles = StyleSheet.create({
  notice: {flex: 1, backgroundColor: '#fff'},
  banner: {width: '100%', height: normalize(130)},
  text: {padding: PADDING, paddingBottom: normalize(20)},
  hint: {
    position: 'absolute',
    bottom: normalize(8),
    left: PADDING,
    right: PADDING,
    padding: normalize(12),
    borderRadius: normalize(8),
    backgroundColor: color.gray,
  },
  hintText: {...fontStyle.Regular16, color: '#fff'},
});
