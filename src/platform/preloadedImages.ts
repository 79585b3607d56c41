/** Does nothing on phones, as all images are on the device. */
export function showPreloadedImages() {}
