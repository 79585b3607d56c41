import type {FormField} from '@/core/types/form';
import {form_work_driver} from '@/forms/jobs/job';

/**
 * Returns the form of a named driver. The driver's number is part of the keys of the answers (`driver1_name`) and of
 * the list of birth years (`data_driver1_year`), which the screen limits to the driver's age range.
 */
export const driverForm = (driver: number | string): FormField[] =>
  JSON.parse(
    JSON.stringify(form_work_driver)
      .replace(/driver_/g, `driver${driver}_`)
      .replace(/data_year/g, `data_driver${driver}_year`),
  );
