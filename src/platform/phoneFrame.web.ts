const WIDEST_TABLET = 1024;
/** Minimum ratio of height to width at which the app needs no frame. Most tablets have a ratio of 4:3 or more. */
const MIN_RATIO = 1.2;
const PHONE = {width: 390, height: 844};
/**
 * Minimum height of the frame. In a lower window, such as on a phone in landscape orientation, the page around the
 * frame scrolls.
 */
const MIN_HEIGHT = 400;

const needsPhoneFrame = (width: number, height: number) => width > WIDEST_TABLET || height < width * MIN_RATIO;

/**
 * Shows the app in a phone-sized frame if the window is wider than a tablet or not clearly upright. The app would be
 * too large for such a window, as most sizes depend on its width.
 *
 * Returns whether the frame is shown. If so, this page must not start the app, as the page in the frame does.
 */
export function showPhoneFrame() {
  if (window.self !== window.top) return false;
  // Disables pull-to-refresh, which could discard typed text. This is also necessary if the app runs in a frame, as a
  // swipe in the frame can scroll this page. Older browsers read the setting from the body.
  for (const {style} of [document.documentElement, document.body]) style.overscrollBehaviorY = 'none';
  if (!needsPhoneFrame(window.innerWidth, window.innerHeight)) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; geolocation; clipboard-write';
  const {width, height} = PHONE;
  frame.style.cssText = `display:block;margin:auto;flex:none;width:${width}px;border:0;
    height:clamp(${MIN_HEIGHT}px,calc(100vh - 32px),${height}px);
    border-radius:32px;box-shadow:0 12px 48px #0003,0 0 0 10px #222`;
  document.body.style.cssText =
    'display:flex;box-sizing:border-box;height:auto;min-height:100vh;margin:0;padding:16px 0;overflow:auto;overscroll-behavior-y:none;background:#ececf1';
  document.body.replaceChildren(frame);
  return true;
}
