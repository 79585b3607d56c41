const settled = (promise: unknown): Promise<PromiseSettledResult<unknown>> =>
  Promise.resolve(promise).then(
    (value) => ({status: 'fulfilled', value}),
    (reason) => ({status: 'rejected', reason}),
  );

// Signing out needs this function, which some versions of the phones' JavaScript engine don't support.
Promise.allSettled ??= (async (promises: Iterable<unknown>) =>
  Promise.all(Array.from(promises, settled))) as typeof Promise.allSettled;
