/*
 * Shows the detail lines of one package in a sheet, which the parent opens through a ref by
 * passing the package.
 */
import type {Ref} from 'react';
import {Bullets, LifeSheet} from '@/components/sheets/LifeSheet';
import {useSheet} from '@/components/sheets/useSheet';
import type {LifePackageSet} from '@/core/records/life';
import type {SheetHandle} from '@/core/types/sheets';

export type RBlifeDetailHandle = SheetHandle<[item: LifePackageSet]>;

/** Sheet with the details of a package. */
export function RBlifeDetail({ref}: {ref?: Ref<RBlifeDetailHandle>}) {
  // The values are the arguments of open; item can be undefined, hence the optional chaining.
  const {visible, values, close} = useSheet(ref);
  const [item] = values;
  return (
    <LifeSheet visible={visible} onClose={close} title={item?.set_package_name}>
      <Bullets lines={item?.detail} />
    </LifeSheet>
  );
}
