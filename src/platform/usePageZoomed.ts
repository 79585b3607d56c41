/** Whether the user has enlarged the page with two fingers, which only browsers offer. */
export const usePageZoomed = () => false;
