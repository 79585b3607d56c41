import type {ReactNode} from 'react';
import {Image, type ImageStyle, type StyleProp, type TextStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import type {PickedFile} from '@/core/types/files';
import type {PictureSource} from '@/core/types/form';
import {Text} from '@/platform/Text';

interface PickedFileViewProps {
  value: unknown;
  /** Icon that is shown with the name of a PDF. */
  documentIcon: PictureSource;
  nameStyle: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Rendered while no file is attached. */
  children: ReactNode;
}

const square = (side: number) => ({width: normalize(side), height: normalize(side)});

/** Returns an attachment tile's label for screen readers, which also says whether a file is attached. */
export const attachmentLabel = (label = '', value?: unknown) => (value ? `${label} แนบแล้ว` : label);

/** The content of an attachment tile: the attached image, or the name of the attached PDF. */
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
