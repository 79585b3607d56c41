/** A selected brand, model year, series or sub-series. */
export interface CarPart {
  label: string;
  value: string | number;
  /** URL of the logo, for brands. */
  icon?: string;
  /** Usage code of the car, for sub-series. */
  no_car?: string;
}

/** The parts selected so far, in the order of the steps: brand, year, series, sub-series. */
export type PickedParts = readonly CarPart[];

export const STEP_COUNT = 4;

/**
 * Returns the selected parts after the user has selected `part` in a step (counted from 1). Parts of later steps are
 * removed, as their options depend on `part`.
 */
export const choosePart = (chosen: PickedParts, part: CarPart, step: number): PickedParts =>
  step === STEP_COUNT && chosen[step - 1]?.value === part.value ? chosen : [...chosen.slice(0, step - 1), part];

/** Combines the selected parts into one record, for the summary rows and the requests. */
export const toChosenCar = ([brand, year, serie, subserie]: PickedParts) => ({
  brand: brand.value,
  brand_text: brand.label,
  icon: brand.icon,
  year: year.value,
  year_text: String(year.label),
  serie: serie.value,
  serie_text: serie.label,
  subserie: subserie.value,
  subserie_text: subserie.label,
  no_car: subserie.no_car ?? '',
});

export type ChosenCar = ReturnType<typeof toChosenCar>;
