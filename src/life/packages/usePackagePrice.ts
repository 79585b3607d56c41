import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import type {LifePackageSet} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {fetchPremium} from './fetchPremium';
import {
  hasSamePersonAndPayPeriod,
  type InsuredAnswers,
  premiumRequest,
  type QuotedPackage,
  quotedPackage,
} from './premium';

/**
 * Fetches and stores the price of a package for the person to be insured.
 * @param values the current answers, to check whether the fetched price still applies to them
 */
export function usePackagePrice(props: ScreenProps, lifePackage: LifePackageSet, values: InsuredAnswers) {
  const {openFlashMessage} = props;
  const {isMember} = sessionStore;
  const request = useRequest(props, {latestWins: true});
  const [quote, setQuote] = useState<QuotedPackage>();
  const [errorMessage, setErrorMessage] = useState('');

  /** Fetches the price if all answers that it depends on are given. */
  const fetchPrice = async (answers: InsuredAnswers) => {
    const requestBody = premiumRequest(lifePackage, answers);
    if (!requestBody) return;
    setErrorMessage('');
    await request(
      () => fetchPremium(requestBody),
      (premium) => setQuote(quotedPackage(requestBody, premium, isMember)),
      {
        showFailure(header) {
          openFlashMessage({type: 'warn', header});
          setErrorMessage(header);
        },
      },
    );
  };

  const isCurrent =
    quote !== undefined && hasSamePersonAndPayPeriod(quote.request, premiumRequest(lifePackage, values));
  return {
    /** The most recently fetched price. Kept while a new one is fetched, and after a failure. */
    quote,
    /** Whether `quote` is the price for the current answers. */
    isCurrent,
    /** Error message of the last request for a price. Empty if it succeeded or if `quote` is current. */
    errorMessage: isCurrent ? '' : errorMessage,
    fetchPrice,
  };
}
