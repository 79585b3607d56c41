import {observer} from 'mobx-react-lite';
import {useEffect, useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import {openSalesContact} from '@/components/buttons/ButtonLine';
import {Pending} from '@/components/display/Pending';
import {Row, Touchable} from '@/components/layout';
import {useBusy} from '@/components/screen/useBusy';
import {getLineGroup} from '@/core/lib/account/salesContact';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {HeadLine, HeadType, type HeadTypeProps} from './HeadLine';

const LinePill = ({onPress}: {onPress: () => void}) => (
  <Touchable onPress={onPress} style={styles.line}>
    <Image source={require('@/resource/icons/line.png')} style={styles.logo} resizeMode="contain" />
    <Text style={styles.text}>ติดต่อเจ้าหน้าที่คูฟ</Text>
  </Touchable>
);

interface HeadLineChatProps extends HeadTypeProps {
  onPress?: (button: 'Com' | 'Line') => void;
}

/**
 * The heading above the home menu of tele-sales staff. Has buttons for opening the commission calculator and for
 * contacting the broker's staff.
 */
export const HeadLineChat = observer(({viewStyle, onPress, ...heading}: HeadLineChatProps) => {
  const {rank_type} = sessionStore;
  const hasCommission = !isCustomer(sessionStore) && Number(rank_type) !== 0 && Number(rank_type) !== 1;
  return (
    <Row justifyContent="space-between">
      <HeadLine {...heading} viewStyle={viewStyle} lineWidth="80%" />
      <Row style={[styles.pills, viewStyle]}>
        {hasCommission && (
          <Touchable onPress={() => onPress?.('Com')} style={styles.commission}>
            <Text style={styles.text}>คำนวนคอม</Text>
          </Touchable>
        )}
        <LinePill onPress={() => onPress?.('Line')} />
      </Row>
    </Row>
  );
});

/** Returns the URL of a salesperson's LINE contact (see `getLineGroup`), or an empty string until it has loaded. */
function useLineUrl(code: string) {
  const [link, setLink] = useState('');
  useEffect(() => {
    let isShown = true;
    const show = (url: string) => {
      if (isShown) setLink(url);
    };
    getLineGroup(code).then(show, () => {});
    return () => {
      isShown = false;
    };
  }, [code]);
  return link;
}

interface HeadLineChatSoonProps extends HeadTypeProps {
  /** Renders only the button, without the title above it and the "close" link below it. */
  shared?: boolean;
  onPress?: () => void;
}

/** A button that opens the LINE contact of the user's salesperson, or the website's contact page if none is known. */
export const HeadLineChat_Soon = observer(({shared, onPress, ...heading}: HeadLineChatSoonProps) => {
  const link = useLineUrl(sessionStore.kuv_sale);
  const {isBusy, run: fetchAndOpenContact} = useBusy(openSalesContact);
  return (
    <>
      {!shared && <HeadType {...heading} />}
      <Pending isPending={isBusy}>
        <LinePill onPress={() => (link ? openLink(link) : fetchAndOpenContact())} />
      </Pending>
      {!shared && (
        <Touchable onPress={() => onPress?.()}>
          <Text style={styles.close}>ปิด</Text>
        </Touchable>
      )}
    </>
  );
});

const PILL = {
  height: normalize(35),
  paddingVertical: 0,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: normalize(5),
} as const;

const styles = StyleSheet.create({
  pills: {gap: normalize(6)},
  commission: {...PILL, paddingHorizontal: normalize(8), backgroundColor: color.red_solf},
  line: {...PILL, flexDirection: 'row', gap: normalize(4), paddingRight: normalize(8), backgroundColor: color.line},
  logo: {width: normalize(35), height: normalize(35)},
  text: {fontSize: size.s18, color: '#fff'},
  close: {fontSize: size.s20, textAlign: 'center', textDecorationLine: 'underline'},
});
