/*
 * Adds a share button to a quotation screen, taking the quotation from the route's parameters. A
 * press opens the sheet with the formats, which calls `loadFile` with the selected one and shares
 * the file that it resolves to.
 */
import {useRoute} from '@react-navigation/native';
import {type ReactNode, useRef} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {downloadToDevice} from '@/components/files/onDownloadFile';
import {Touchable} from '@/components/layout';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';
import {type QuotationFile, RBShared, type RBSharedHandle} from './RBShared';

interface ShareComponentProps {
  style?: StyleProp<ViewStyle>;
  /** Rendered below the icon. */
  children?: ReactNode;
}

/** Button for sharing the current screen's life insurance quotation as a PDF, or saving it as an image. */
export function ShareComponent({style, children}: ShareComponentProps) {
  const {item} = getParams<'LifeQuotationScene'>({route: useRoute()});
  const formats = useRef<RBSharedHandle>(null);

  const loadFile = async (format: string): Promise<QuotationFile | undefined> => {
    // The entries are in the order of `shareQuotation`'s parameters, as the sheet spreads them
    // into that call.
    if (format === 'pdf') return ['pdf', await downloadToDevice(item.quo_url), item.name];
    // Any other format opens the document for saving as an image. The sheet then gets `undefined`
    // and shares nothing itself.
    formats.current?.openModal(item.quo_url);
    return undefined;
  };
  return (
    <>
      <Touchable aria-label="แชร์" onPress={() => formats.current?.open()} style={style}>
        <Glyph set="Ionicons" name="share-social" size={normalize(28)} color="#fff" />
        {children}
      </Touchable>
      <RBShared ref={formats} fnCallback={loadFile} />
    </>
  );
}
