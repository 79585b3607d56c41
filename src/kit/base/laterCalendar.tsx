import {type ComponentType, type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';

type Load<Props> = () => Promise<ComponentType<Props>>;
interface Closing {
  /** Closes what can't be shown. */
  onFail: () => void;
}

function LaterCalendar({load, onFail, ...props}: Closing & {load: Load<object>}) {
  /** Nothing as long as it is on its way, and null when it can't be had. */
  const [Calendar, setCalendar] = useState<ComponentType | null>();
  const fail = useEffectEvent(() => {
    setCalendar(null);
    onFail();
    openFlashMessage({type: 'warn', header: 'โหลดปฏิทินไม่สำเร็จ กรุณาลองใหม่อีกครั้ง'});
  });
  useEffect(() => {
    let isOpen = true;
    load().then(
      (loaded) => isOpen && setCalendar(() => loaded),
      () => isOpen && fail(),
    );
    return () => {
      isOpen = false;
    };
  }, [load]);
  if (Calendar === undefined) return <Spinner color={color.red_main} aria-label="กำลังโหลด" style={styles.waiting} />;
  return Calendar && <Calendar {...props} />;
}

/** A date field's calendar, whose code loads when it is opened. When it can't be loaded the next opening tries again. */
export const laterCalendar = <Props extends object>(load: Load<Props>) => {
  const loadAny = load as unknown as Load<object>;
  return (props: Props & Closing): ReactNode => <LaterCalendar {...props} load={loadAny} />;
};

// In the middle of the field's box, which stands below its caption.
const styles = StyleSheet.create({waiting: {...StyleSheet.absoluteFill, transform: [{translateY: normalize(12)}]}});
