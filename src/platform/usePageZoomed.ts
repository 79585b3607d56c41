/** Whether the user has zoomed in on the page with two fingers, which is only possible in browsers. */
export const usePageZoomed = () => false;
