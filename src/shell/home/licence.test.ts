/*
 * Checks that an image is required only for a licence the user holds, and that the request body
 * has the expected keys in the expected order.
 */
import {initialLicenceAnswers, isLicenceComplete, licenceBody} from './licence';

const picture = {name: 'card.jpeg', file: 'image', type: 'image/jpeg', uri: 'file://card'};

test('requires an image of each licence card', () => {
  expect(isLicenceComplete(initialLicenceAnswers)).toBe(false);
  const none = {...initialLicenceAnswers, card_ins_type: 'N', card_ins_type_life: 'N'};
  expect(isLicenceComplete(none)).toBe(true);
  // With two "N" answers, `file_card_ins` is left out, while `file_card_ins_life` stays as an
  // empty string.
  expect(licenceBody(none)).toEqual({card_ins_type: 'N', card_ins_type_life: 'N', file_card_ins_life: ''});

  const one = {...none, card_ins_type: 'B'};
  expect(isLicenceComplete(one)).toBe(false);
  expect(isLicenceComplete({...one, file_card_ins: picture})).toBe(true);
  // Compares the key lists because `toEqual` on objects would ignore their order.
  expect(Object.keys(licenceBody({...one, file_card_ins: picture}))).toEqual([
    'card_ins_type',
    'card_ins_type_life',
    'file_card_ins_life',
    'file_card_ins',
  ]);
});
