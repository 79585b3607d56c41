import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {lucky_grid} from '@/constants/menus/profileGrids';
import type {GamePoints} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {RenderProfileLucky} from './RenderProfileLucky';

/** The user's remaining and used plays in the reward games. `lucky` is missing if the numbers aren't known. */
export const GamePlays = ({lucky}: {lucky?: GamePoints | null}) => (
  <Row alignItems="stretch" style={styles.row}>
    {lucky_grid.map((item) => (
      <RenderProfileLucky key={item.id} item={item} lucky={lucky} />
    ))}
  </Row>
);

const styles = StyleSheet.create({row: {gap: normalize(12)}});
