import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {fontType, size} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';

const levels: Record<string, {name: string; badge?: number}> = {
  standard: {name: 'Standard'},
  platinum: {name: 'Platinum', badge: image.platinum},
  gold: {name: 'Gold', badge: image.gold},
  elite: {name: 'Elite', badge: image.elite},
};

/** A greeting with the member's level and name. */
export const WelcomeUser = observer(() => {
  const {user_level, fullname} = sessionStore;
  const level = levels[user_level];
  return (
    <Row justifyContent="space-between">
      <View style={styles.texts}>
        <Text style={styles.text}>ยินดีต้อนรับสมาชิก {level?.name}</Text>
        <Text style={styles.text}>คุณ {fullname}</Text>
      </View>
      {level?.badge && (
        <View style={styles.box}>
          <ImageComponent source={level.badge} style={styles.badge} />
        </View>
      )}
    </Row>
  );
});

const styles = StyleSheet.create({
  texts: {flex: 1},
  text: {fontFamily: fontType.bold, fontSize: size.s22, color: '#fff'},
  box: {
    padding: normalize(4),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#f1f1f1',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  badge: {width: normalize(60), height: normalize(60)},
});
