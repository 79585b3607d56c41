import type {OpenRecord} from '@/core/types/records';

/** Some of a record's values, listed by name with blanks between them. One that gets another name is listed as "new=old". */
export const pick = (item: OpenRecord, names: string): OpenRecord =>
  Object.fromEntries(
    names.split(/\s+/).map((name) => {
      const [given, held = given] = name.split('=');
      return [given, item[held]];
    }),
  );
