import type {FormField} from '@/core/types/form';
import {form_work_driver} from '@/forms/jobs/job';

/**
 * The form of one named driver. The answers have keys of their own ("driver1_name"), and so has the list of birth years,
 * which the screen cuts down to the driver's age band ("data_driver1_year").
 */
export const driverForm = (driver: number | string): FormField[] =>
  JSON.parse(
    JSON.stringify(form_work_driver)
      .replace(/driver_/g, `driver${driver}_`)
      .replace(/data_year/g, `data_driver${driver}_year`),
  );
