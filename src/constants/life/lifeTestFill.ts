import {settings} from '@/core/config';
import type {OpenRecord} from '@/core/types/records';

/** The same as `covidTestFill` for the life application, by its e-mail address. */
export function lifeTestFill(email: string): OpenRecord | null {
  if (__DEV__ && settings.lifeTestTrigger && email === settings.lifeTestTrigger) {
    const {LifeInfo} = require('./lifeTestData') as typeof import('./lifeTestData');
    return {...LifeInfo};
  }
  return null;
}
