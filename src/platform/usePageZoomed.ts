/** Whether the page is pinch-zoomed, which is only possible in browsers. */
export const usePageZoomed = () => false;
