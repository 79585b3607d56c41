import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';

/**
 * Lets a phone's back key and a browser's back button lead to this screen, like the arrow in the header. Without a name
 * they go back as everywhere.
 */
export function useBackTo(routeName?: RouteName) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    if (!routeName) return;
    return navigation.addListener('beforeRemove', (event) => {
      // Other moves also take the screen away.
      if (event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      route(routeName);
    });
  }, [navigation, routeName]);
}
