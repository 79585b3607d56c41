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
  /** The chosen type. */
  type?: string;
  /** Of several calls in a row the last one counts. Without a value all types are wanted. */
  onChangeType: (type?: string) => void;
}

/** Chooses one of the package types of life insurance. It stays open: the list behind it follows. */
export function ModalLifeTypeFilter({ref, type, onChangeType}: ModalLifeTypeFilterProps) {
  const dialog = useDialog('ModalLifeTypeFilter');
  useImperativeHandle(ref, () => ({open: () => dialog.open(), closeModal: dialog.close}));

  const select = (position: number) => {
    const {value} = filter_life_sub[position];
    onChangeType(value);
    if (value === type) onChangeType();
  };
  return (
    <DialogFrame dialog={dialog}>
      <DialogCard style={{minHeight: 0}}>
        <LifeTypeCarousel
          types={filter_life_sub}
          chosen={filter_life_sub.findIndex(({value}) => value === type)}
          onSelect={select}
          onClose={dialog.close}
        />
        <PinkHint start="เลื่อน" text=" ซ้าย - ขวา เพื่อดูประเภทอื่นๆ" />
      </DialogCard>
    </DialogFrame>
  );
}
