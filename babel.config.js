module.exports = (api) => {
  api.cache(true);
  // The React Compiler stays off: it memoises reads of observable fields and so breaks MobX observers.
  return {presets: [['babel-preset-expo', {'react-compiler': false}]]};
};
