import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {Tabbar} from '@/components/headers/Tabbar';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {tab_code, tab_code_member} from '@/constants/menus/tabLists';
import {getParams} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import {CodeList} from './CodeList';

const kinds = ['code_tran', 'code_new'] as const;

/** The user's price checks: one tab for code transfers, one for new cover. */
const Code = (props: ScreenProps) => {
  const [index, setIndex] = useState(getParams<'Code'>(props).flow === 'NEW' ? 1 : 0);
  // A list is mounted when its tab is first opened. It stays mounted and so keeps its state.
  const opened = useRef(new Set<number>()).current.add(index);
  return (
    <KeyboardComponent>
      <Tabbar index={index} item={sessionStore.isMember ? tab_code_member : tab_code} onPress={setIndex} />
      {kinds.map(
        (kind, position) =>
          opened.has(position) && (
            <View key={kind} style={position === index ? styles.page : styles.hidden}>
              <CodeList kind={kind} screen={props} />
            </View>
          ),
      )}
    </KeyboardComponent>
  );
};

export default screenWrapper()(Code);

const styles = StyleSheet.create({page: {flex: 1}, hidden: {display: 'none'}});
