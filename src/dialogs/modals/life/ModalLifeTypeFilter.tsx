import {type Ref, useImperativeHandle} from 'react';
import {filter_life_sub} from '@/constants/menus/filters';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {useDialog} from '@/dialogs/frame/useDialog';
import {LifeTypeCarousel, PinkHint} from './LifeTypeCarousel';

export interface ModalLifeTypeFilterHandle {
  open(): void;
  closeModal(): void;
}

interface ModalLifeTypeFilterProps {
  ref?: Ref<ModalLifeTypeFilterHandle>;
  /** The type by which the packages are filtered. */
  type?: string;
  /**
   * Called with the selected type, or without an argument to show all types. Deselecting a type causes two calls: one
   * with the type, then one without an argument.
   */
  onChangeType: (type?: string) => void;
}

/** Dialog that filters life packages by type. It stays open after a selection, as the list updates at once. */
export function ModalLifeTypeFilter({ref, type, onChangeType}: ModalLifeTypeFilterProps) {
  const dialog = useDialog('ModalLifeTypeFilter');
  useImperativeHandle(ref, () => ({open: () => dialog.open(), closeModal: dialog.close}));

  const select = (index: number) => {
    const {value} = filter_life_sub[index];
    onChangeType(value);
    if (value === type) onChangeType();
  };
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard style={{minHeight: 0}}>
        <LifeTypeCarousel
          types={filter_life_sub}
          selectedIndex={filter_life_sub.findIndex(({value}) => value === type)}
          onSelect={select}
          onClose={dialog.close}
        />
        <PinkHint start="เลื่อน" text=" ซ้าย - ขวา เพื่อดูประเภทอื่นๆ" />
      </DialogCard>
    </DialogFrame>
  );
}
