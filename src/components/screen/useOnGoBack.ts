import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/**
 * Lets a screen handle back navigation: the back button in the header, a phone's back key and the browser's back
 * button. `handleBack` returns whether to cancel the navigation. Other ways of leaving the screen aren't affected.
 */
export function useOnGoBack(handleBack: () => boolean) {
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
