import {settings} from '@/core/config';
import type {OpenRecord} from '@/core/types/records';

/**
 * What the COVID application is filled with when the insured's first name is the build's trigger. Without a
 * trigger nothing is, and a release build doesn't even hold the data.
 */
export function covidTestFill(firstName: string): OpenRecord | null {
  if (__DEV__ && settings.covidTestTrigger && firstName === settings.covidTestTrigger) {
    const {covid_test_data} = require('./covidTestData') as typeof import('./covidTestData');
    return {...covid_test_data};
  }
  return null;
}
