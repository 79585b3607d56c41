/*
 * Checks how an address and its option lists follow from a sequence of inputs. `after` replays the
 * inputs through `applicationPatch` as a form would, and `shown` reads back the four address parts
 * and the offered districts and sub-districts. The table-driven test covers a single address, and
 * the last test covers two addresses in the same answers.
 */
import {postalTable, twoProvinces} from '@test/postalTable';
import type {OpenRecord} from '@/core/types/records';
import {findDistrictOrSubdistrictOptions, resetPlaceListsPatch} from './applicationAddress';
import {applicationPatch} from './applicationAnswers';

// Postcode 10002 belongs to both provinces, as 83000 does to Phang Nga and Phuket.
const table = [...twoProvinces, ...postalTable(['ข', 'ชายแดน', 'ริมน้ำ', '10002'])];
const empty: OpenRecord = {};

/** Returns an address after the given inputs, with the districts and sub-districts that it offers. */
function after(start: OpenRecord, prefix: string, ...steps: [part: string, value: string][]) {
  // Each step passes the answers from before the input, because the patch compares the new value
  // with the stored one to notice that a province was selected again. The patch is spread last, so
  // its values win over the typed one.
  let answers = start;
  for (const [part, value] of steps)
    answers = {
      ...answers,
      [prefix + part]: value,
      ...applicationPatch({ref: prefix + part, value, field: {}}, answers, table),
    };
  return {answers, ...shown(answers, prefix)};
}
const shown = (answers: OpenRecord, prefix: string) => ({
  address: ['province', 'amphoe', 'district', 'zipcode'].map((part) => answers[prefix + part]),
  offers: ['amphoe', 'district'].map((part) =>
    findDistrictOrSubdistrictOptions(answers, table, prefix + part)
      ?.map(({label}) => label)
      .join(' '),
  ),
});

// Each row holds a name, the inputs, the expected address and the expected offers, districts
// first. For example, 10002 followed by province ข leaves the rows of ข. The one with postcode
// 10002 is preferred over the first, so ชายแดน is selected instead of เมือง, and only its
// sub-district ริมน้ำ is offered.
test.each<[string, [string, string][], string[], string[]]>([
  [
    'a postcode offers the places that it covers',
    [['zipcode', '10002']],
    ['ก', 'เมือง', 'บางนา', '10002'],
    ['เมือง สวน ชายแดน', 'บางนา'],
  ],
  ['an incomplete or unknown postcode changes nothing', [['zipcode', '1000']], ['', '', '', '1000'], ['', '']],
  [
    'a province fills in its first district, sub-district and postcode',
    [['province', 'ข']],
    ['ข', 'เมือง', 'ท่าใหม่', '20001'],
    ['เมือง ชายแดน', 'ท่าใหม่ ในเมือง'],
  ],
  [
    'a district and a sub-district are looked up in the selected province',
    [
      ['province', 'ข'],
      ['amphoe', 'เมือง'],
      ['district', 'ในเมือง'],
    ],
    ['ข', 'เมือง', 'ในเมือง', '20002'],
    ['เมือง ชายแดน', 'ท่าใหม่ ในเมือง'],
  ],
  [
    'selecting a district in the second province of a postcode also changes the province',
    [
      ['zipcode', '10002'],
      ['amphoe', 'ชายแดน'],
    ],
    ['ข', 'ชายแดน', 'ริมน้ำ', '10002'],
    ['เมือง สวน ชายแดน', 'ริมน้ำ'],
  ],
  [
    'selecting a province keeps a postcode that also belongs to this province',
    [
      ['zipcode', '10002'],
      ['province', 'ข'],
    ],
    ['ข', 'ชายแดน', 'ริมน้ำ', '10002'],
    ['เมือง ชายแดน', 'ริมน้ำ'],
  ],
  [
    'deleting a digit of the postcode keeps the places, and offers all districts of the province',
    [
      ['zipcode', '10002'],
      ['zipcode', '1000'],
    ],
    ['ก', 'เมือง', 'บางนา', '1000'],
    ['เมือง สวน', 'ในเมือง บางนา'],
  ],
  [
    'selecting the same province again offers all its districts',
    [
      ['zipcode', '10002'],
      ['province', 'ก'],
    ],
    ['ก', 'เมือง', 'บางนา', '10002'],
    ['เมือง สวน', 'ในเมือง บางนา'],
  ],
])('keeps the parts of an address consistent: %s', (_, steps, address, offers) => {
  // The parts start as empty strings because an unknown postcode leaves them untouched, and that
  // row expects to find them empty.
  const result = after({province: '', amphoe: '', district: ''}, '', ...steps);
  expect([result.address, result.offers]).toEqual([address, offers]);
});

test("the insured's and the payer's addresses have separate lists of districts", () => {
  const insured = after(empty, '', ['zipcode', '10002']);
  // Continues from the insured's answers, so both addresses share `data_district` and
  // `data_subDistrict`, under the keys "" and "payer_".
  const both = after(insured.answers, 'payer_', ['province', 'ข']);
  expect(both.offers).toEqual(['เมือง ชายแดน', 'ท่าใหม่ ในเมือง']);
  // Had the payer's patch dropped the insured's list, the districts would fall back to those of
  // province ก, without ชายแดน.
  expect(shown(both.answers, '')).toEqual({address: insured.address, offers: insured.offers});

  // Overwrites the payer's address directly, as copying does, so the stored lists still belong to
  // province ข. The reset sets them to `undefined`, and the offers are then looked up in the table
  // for ก and เมือง.
  const copied = {...both.answers, payer_province: 'ก', payer_amphoe: 'เมือง'};
  expect(shown({...copied, ...resetPlaceListsPatch(copied, 'payer_')}, 'payer_').offers).toEqual([
    'เมือง สวน',
    'ในเมือง บางนา',
  ]);
});
