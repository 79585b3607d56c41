// Compares the replacement with the engine's own function for a fulfilled promise, a rejected one
// and a plain value.
test('adds Promise.allSettled to an engine that lacks it', async () => {
  const {allSettled} = Promise;
  const some = () => [Promise.resolve(1), Promise.reject('no room'), 2];
  const expected = await allSettled.call(Promise, some());
  // The module only fills a gap, so the function must be gone before `require` runs it.
  Object.assign(Promise, {allSettled: undefined});
  require('./promises');
  const found = await Promise.allSettled(some());
  Object.assign(Promise, {allSettled});
  expect(found).toEqual(expected);
});
