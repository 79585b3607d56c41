import {StyleSheet} from 'react-native';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoad} from '@/components/screen/useLoad';
import {GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {normalize} from '@/core/scaling';
import type {FieldOption} from '@/core/types/form';
import {titlesOfPersons} from '@/forms/fields/holderKinds';
import type {FieldChange} from '@/forms/fields/useFormScreen';

// What the forms about the insured have in common.

type List = readonly FieldOption[] | null;
type InsuredLists = Partial<Record<'data_title' | 'data_day' | 'data_month' | 'data_year', List>>;

/** Loads what can be chosen about the insured; the form stands there meanwhile. */
export function useInsuredLists(onLoaded: (lists: InsuredLists) => void) {
  const {isLoading, hasFailed, message, load} = useLoad(() => getShared(GET_DEFAULT_WORK1()), {
    onLoaded: ({data_title, data_day, data_month, data_year}) =>
      onLoaded({data_title: titlesOfPersons(data_title), data_day, data_month, data_year}),
  });
  return {
    /** Stands above the form when the lists didn't come. */
    notice: hasFailed && <LoadNotice message={message} onRetry={load} style={styles.notice} />,
    emptyMessage: isLoading ? 'กำลังโหลดข้อมูล กรุณารอสักครู่' : (message ?? 'โหลดข้อมูลไม่สำเร็จ'),
  };
}

/** A phone number takes digits only. */
export const refuseLettersInPhoneNumber = ({field, value}: FieldChange) =>
  field.format === 'phone_number' && /\D/.test(String(value)) ? false : undefined;

const styles = StyleSheet.create({notice: {marginTop: normalize(12)}});
