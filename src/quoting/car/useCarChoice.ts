import {useMemo, useState} from 'react';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_NOCAR} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import {type CarPart, choosePart, type PickedParts, STEP_COUNT, toChosenCar} from './carChoice';

/** The car that the user picks part by part. Before the last part is taken, the server is asked for its usage code. */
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
    // Also for the first steps, after which the code of an earlier sub-series isn't wanted any more.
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
      // Empties the field, so that the user can try again.
      setPending(undefined);
      openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  };

  return {parts, pendingSubSeries, car, pickPart};
}
