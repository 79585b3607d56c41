import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {WorkList} from '@/components/lists/WorkList';
import type {useLoad} from '@/components/screen/useLoad';
import {route} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {LifePackageSet} from '@/core/records/life';
import {ModalInsuranceSum, type ModalInsuranceSumHandle} from '@/dialogs/modals/life/ModalInsuranceSum';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {form_sum_insured} from '@/forms/life/lifePackage';
import {asksForSum, boundTexts, isSumWithin, takesSum, withSum} from './chosenSum';
import {PackageCard} from './PackageCard';
import {RBlifeDetail, type RBlifeDetailHandle} from './RBlifeDetail';
import {SwipeBubble} from './SwipeBubble';

interface PackageListProps {
  packages: ReturnType<typeof useLoad<readonly LifePackageSet[]>>;
  /** Those that are shown, where it isn't all of them. */
  rows?: readonly LifePackageSet[];
  /** They are the best sellers, from the first one on. */
  isRanking?: boolean;
  /** Whether the field for the sum refuses what can't become one. */
  checksTyping?: boolean;
  /** Whether the note on a wrong sum goes with the next key stroke. */
  forgives?: boolean;
  /** Stands above the list. */
  children: ReactNode;
}

export const openPackage = (item: LifePackageSet, typedCustomer: TypedCustomer) =>
  route('LifePackageDetailScene', {item, header: 'ข้อมูลรายละเอียดชุดแพ็คเกจ', typedCustomer});

/** Packages to choose from. Of one without a sum insured the buyer first names theirs. */
export function PackageList({
  packages: {result = [], load, isLoading, hasFailed, message},
  rows = result,
  isRanking = false,
  checksTyping = true,
  forgives = false,
  children,
}: PackageListProps) {
  const typedCustomer = useTypedCustomer();
  const detail = useRef<RBlifeDetailHandle>(null);
  const sum = useRef<ModalInsuranceSumHandle>(null);
  const [bounds, setBounds] = useState<LifePackageSet['main']>({});
  const [isFail, setFail] = useState(false);
  const screen = useFormScreen(
    {sum_insured: ''},
    {
      onChange({value}, {sum_insured}) {
        const typed = String(value);
        // The sum may be left from a package with a higher bound: then it must be possible to delete it.
        const isDeleting = sum_insured.startsWith(typed);
        if (checksTyping && !isDeleting && !takesSum(typed, bounds)) return false;
        if (forgives) setFail(false);
      },
    },
  );

  const choose = (item: LifePackageSet) => {
    if (!asksForSum(item)) return openPackage(item, typedCustomer);
    setBounds(item.main);
    setFail(false);
    sum.current?.openModal(...boundTexts(item.main), item);
  };
  const submit = (item: LifePackageSet) => {
    const {sum_insured} = screen.getLatest();
    if (!isSumWithin(sum_insured, bounds)) return setFail(true);
    sum.current?.closeModal();
    openPackage(withSum(item, sum_insured), typedCustomer);
  };

  return (
    <View style={styles.screen}>
      {children}
      <View style={styles.screen}>
        <WorkList
          rows={rows}
          getKey={({set_package_name, main}) => `${main.company} ${set_package_name} ${main.name_package}`}
          renderRow={(item) => (
            <PackageCard
              item={item}
              rank={isRanking ? rows.indexOf(item) + 1 : undefined}
              onPress={() => choose(item)}
              onPressDetail={() => detail.current?.open(item)}
            />
          )}
          {...{isLoading, hasFailed, message}}
          onRefresh={load}
          emptyLabel="ไม่มีข้อมูลแพ็กเกจ"
        />
        {result.length > 0 && <SwipeBubble />}
      </View>
      <RBlifeDetail ref={detail} />
      <ModalInsuranceSum
        ref={sum}
        renderForm={() => <FormFields form={form_sum_insured} screen={screen} />}
        isFail={isFail}
        onSubmit={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
