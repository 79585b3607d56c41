/** A picked brand, model year, series or sub-series. */
export interface CarPart {
  label: string;
  value: string | number;
  /** The logo of a brand. */
  icon?: string;
  /** The usage code that the server knows for a sub-series. */
  no_car?: string;
}

/** What has been picked so far, in the order of the steps: brand, year, series, sub-series. */
export type PickedParts = readonly CarPart[];

export const STEP_COUNT = 4;

/**
 * Takes what was picked at a step, counted from 1. Every later pick goes with it: none of them need exist for the new
 * one. The same part once more asks anew for what comes after it; only a whole car stays as it is.
 */
export const choosePart = (chosen: PickedParts, part: CarPart, step: number): PickedParts =>
  step === STEP_COUNT && chosen[step - 1]?.value === part.value ? chosen : [...chosen.slice(0, step - 1), part];

/** The picked car, as the requests and the summary rows name its parts. */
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
