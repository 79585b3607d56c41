/*
 * Walks through the travel search form as a user would, choosing one radio option after another
 * from the default answers. At each new combination, exactly one group of questions must be shown.
 */
import './environment';
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {completeJourneyDefaults, completeJourneyPatch} from '@/core/forms/journey';
import {getFieldGroups} from '@/core/forms/sectionedForm';
import {isGroupShown} from '@/core/forms/visibility';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {searchForm} from './seed/forms/application';

test('the travel search has questions for all answers that a user can select one after the other', () => {
  const groups = getFieldGroups(searchForm('TRAVEL'));
  const seen = new Set<string>();
  const visit = (answers: ValueMap) => {
    const journey = [answers.travel_type, answers.traveler_type, answers.detail_type].join(' ');
    // Ends the recursion, as selecting the current value again leads back to the same combination.
    if (seen.has(journey)) return;
    seen.add(journey);
    const shown = groups.filter((group) => isGroupShown(group, answers));
    assert.equal(shown.length, 1, journey);
    // Only the single visible group is followed, so combinations that no user can reach aren't
    // tested.
    for (const {ref = '', type, data} of shown[0].form_input)
      if (type === 'RADIO')
        for (const {value, disabled} of data as FieldOption[])
          if (!disabled) visit({...answers, ...completeJourneyPatch(answers, {[ref]: value})});
  };
  visit(completeJourneyDefaults({}));
  // Guards against a walk that ends early and so checks too little.
  assert.equal(seen.size, 6);
});
