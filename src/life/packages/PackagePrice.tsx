/*
 * Shows a quoted plan in the price table for members or in the one for everyone else, with a retry
 * notice above it after an error.
 */
import {StyleSheet, View} from 'react-native';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {sessionStore} from '@/core/session/sessionStore';
import {MemberPricePackage, PinkPricePackage} from './priceTables';
import type {usePackagePrice} from './usePackagePrice';

interface PackagePriceProps extends Pick<ReturnType<typeof usePackagePrice>, 'quote' | 'isCurrent' | 'errorMessage'> {
  onRetry: () => Promise<unknown>;
}

/** The price of a package. Dimmed while it doesn't match the current answers. */
export function PackagePrice({quote, isCurrent, errorMessage, onRetry}: PackagePriceProps) {
  const PriceTable = sessionStore.isMember ? MemberPricePackage : PinkPricePackage;
  // An error without a quote shows only the notice, while an error after an earlier quote keeps
  // that price below it. With neither, the table is rendered without a plan.
  return (
    <>
      {!!errorMessage && <LoadNotice message={errorMessage} onRetry={onRetry} />}
      {(quote || !errorMessage) && (
        <View style={quote && !isCurrent && styles.outdated}>
          <PriceTable plan={quote?.plan} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({outdated: {opacity: 0.5}});
