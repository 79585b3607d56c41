import {type ComponentType, type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';

type Load<Props> = () => Promise<ComponentType<Props>>;
interface FailureProps {
  /** Closes what can't be shown. */
  onFail: () => void;
}

/** The code, once it has come. */
interface Source {
  load: Load<object>;
  loaded?: ComponentType;
}

function LazyCalendar({source, onFail, ...props}: FailureProps & {source: Source}) {
  /** Nothing as long as it is on its way, and null when it can't be had. */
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

/** A date field's calendar, whose code loads when it is opened. When it can't be loaded the next opening tries again. */
export const lazyCalendar = <Props extends object>(load: Load<Props>) => {
  const source: Source = {load: load as unknown as Load<object>};
  return (props: Props & FailureProps): ReactNode => <LazyCalendar {...props} source={source} />;
};

// In the middle of the field's box, which stands below its caption. In a dialog a press there closes that.
const styles = StyleSheet.create({
  waiting: {...StyleSheet.absoluteFill, pointerEvents: 'none', transform: [{translateY: normalize(12)}]},
});
