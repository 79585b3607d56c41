/*
 * Lays out the frame of a profile: a header, the person's name, code and picture pulled up over it
 * by a negative margin, and then the caller's cards. The person's data is read from the session
 * store, not from props, so the page rerenders by itself when it changes there. The caller
 * supplies the cards and, if needed, a rank, a badge and a floating bubble.
 */
import {DrawerActions} from '@react-navigation/native';
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {HeaderProfile} from '@/components/headers/HeaderProfile';
import {PADDING, Row} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';
import {useHasScreenBelow} from '../navigation/useHasScreenBelow';

/**
 * A level without an entry here gives `undefined`, and the page then shows no level picture.
 */
const levelPictures: Record<string, number> = {platinum: image.platinum, gold: image.gold, elite: image.elite};

interface ProfilePageProps extends Pick<ScreenProps, 'navigation'> {
  onLogout: () => void;
  /** Rendered after the user code. */
  rank?: string;
  /** Rendered below the user code. */
  badge?: ReactNode;
  /** A floating button that scrolls with the page. */
  bubble?: ReactNode;
  children: ReactNode;
}

/** The layout of a profile: the user's name and picture over the lower part of the header, and the cards below. */
export const ProfilePage = observer(({navigation, onLogout, rank, badge, bubble, children}: ProfilePageProps) => {
  // `useHasScreenBelow` is a hook called inside the JSX below, so this component must not return
  // before it. Without a screen below, the header gets no back handler; with one, the back button
  // takes the place of the menu button.
  const {profile_img, fullname, cuscode, agent_class, user_level} = sessionStore;
  return (
    <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
      <HeaderProfile
        navigation={{openDrawer: () => navigation.dispatch(DrawerActions.openDrawer())}}
        onBack={useHasScreenBelow() ? goBack : undefined}
        onPress={onLogout}
      />
      <View style={[styles.page, agent_class ? styles.underLowBar : styles.underBar]}>
        <Row style={styles.person}>
          <Portrait uri={profile_img} side={normalize(64)} style={styles.photo} />
          <View style={styles.names}>
            <Text style={styles.name} numberOfLines={1}>
              {fullname}
            </Text>
            <Text style={styles.code}>
              {cuscode}
              {rank}
            </Text>
            {badge}
          </View>
          {agent_class && levelPictures[user_level] && (
            <Image source={levelPictures[user_level]} style={styles.level} alt={user_level} />
          )}
        </Row>
        {children}
      </View>
      {bubble}
    </ScrollView>
  );
});

/**
 * Shared by the name and the code, which are both white and lie over the header.
 */
const SHADOW = {textShadowColor: 'rgba(0, 0, 0, 0.35)', textShadowOffset: {width: 0, height: 1}, textShadowRadius: 3};

/**
 * With `agent_class` set, the content moves up by 102 units, otherwise by 152. Both distances
 * depend on the height of the header, so a change there has to be repeated here.
 */
const styles = StyleSheet.create({
  page: {gap: normalize(12), padding: PADDING, paddingTop: 0, paddingBottom: normalize(40)},
  // The header is less tall for agents with the level platinum, gold or elite.
  underLowBar: {marginTop: -normalize(102)},
  underBar: {marginTop: -normalize(152)},
  person: {gap: normalize(12), marginBottom: normalize(4)},
  photo: {borderWidth: normalize(3), borderColor: '#fff'},
  names: {flex: 1},
  name: {...fontStyle.Bold22, ...SHADOW, color: '#fff'},
  code: {...fontStyle.Medium16, ...SHADOW, color: '#fff'},
  level: {width: normalize(60), height: normalize(60)},
});
