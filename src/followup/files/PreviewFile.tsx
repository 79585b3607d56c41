/*
 * Shows the file passed as the route parameter `item` and opens its URL outside the preview on
 * request. The file type derived from the URL selects the view: a PDF goes to PdfFrame, and
 * everything else is treated as a picture. For example, a name ending in .pdf.jpg is shown as a
 * picture.
 */
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Blank} from '@/components/display/Blank';
import {Picture} from '@/components/display/Picture';
import {HeadLineFile} from '@/components/headers/headLines';
import {CardForm, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {fileType} from '@/core/lib/files';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {PdfFrame} from '@/platform/PdfFrame';

/** A preview of a campaign file, with a download button. */
const PreviewFile = (props: ScreenProps) => {
  const {campaign_name, file1} = getParams<'PreviewFile'>(props).item;
  // A file without a URL still opens this screen, but its download button is disabled.
  const url = file1 ?? '';
  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      <CardForm>
        <HeadLineFile title={campaign_name} titleStyle={styles.title} />
        {fileType(url) === 'pdf' ? (
          <PdfFrame source={url} style={styles.file} />
        ) : (
          <View style={[styles.file, styles.picture]}>
            <Picture uri={url} label={campaign_name} />
          </View>
        )}
      </CardForm>
      <ButtonMain title="ดาวน์โหลดเอกสาร" icon="download" disabled={!url} onPress={() => openLink(url)} />
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(PreviewFile);

/**
 * `file` applies to both the PDF and the picture, so the card has the same preview height for
 * either. `picture` only centers the image within it.
 */
const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  title: {fontSize: size.s16},
  file: {height: normalize(500), marginTop: normalize(10)},
  picture: {justifyContent: 'center'},
});
