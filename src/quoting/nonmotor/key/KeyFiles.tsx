/*
 * Lists an insurer's documents, each with a button that opens its link. Without files the
 * component returns `false`, which React renders as nothing, so the heading disappears too. The
 * default covers only an undefined list, not `null`. Each row's key joins name and link, so two
 * documents with the same name stay distinct while their links differ.
 */
import {StyleSheet} from 'react-native';
import {AntButton} from '@/components/buttons/ButtonDownload';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Row} from '@/components/layout';
import type {KeyFile} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

/** Documents of the selected insurer, to download and fill in. */
export const KeyFiles = ({files = []}: {files?: readonly KeyFile[]}) =>
  files.length > 0 && (
    <CardForm>
      <HeadLine title="ไฟล์เอกสาร" />
      {files.map(({detail, partbill}) => (
        <Row key={`${detail} ${partbill}`} style={styles.row}>
          <Text style={styles.name}>{detail}</Text>
          <AntButton title="ดาวน์โหลด" onPress={() => openLink(partbill)} />
        </Row>
      ))}
    </CardForm>
  );

const styles = StyleSheet.create({
  row: {gap: normalize(12), marginTop: normalize(8)},
  name: {...fontStyle.Regular18, flex: 1, color: color.black},
});
