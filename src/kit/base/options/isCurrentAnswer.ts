import type {FieldOption} from '@/core/types/form';

/** Whether an option is the current answer. Screens store the option's value, its label or the option itself. */
export const isCurrentAnswer = (option: FieldOption, answer: unknown, keys: readonly string[]) =>
  option === answer ||
  (!!answer && Object(answer) !== answer && keys.some((key) => String(option[key] ?? '') === String(answer)));
