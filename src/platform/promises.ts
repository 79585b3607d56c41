const settled = (promise: unknown): Promise<PromiseSettledResult<unknown>> =>
  Promise.resolve(promise).then(
    (value) => ({status: 'fulfilled', value}),
    (reason) => ({status: 'rejected', reason}),
  );

// Some versions of the phones' JavaScript engine don't support this function, and signing out depends on it.
Promise.allSettled ??= (async (promises: Iterable<unknown>) =>
  Promise.all(Array.from(promises, settled))) as typeof Promise.allSettled;
