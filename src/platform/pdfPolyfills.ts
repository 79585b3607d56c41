// Polyfills for functions that the PDF library calls, but that older browsers lack, such as Safari before 17.4.

Promise.withResolvers ??= <T>() => {
  const parts = {} as PromiseWithResolvers<T>;
  parts.promise = new Promise<T>((resolve, reject) => Object.assign(parts, {resolve, reject}));
  return parts;
};
ArrayBuffer.prototype.transferToFixedLength ??= function (this: ArrayBuffer, length) {
  return this.slice(0, length);
};

export {};
