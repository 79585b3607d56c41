import {useEffect, useEffectEvent, useRef} from 'react';
import {View, type ViewInstance} from 'react-native';
import type {AnimationPlayerProps} from './animationTypes';

/** Plays an animation from `@/core/theme/animations`. */
export function AnimationPlayer({
  source,
  loop = false,
  autoPlay = true,
  speed = 1,
  style,
  onFinish,
}: AnimationPlayerProps) {
  const holder = useRef<ViewInstance>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let left = false;
    let stop = () => {};
    Promise.all([import('lottie-web/build/player/lottie_light'), source()]).then(([{default: lottie}, film]) => {
      if (left) return;
      const playing = lottie.loadAnimation({
        container: holder.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: autoPlay,
        // Copied, because the player modifies the animation data.
        animationData: structuredClone(film.default),
      });
      playing.setSpeed(speed);
      playing.addEventListener('complete', finish);
      stop = () => playing.destroy();
    });
    return () => {
      left = true;
      stop();
    };
  }, [source, loop, autoPlay, speed]);

  return <View ref={holder} style={style} pointerEvents="none" />;
}
