import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, type TextStyle, View} from 'react-native';
import {currentTime} from '@/core/clock';
import type {HolidayText} from '@/core/lib/dates/coverDates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {arrowKeyProps} from '@/platform/arrowKeyProps';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {ModalFrame} from '../ModalFrame';
import {calendarSize} from './calendarSize';
import {FooterCalendar} from './FooterCalendar';
import type {CalendarLook} from './look';
import {MonthPage} from './MonthPage';
import {type CalendarInput, useCalendar} from './useCalendar';
import {YearModal} from './YearModal';

export interface CalendarProps extends Omit<CalendarInput, 'checkDay'> {
  /** Whether the calendar is open. It doesn't close itself, so set this to `false` in `onConfirm` and `onCancel`. */
  isVisible: boolean;
  /** Days that start before `minDate` or after `maxDate` can't be selected. */
  minDate?: Date;
  maxDate?: Date;
  /** Called instead of `onCancel` for the back key and Escape. */
  onBackButtonPress?: () => void;
  /** Called instead of `onCancel` for a press on the backdrop. */
  onBackdropPress?: () => void;
  /** "th" or "en": the language of the weekdays and buttons. */
  language?: string;
  /** Dates without leading zeros, such as "2024-5-1". `holidayKeys` converts dates to this format. */
  holiday?: readonly string[];
  /** Whether the holidays are marked. */
  holidayMode?: boolean;
  /** Text below the date of a holiday. Default: "วันหยุด". */
  textHoliday?: string;
  /** The server's reason why today can't be selected. Displayed above the days. */
  over?: HolidayText;
}

interface ArrowProps {
  label: string;
  glyph: 'chevron-left' | 'chevron-right';
  color: string;
  onPress: () => void;
}

const Arrow = ({label, glyph, color, onPress}: ArrowProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({pressed}) => [styles.arrow, pressed && styles.faded]}
  >
    <Glyph set="Feather" name={glyph} size={calendarSize(24)} color={color} />
  </Pressable>
);

interface FootButtonProps {
  title: string;
  textStyle: TextStyle;
  disabled?: boolean;
  onPress: () => void;
}

const FootButton = ({title, textStyle, disabled = false, onPress}: FootButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [styles.button, (pressed || disabled) && styles.faded]}
  >
    <Text style={[styles.buttonText, textStyle]}>{title}</Text>
  </Pressable>
);

/** A dialog with a calendar, in which the user selects a day or a range of days. */
export function Calendar({
  look,
  checkDay,
  ...props
}: CalendarProps & Pick<CalendarInput, 'checkDay'> & {look: CalendarLook}) {
  const calendar = useCalendar({...props, checkDay});
  const [isYearShown, setYearShown] = useState(false);
  const {month, cancel} = calendar;
  const {isVisible, initialDate, over, language, onBackButtonPress = cancel, onBackdropPress = cancel} = props;
  const {colors, fontFamily} = look;
  const isThai = language === 'th';

  return (
    <ModalFrame
      visible={isVisible}
      onBackButtonPress={onBackButtonPress}
      onBackdropPress={onBackdropPress}
      onCovered={cancel}
      animation="zoom"
    >
      <View {...arrowKeyProps} style={[styles.card, {backgroundColor: colors.backgroundColor}]}>
        <View style={[styles.header, {backgroundColor: colors.headerColor}]}>
          <Arrow
            label="เดือนก่อนหน้า"
            glyph="chevron-left"
            color={colors.headerTextColor}
            onPress={() => calendar.step(-1)}
          />
          <Pressable
            role="button"
            onPress={() => setYearShown(true)}
            style={({pressed}) => [styles.title, pressed && styles.faded]}
          >
            <Text style={[styles.titleText, {fontFamily, color: colors.headerTextColor}]}>
              {`${getMonthInThailand(month.getMonth())} ${month.getFullYear()}`}
            </Text>
            <Glyph set="Feather" name="chevron-down" size={calendarSize(16)} color={colors.headerTextColor} />
          </Pressable>
          <Arrow
            label="เดือนถัดไป"
            glyph="chevron-right"
            color={colors.headerTextColor}
            onPress={() => calendar.step(1)}
          />
        </View>
        {/* Scrolls if the window is too low, such as on a phone in landscape orientation. */}
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.body}>
          {over && <FooterCalendar over={over} firstDate={initialDate ?? currentTime()} style={look.footer} />}
          <MonthPage {...props} calendar={calendar} look={look} />
        </ScrollView>
        <View style={styles.buttons}>
          <FootButton title={isThai ? 'ยกเลิก' : 'Cancel'} textStyle={{fontFamily, color: '#757575'}} onPress={cancel} />
          <FootButton
            title={isThai ? 'ตกลง' : 'OK'}
            textStyle={{fontFamily, color: colors.confirmButtonColor}}
            // Disabled until the server has checked the tapped day.
            disabled={calendar.pendingDay !== undefined}
            onPress={calendar.confirm}
          />
        </View>
      </View>
      <YearModal
        visible={isYearShown}
        year={month.getFullYear()}
        onClose={(year) => {
          setYearShown(false);
          calendar.showYear(year);
        }}
        colors={colors}
        fontFamily={fontFamily}
      />
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: {width: calendarSize(335), maxWidth: '100%', flexShrink: 1, borderRadius: calendarSize(16), overflow: 'hidden'},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: calendarSize(4)},
  arrow: {padding: calendarSize(10)},
  faded: {opacity: 0.5},
  title: {flexDirection: 'row', alignItems: 'center', gap: calendarSize(4), padding: calendarSize(6)},
  titleText: {fontSize: calendarSize(24)},
  body: {flexGrow: 0},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end', padding: calendarSize(8)},
  button: {minWidth: calendarSize(72), alignItems: 'center', padding: calendarSize(10)},
  buttonText: {fontSize: calendarSize(20)},
});
