import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {lucky_grid} from '@/constants/menus/profileGrids';
import type {GamePoints} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {RenderProfileLucky} from './RenderProfileLucky';

/** Tiles with the user's unused and used points for the reward games. They show "-" if `lucky` is missing. */
export const GamePlays = ({lucky}: {lucky?: GamePoints | null}) => (
  <Row alignItems="stretch" style={styles.row}>
    {lucky_grid.map((item) => (
      <RenderProfileLucky key={item.id} item={item} lucky={lucky} />
    ))}
  </Row>
);

const styles = StyleSheet.create({row: {gap: normalize(12)}});
