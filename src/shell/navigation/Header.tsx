import {DrawerActions} from '@react-navigation/native';
import type {NativeStackHeaderProps} from '@react-navigation/native-stack';
import {HeaderDrawer} from '@/components/headers/HeaderDrawer';
import {HeaderStep} from '@/components/headers/HeaderStep';
import {HeaderTitle} from '@/components/headers/HeaderTitle';
import {HeaderTitleIpad} from '@/components/headers/HeaderTitleIpad';
import {HeaderTitlePolicy} from '@/components/headers/HeaderTitlePolicy';
import {getParams, goBack} from '@/core/navigation/navigate';
import {isTablet} from '@/core/scaling';
import {rightSide, subtitle} from './headerExtras';
import {lifeSteps} from './lifeSteps';
import {type ScreenRoute, titleOf} from './routes';
import {toWaitingList} from './treeMoves';
import {useIsSecond} from './useIsSecond';

/** The bar above a screen of the tree. */
export function Header({screen, navigation, route}: NativeStackHeaderProps & {screen: ScreenRoute}) {
  const params = getParams({route});
  const isSecond = useIsSecond();
  // A notification brings the title among its data.
  const title = titleOf(screen.title, params.header ?? params.item?.header);
  const onPress = screen.backToWait ? toWaitingList : undefined;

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
          flow={lifeSteps(screen.name)}
          backTo={screen.name === 'PaymentLifeScene' ? params.backTo : undefined}
          onPress={onPress}
        />
      );
    default: {
      const Bar = screen.header === 'titleTablet' && isTablet ? HeaderTitleIpad : HeaderTitle;
      return (
        <Bar
          title={title}
          subtitle={subtitle(screen.name)}
          onPress={onPress}
          rightComponent={rightSide(screen.name, {navigation, item: params})}
        />
      );
    }
  }
}
