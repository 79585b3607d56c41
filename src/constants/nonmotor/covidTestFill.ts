import {settings} from '@/core/config';
import type {OpenRecord} from '@/core/types/records';

/**
 * Returns sample answers for the COVID application form if `firstName` is `settings.covidTestTrigger`, otherwise null.
 * Only works in development builds; release builds don't contain the data.
 */
export function covidTestFill(firstName: string): OpenRecord | null {
  if (__DEV__ && settings.covidTestTrigger && firstName === settings.covidTestTrigger) {
    const {covid_test_data} = require('./covidTestData') as typeof import('./covidTestData');
    return {...covid_test_data};
  }
  return null;
}
