import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/**
 * Lets a screen answer the way back: the arrow in the header, a phone's back key and a browser's back button. `answer`
 * tells whether the user stays for now. Other moves also take the screen away, and go on.
 */
export function useBackHandler(handleBack: () => boolean) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const onBack = useEffectEvent(handleBack);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type === 'GO_BACK' && onBack()) event.preventDefault();
      }),
    [navigation],
  );
}
