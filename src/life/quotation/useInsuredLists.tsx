import {StyleSheet} from 'react-native';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoad} from '@/components/screen/useLoad';
import {GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {normalize} from '@/core/scaling';
import type {FieldOption} from '@/core/types/form';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import type {FieldChange} from '@/forms/fields/useFormScreen';

// Shared by the forms about the insured in `LifePackageDetailScene` and `LifeDetailScene`.

type List = readonly FieldOption[] | null;
type InsuredLists = Partial<Record<'data_title' | 'data_day' | 'data_month' | 'data_year', List>>;

/** Loads the option lists for the data of the insured. */
export function useInsuredLists(onLoaded: (lists: InsuredLists) => void) {
  const {isLoading, hasFailed, message, load} = useLoad(() => getShared(GET_DEFAULT_WORK1()), {
    onLoaded: ({data_title, data_day, data_month, data_year}) =>
      onLoaded({data_title: filterPersonTitles(data_title), data_day, data_month, data_year}),
  });
  return {
    /** An error message with a retry button if the lists couldn't be loaded. */
    notice: hasFailed && <LoadNotice message={message} onRetry={load} style={styles.notice} />,
    emptyMessage: isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : (message ?? 'โหลดข้อมูลไม่สำเร็จ'),
  };
}

/** Rejects a phone number that contains anything but digits. */
export const refuseLettersInPhoneNumber = ({field, value}: FieldChange) =>
  field.format === 'phone_number' && /\D/.test(String(value)) ? false : undefined;

const styles = StyleSheet.create({notice: {marginTop: normalize(12)}});
