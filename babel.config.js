module.exports = (api) => {
  api.cache(true);
  // The React Compiler stays off: it memoises reads of observable fields and so breaks MobX observers.
  return {
    presets: [['babel-preset-expo', {'react-compiler': false}]],
    // Jest doesn't support the `import()` calls at which Metro splits the bundle, so tests compile them to `require()`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
