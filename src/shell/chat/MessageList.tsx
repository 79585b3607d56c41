import {useEffect, useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {LoadFailed} from '@/components/lists/LoadFailed';
import type {ChatMessage} from '@/core/records/chat';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {MessageRow} from './MessageRow';
import {getMessageContext} from './messageRules';

interface MessageListProps {
  /** Newest first. */
  messages: readonly ChatMessage[];
  state: 'loading' | 'loaded' | 'failed';
  onRetry: () => void;
  /** Called with the URL of a pressed image. Pass a stable function, as a new one re-renders all rows. */
  onOpenPicture: (url: string) => void;
}

/** The messages of a chat group, with the newest at the bottom. */
export function MessageList({messages, state, onRetry, onOpenPicture}: MessageListProps) {
  const cuscode = sessionStore.cuscode ?? '';
  const placeholder = {
    loading: null,
    loaded: <Text style={styles.empty}>ยังไม่มีข้อความในกลุ่มนี้</Text>,
    failed: <LoadFailed onRetry={onRetry} />,
  };

  // Scrolls to a message that the user has just sent, in case they were reading further up.
  const list = useRef<FlatList<ChatMessage>>(null);
  const ownLatestId = messages[0]?.sendby === cuscode ? messages[0].messageId : undefined;
  useEffect(() => {
    if (ownLatestId) list.current?.scrollToOffset({offset: 0});
  }, [ownLatestId]);

  return (
    <FlatList
      ref={list}
      inverted
      data={messages}
      keyExtractor={({messageId, _id}) => String(messageId ?? _id)}
      renderItem={({item, index}) => (
        <MessageRow
          message={item}
          onOpenPicture={onOpenPicture}
          {...getMessageContext(item, messages[index + 1], cuscode)}
        />
      )}
      ListEmptyComponent={<View>{placeholder[state]}</View>}
      initialNumToRender={15}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingVertical: normalize(8)},
  empty: {...fontStyle.Regular16, marginTop: normalize(40), color: color.gray, textAlign: 'center'},
});
