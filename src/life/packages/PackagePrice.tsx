import {StyleSheet, View} from 'react-native';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {sessionStore} from '@/core/session/sessionStore';
import {MemberPricePackage, PinkPricePackage} from './priceTables';
import type {usePackagePrice} from './usePackagePrice';

interface PackagePriceProps extends Pick<ReturnType<typeof usePackagePrice>, 'quote' | 'isCurrent' | 'problem'> {
  onRetry: () => Promise<unknown>;
}

/** The price of a package. Dimmed while it doesn't match the current answers. */
export function PackagePrice({quote, isCurrent, problem, onRetry}: PackagePriceProps) {
  const PriceTable = sessionStore.isMember ? MemberPricePackage : PinkPricePackage;
  return (
    <>
      {!!problem && <LoadNotice message={problem} onRetry={onRetry} />}
      {(quote || !problem) && (
        <View style={quote && !isCurrent && styles.outdated}>
          <PriceTable plan={quote?.plan} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({outdated: {opacity: 0.5}});
