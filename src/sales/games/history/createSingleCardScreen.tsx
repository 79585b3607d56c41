import type {ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import type {Path} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {RefreshControl} from '@/platform/RefreshControl';

/** Creates a screen with a single card, which shows the server's response for `path`. */
export const createSingleCardScreen = <T,>(path: Path<T>, Card: ComponentType<{item?: T}>) =>
  screenWrapper()(() => {
    // Reloads on focus, as more prizes may have been won in the meantime.
    const {result, load, ...state} = useLoad(() => GET(path), {reloadOnFocus: true});
    const isKnown = result !== undefined || !(state.isLoading || state.hasFailed);
    return (
      <ContentScrollView
        refreshControl={<RefreshControl refreshing={state.isLoading} onRefresh={() => void load()} />}
        contentContainerStyle={styles.page}
      >
        {isKnown && state.hasFailed && <LoadNotice message={state.message} onRetry={load} />}
        {isKnown ? <Card item={result} /> : <LoadState {...state} onRetry={load} />}
      </ContentScrollView>
    );
  });

const styles = StyleSheet.create({page: {gap: normalize(12)}});
