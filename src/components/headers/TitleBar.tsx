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
  /** Takes the place of going back. */
  onPress?: () => void;
}

interface TitleBarProps extends Omit<HeaderTitleProps, 'onPress'> {
  onBack: () => void;
  iconSize?: number;
  /** The room of the back button, which equals that at the other end. */
  sideWidth?: number;
  /** Colour of chevron and texts. */
  tint?: string;
  titleStyle?: TextStyle;
  blank?: ReactNode;
}

/** The back button, the title in the middle and what stands at the right: the row that the title bars share. */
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
  blank = <HeaderBlank />,
}: TitleBarProps) {
  return (
    <>
      <View style={{zIndex: 1, minWidth: sideWidth}}>
        {!disabledBack && <BackButton onPress={() => onBack()} size={iconSize} tint={tint} />}
      </View>
      <View style={barStyles.titles}>
        <FitText role="heading" numberOfLines={2} style={[barStyles.title, {color: tint}, titleStyle]}>
          {title}
        </FitText>
        {subtitle ? <FitText style={[styles.subtitle, {color: tint}]}>{subtitle}</FitText> : null}
      </View>
      {rightComponent?.() ?? blank}
    </>
  );
}

const styles = StyleSheet.create({
  subtitle: {marginTop: normalize(-6), fontSize: size.s18, textAlign: 'center'},
});
