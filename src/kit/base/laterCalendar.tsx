import {type ComponentType, type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';

type Load<Props> = () => Promise<ComponentType<Props>>;
interface Closing {
  /** Closes what can't be shown. */
  onFail: () => void;
}

function LaterCalendar({load, onFail, ...props}: Closing & {load: Load<object>}) {
  const [Calendar, setCalendar] = useState<ComponentType | null>(null);
  const fail = useEffectEvent(() => {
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
  return Calendar && <Calendar {...props} />;
}

/** A date field's calendar, whose code loads when it is opened. When it can't be loaded the next opening tries again. */
export const laterCalendar = <Props extends object>(load: Load<Props>) => {
  const loadAny = load as unknown as Load<object>;
  return (props: Props & Closing): ReactNode => <LaterCalendar {...props} load={loadAny} />;
};
