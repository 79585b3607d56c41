/** The gallery's pages by name, each loaded when it is opened: `?page=name`. */
export const pages = {
  buttons: () => import('./pages/buttons'),
  choices: () => import('./pages/choices'),
  display: () => import('./pages/display'),
  headers: () => import('./pages/headers'),
  text: () => import('./pages/text'),
};
