import type {FormField} from '@/core/types/form';
import {form_work_driver} from '@/forms/jobs/job';

/**
 * Returns the form of a named driver. Its keys contain the driver's number, such as `driver1_name`. Each driver has a
 * separate list of birth years, such as `data_driver1_year`, limited to the driver's age range.
 */
export const driverForm = (driver: number | string): FormField[] =>
  JSON.parse(
    JSON.stringify(form_work_driver)
      .replace(/driver_/g, `driver${driver}_`)
      .replace(/data_year/g, `data_driver${driver}_year`),
  );
