import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {HeadLineChat} from '@/components/headers/HeadLineChat';
import {RenderMenuMain} from '@/components/rows/RenderMenuMain';
import {homeMenu} from '@/constants/menus/choice';
import {route} from '@/core/navigation/navigate';
import {openMenuItemScreen} from '@/core/navigation/openMenuItemScreen';
import {normalize} from '@/core/scaling';
import {type SessionStore, sessionStore} from '@/core/session/sessionStore';
import type {MenuItem} from '@/core/types/tables';

/** Whether the tiles of the user's menu have smaller icons and margins. */
export const hasCompactTiles = ({isKVX, isClient}: Pick<SessionStore, 'isKVX' | 'isClient'>) => !isKVX && !isClient;

interface HomeMenuProps {
  /** Whether the news has loaded. Until then, the menu shows the chat tile even to users without a group chat. */
  canHideChatTile: boolean;
  isUnderPinnedNews: boolean;
  openContacts: () => void;
}

/** The home screen's menu, which depends on the kind of user. Tele-sales staff (`isKVX`) see a heading above it. */
export const HomeMenu = observer(({canHideChatTile, isUnderPinnedNews, openContacts}: HomeMenuProps) => {
  const {isKVX} = sessionStore;
  const openTile = (item: MenuItem) => (item.routeName === 'Line' ? openContacts() : openMenuItemScreen(item));
  return (
    <>
      {isKVX && (
        <HeadLineChat
          title="เมนูหลัก"
          titleStyle={styles.title}
          viewStyle={{marginTop: normalize(isUnderPinnedNews ? -10 : 10), marginHorizontal: normalize(5)}}
          onPress={(link) => (link === 'Com' ? route('CalCom', {header: 'คำนวนค่าคอม'}) : openContacts())}
        />
      )}
      <View style={[styles.grid, !hasCompactTiles(sessionStore) && styles.largeTiles]}>
        {homeMenu(sessionStore, canHideChatTile).map((item, index) => (
          <View key={item.label ?? item.id} style={styles.cell}>
            <RenderMenuMain
              item={item}
              index={index}
              home={hasCompactTiles(sessionStore)}
              classicDesign={isKVX}
              onPress={() => openTile(item)}
            />
          </View>
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  title: {color: '#fff'},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  // Aligns large tiles with the news or the heading above them, as their margins are larger than those of compact tiles.
  largeTiles: {marginHorizontal: normalize(-5)},
  cell: {width: '50%', flexDirection: 'row'},
});
