/*
 * Runs one test per form exported by the catalogue, against the states that `formStates` builds
 * for it.
 */
import * as catalogue from '@/catalogue';
import {isGroupShown, isSectionShown} from '@/core/forms/visibility';
import type {FormDefinition} from '@/core/types/form';
import {formStates} from './formStates';

test.each(Object.entries(catalogue) as [string, FormDefinition][])(
  'the gallery shows every field group of the form %s in at least one state',
  (_, form) => {
    const states = formStates(form);
    // Keeps a group only if no single state shows both it and its section, so a failure lists the
    // missed groups.
    const hidden = form[0].section!.flatMap((section) =>
      section.section_form.filter(
        (group) => !states.some((state) => isSectionShown(section, state) && isGroupShown(group, state)),
      ),
    );
    expect(hidden).toEqual([]);
  },
);
