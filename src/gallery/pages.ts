/** The gallery's pages by name, each loaded when it is opened: `?page=name`. */
export const pages = {
  // The arrow function holds back the `import()`, which would otherwise start as soon as this
  // object is built. Keys need not match file names: `kit-pieces` loads `kitPieces`.
  animations: () => import('./pages/animations'),
  buttons: () => import('./pages/buttons'),
  cards: () => import('./pages/cards'),
  choices: () => import('./pages/choices'),
  display: () => import('./pages/display'),
  headers: () => import('./pages/headers'),
  headings: () => import('./pages/headings'),
  list: () => import('./pages/list'),
  news: () => import('./pages/news'),
  'kit-pieces': () => import('./pages/kitPieces'),
  overlays: () => import('./pages/overlays'),
  paid: () => import('./pages/paid'),
  rows: () => import('./pages/rows'),
  scroll: () => import('./pages/scroll'),
  text: () => import('./pages/text'),
};
