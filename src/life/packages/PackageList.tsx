/*
 * Lists life packages as cards and leads the user from a card to the detail scene of its package.
 * A press opens a package with a sum insured directly; for the others the sum dialog comes first
 * and then hands the package to the same openPackage. The button for details opens a sheet in
 * place, through a ref. The caller owns loading and filtering: the state of the load goes straight
 * to the list, and rows can narrow what is shown.
 */
import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {WorkList} from '@/components/lists/WorkList';
import type {useLoad} from '@/components/screen/useLoad';
import {route} from '@/core/navigation/navigate';
import type {TypedCustomer} from '@/core/navigation/routes';
import type {LifePackageSet} from '@/core/records/life';
import {useTypedCustomer} from '@/forms/fields/useTypedCustomer';
import {PackageCard} from './PackageCard';
import {RBlifeDetail, type RBlifeDetailHandle} from './RBlifeDetail';
import {SwipeBubble} from './SwipeBubble';
import {needsSumInsured} from './sumInsured';
import {type SumDialogOptions, useSumDialog} from './useSumDialog';

interface PackageListProps extends Partial<SumDialogOptions> {
  /**
   * While result is undefined, the component works with an empty list.
   */
  packages: ReturnType<typeof useLoad<readonly LifePackageSet[]>>;
  /** The packages to show. Defaults to all. */
  rows?: readonly LifePackageSet[];
  /** Whether the packages are best sellers, in the order of their rank. */
  isRanking?: boolean;
  /** Rendered above the list. */
  children: ReactNode;
}

export const openPackage = (item: LifePackageSet, typedCustomer: TypedCustomer) =>
  route('LifePackageDetailScene', {item, header: 'ข้อมูลรายละเอียดชุดแพ็คเกจ', typedCustomer});

/** A list of packages to choose from. If a package has no sum insured, the user enters one before the package opens. */
export function PackageList({
  packages: {result = [], load, isLoading, hasFailed, message},
  rows = result,
  isRanking = false,
  refusesInvalidTyping = true,
  clearsErrorOnTyping = false,
  children,
}: PackageListProps) {
  const typedCustomer = useTypedCustomer();
  // Null until the sheet is mounted, hence the optional chaining in onPressDetail.
  const detail = useRef<RBlifeDetailHandle>(null);
  const sum = useSumDialog({refusesInvalidTyping, clearsErrorOnTyping}, (item) => openPackage(item, typedCustomer));

  // The rank is the position in rows, so the item at index 0 gets rank 1. The swipe hint depends
  // on result, not on rows, so it stays even when a filter leaves no rows.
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
              onPress={() => (needsSumInsured(item) ? sum.open(item) : openPackage(item, typedCustomer))}
              onPressDetail={() => detail.current?.open(item)}
            />
          )}
          isLoading={isLoading}
          hasFailed={hasFailed}
          message={message}
          onRefresh={load}
          emptyLabel="ไม่มีข้อมูลแพ็กเกจ"
        />
        {result.length > 0 && <SwipeBubble />}
      </View>
      <RBlifeDetail ref={detail} />
      {sum.dialog}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
});
