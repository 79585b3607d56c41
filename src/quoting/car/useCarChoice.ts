import {useMemo, useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_NOCAR} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import {type CarPart, choosePart, type PickedParts, STEP_COUNT, toChosenCar} from './carChoice';

/**
 * Stores the car that the user selects in steps: brand, year, series and sub-series. The sub-series is only stored once
 * the car's usage code has been fetched.
 */
export function useCarChoice() {
  const [parts, setParts] = useState<PickedParts>([]);
  /** The sub-series whose usage code is being fetched. */
  const [pendingSubSeries, setPending] = useState<CarPart>();
  const startRequest = useLatestRequest();
  const car = useMemo(() => (parts.length === STEP_COUNT ? toChosenCar(parts) : undefined), [parts]);

  const addPart = (part: CarPart, step: number) => {
    animationSlide();
    setPending(undefined);
    setParts((before) => choosePart(before, part, step));
  };

  const pickPart = async (part: CarPart, step: number) => {
    // Called in every step, as a new brand, year or series makes a pending request for a usage code obsolete.
    const isLatest = startRequest();
    if (step < STEP_COUNT) return addPart(part, step);

    setPending(part);
    const [brand, year, series] = parts;
    const names = {brands: brand.label, series: series.label, sub_series: part.label, year: year.label};
    try {
      const {result} = await POST(GET_NOCAR, names);
      if (isLatest()) addPart({...part, no_car: String(result ?? '')}, step);
    } catch (failure) {
      if (!isLatest()) return;
      // The sub-series isn't stored if the request fails. The user has to select it again.
      setPending(undefined);
      openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  };

  return {parts, pendingSubSeries, car, pickPart};
}
