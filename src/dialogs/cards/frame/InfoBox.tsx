import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {cardStyles} from './cardStyles';

interface InfoBoxProps {
  caption: string;
  /** URL of the logo. */
  logo?: string;
  name?: string;
  /** Rendered below the name. */
  children: ReactNode;
}

/** A box with the logo and name of a car make or an insurer. */
export const InfoBox = ({caption, logo, name, children}: InfoBoxProps) => (
  <View style={styles.column}>
    <Text style={cardStyles.label_profile}>{caption}</Text>
    <View style={[cardStyles.content_info, styles.box]}>
      <ImageComponent source={{uri: logo}} style={styles.logo} />
      <FitText style={[cardStyles.text_company, styles.name]}>{name}</FitText>
      {children}
    </View>
  </View>
);

/** Two `InfoBox` elements side by side. */
export const InfoBoxes = ({children}: {children: ReactNode}) => (
  <Row alignItems="stretch" style={styles.pair}>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  pair: {gap: normalize(12)},
  column: {flex: 1, gap: normalize(4)},
  box: {flexGrow: 1, justifyContent: 'flex-start'},
  logo: {width: normalize(60), height: normalize(60)},
  name: {alignSelf: 'stretch'},
});
