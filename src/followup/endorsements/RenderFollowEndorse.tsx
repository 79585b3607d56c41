import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {JobHead} from '@/components/rows/JobHead';
import {memoRow} from '@/components/rows/memoRow';
import {form_follow_endorse} from '@/constants/followup/reports';
import {withValue} from '@/core/lib/text/displayText';
import {route} from '@/core/navigation/navigate';
import type {EndorseReportRow} from '@/core/records/followup';
import {normalize} from '@/core/scaling';

/** A job whose policy is to be changed, and how far the change has come. */
export const RenderFollowEndorse = memoRow(({item}: {item: EndorseReportRow}) => (
  <CardForm>
    <JobHead item={item} picture="document">
      <ButtonView title="ดูข้อมูล" width="30%" onPress={() => route('PreviewEndorse', {item})} />
    </JobHead>
    <View style={styles.body}>
      {form_follow_endorse.map((row) => (
        <LabelRow key={row.label} item={withValue(row, item)} />
      ))}
    </View>
  </CardForm>
));

const styles = StyleSheet.create({body: {marginTop: normalize(10)}});
