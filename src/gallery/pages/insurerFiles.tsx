/*
 * Shows a card with an insurer's files, and two buttons that open the same sharing sheet in
 * different ways.
 */
import {useRef} from 'react';
import {ScrollView} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {settings} from '@/core/config';
import {RBShared, type RBSharedHandle} from '@/dialogs/share/RBShared';
import {picture} from '../picture';
import {routed} from '../routed';

/**
 * A configured document and a generated picture, so the card has two sources to show.
 */
const files = [settings.manualFile, picture('#698FF2', 600, 400)];

function Sample() {
  // Gives the buttons access to the sheet's two entry points: `open` takes nothing, while
  // `openModal` takes the file.
  const formats = useRef<RBSharedHandle>(null);
  return (
    <ScrollView contentContainerStyle={{padding: 16}}>
      <CardInsurerFiles files={files} shared />
      <ButtonMain title="แชร์เพื่อส่งต่อ" onPress={() => formats.current?.open()} />
      <ButtonMain title="ถ่ายรูปเอกสาร" onPress={() => formats.current?.openModal(settings.manualFile)} />
      <RBShared ref={formats} fnCallback={async () => {}} />
    </ScrollView>
  );
}

/** Documents attached by an insurer, and the sheet for sharing a document. */
export default routed(Sample);
