const settled = (promise: unknown): Promise<PromiseSettledResult<unknown>> =>
  Promise.resolve(promise).then(
    (value) => ({status: 'fulfilled', value}),
    (reason) => ({status: 'rejected', reason}),
  );

// Not every version of the phones' engine has it, and without it nobody could sign out.
Promise.allSettled ??= (async (promises: Iterable<unknown>) =>
  Promise.all(Array.from(promises, settled))) as typeof Promise.allSettled;
