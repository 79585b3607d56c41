import {settings} from '@/core/config';
import type {OpenRecord} from '@/core/types/records';

/**
 * Returns sample answers for the life insurance application form if `email` is `settings.lifeTestTrigger`, otherwise
 * null. Only works in development builds; release builds don't contain the data.
 */
export function lifeTestFill(email: string): OpenRecord | null {
  if (__DEV__ && settings.lifeTestTrigger && email === settings.lifeTestTrigger) {
    const {LifeInfo} = require('./lifeTestData') as typeof import('./lifeTestData');
    return {...LifeInfo};
  }
  return null;
}
