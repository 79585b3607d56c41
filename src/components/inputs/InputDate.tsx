import {View} from 'react-native';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {verticalScale} from '@/core/scaling';
import {laterCalendar} from '@/kit/base/laterCalendar';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {memoField} from '@/kit/base/memoField';
import {useOpenings} from '@/kit/base/useOpenings';
import {Caption} from './Caption';
import {DateBox} from './DateBox';
import {type FieldProps, refOf} from './fieldProps';
import {look} from './look';

const PagedCalendar = laterCalendar(async () => (await import('@/components/pickers/PagedCalendar')).PagedCalendar);

/** A day out of the paged calendar. One tap picks it. */
export const InputDate = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => {
  const {label, isRequire, firstDate, lastDate, type_calendar, non} = item;
  const calendar = useOpenings();
  return (
    <View style={[look.field, containerStyle]}>
      <Caption label={label} isRequire={isRequire} />
      <DateBox item={item} value={value} onPress={calendar.open} />
      <ModalFrame
        visible={calendar.isOpen}
        onClose={calendar.close}
        onCovered={calendar.close}
        style={{paddingBottom: verticalScale(200)}}
      >
        <PagedCalendar
          type={type_calendar}
          firstDate={toDate(firstDate) ?? currentTime()}
          lastDate={toDate(lastDate) ?? currentTime()}
          value={toDate(value) ?? undefined}
          _ref={item.ref}
          non={non}
          onFail={calendar.close}
          onPress={(day: Date) => {
            calendar.close();
            onChangeText?.(refOf(item), day);
          }}
        />
      </ModalFrame>
    </View>
  );
});
