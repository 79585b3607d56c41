module.exports = (api) => {
  api.cache(true);
  // The React Compiler stays off: it memoises reads of observable fields and so breaks MobX observers.
  return {
    presets: [['babel-preset-expo', {'react-compiler': false}]],
    // The bundler splits the code at `import()`, which the test runner doesn't know.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
