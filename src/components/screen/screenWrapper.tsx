import {type NavigationProp, type ParamListBase, useRoute} from '@react-navigation/native';
import {type ComponentType, useCallback, useEffect, useRef, useState} from 'react';
import {StatusBar, StyleSheet, View, type ViewInstance} from 'react-native';
import {type FlashMessage, openFlashMessage} from '@/core/alert/dropDownHolder';
import {unpackParams} from '@/core/navigation/parcels';
import {shownRecordKey} from '@/core/navigation/shownRecord';
import {getVisitNumber} from '@/core/navigation/visits';
import {color} from '@/core/theme/color';
import {useScrollCleanup} from '@/platform/useScrollCleanup';
import {type AlreadyDone, AlreadyDoneDialog, type AlreadyDoneDialogHandle} from './AlreadyDoneDialog';
import {ErrorBoundary} from './ErrorBoundary';
import {LoadingCard} from './LoadingCard';
import {setAnalytics} from './setAnalytics';

/** Props that the navigation library passes to a screen. */
export interface RouteProps {
  navigation: NavigationProp<ParamListBase>;
  route: {key: string; name: string; params?: object};
}

/** Props that every wrapped screen receives in addition to its own. */
export interface ScreenProps extends RouteProps {
  isLoading: boolean;
  titleLoading: string;
  /** Shows the loading card. Without a title, the card asks the user to wait. */
  openLoading: (title?: string) => void;
  closeLoading: () => void;
  openFlashMessage: (message: FlashMessage) => void;
  /** Opens the `AlreadyDoneDialog`, for example if a job was already submitted from another device. */
  showAlreadyDone: (done: AlreadyDone) => void;
}

const DEFAULT_TITLE = 'กรุณารอสักครู่';

/**
 * Adds a loading card, an `AlreadyDoneDialog` and an error boundary to a screen, or to a large part of one. Also
 * reports the screen to the analytics service.
 *
 * To load the latest data, the screen is remounted when the user opens another record on it, or opens the same sale
 * again from another screen. Going back doesn't remount it.
 */
export const screenWrapper =
  () =>
  <P extends object>(Screen: ComponentType<P & ScreenProps>) => {
    type WrappedProps = Omit<P, keyof ScreenProps> & Partial<RouteProps>;

    function Wrapped(props: WrappedProps) {
      const route = useRoute();
      const view = useRef<ViewInstance>(null);
      useScrollCleanup(view);
      const [isLoading, setLoading] = useState(false);
      const [titleLoading, setTitle] = useState(DEFAULT_TITLE);

      const openLoading = useCallback((title = '') => {
        setTitle(title);
        setLoading(true);
      }, []);
      const closeLoading = useCallback(() => {
        setLoading(false);
        setTitle('');
      }, []);
      const alreadyDoneDialog = useRef<AlreadyDoneDialogHandle>(null);
      const showAlreadyDone = useCallback((done: AlreadyDone) => alreadyDoneDialog.current?.open(done), []);

      useEffect(() => {
        void setAnalytics(route.name);
      }, [route.name]);

      return (
        <View ref={view} style={styles.screen}>
          <StatusBar barStyle="light-content" />
          <ErrorBoundary>
            <Screen
              {...({route, ...props} as unknown as P & RouteProps)}
              isLoading={isLoading}
              titleLoading={titleLoading}
              openLoading={openLoading}
              closeLoading={closeLoading}
              openFlashMessage={openFlashMessage}
              showAlreadyDone={showAlreadyDone}
            />
          </ErrorBoundary>
          <LoadingCard visible={isLoading} title={titleLoading || DEFAULT_TITLE} />
          <AlreadyDoneDialog ref={alreadyDoneDialog} />
        </View>
      );
    }

    return function WrappedScreen(props: WrappedProps) {
      const {name, params = {}} = useRoute();
      return <Wrapped key={`${shownRecordKey(name, unpackParams(params))} ${getVisitNumber(params)}`} {...props} />;
    };
  };

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: color.bg}});
