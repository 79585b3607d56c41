import {useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {onDownloadFile} from '@/components/files/onDownloadFile';
import {Touchable} from '@/components/layout';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';
import {RBShared, type RBSharedHandle} from './RBShared';
import {shareQuotation} from './shareQuotation';

/** Shares the quotation with which the screen was opened and whose document lies on the server. */
export function ShareComponent() {
  const {item} = getParams({route: useRoute()});
  const formats = useRef<RBSharedHandle>(null);

  const share = (format: string) => {
    if (format === 'jpg') return formats.current?.openModal(item.quo_url);
    return onDownloadFile(item.quo_url, (path) => {
      if (path && path !== 'error') void shareQuotation('pdf', path, item.name);
    });
  };
  return (
    <>
      <Touchable aria-label="แชร์" onPress={() => formats.current?.open()}>
        <Glyph set="Ionicons" name="share-social" size={normalize(28)} color="#fff" />
      </Touchable>
      <RBShared ref={formats} fnCallback={share} />
    </>
  );
}
