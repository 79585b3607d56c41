/** The app's animations by name. Each is loaded when it is first rendered. */
export const animation = {
  check: () => import('@/resource/animations/check.json'),
  load: () => import('@/resource/animations/load.json'),
  loadingQr: () => import('@/resource/animations/loadingQr.json'),
  fireworks: () => import('@/resource/animations/fireworks.json'),
  swipeleft: () => import('@/resource/animations/swipeleft.json'),
} as const;
