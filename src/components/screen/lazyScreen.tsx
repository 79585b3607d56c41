import {type ComponentType, useEffect, useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';
import {HomeButton} from './HomeButton';

const LoadingSpinner = () => (
  <View style={styles.screen}>
    <Spinner size="large" color={color.red_main} />
  </View>
);

/**
 * A hint for users of the website to reload the page if a retry fails, as an open page may need scripts that a
 * deployment has removed.
 */
const hint = Platform.OS === 'web' ? 'กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง\nหากยังไม่สำเร็จ กรุณาโหลดหน้าเว็บใหม่' : undefined;

type State = 'loading' | 'failed' | 'loaded';

export type LazyScreen<P> = ComponentType<P> & {
  /** Loads the screen in advance, so that it opens immediately. */
  preload: () => Promise<void>;
};

/**
 * Creates a screen whose code loads when it is first opened. If loading fails, the user can retry or leave with the
 * `HomeButton`.
 */
export function lazyScreen<P extends object>(
  load: () => Promise<{default: ComponentType<P>}>,
  Placeholder: ComponentType = LoadingSpinner,
): LazyScreen<P> {
  let Screen: ComponentType<P> | undefined;
  const preload = async () => {
    Screen ??= (await load()).default;
  };

  function LazyComponent(props: P) {
    const [state, setState] = useState<State>(Screen ? 'loaded' : 'loading');
    useEffect(() => {
      if (state !== 'loading') return;
      let isShown = true;
      const changeTo = (next: State) => () => {
        if (isShown) setState(next);
      };
      preload().then(changeTo('loaded'), changeTo('failed'));
      return () => {
        isShown = false;
      };
    }, [state]);

    if (Screen) return <Screen {...props} />;
    if (state !== 'failed') return <Placeholder />;
    return (
      <View style={styles.screen}>
        <LoadFailed onRetry={() => setState('loading')} hint={hint} />
        <HomeButton />
      </View>
    );
  }
  return Object.assign(LazyComponent, {preload});
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.bg},
});
