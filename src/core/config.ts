/**
 * The settings of a build. They come from the environment in which the app is bundled; `.env.example`
 * lists them. The bundler puts the values in place of the `process.env.EXPO_PUBLIC_…` texts, so each
 * must be written out. In development builds the local stand-in's values serve as defaults.
 */
const text = (value: string | undefined, inDevelopment = '') => value || (__DEV__ ? inDevelopment : '');

const standInUrl = `http://${standInHost()}`;

export const settings = {
  /** Main API: scheme, host, port and base path. */
  mainApi: text(process.env.EXPO_PUBLIC_MAIN_API, `${standInUrl}:2022/api/v1/insurance`),
  chatServer: text(process.env.EXPO_PUBLIC_CHAT_SERVER, `${standInUrl}:2023`),
  /** The broker's public web site. */
  webSite: text(process.env.EXPO_PUBLIC_WEB_SITE, `${standInUrl}:2025`),
  /** Server that makes invitation links for the customer app. */
  inviteServer: text(process.env.EXPO_PUBLIC_INVITE_SERVER, `${standInUrl}:2025`),
  /** Store of example and campaign pictures. */
  fileStore: text(process.env.EXPO_PUBLIC_FILE_STORE, `${standInUrl}:2025`),
  backOffice: text(process.env.EXPO_PUBLIC_BACK_OFFICE, `${standInUrl}:2025`),
  /** Web shop whose links an agent shares. */
  onlineShop: text(process.env.EXPO_PUBLIC_ONLINE_SHOP, `${standInUrl}:2025/shop`),
  /** Parcel tracking page, without its query. */
  parcelTracking: text(process.env.EXPO_PUBLIC_PARCEL_TRACKING, `${standInUrl}:2025/track`),
  /** Page that shows a document; its address follows. */
  documentViewer: text(process.env.EXPO_PUBLIC_DOCUMENT_VIEWER, `${standInUrl}:2025/viewer?url=`),
  /** Directions on a map; the destination follows it. */
  mapDirections: text(process.env.EXPO_PUBLIC_MAP_DIRECTIONS, `${standInUrl}:2025/directions?to=`),
  customerAppPage: text(process.env.EXPO_PUBLIC_CUSTOMER_APP_PAGE, `${standInUrl}:2025/customer-app`),
  storePageIos: text(process.env.EXPO_PUBLIC_STORE_PAGE_IOS, `${standInUrl}:2025/store-ios`),
  storePageAndroid: text(process.env.EXPO_PUBLIC_STORE_PAGE_ANDROID, `${standInUrl}:2025/store-android`),
  guideVideo: text(process.env.EXPO_PUBLIC_GUIDE_VIDEO, `${standInUrl}:2025/guide-video`),
  manualFile: text(process.env.EXPO_PUBLIC_MANUAL_FILE, `${standInUrl}:2025/manual.pdf`),

  /** Name under which the root component is registered. */
  appName: text(process.env.EXPO_PUBLIC_APP_NAME, 'main'),
  linkScheme: text(process.env.EXPO_PUBLIC_LINK_SCHEME, 'kuvfield'),

  /** Store key and pass phrase of the session record, 32 letters and digits each. */
  storageKey: text(process.env.EXPO_PUBLIC_KEY_STORAGE, 'devSessionRecord0000000000000001'),
  storagePassPhrase: text(process.env.EXPO_PUBLIC_KEY_HASH, 'devPassPhrase0000000000000000001'),

  /** The broker's accounts at the three banks to which customers transfer. */
  accountKasikorn: text(process.env.EXPO_PUBLIC_ACCOUNT_KBANK, '000-0-00001-0'),
  accountSiamCommercial: text(process.env.EXPO_PUBLIC_ACCOUNT_SCB, '000-0-00002-0'),
  accountKrungsri: text(process.env.EXPO_PUBLIC_ACCOUNT_BAY, '000-0-00003-0'),

  /** First name that fills the COVID application with test data. Development builds only. */
  covidTestTrigger: __DEV__ ? (process.env.EXPO_PUBLIC_COVID_TEST_TRIGGER ?? '') : '',
  /** E-mail address that does the same in the life application. */
  lifeTestTrigger: __DEV__ ? (process.env.EXPO_PUBLIC_LIFE_TEST_TRIGGER ?? '') : '',
} as const;

/** In a browser the stand-in runs beside the page; a phone needs the computer's address. */
function standInHost(): string {
  const host = globalThis.location?.hostname;
  return process.env.EXPO_PUBLIC_STANDIN_HOST || host || 'localhost';
}
