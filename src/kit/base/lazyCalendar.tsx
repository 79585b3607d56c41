import {type ComponentType, type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';

type Load<Props> = () => Promise<ComponentType<Props>>;
interface FailureProps {
  /** Called when the calendar can't be loaded, to close it. */
  onFail: () => void;
}

/** The function that loads the calendar's component, and the component once it has loaded. */
interface Source {
  load: Load<object>;
  loaded?: ComponentType;
}

function LazyCalendar({source, onFail, ...props}: FailureProps & {source: Source}) {
  /** `undefined` while the component is loading, `null` if that has failed. */
  const [Calendar, setCalendar] = useState<ComponentType | null | undefined>(() => source.loaded);
  const fail = useEffectEvent(() => {
    setCalendar(null);
    onFail();
    openFlashMessage({type: 'warn', header: 'โหลดปฏิทินไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  });
  useEffect(() => {
    if (source.loaded) return;
    let isOpen = true;
    const handleLoaded = (loaded: ComponentType) => {
      source.loaded = loaded;
      if (isOpen) setCalendar(() => loaded);
    };
    const handleFailure = () => {
      if (isOpen) fail();
    };
    source.load().then(handleLoaded, handleFailure);
    return () => {
      isOpen = false;
    };
  }, [source]);
  if (Calendar === undefined) return <Spinner color={color.red_main} aria-label="กำลังโหลด" style={styles.waiting} />;
  return Calendar && <Calendar {...props} />;
}

/**
 * Returns a calendar component whose code is only loaded when the calendar is first opened. If loading fails, it is
 * retried the next time.
 */
export const lazyCalendar = <Props extends object>(load: Load<Props>) => {
  const source: Source = {load: load as unknown as Load<object>};
  return (props: Props & FailureProps): ReactNode => <LazyCalendar {...props} source={source} />;
};

// `translateY` centres the spinner in the field's box, which is below the caption. If the spinner is in a dialog,
// `pointerEvents` lets the user press the backdrop behind it.
const styles = StyleSheet.create({
  waiting: {...StyleSheet.absoluteFill, pointerEvents: 'none', transform: [{translateY: normalize(12)}]},
});
