import {memo} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {LinkedText} from '@/components/display/LinkedText';
import {Touchable} from '@/components/layout';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {pickSafeUrl} from '@/core/lib/files';
import type {ChatMessage} from '@/core/records/chat';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import type {MessageContext} from './messageRules';
import {parseFileMessage} from './parseFileMessage';

interface MessageRowProps extends MessageContext {
  message: ChatMessage;
  onOpenPicture: (url: string) => void;
}

/**
 * A chat message, below the date if `day` is set. `isFirst` adds the sender's name and image, except to the user's own
 * messages.
 */
export const MessageRow = memo(({message, isOwn, isFirst, day, onOpenPicture}: MessageRowProps) => {
  const time = toDate(message.createdAt);
  const tint = isOwn ? styles.ownText : styles.otherText;
  const showsSender = isFirst && !isOwn;
  return (
    <View style={[styles.row, isFirst && styles.first]}>
      {day ? <Text style={styles.day}>{day}</Text> : null}
      {showsSender && <Text style={styles.name}>{message.user?.name}</Text>}
      <View style={[styles.line, isOwn && styles.ownLine]}>
        {!isOwn && <View style={styles.side}>{showsSender && <Avatar uri={message.user?.avatar} />}</View>}
        <View style={[styles.bubble, isOwn ? styles.ownBubble : styles.otherBubble]}>
          <Content message={message} isOwn={isOwn} onOpenPicture={onOpenPicture} />
          <View style={styles.foot}>
            <Text style={[styles.time, tint]}>{isOwn && Number(message.count) ? `อ่านแล้ว ${message.count}` : ''}</Text>
            <Text style={[styles.time, tint]}>{time && dateText(time, 'HH:mm')}</Text>
          </View>
        </View>
      </View>
    </View>
  );
});

const Avatar = ({uri}: {uri?: string}) =>
  uri ? (
    <Image source={{uri}} style={styles.avatar} />
  ) : (
    <View style={[styles.avatar, styles.nobody]}>
      <Glyph set="Ionicons" name="person" size={normalize(18)} color="#fff" />
    </View>
  );

function Content({message: {type, text = '', image}, isOwn, onOpenPicture}: Omit<MessageRowProps, 'isFirst' | 'day'>) {
  const tint = isOwn ? styles.ownText : styles.otherText;
  if (type === 'file') {
    const {url, name} = parseFileMessage(text);
    return (
      <Touchable
        role="link"
        aria-label={`เปิดไฟล์ ${name}`}
        onPress={() => openLink(pickSafeUrl(url))}
        style={styles.file}
      >
        <Glyph
          set="MaterialCommunityIcons"
          name="file-pdf-box"
          size={normalize(32)}
          color={isOwn ? '#fff' : color.red_main}
        />
        <Text style={[styles.text, styles.fileName, tint]}>{name}</Text>
      </Touchable>
    );
  }
  return (
    <>
      {image ? (
        <Touchable aria-label="ดูรูปภาพ" onPress={() => onOpenPicture(image)} style={styles.frame}>
          <Image source={{uri: image}} resizeMode="cover" style={styles.picture} />
        </Touchable>
      ) : null}
      {text ? (
        <LinkedText text={text} linkStyle={styles.link} style={[styles.text, tint, isOwn && styles.atRight]} />
      ) : null}
    </>
  );
}

const CORNER = normalize(16);
const AVATAR = normalize(32);
const PICTURE = normalize(210);

const styles = StyleSheet.create({
  row: {paddingHorizontal: normalize(12), paddingTop: normalize(4)},
  first: {paddingTop: normalize(12)},
  day: {
    ...fontStyle.Medium12,
    alignSelf: 'center',
    marginBottom: normalize(8),
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(2),
    borderRadius: normalize(12),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
    color: color.gray,
  },
  name: {...fontStyle.Medium12, marginLeft: AVATAR + normalize(12), marginBottom: normalize(2), color: color.gray},
  line: {flexDirection: 'row', paddingRight: normalize(44)},
  ownLine: {justifyContent: 'flex-end', paddingRight: 0, paddingLeft: normalize(60)},
  side: {width: AVATAR + normalize(8)},
  avatar: {width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2},
  nobody: {alignItems: 'center', justifyContent: 'center', backgroundColor: color.border},
  bubble: {
    flexShrink: 1,
    paddingTop: normalize(8),
    paddingBottom: normalize(4),
    paddingHorizontal: normalize(12),
    borderRadius: CORNER,
  },
  otherBubble: {borderTopLeftRadius: normalize(4), backgroundColor: '#fff'},
  ownBubble: {borderBottomRightRadius: normalize(4), backgroundColor: color.primary},
  text: {fontSize: size.s18, lineHeight: normalize(22)},
  ownText: {color: '#fff'},
  otherText: {color: color.gray_input},
  atRight: {textAlign: 'right'},
  link: {textDecorationLine: 'underline'},
  frame: {marginHorizontal: normalize(-8), marginTop: normalize(-4), paddingVertical: 0},
  picture: {width: PICTURE, height: PICTURE, borderRadius: normalize(12), backgroundColor: color.border_light},
  file: {flexDirection: 'row', alignItems: 'center', gap: normalize(8), paddingVertical: 0},
  fileName: {flexShrink: 1, textDecorationLine: 'underline'},
  foot: {flexDirection: 'row', justifyContent: 'space-between', gap: normalize(12), marginTop: normalize(2)},
  time: {fontFamily: fontType.regular, fontSize: normalize(13)},
});
