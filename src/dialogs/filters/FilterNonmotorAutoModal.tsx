import {type ComponentType, type Ref, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {LoadingCard} from '@/components/screen/LoadingCard';
import type {ComparedFlow, PriceFilterResult} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';
import {DialogFrame} from '../frame/DialogFrame';
import {styles} from '../frame/modalStyles';
import {type ModalHandle, useDialog} from '../frame/useDialog';
import {HomeIns, PAInsScene, TransIns} from './flatPanels';
import type {PanelProps} from './PricePanel';
import {SectionFormIns} from './SectionFormIns';
import {useFetchPlans} from './useFetchPlans';

/** Search panels by line of business. The heading of `SectionFormIns` comes from the server, with the form. */
const panels: Record<ComparedFlow, ComponentType<PanelProps>> = {
  HOME: HomeIns,
  PA: PAInsScene,
  TRANS: TransIns,
  TRAVEL: SectionFormIns,
  HEALTH: SectionFormIns,
  MISCELL: SectionFormIns,
};

interface FilterNonmotorAutoModalProps {
  /** Parameters of the comparison screen. */
  item: OpenRecord;
  /** Called with the plans that were found and the search criteria. The drawer closes afterwards. */
  fnCallback: (result: PriceFilterResult) => unknown;
  ref?: Ref<ModalHandle>;
}

/** Drawer for changing the search criteria of a non-motor price comparison. */
export function FilterNonmotorAutoModal({item, fnCallback, ref}: FilterNonmotorAutoModalProps) {
  const dialog = useDialog('FilterNonmotorAutoModal', ref);
  const [isBusy, setBusy] = useState(false);
  const search = useFetchPlans({openLoading: () => setBusy(true), closeLoading: () => setBusy(false)});
  const Panel = panels[item.flow as ComparedFlow];
  return (
    <DialogFrame dialog={dialog}>
      <View style={[styles.content_filter, ownStyles.drawer]}>
        {Panel !== SectionFormIns && <HeadLine title="กรุณากรอกข้อมูลเพิ่มเติม" />}
        {Panel && (
          <Panel
            default={item}
            onChangeValue={(criteria) =>
              search(criteria, async (result) => {
                await fnCallback(result);
                dialog.close();
              })
            }
          />
        )}
      </View>
      <LoadingCard visible={isBusy} title="กรุณารอสักครู่" />
    </DialogFrame>
  );
}

const ownStyles = StyleSheet.create({drawer: {width: '80%'}});
