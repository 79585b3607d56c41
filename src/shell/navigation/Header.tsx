import {DrawerActions} from '@react-navigation/native';
import type {NativeStackHeaderProps} from '@react-navigation/native-stack';
import {HeaderDrawer} from '@/components/headers/HeaderDrawer';
import {HeaderStep} from '@/components/headers/HeaderStep';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeaderTitleIpad} from '@/components/headers/HeaderTitleIpad';
import {HeaderTitlePolicy} from '@/components/headers/HeaderTitlePolicy';
import {getParams, goBack} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {isTablet} from '@/core/scaling';
import {findLifeSteps} from './findLifeSteps';
import {getHeaderButtonRenderer, getHeaderSubtitle} from './headerExtras';
import {fillTitleTemplate, type ScreenRoute} from './routes';
import {returnToWaitingList} from './treeMoves';
import {useHasScreenBelow} from './useHasScreenBelow';

interface HeaderParams {
  header?: string;
  /** If the screen was opened from the notification list, `item` contains the title. */
  item?: {header?: string};
  backTo?: RouteName;
}

/** The header of a screen in a drawer navigator. */
export function Header({screen, navigation, route}: NativeStackHeaderProps & {screen: ScreenRoute}) {
  const params = getParams<HeaderParams>({route});
  const isSecond = useHasScreenBelow();
  const title = fillTitleTemplate(screen.title, params.header ?? params.item?.header);
  const onPress = screen.returnsToWaitingList ? returnToWaitingList : undefined;

  switch (screen.header) {
    case 'drawer':
      return (
        <HeaderDrawer
          navigation={{openDrawer: () => navigation.dispatch(DrawerActions.openDrawer())}}
          onBack={isSecond ? goBack : undefined}
          classicDesign
        />
      );
    case 'policy':
      return <HeaderTitlePolicy title={title} />;
    case 'step':
      return (
        <HeaderStep
          title={title}
          step={screen.step ?? 0}
          flow={findLifeSteps(screen.name)}
          backTo={screen.name === 'PaymentLifeScene' ? params.backTo : undefined}
          onPress={onPress}
        />
      );
    default: {
      const Bar = screen.header === 'titleTablet' && isTablet ? HeaderTitleIpad : HeaderTitle;
      return (
        <Bar
          title={title}
          subtitle={getHeaderSubtitle(screen.name)}
          onPress={onPress}
          rightComponent={getHeaderButtonRenderer(screen.name, {navigation, item: params})}
        />
      );
    }
  }
}
