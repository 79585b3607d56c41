/*
 * Builds the button cards of the profiles. The member's card has two fixed buttons, while the card
 * for agents and referrers makes its share buttons from a list whose entries say whether they are
 * shown. A button either opens a screen with `route` or calls an optional callback, so the sharing
 * itself is left to the parent. The second card takes its colours and some of its pictures from
 * the level and class in the session store.
 */
import {observer} from 'mobx-react-lite';
import {Image, StyleSheet, View} from 'react-native';
import {CardForm, Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {isSet} from '@/core/forms/given';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {ActionTile} from './ActionTile';
import type {Inviter} from './invitations';
import type {ProfileFigures} from './useFigures';

/**
 * `contain` fits the whole picture into the square of 36 units without cropping it.
 */
const Picture = ({source}: {source: number}) => <Image source={source} style={styles.picture} resizeMode="contain" />;

/** The buttons on a member's profile. */
export const CardProfileMember = ({item, onPress}: {item?: Inviter; onPress?: () => void}) => (
  <CardForm padding={4}>
    <Row alignItems="stretch">
      <ActionTile label="ข้อมูลส่วนตัว" onPress={() => route('EditProfile', {item})}>
        <Picture source={icon.cardNew} />
      </ActionTile>
      <View style={styles.divider} />
      <ActionTile label="แชร์ลิงค์สมัคร" onPress={() => onPress?.()}>
        <Picture source={icon.position} />
      </ActionTile>
    </Row>
  </CardForm>
);

const PINK = '#FFE0E0';
/**
 * Tile backgrounds by level, used for sellers only. A level without an entry leaves the background
 * `undefined`.
 */
const levelTints: Record<string, string> = {
  standard: PINK,
  platinum: '#EEEEEE',
  gold: '#FFF6E2',
  elite: '#FEEEEF',
};

interface CardProfileProps {
  /** The user's figures, with the flags that determine which share buttons are shown. */
  item: ProfileFigures & Inviter;
  /** Called when the user wants to see who recruited them. */
  onPress?: () => void;
  /**
   * Like the other callbacks, this one is optional: without it, a press does nothing.
   */
  onSharedWeb?: () => void;
  onSharedB2C?: () => void;
  /** Opens the dialog for sharing a sign-up link. With `shared`, the invited person becomes a referrer. */
  onSharedLink?: (shared?: 'shared') => void;
}

/**
 * `icon` is a key of `glyphs`, but with `agent_class` set, the same name also selects a picture
 * from the theme's icons, except for `export`. A new name therefore needs an entry in both tables.
 */
interface ShareButton {
  label: string;
  icon: keyof typeof glyphs;
  isShown: boolean;
  onPress: () => void;
}

/** The buttons on the profile of agents and referrers. */
export const CardProfile = observer(({item, onPress, onSharedWeb, onSharedB2C, onSharedLink}: CardProfileProps) => {
  const {type_agent, user_level, agent_class} = sessionStore;
  // A seller with the level gold gets '#FFF6E2'; a user whose `type_agent` isn't `sell` gets pink
  // whatever the level.
  const tint = {backgroundColor: type_agent === 'sell' ? levelTints[user_level] : PINK};
  // Two buttons are permanent and two depend on flags from the server. The flags go through
  // `isSet` because they can arrive as text: the string 'false' is truthy in a plain check, but
  // must hide the button.
  const shareButtons: readonly ShareButton[] = [
    {label: 'แชร์ลิงค์สมัครนายหน้า', icon: 'sharealt', isShown: true, onPress: () => onSharedLink?.()},
    {
      label: 'แชร์ลิงค์เว็บซื้อออนไลน์',
      icon: 'tagso',
      isShown: isSet(item.shared_web),
      onPress: () => onSharedWeb?.(),
    },
    {
      label: 'สมัครผู้แนะนำเผยแพร่',
      icon: 'sharealt',
      isShown: isSet(item.shared_ads),
      // The first button calls the same callback without an argument, so only this value tells the
      // parent which kind of invitation is meant.
      onPress: () => onSharedLink?.('shared'),
    },
    {label: 'แชร์ลิงค์ซื้อใช้เอง', icon: 'export', isShown: true, onPress: () => onSharedB2C?.()},
  ];

  // The labels below also serve as React keys, so no two share buttons may have the same label.
  return (
    <CardForm padding={10} viewStyle={styles.card}>
      <Row style={styles.gap}>
        <ActionTile label="ปรับระดับ" onPress={() => route('ChangeRank', {item})} style={tint}>
          <Picture source={icon.gold} />
        </ActionTile>
        <ActionTile label="ผู้แนะนำ" onPress={() => onPress?.()} style={tint}>
          <Picture source={agent_class ? icon.position_new : icon.position} />
        </ActionTile>
        <ActionTile label="ข้อมูลส่วนตัว" onPress={() => route('EditProfile')} style={tint}>
          <Picture source={agent_class ? icon.card_profile_new : icon.card_profile} />
        </ActionTile>
      </Row>
      <View style={styles.shares}>
        {shareButtons
          .filter(({isShown}) => isShown)
          .map(({label, icon: name, onPress: share}) => (
            <Touchable key={label} aria-label={label} onPress={share} style={[styles.share, tint]}>
              {agent_class && name !== 'export' ? (
                <Image source={icon[name]} style={styles.icon} resizeMode="contain" />
              ) : (
                <Glyph set="AntDesign" size={normalize(18)} {...glyphs[name]} />
              )}
              <FitText style={styles.label}>{label}</FitText>
            </Touchable>
          ))}
      </View>
    </CardForm>
  );
});

/**
 * Declared after the component that uses it. This works because the component reads it while
 * rendering, when the module has already been evaluated.
 */
const glyphs = {
  sharealt: {name: 'share-alt', color: color.red_main},
  tagso: {name: 'tag', color: color.red_main},
  export: {name: 'export', color: color.green},
} as const;

const GAP = normalize(8);

/**
 * A share button starts at 40% of the width, so two fit in a row and a third wraps. `flexGrow`
 * then widens them to fill the row, and a single button in the last row takes all of it.
 */
const styles = StyleSheet.create({
  picture: {width: normalize(36), height: normalize(36)},
  divider: {width: 1, marginVertical: normalize(8), backgroundColor: '#ececf1'},
  card: {gap: GAP},
  gap: {gap: GAP},
  shares: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP},
  share: {
    flexGrow: 1,
    flexBasis: '40%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(6),
    paddingHorizontal: normalize(8),
    borderRadius: BORDER_RADIUS,
  },
  icon: {width: normalize(18), height: normalize(18)},
  label: {...fontStyle.Bold14, flex: 1, color: color.gray_input},
});
