import type {ReactNode} from 'react';
import {StyleSheet, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {BackButton} from './BackButton';
import {barStyles, ICON_SIZE} from './barStyles';
import {HeaderBlank} from './HeaderBlank';

export interface HeaderTitleProps {
  title?: string;
  subtitle?: string;
  disabledBack?: boolean;
  rightComponent?: () => ReactNode;
  /** Called when the back button is pressed, instead of navigating back. */
  onPress?: () => void;
}

interface TitleBarProps extends Omit<HeaderTitleProps, 'onPress'> {
  onBack: () => void;
  iconSize?: number;
  /** Minimum width of the area with the back button. Has to match the right side, so that the title is centred. */
  sideWidth?: number;
  /** Colour of the back icon, title and subtitle. */
  tint?: string;
  titleStyle?: TextStyle;
  /** Rendered if there is no `rightComponent`, so that the title is centred. */
  rightSpacer?: ReactNode;
}

/** The content of a header: the back button, the centred title and `rightComponent`. */
export function TitleBar({
  title,
  subtitle,
  disabledBack,
  rightComponent,
  onBack,
  iconSize = ICON_SIZE,
  sideWidth = ICON_SIZE + normalize(8),
  tint = '#fff',
  titleStyle,
  rightSpacer = <HeaderBlank />,
}: TitleBarProps) {
  return (
    <>
      <View style={{zIndex: 1, minWidth: sideWidth}}>
        {!disabledBack && <BackButton onPress={() => onBack()} size={iconSize} tint={tint} />}
      </View>
      <View style={barStyles.titles}>
        <FitText role="heading" isBalanced numberOfLines={2} style={[barStyles.title, {color: tint}, titleStyle]}>
          {title}
        </FitText>
        {subtitle ? <FitText style={[styles.subtitle, {color: tint}]}>{subtitle}</FitText> : null}
      </View>
      {rightComponent?.() ?? rightSpacer}
    </>
  );
}

const styles = StyleSheet.create({
  subtitle: {marginTop: normalize(-6), fontSize: size.s18, textAlign: 'center'},
});
