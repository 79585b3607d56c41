import type {OpenRecord} from '@/core/types/records';

/** In which fields a work list searches. */
export interface SearchedFields {
  /** Numbers and plates, found in any letter case. */
  codes?: readonly string[];
  /** Names, found as they are written. */
  names?: readonly string[];
}

/** The jobs in which a text occurs; all of them for an empty text. */
export function searchJobs<T extends OpenRecord>(
  jobs: readonly T[],
  text: string,
  {codes = ['quo_num', 'number_car'], names = ['name']}: SearchedFields = {},
): readonly T[] {
  if (!text) return jobs;
  const code = text.toLowerCase();
  const read = (value: unknown) => (value ? String(value) : '');
  return jobs.filter(
    (job) =>
      codes.some((field) => read(job[field]).toLowerCase().includes(code)) ||
      names.some((field) => read(job[field]).includes(text)),
  );
}
