import type {ReactNode, RefObject} from 'react';
import {type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {NextButton} from '@/components/buttons/NextButton';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {Row} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useBusy} from '@/components/screen/useBusy';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import {showWhyNotReady} from '@/forms/fields/useServerForm';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {useLowerInset} from '@/platform/useLowerInset';

/** Props of every search panel. */
export interface PanelProps {
  /** Parameters of the screen that contains the panel. */
  default: OpenRecord;
  /** Called with the search criteria, to request prices for them. */
  onChangeValue: (criteria: OpenRecord) => Promise<unknown>;
}

interface PricePanelProps {
  /** Ref for the scroll view around the fields. */
  scrollView: RefObject<ScrollViewInstance | null>;
  /** Scrolls to the first missing answer. Returns `false` if none is missing. */
  showMissing: () => boolean;
  /** State of the request for the fields' options. If it fails, the fields are still shown, below an error message. */
  load: {isLoading: boolean; hasFailed: boolean; message?: string; load: () => Promise<unknown>};
  /** Whether the form can be submitted. */
  isReady: boolean;
  onClear: () => void;
  onSubmit: () => Promise<unknown>;
  /** The form fields. */
  children: ReactNode;
}

/** Placeholders that are shown while the fields are loading. */
const LoadingFields = () => (
  <View role="progressbar" aria-label="กำลังโหลด" style={styles.fields}>
    {[0, 1, 2, 3].map((field) => (
      <SkeletonBox key={field} />
    ))}
  </View>
);

/** The fields of a price search, above the buttons that clear and submit them. */
export function PricePanel({scrollView, showMissing, load, isReady, onClear, onSubmit, children}: PricePanelProps) {
  const submit = useBusy(onSubmit);
  const isStarting = load.isLoading && !load.hasFailed;
  return (
    <View style={styles.panel}>
      <FadingScroll ref={scrollView} contentContainerStyle={styles.questions}>
        {load.hasFailed && <LoadNotice message={load.message} onRetry={load.load} style={styles.notice} />}
        {isStarting ? <LoadingFields /> : children}
      </FadingScroll>
      <Row style={[styles.buttons, {paddingBottom: normalize(10) + useLowerInset()}]}>
        <BunttonClear title="ล้าง" disabled={isStarting} onPress={onClear} touchStyle={styles.button} />
        <NextButton
          title="ตกลง"
          disabled={isStarting || submit.isBusy}
          isComplete={isStarting || isReady}
          onNext={() => submit.run()}
          showMissing={() => showMissing() || showWhyNotReady(true)}
          style={styles.button}
        />
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {flex: 1},
  questions: {paddingVertical: normalize(10)},
  notice: {marginBottom: normalize(10)},
  fields: {gap: normalize(24), paddingTop: normalize(16)},
  buttons: {gap: normalize(10), paddingTop: normalize(10)},
  button: {flex: 1},
});
