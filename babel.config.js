module.exports = (api) => {
  api.cache(true);
  // The React Compiler stays off: it memoises reads of observable fields and so breaks MobX observers.
  return {
    presets: [['babel-preset-expo', {'react-compiler': false}]],
    // Compiles `import()` to `require()` for tests, as Jest doesn't support `import()`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
