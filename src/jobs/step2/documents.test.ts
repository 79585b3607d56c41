/*
 * Checks which documents a motor job still lacks, which tiles are offered for attaching them, and
 * which sample car photo an insurer gets. The jobs hold just the few fields that these rules read.
 */
import {documentTiles, exampleCarPhoto, findMissingDocument} from './documents';

const job = (type_work: string, is_go = 0) => ({quo_num: 'KV1', type_work, gpf_info: {is_go}});
/**
 * An empty `refs` still splits into one entry, whose key is the empty string, so none of the
 * required keys finds a file.
 */
const attached = (refs: string) => Object.fromEntries(refs.split(' ').map((ref) => [ref, {uri: 'file:///a.jpg'}]));

// Attaching `img_old_ins` turns the required key from `img_copy_car` into `img_old_ins`, so either
// file satisfies a new job, while a code transfer accepts only the old policy. The renewal row
// sets `is_go` to 1 to show that even an officer's renewal needs no card.
test.each([
  ['งานใหม่', 0, '', 'บัตรประชาชน'],
  ['งานใหม่', 0, 'img_idcard', 'สำเนารถ หรือกรมธรรม์เดิม'],
  ['งานใหม่', 0, 'img_idcard img_copy_car', undefined],
  ['งานใหม่', 0, 'img_idcard img_old_ins', undefined],
  ['งานใหม่', 0, 'img_copy_car img_old_ins', 'บัตรประชาชน'],
  ['งานใหม่', 1, 'img_idcard img_copy_car', 'บัตรข้าราชการ'],
  ['งานใหม่', 1, 'img_idcard img_copy_car img_government_officer_card', undefined],
  ['งานโอนโค้ด', 0, 'img_idcard img_copy_car', 'กรมธรรม์เดิม'],
  ['งานโอนโค้ด', 0, 'img_idcard img_old_ins', undefined],
  ['งานต่ออายุ', 1, 'img_other', undefined],
])(
  'a job of the type %s (government officer: %i) with the files "%s" lacks the document %s',
  (type_work, is_go, refs, missing) => {
    // The tile of a code transfer reads 'กรมธรรม์เดิม *', but the message must name the document
    // without the asterisk.
    expect(findMissingDocument(job(type_work, is_go), attached(refs))?.why.desc).toBe(missing);
  },
);

test.each([
  ['งานใหม่', 9, 'กรมธรรม์เดิม'],
  ['งานโอนโค้ด', 9, 'กรมธรรม์เดิม *'],
  ['งานต่ออายุ', 1, undefined],
])('the screen for a job of the type %s has %i tiles to attach documents', (type_work, count, oldPolicy) => {
  const tiles = documentTiles(job(type_work)).flatMap(({rowitems = []}) => rowitems);
  expect(tiles).toHaveLength(count);
  expect(tiles.find(({ref}) => ref === 'img_old_ins')?.label).toBe(oldPolicy);
});

test('shows a different example of a car photo for some insurers', () => {
  const names = ['ไทยศรีประกันภัย', 'เอเชียประกันภัย', 'วิริยะ', undefined].map((name) => exampleCarPhoto(name));
  // Comparing only the last path segment keeps the test independent of the configured web site.
  expect(names.map((address) => address.split('/').at(-1))).toEqual([
    'carcap-thaisri.jpg',
    'carcap-asia.jpg',
    'carcap.jpg',
    'carcap.jpg',
  ]);
});
