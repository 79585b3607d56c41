import {filter_life_main_clean} from '@/constants/menus/filters';
import type {IconName} from '@/core/theme/icons';

export interface PackageType {
  label: string;
  icon?: IconName;
}

/** The label and icon for best sellers, which are displayed like a package type. */
export const BEST_SELLER = {label: 'แพ็กเกจขายดี', icon: 'bestseller'} as const;

/** The package type that is recommended to everyone. */
export const RECOMMENDED_TYPE = 'สุขภาพ';

export const getPackageType = (type: string): PackageType => ({
  label: type,
  icon: filter_life_main_clean.find(({label}) => label === type)?.icon,
});
