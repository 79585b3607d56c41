import type {ReactNode} from 'react';
import {Image, type ImageStyle, type StyleProp, type TextStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import type {PickedFile} from '@/core/types/files';
import type {PictureSource} from '@/core/types/form';
import {Text} from '@/platform/Text';

interface PickedFileViewProps {
  value: unknown;
  /** Stands before the name of a document. */
  documentIcon: PictureSource;
  nameStyle: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Shown while no file is picked. */
  children: ReactNode;
}

const square = (side: number) => ({width: normalize(side), height: normalize(side)});

/** What a screen reader calls the tile with this label: it doesn't see the picture in it. */
export const attachmentLabel = (label = '', value?: unknown) => (value ? `${label} แนบแล้ว` : label);

/** What an attachment tile holds. */
export function PickedFileView({value, documentIcon, nameStyle, imageStyle, children}: PickedFileViewProps) {
  if (!value) return children;
  const {type, name, uri} = value as PickedFile;
  if (type !== 'application/pdf') return <Image source={{uri}} style={[square(70), imageStyle]} />;
  return (
    <>
      <Image source={documentIcon} style={square(25)} />
      <Text numberOfLines={2} style={nameStyle}>
        {name}
      </Text>
    </>
  );
}
