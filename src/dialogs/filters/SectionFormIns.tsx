import {useRef} from 'react';
import {useLoad} from '@/components/screen/useLoad';
import {pickedOption} from '@/core/forms/pickedOption';
import {journeyRules} from '@/core/forms/serverRules';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {GET} from '@/core/net/request';
import {useReturnInSight} from '@/forms/fields/useReturnInSight';
import {useServerForm} from '@/forms/fields/useServerForm';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {SectionForm} from '@/kit/forms/SectionForm';
import {type PanelProps, PricePanel} from './PricePanel';
import {cleared, newDefaults, picked, searchOf, startOf} from './searchRecord';

/** Asks for the prices of a line whose questions come from the server. Only those on a journey have a handler. */
export function SectionFormIns({default: params, onChangeValue}: PanelProps) {
  const {flow, form, function_str, default_items} = params;
  const isJourney = flow === 'TRAVEL';
  const own = useRef({start: startOf(params)}).current;
  const screen = useServerForm(own.start, {
    ...(isJourney && journeyRules),
    anyLength: true,
    onPick: (field, option, values) => picked(field, pickedOption(field, option), values),
  });
  const load = useLoad(async () => {
    const known = {form, ...(isJourney && {function_str})};
    await screen.load(known, []);
    const answer = await GET(getServiceURL('defaultNon', flow) ?? '');
    if (answer.success) {
      own.start = {...own.start, ...newDefaults(answer.result, own.start)};
      const {function_str: handler = function_str, ...sent} = newDefaults(answer.result, screen.newest());
      await screen.load({...known, ...sent, ...(isJourney && {function_str: handler})}, []);
    }
    return answer;
  });

  const way = useWayToMissing(screen);
  useReturnInSight(screen, way);

  return (
    <PricePanel
      way={way}
      load={load}
      isReady={screen.isReady}
      onClear={() => screen.set(cleared(screen.newest(), own.start, default_items))}
      onSubmit={() => onChangeValue(searchOf(screen.newest()))}
    >
      <SectionForm {...screen.form} places={way.places} />
    </PricePanel>
  );
}
