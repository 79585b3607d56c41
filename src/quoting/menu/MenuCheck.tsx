import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentScrollView} from '@/components/layout';
import type {RouteProps} from '@/components/screen/screenWrapper';
import {btn_check, btn_check_prb} from '@/constants/menus/checkButtons';
import {getParams, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';

/** A menu for motor quotations, for example to compare prices or to enter a quotation manually. */
export default function MenuCheck(props: Partial<RouteProps>) {
  const params = getParams<'MenuCheck'>(props);
  return (
    <ContentScrollView contentContainerStyle={{gap: normalize(8)}}>
      {(params.flow ? btn_check_prb : btn_check).map(({id, title, routeName}) => (
        <ButtonMain key={id} title={title} onPress={() => route(routeName, params)} />
      ))}
    </ContentScrollView>
  );
}
