/*
 * Shows the document at `settings.manualFile` with `PdfView` inside a scroll view.
 */
import {ScrollView} from 'react-native';
import {settings} from '@/core/config';
import {PdfView} from '@/platform/PdfView';

export default () => (
  <ScrollView>
    <PdfView source={settings.manualFile} />
  </ScrollView>
);
