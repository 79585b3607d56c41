import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {lucky_grid} from '@/constants/menus/profileGrids';
import type {GamePoints} from '@/core/records/account';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {hasGamesInProfile} from '@/core/session/who';
import {RenderProfileLucky} from './RenderProfileLucky';
import {Section} from './Section';

/**
 * The section with the user's unused and used points for the reward games. They show "-" if `lucky` is missing. Renders
 * nothing for users without games in their profile.
 */
export const GamePlays = observer(
  ({lucky}: {lucky?: GamePoints | null}) =>
    hasGamesInProfile(sessionStore) && (
      <Section title="เกมส์ลุ้นของรางวัล">
        <Row alignItems="stretch" style={styles.row}>
          {lucky_grid.map((item) => (
            <RenderProfileLucky key={item.id} item={item} lucky={lucky} />
          ))}
        </Row>
      </Section>
    ),
);

const styles = StyleSheet.create({row: {gap: normalize(12)}});
