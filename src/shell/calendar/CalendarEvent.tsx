/*
 * Loads the events and shows them in an agenda, or an error with a retry button if there is no
 * result. The loading state is passed on to the loading card of the screen wrapper. Pressing an
 * event travels from its card through `Agenda` back to this screen, which opens the details in a
 * modal.
 */
import {useCallback, useEffect, useRef} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {barStyles, useBarSize} from '@/components/headers/barStyles';
import {TitleBar} from '@/components/headers/TitleBar';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {goBack} from '@/core/navigation/navigate';
import {GET_CALENDAR_EVENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {CalendarEventItem} from '@/core/records/home';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {ModalEventDetail, type ModalEventDetailHandle} from '@/dialogs/modals/ModalEventDetail';
import {Agenda} from './Agenda';

/** The calendar of the broker's activities and meetings. */
const CalendarEvent = ({openLoading, closeLoading}: ScreenProps) => {
  const {result, isLoading, message, load} = useLoad(() => withListResult(GET(GET_CALENDAR_EVENT)));
  const detail = useRef<ModalEventDetailHandle>(null);
  // Stays the same function for the life of the screen, so that the memoized days and cards don't
  // re-render. It can do so because the modal is looked up in the ref only when an event is
  // pressed.
  const showDetail = useCallback((event: CalendarEventItem) => detail.current?.openModal(event), []);
  // Runs after the render, as opening or closing the card acts outside this component.
  useEffect(() => {
    if (isLoading) openLoading();
    else closeLoading();
  }, [isLoading, openLoading, closeLoading]);

  // `useBarSize` is a hook, so the bar must not be moved into a condition. An empty list of events
  // still counts as a result and shows the agenda with empty days.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={[barStyles.bar, useBarSize()]}>
        <TitleBar title="ปฏิทินกิจกรรม" onBack={() => goBack()} tint={color.gray} titleStyle={styles.title} />
      </View>
      {result ? (
        <Agenda events={result} onPress={showDetail} />
      ) : (
        !isLoading && <LoadFailed hint={message} onRetry={load} />
      )}
      <ModalEventDetail ref={detail} />
    </View>
  );
};

export default screenWrapper()(CalendarEvent);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#fff'},
  title: fontStyle.Bold20,
});
