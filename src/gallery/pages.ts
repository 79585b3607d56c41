/** The gallery's pages by name, each loaded when it is opened: `?page=name`. */
export const pages = {
  text: () => import('./pages/text'),
};
