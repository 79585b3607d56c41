test('removes a slash only from the end of URLs to which the app appends a path', () => {
  process.env.EXPO_PUBLIC_FILE_STORE = 'https://files.example/store/';
  process.env.EXPO_PUBLIC_MAP_DIRECTIONS = 'https://map.example/to/';
  expect(require('./config').settings).toMatchObject({
    fileStore: 'https://files.example/store',
    mapDirections: 'https://map.example/to/',
  });
});
