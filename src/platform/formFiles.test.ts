/*
 * Checks the headers that `getParts` returns once `appendFile` has replaced it, for one text field
 * and two files.
 */
import '@test/mockApiResponses';
import {appendFile} from './formFiles';

test('phones send file names as they are, except for characters that would end the name', () => {
  const form = new FormData() as FormData & {getParts(): {headers: object}[]};
  form.append('quo_num', 'KV2701-00001');
  // Each call replaces `getParts` on the form again, and the last replacement must still restore
  // the names of both files.
  for (const name of ['ใบคำขอ ปี 70.pdf', 'a"b.pdf'])
    appendFile(form, 'applicant', {uri: 'file:///1.pdf', name, type: 'application/pdf'});

  expect(form.getParts().map(({headers}) => headers)).toEqual([
    {'content-disposition': 'form-data; name="quo_num"'},
    {
      'content-disposition': 'form-data; name="applicant"; filename="ใบคำขอ ปี 70.pdf"',
      'content-type': 'application/pdf',
    },
    {'content-disposition': 'form-data; name="applicant"; filename="a%22b.pdf"', 'content-type': 'application/pdf'},
  ]);
});
