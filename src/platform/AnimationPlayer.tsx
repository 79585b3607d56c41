import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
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
  const [animation, setAnimation] = useState<AnimationObject>();

  useEffect(() => {
    let isShown = true;
    source().then((file) => {
      if (isShown) setAnimation(file.default as AnimationObject);
    });
    return () => {
      isShown = false;
    };
  }, [source]);

  return (
    <View style={style} pointerEvents="none">
      {animation && (
        <LottieView
          source={animation}
          loop={loop}
          autoPlay={autoPlay}
          speed={speed}
          style={{flex: 1}}
          onAnimationFinish={(cancelled) => cancelled || onFinish?.()}
        />
      )}
    </View>
  );
}
