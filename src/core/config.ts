/*
 * The settings of a build. They are environment variables of the bundler, which are listed in `.env.example`. The
 * bundler replaces each `process.env.EXPO_PUBLIC_…` with its value, so these names have to be written out. In
 * development builds, the URLs default to those of the local mock server.
 */

/** Returns a setting. If it is missing, development builds use a default value, other builds an empty string. */
const text = (value: string | undefined, inDevelopment = '') => value || (__DEV__ ? inDevelopment : '');

/** Returns the URL of a server without a slash at its end, as the app appends paths that start with one. */
const serverUrl = (value: string | undefined, inDevelopment: string) => text(value, inDevelopment).replace(/\/+$/, '');

const mockServerUrl = `http://${mockServerHost()}`;

export const settings = {
  /** Main API: scheme, host, port and base path. */
  mainApi: serverUrl(process.env.EXPO_PUBLIC_MAIN_API, `${mockServerUrl}:2022/api/v1/insurance`),
  chatServer: serverUrl(process.env.EXPO_PUBLIC_CHAT_SERVER, `${mockServerUrl}:2023`),
  /** The broker's public website. */
  webSite: serverUrl(process.env.EXPO_PUBLIC_WEB_SITE, `${mockServerUrl}:2025`),
  /** Server that creates the invitation links for the customer app. */
  inviteServer: serverUrl(process.env.EXPO_PUBLIC_INVITE_SERVER, `${mockServerUrl}:2025`),
  /** File server with images, such as campaign banners. */
  fileStore: serverUrl(process.env.EXPO_PUBLIC_FILE_STORE, `${mockServerUrl}:2025`),
  backOffice: serverUrl(process.env.EXPO_PUBLIC_BACK_OFFICE, `${mockServerUrl}:2025`),
  /** Web shop. Agents share links to it. */
  onlineShop: serverUrl(process.env.EXPO_PUBLIC_ONLINE_SHOP, `${mockServerUrl}:2025/shop`),
  /** URL of the parcel tracking page, without the query. */
  parcelTracking: text(process.env.EXPO_PUBLIC_PARCEL_TRACKING, `${mockServerUrl}:2025/track`),
  /** URL of a page that displays a document. The document's URL is appended. */
  documentViewer: text(process.env.EXPO_PUBLIC_DOCUMENT_VIEWER, `${mockServerUrl}:2025/viewer?url=`),
  /** URL of a map with directions. The destination is appended. */
  mapDirections: text(process.env.EXPO_PUBLIC_MAP_DIRECTIONS, `${mockServerUrl}:2025/directions?to=`),
  customerAppPage: text(process.env.EXPO_PUBLIC_CUSTOMER_APP_PAGE, `${mockServerUrl}:2025/customer-app`),
  storePageIos: text(process.env.EXPO_PUBLIC_STORE_PAGE_IOS, `${mockServerUrl}:2025/store-ios`),
  storePageAndroid: text(process.env.EXPO_PUBLIC_STORE_PAGE_ANDROID, `${mockServerUrl}:2025/store-android`),
  guideVideo: text(process.env.EXPO_PUBLIC_GUIDE_VIDEO, `${mockServerUrl}:2025/guide-video`),
  manualFile: text(process.env.EXPO_PUBLIC_MANUAL_FILE, `${mockServerUrl}:2025/manual.pdf`),

  /** Name under which the root component is registered. */
  appName: text(process.env.EXPO_PUBLIC_APP_NAME, 'main'),
  linkScheme: text(process.env.EXPO_PUBLIC_LINK_SCHEME, 'kuvfield'),

  /**
   * Storage key and pass phrase of the encrypted session record, with 32 letters and digits each. The key and the pass
   * phrase for the user's begun jobs are derived from them.
   */
  storageKey: text(process.env.EXPO_PUBLIC_KEY_STORAGE, 'devSessionRecord0000000000000001'),
  storagePassPhrase: text(process.env.EXPO_PUBLIC_KEY_HASH, 'devPassPhrase0000000000000000001'),

  /** The broker's accounts at the three banks to which customers can transfer money. */
  accountKasikorn: text(process.env.EXPO_PUBLIC_ACCOUNT_KBANK, '000-0-00001-0'),
  accountSiamCommercial: text(process.env.EXPO_PUBLIC_ACCOUNT_SCB, '000-0-00002-0'),
  accountKrungsri: text(process.env.EXPO_PUBLIC_ACCOUNT_BAY, '000-0-00003-0'),

  /** In development builds, entering this first name fills in the COVID application form with test data. */
  covidTestTrigger: __DEV__ ? text(process.env.EXPO_PUBLIC_COVID_TEST_TRIGGER) : '',
  /**
   * In development builds, entering this e-mail address fills in the life insurance application form with test data.
   */
  lifeTestTrigger: __DEV__ ? text(process.env.EXPO_PUBLIC_LIFE_TEST_TRIGGER) : '',
} as const;

/**
 * Returns the host of the mock server: `EXPO_PUBLIC_MOCK_SERVER_HOST` if it is set. Otherwise, browsers use the host
 * from which they have loaded the app, and the phone apps use the computer's IP address, which `npm start` provides.
 */
function mockServerHost(): string {
  const host = globalThis.location?.hostname || process.env.EXPO_PUBLIC_COMPUTER_ADDRESS;
  return process.env.EXPO_PUBLIC_MOCK_SERVER_HOST || host || 'localhost';
}
