import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {JobHead} from '@/components/rows/JobHead';
import {constantTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {withValue} from '@/core/lib/text/displayText';
import type {WaitItem} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';

interface RenderStatusProps {
  item: WaitItem;
  onPress: () => void;
  /** Tells a member that motor insurance has an app of its own. */
  b2cModel: () => void;
}

/** A card of the waiting list. */
export function RenderStatus({item, onPress, b2cModel}: RenderStatusProps) {
  const shown = item.prb === 'yeson' ? {...item, type_status: 'งานพรบ'} : item;
  const choose = () => ((item.type_insure ?? null) === null && sessionStore.isMember ? b2cModel() : onPress());
  return (
    <CardForm>
      <JobHead item={item}>
        <ButtonView title="เลือก" width="30%" onPress={choose} />
      </JobHead>
      <View style={styles.body}>
        {constantTypeIns(item.type_insure ?? '').map((row) => (
          <LabelRow key={row.label} item={withValue(row, shown)} />
        ))}
      </View>
    </CardForm>
  );
}

const styles = StyleSheet.create({body: {marginTop: normalize(10)}});
