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
  const container = useRef<ViewInstance>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let isUnmounted = false;
    let stop = () => {};
    Promise.all([import('lottie-web/build/player/lottie_light'), source()]).then(([{default: lottie}, animation]) => {
      if (isUnmounted) return;
      const player = lottie.loadAnimation({
        container: container.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: autoPlay,
        // Copied, because the player modifies the animation data.
        animationData: structuredClone(animation.default),
      });
      player.setSpeed(speed);
      player.addEventListener('complete', finish);
      stop = () => player.destroy();
    });
    return () => {
      isUnmounted = true;
      stop();
    };
  }, [source, loop, autoPlay, speed]);

  return <View ref={container} style={style} pointerEvents="none" />;
}
