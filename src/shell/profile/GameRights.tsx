import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {lucky_grid} from '@/constants/menus/profileGrids';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import {RenderProfileLucky} from './RenderProfileLucky';

/** The rights to play that the user has left, and those that were used; nothing when they aren't known. */
export const GameRights = ({lucky}: {lucky?: OpenRecord | null}) => (
  <Row alignItems="stretch" style={styles.row}>
    {lucky_grid.map((item) => (
      <RenderProfileLucky key={item.id} item={item} lucky={lucky} />
    ))}
  </Row>
);

const styles = StyleSheet.create({row: {gap: normalize(12)}});
