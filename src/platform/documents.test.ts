/*
 * Checks how the browser version of `chooseDocument` turns the outcome of the file dialog into a
 * document, `null` or `false`, with the dialog and the copying of the file mocked.
 */
import {chooseFile} from './browserFiles';
import {chooseDocument} from './documents.web';

jest.mock('./browserFiles', () => ({chooseFile: jest.fn(), createCopyUrl: async () => 'blob:1'}));

test('in browsers, returns false for a document of the wrong type', async () => {
  const choose = (file: object | null) => {
    jest.mocked(chooseFile).mockResolvedValueOnce(file as File | null);
    return chooseDocument('application/pdf');
  };
  const paper = {type: 'application/pdf', name: 'a.pdf', size: 9};
  expect(await choose(paper)).toEqual({uri: 'blob:1', ...paper});
  expect(await choose(null)).toBeNull();
  expect(await choose({type: 'text/plain', name: 'a.txt', size: 9})).toBe(false);
});
