/*
 * Draws the portrait, name, rank and code that `CardMember` and `CardSaleDetail` share. All values
 * are optional, because the cards may know only part of the user.
 */
import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {PositionTag} from './PositionTag';

interface MemberHeadProps {
  name?: string;
  code?: string;
  /**
   * Accepts a number or a string, and goes to `PositionTag` as it is.
   */
  position?: number | string;
  /**
   * `null` and a missing value are both allowed; `Portrait` receives either unchanged.
   */
  profile_img?: string | null;
}

/** The top of a summary card, with the user to whom the figures belong. */
export const MemberHead = ({name, code, position, profile_img}: MemberHeadProps) => (
  <Row style={styles.head}>
    <Portrait uri={profile_img} side={normalize(60)} />
    <View style={styles.texts}>
      <FitText style={styles.name}>{name}</FitText>
      <Row justifyContent="flex-start" style={styles.codes}>
        <PositionTag position={position} />
        <Text style={styles.code}>{code}</Text>
      </Row>
    </View>
  </Row>
);

/**
 * `texts` takes the width left beside the portrait, which gives the name a limit to fit into. The
 * colours are white, so the head needs a dark background such as that of the summary cards.
 */
const styles = StyleSheet.create({
  head: {gap: normalize(12)},
  texts: {flex: 1, gap: normalize(4)},
  name: {...fontStyle.Bold20, color: '#fff'},
  codes: {gap: normalize(8)},
  code: {...fontStyle.Medium16, color: '#fff'},
});
