import {observer} from 'mobx-react-lite';
import {useRef, useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {CardBgWave} from '@/components/cards/CardCorner';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {insuranceMenu} from '@/constants/menus/productChoice';
import {getParams, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';
import {ModalContactLife, type ModalContactLifeHandle} from '@/dialogs/modals/ModalContactLife';
import {ModalLineContact, type ModalLineContactHandle} from '@/dialogs/modals/ModalLineContact';
import {ModalB2C, type ModalB2CHandle} from '@/dialogs/modals/motor/ModalB2C';
import {MenuGrid} from './MenuGrid';

/** The lines of insurance: to compare prices, or to key in an insurer's offer. */
const NonMotor = observer((props: ScreenProps) => {
  const {flow} = getParams<{flow?: string}>(props);
  const customerApp = useRef<ModalB2CHandle>(null);
  const staff = useRef<ModalLineContactHandle>(null);
  const licence = useRef<ModalContactLifeHandle>(null);
  const [page, setPage] = useState(0);

  const press = ({type, routeName = '', params}: MenuItem) => {
    if (!type) return route(routeName, params);
    (type === 'lock' ? licence : staff).current?.openModal();
  };

  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        onLayout={({nativeEvent}) => setPage(nativeEvent.layout.height)}
      >
        <CardBgWave>
          {/* The wave at the bottom lies behind the tiles, however many there are. */}
          <View style={[styles.content, {minHeight: page && page - normalize(5)}]}>
            <Image
              source={require('@/resource/images/wave.png')}
              style={[styles.wave, {height: page / 5}]}
              resizeMode="stretch"
            />
            <MenuGrid
              menu={insuranceMenu(flow, sessionStore)}
              onPress={press}
              b2cModel={() => customerApp.current?.openModal()}
            />
          </View>
        </CardBgWave>
      </ScrollView>
      <ModalB2C ref={customerApp} />
      <ModalLineContact ref={staff} />
      <ModalContactLife ref={licence} />
    </View>
  );
});

export default screenWrapper()(NonMotor);

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {paddingBottom: normalize(60)},
  wave: {position: 'absolute', bottom: 0, width: '100%'},
});
