import {View} from 'react-native';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {verticalScale} from '@/core/scaling';
import {lazyCalendar} from '@/kit/base/lazyCalendar';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {memoField} from '@/kit/base/memoField';
import {useLazyDialog} from '@/kit/base/useLazyDialog';
import {Caption} from './Caption';
import {DateBox} from './DateBox';
import {answerKey, type FieldProps} from './fieldProps';
import {inputStyles} from './inputStyles';

const PagedCalendar = lazyCalendar(async () => (await import('@/components/pickers/PagedCalendar')).PagedCalendar);

/** A date field with a calendar. Tapping a day selects it and closes the calendar. */
export const InputDate = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => {
  const {label, isRequire, firstDate, lastDate, type_calendar, non} = item;
  const calendar = useLazyDialog();
  return (
    <View style={[inputStyles.field, containerStyle]}>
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
            onChangeText?.(answerKey(item), day);
          }}
        />
      </ModalFrame>
    </View>
  );
});
